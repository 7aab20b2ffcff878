/*
 * Checks the hunt for beasts in cities through a client's requests: who may fight, what a victory
 * or a defeat leaves behind, and how the reward arrives. Heroes are put into cities by changing
 * the state directly, so no march has to be waited for. The fights themselves run by the world's
 * timers, which is why each test passes some minutes before it looks at the outcome.
 */
import { expect, test } from 'vitest';
import { RewardStatus } from '#app/game/model/monsterInvasion/monsterRules';
import { settle } from '../people/population';
import { TestWorld } from '../testing/TestWorld';
import { besiege } from '../world/sieges';

const HERO = 610_001;
const MINUTE = 60_000;

/**
 * `kind` chooses which of the own beasts the test is about. The helpers returned all refer to its
 * city and to the one hero HERO.
 */
async function start(kind = 1) {
    const world = new TestWorld();
    const player = await world.enter('city');
    world.game.change(settle);
    const { id: roleId } = player.records.CmdRole;
    const beasts = async () => (await player.ask('WorldMonsterInvasion')).tlCmdWorldMonsterInvasionInfo;
    const all = await beasts();
    const { CmdWorldCity } = player.records;
    // Beasts in the cities of force 1, the player's own.
    const own = all.filter(({ cityId }) => CmdWorldCity[cityId]!.force === 1);
    const { cityId } = own.find(({ monsterId }) => monsterId === kind)!;
    // A function, because each change leaves a new state: an object kept from before would go on
    // showing the old values.
    const place = () => world.game.state.roles[roleId]!.heroesInWorld[HERO]!;
    const put = (changes: Partial<ReturnType<typeof place>>): void => {
        world.game.change(({ state }) => void Object.assign(state.roles[roleId]!.heroesInWorld[HERO]!, changes));
    };
    const beast = async () => (await beasts()).find((one) => one.cityId === cityId);
    // The hero is sent twice; the answer must name him once.
    const hunt = () => player.ask('WorldClearMonster', { cityId, tlHeroId: [HERO, HERO] });
    return { world, player, all, own, cityId, place, put, beast, hunt };
}

test('each force has its beasts; a hero in the city fights one, and his player has a share in it once', async () => {
    const { world, player, all, own, cityId, place, put, beast, hunt } = await start();
    expect([all.length, own.map(({ monsterId }) => monsterId).toSorted((a, b) => a - b)]).toEqual([9, [1, 2, 3]]);
    // The hero isn't in the beast's city until `put` places him there.
    await expect(hunt()).rejects.toThrow('英雄不在该城池');
    put({ cityId });
    const { cmdWorldMonsterInvasionInfo: fought, tlHeroId } = await hunt();
    expect([fought.isBattle, fought.rewardStatus, tlHeroId]).toEqual([1, RewardStatus.alive, [HERO]]);
    await expect(hunt()).rejects.toThrow('正在讨伐');
    // A hero who fights a beast can't march off.
    await expect(
        player.ask('WorldMarch', { heroResIds: [HERO], toCityId: 1003, cacelImmediately: false }),
    ).rejects.toThrow('战斗状态');
    const { cmdBattleWrap } = await player.ask('WorldSelectMonsterBattle', { cityId });
    expect(cmdBattleWrap!.tlCmdBattleForce).toHaveLength(2);

    // Long enough for the fight to end: the beast is dead, and the hero stands in the city, free
    // again.
    await world.pass(5 * MINUTE);
    expect(await beast()).toMatchObject({ isBattle: 0, soldierNumber: 0, rewardStatus: RewardStatus.ready });
    expect(place()).toMatchObject({ cityId, produceType: 0 });
    const { tlCmdGoods } = await player.ask('WorldMonsterReward', { cityId });
    expect(tlCmdGoods).toHaveLength(4);
    // The share can be taken once, and the beast then shows as taken.
    await expect(player.ask('WorldMonsterReward', { cityId })).rejects.toThrow('奖励已领取');
    expect((await beast())!.rewardStatus).toBe(RewardStatus.taken);
    world.check();
});

test('others hunt the strongest beast; whoever has fought it has his share, also when new ones come before he took it', async () => {
    const { world, player, cityId, place, put, beast, hunt } = await start(3);
    // Sixty soldiers are too few for this beast. After two minutes the hero has lost them all and
    // is out of the city, while the beast lives on.
    put({ cityId, firstSoldierNumber: 60, secondSoldierNumber: 0 });
    await hunt();
    await world.pass(2 * MINUTE);
    expect(await beast()).toMatchObject({ isBattle: 0, rewardStatus: RewardStatus.alive });
    expect(place()).toMatchObject({ cityId: 0, firstSoldierNumber: 0, produceType: 0 });

    // Now 35 minutes after the hunt. The player did nothing more, so others have killed the beast,
    // and his lost fight still earns him a share.
    await world.pass(33 * MINUTE);
    expect((await beast())!.rewardStatus).toBe(RewardStatus.ready);
    const { power } = player.records.CmdRole;
    // At 67 minutes the share he never took has come by mail instead.
    await world.pass(32 * MINUTE);
    // Whoever was away has his share all the same.
    await player.openMails('异兽讨伐奖励');
    expect(Number(player.records.CmdRole.power) - Number(power)).toBe(60_000);
    // The city may have a new beast or none. Either way no old reward may still be waiting there.
    expect((await beast())?.rewardStatus ?? RewardStatus.alive).toBe(RewardStatus.alive);
    world.check();
});

test('whoever fights a beast is missing where the city itself is attacked, and keeps what the beast has left of his soldiers', async () => {
    const { world, player, cityId, place, put, hunt } = await start();
    const soldiers = { firstSoldierNumber: 900, secondSoldierNumber: 900 };
    put({ cityId, ...soldiers });
    await hunt();
    const foes = Object.values(world.game.state.roles).filter(({ script, CmdRole }) => script && CmdRole.force === 2);
    // One hero of each such player of force 2 is enough for the siege.
    const besiegers = foes.map(({ CmdRole, CmdHero }) => ({
        roleId: CmdRole.id,
        heroId: Number(Object.keys(CmdHero)[0]),
    }));
    world.game.change((turn) => {
        // They have to stand in the city before the siege begins.
        for (const { roleId, heroId } of besiegers) turn.state.roles[roleId]!.heroesInWorld[heroId]!.cityId = cityId;
        besiege(turn, 2, besiegers, cityId);
    });
    const { sides } = world.game.state.world.liveBattles[cityId]!;
    expect(sides[0].heroes.length).toBeGreaterThan(0);
    // The player's hero is in the city but busy with the beast, so he must not be among the
    // defenders.
    expect(sides[1].heroes.some((hero) => hero!.roleId === player.records.CmdRole.id)).toBe(false);

    // Takes the hero out of the city while his fight still runs. Its end must not put him back,
    // but must still write down his losses.
    world.game.change(({ state }) => void (state.roles[player.records.CmdRole.id]!.heroesInWorld[HERO]!.cityId = 0));
    await world.pass(5 * MINUTE);
    expect(place()).toMatchObject({ cityId: 0, produceType: 0 });
    expect(place().firstSoldierNumber).toBeLessThan(soldiers.firstSoldierNumber);
    world.check();
});
