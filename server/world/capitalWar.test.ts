/*
 * Drives a simulated server through the evening of the war and compares its answers with the
 * player's records and the shared state. beforeWar sets the clock to 19:59 on server day 13, and a
 * test then jumps to the hour it needs and lets time run with world.pass. Where one player's deeds
 * must stand out, leaveAlone first clears the field of scripted players. What the war leaves
 * behind, such as merit, the winner and claimed rewards, is kept per day, so several tests run on
 * past midnight.
 */
import { expect, test } from 'vitest';
import { trainingTime } from '#app/game/model/mainCity/trainRules';
import { CAPITAL, FACED_GATES, NOBODY } from '#app/game/model/world/cityRules';
import { runGm } from '../gm';
import { settle } from '../people/population';
import { TestWorld } from '../testing/TestWorld';

const MINUTE = 60_000;
const HERO = 610_001;
const [GATE] = FACED_GATES as [number];
const page = { page: 1, size: 5 };

/** A player a minute before a war begins. */
async function beforeWar() {
    const world = new TestWorld();
    world.game.change(settle);
    const player = await world.enter();
    const gm = async (line: string): Promise<void> => {
        world.game.change((turn) => runGm(turn, line), player.records.CmdRole.id);
        await world.pass(1);
    };
    await gm('serverDay 13');
    // Those whom nobody plays have grown until then.
    await player.ask('SystemSyncTime');
    await gm('hour 19:59');
    // Counts over the player's whole history, so a second announcement of the same end would show
    // as 2.
    const ends = (): number => player.heard.filter((name) => name === 'CmdCenterCityEndBroMsg').length;
    // A function, since a value taken here would still show the owner from before the war.
    return { world, player, gm, ends, capital: () => player.records.CmdWorldCity[CAPITAL]! };
}

/** Nobody else is there tonight. */
function leaveAlone({ game }: TestWorld): void {
    game.change(({ state }) => {
        for (const { script, CmdRole, heroesInWorld } of Object.values(state.roles)) {
            if (!script) continue;
            // The player is of force 1. With the others in force 2, the ranking of his own force
            // holds him alone, while that of all forces can still fill a page.
            CmdRole.force = 2;
            for (const hero of Object.values(heroesInWorld)) hero.cityId = 0;
        }
    });
}

test('a player attacks a gate through the tunnel from his main city, and is known for it', async () => {
    const { world, player, gm } = await beforeWar();
    const march = { heroResIds: [HERO], toCityId: GATE };
    await expect(player.ask('WorldMarch', march)).rejects.toThrow();
    leaveAlone(world);
    await gm('hour 20:00');
    await player.ask('WorldMarch', march);
    await world.pass(70_000);
    expect(player.records.CmdWorldCity[GATE]!.state).toBe(1);
    await world.pass(13 * MINUTE);

    const { achieveMent } = await player.ask('CenterCityTaskInfo');
    // A beaten soldier counts for 10, so more than 5000 means that over 500 have fallen to him.
    expect(achieveMent).toBeGreaterThan(5000);
    const { id: roleId } = player.records.CmdRole;
    const own = await player.ask('CenterCityRank', { ...page, type: 1 });
    expect(own).toMatchObject({
        myIndex: 1,
        totalPage: 1,
        tlCmdCenterCityRank: [{ roleId, achievement: achieveMent }],
    });
    expect((await player.ask('CenterCityRank', { ...page, type: 2 })).tlCmdCenterCityRank).toHaveLength(5);

    await expect(player.ask('CenterCityTakeTaskReward', { id: 8 })).rejects.toThrow('尚未达到领取条件');
    // Merit is set by hand so that the first step is surely earned; steps compares it with the
    // number of each step.
    world.game.change(({ state }) => void (state.world.capitalWar.merit[roleId] = 250_000));
    const { tlCmdGoods, tlId } = await player.ask('CenterCityTakeTaskReward', { id: 1 });
    expect([tlCmdGoods.length, tlId]).toEqual([4, [1]]);
    await expect(player.ask('CenterCityTakeTaskReward', { id: 1 })).rejects.toThrow('奖励已领取');
    // Read after the reward above was taken, so that the difference below comes from the mails
    // alone.
    const before = Number(player.records.CmdRole.power);
    // What he has forgotten comes at midnight, beside the reward for the war itself.
    await world.pass(250 * MINUTE);
    await player.openMails('首府争夺战');
    // Both the war's own reward and the track of achievements bear the title by which the mails
    // were opened, so the sum covers the two.
    expect(Number(player.records.CmdRole.power) - before).toBe(100_000 + 150_000);
    // It is about 00:24 by now. The merit is still stored, but meritOf gives 0 once the day is no
    // longer that of the war.
    expect((await player.ask('CenterCityTaskInfo')).achieveMent).toBe(0);
    world.check();
});

test('when the war ends a battle that nobody decides any more is gone, and takes no drum', async () => {
    const { world, player, gm } = await beforeWar();
    const drum = world.game.ref.RefMgrgameConfig.getRef('key', 'beatDrumItemId').value;
    // He owns a drum, so the refusal at the end can't come from lacking one.
    await gm(`add ${drum} 1`);
    leaveAlone(world);
    await gm('hour 20:58');
    await player.ask('WorldMarch', { heroResIds: [HERO], toCityId: GATE });
    await world.pass(70_000);
    expect((await player.ask('BattleReport', { cityId: GATE })).startTime).toBeGreaterThan(0);
    await gm(`take ${CAPITAL} 1`);
    // From about 20:59:10 this leads past 21:00, where the war ends and endIfOver removes the
    // siege and breaks off the battle at each gate.
    await world.pass(MINUTE);
    expect(await player.ask('BattleReport', { cityId: GATE })).toMatchObject({ startTime: 0 });
    await expect(player.ask('BattleBeatDrum', { cityId: GATE })).rejects.toThrow();
    world.check();
});

test('whoever plays, the forces fight for the capital, one of them has it in the end, and everybody goes home', async () => {
    const { world, player, gm, ends, capital } = await beforeWar();
    expect(capital().force).toBe(NOBODY);
    await gm('hour 20:00');
    await world.pass(59 * MINUTE);
    // It is 20:59, so nothing may have been announced yet; an hour later, at 22:00, it must have
    // happened exactly once.
    expect(ends()).toBe(0);
    await world.pass(61 * MINUTE);
    expect(ends()).toBe(1);
    const { force, state } = capital();
    expect([state, force === NOBODY]).toEqual([0, false]);
    expect(FACED_GATES.map((gate) => player.records.CmdWorldCity[gate]!.force)).toEqual([force, force, force]);
    const places = Object.values(world.game.state.roles).flatMap(({ heroesInWorld }) =>
        Object.values(heroesInWorld).map(({ cityId }) => cityId),
    );
    expect(places.filter((id) => id === CAPITAL || FACED_GATES.includes(id!))).toEqual([]);
    const last = await player.ask('CenterCityLastRank', page);
    expect(last.forceId).toBe(force);
    expect(last.tlCmdCenterCityRank).toHaveLength(5);
    // Runs until about 03:00 of the next day, to show that the end isn't announced again.
    await world.pass(300 * MINUTE);
    expect(ends()).toBe(1);
    world.check();
});

test('the force that holds the capital has a reward each day and trains faster, but not while it is fought for', async () => {
    const { world, player, gm } = await beforeWar();
    await expect(player.ask('CenterCityTakeDailyReward')).rejects.toThrow('首府不属于本阵营');
    await gm(`take ${CAPITAL} 1`);
    expect((await player.ask('CenterCityInfo')).takeDailyReward).toBe(false);
    const [barracks] = Object.values(player.records.CmdBuilding).filter(({ resId }) => resId === 310_001);
    const train = async (): Promise<number> => {
        await player.ask('BuildingSoldierProduce', { buildingId: barracks!.resId, number: 10 });
        const { soldierProduceStartTime = 0, soldierProduceEndTime = 0 } = player.records.CmdBuilding[barracks!.resId]!;
        // The times were read before this wait, which keeps one training apart from the next.
        await world.pass(MINUTE / 2);
        return soldierProduceEndTime - soldierProduceStartTime;
    };
    const { ref } = world.game;
    // The last argument is the capital's bonus: 0.2 while the force holds it in peace, left out
    // below while the war is on.
    expect(await train()).toBe(trainingTime(10, ref, false, 0.2));
    await gm('hour 20:00');
    await expect(player.ask('CenterCityTakeDailyReward')).rejects.toThrow('首府争夺中');
    expect(await train()).toBe(trainingTime(10, ref));
    await gm('hour 22:00');
    // The war that has just ended may have given the capital to another force, so it is handed to
    // force 1 again.
    await gm(`take ${CAPITAL} 1`);
    expect((await player.ask('CenterCityTakeDailyReward')).tlCmdGoods).toHaveLength(2);
    await expect(player.ask('CenterCityTakeDailyReward')).rejects.toThrow('奖励已领取');
    // From 22:00 to 01:00. The claim is stored under the day's number, so a new day opens a new
    // one.
    await world.pass(180 * MINUTE);
    await player.ask('CenterCityTakeDailyReward');
    world.check();
});
