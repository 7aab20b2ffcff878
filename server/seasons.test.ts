/*
 * Drives a test world through the turn of a season and compares what a player finds afterwards
 * with what he had before. The turn comes either by letting the days pass or by the gm command
 * `season 2`, which spares the wait. It cuts the player's connection, so comeBack has to run
 * before his next request can succeed. Later state is read from world.game anew, since an object
 * taken earlier still shows the old values.
 */
import { expect, test } from 'vitest';
import { CAPITAL, CityType, NOBODY } from '#app/game/model/world/cityRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY, dayStart, SEASON } from '#app/utils/dayRules';
import { runGm } from './gm';
import { grant } from './player/goods';
import type { Player } from './testing/Player';
import { TestWorld } from './testing/TestWorld';

const [FIRST, SECOND] = [610_001, 620_011];

const titles = async (player: Player): Promise<string[]> =>
    (await player.ask('MailList')).tlCmdMailView.map(({ title }) => title);

/**
 * Days count from 1 at the midnight of the world's start and run on across seasons: day 57 begins
 * 56 whole days after that midnight. Only the time still left is passed, so the day must lie
 * ahead.
 */
async function toDay(world: TestWorld, day: number): Promise<void> {
    const { now, state } = world.game;
    await world.pass(dayStart(state.startDate, state.timeZone) + (day - 1) * DAY - now);
}

test('after 56 days the next season begins at midnight, and the one after it in the same way', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await toDay(world, SEASON);
    expect(world.game.state.season).toBe(1);
    await toDay(world, SEASON + 1);
    await expect(player.ask('RoleEnter')).rejects.toThrow('no connection');
    await world.comeBack(player);
    expect(player.last.CmdRoleEnterRspMsg).toMatchObject({ season: 2, startDate: world.game.now });
    // The notice went out on season day 50, which is 56 - 7 + 1; the other letter is sent by the
    // turn itself.
    expect(await titles(player)).toEqual(expect.arrayContaining(['赛季2将至', '赛季2开始']));
    await toDay(world, 2 * SEASON + 1);
    expect(world.game.state.season).toBe(3);
    world.check();
});

test('cities and goals are as on a first day, everybody is at home, and what waited comes by mail', async () => {
    const world = new TestWorld();
    const { ref, state } = world.game;
    // Held before any city changes hands. The expected cities are built from it further down, so
    // it has to keep the first day's values while the game moves on.
    const first = state.world.CmdWorldCity;
    const player = await world.enter('city', (turn) => {
        grant(turn, [{ resId: roleProperty.achievement, number: 1000 }]);
    });
    const { id } = player.records.CmdRole;
    const gm = (line: string): void => world.game.change((turn) => runGm(turn, line), id);
    const goal = ref.RefMgrforce.getRef('id', 1)!.city[0]!;
    const [town] = Object.values(first).filter(
        (city) => city.force === NOBODY && ref.RefMgrcity.getRef('id', city.id)!.cityType === CityType.town,
    );
    for (const line of [`take ${goal} 1`, `take ${town!.id} 1`, `clear ${town!.id}`, `take ${CAPITAL} 1`]) gm(line);
    // Written straight into the state, without a march, so that both heroes are away from home
    // when the season ends.
    world.game.change(({ role: { heroesInWorld } }) => {
        heroesInWorld[FIRST]!.cityId = town!.id;
        heroesInWorld[SECOND]!.cityId = goal;
    }, id);
    const { build } = ref.RefMgrcityType.getRef('type', CityType.town)!;
    // Gives the hero work in the town, which the turn then has to end along with his stay.
    await player.ask('CityBuildAction', { cityId: town!.id, cityBuildId: build[0]!, heroResId: FIRST });

    // Somebody else waits before the city with his heroes.
    world.game.change(({ state: { world: country } }) => {
        country.sieges[town!.id] = { force: 2, fighting: [], waiting: [], guards: [], counted: [] };
        country.CmdWorldCity[town!.id]!.state = 1;
    });

    gm('season 2');
    await world.pass(0);
    await world.comeBack(player);
    const begun = world.game.now;
    const nocLevel = expect.any(Number) as number;
    // Whole cities are compared, so owner, state and the rest must be back as at first. Only the
    // time of occupation and the guards' level may differ, and the town's level is checked exactly
    // below.
    const anew = Object.values(first).map((city) => ({ ...city, occupyTime: begun, nocLevel }));
    const { CmdWorldCity } = player.records;
    expect(Object.values(CmdWorldCity)).toEqual(anew);
    // Their guards have grown, as players have.
    expect(CmdWorldCity[town!.id]!.nocLevel).toBe(first[town!.id]!.nocLevel + 80);
    const { heroesInWorld, cityWorks } = world.game.state.roles[id]!;
    const places = [FIRST, SECOND].map((hero) => heroesInWorld[hero]);
    // An empty array matches only an empty one here, so work left over in cityWorks would fail.
    expect([places, cityWorks]).toMatchObject([Array(2).fill({ cityId: 0, produceType: 0 }), []]);
    const mails = (await player.ask('MailList')).tlCmdMailView;
    const { goods } = JSON.parse(mails.find(({ title }) => title === '赛季1结算')!.content);
    expect(goods).toContainEqual({ resId: roleProperty.diamond, number: expect.any(Number) });
    expect(goods).toContainEqual(ref.RefMgrcityType.getRef('type', CityType.town)!.occupyReward[1]);
    // Force 1 took the capital above; turnSeason reads the holder before the cities begin anew, or
    // the letter would name nobody.
    expect(mails.find(({ title }) => title === '赛季2开始')!.content).toContain('青禾同盟守住了首府');

    // The same goal is taken again, and its reward can be claimed in the new season too.
    gm(`take ${goal} 1`);
    await player.ask('ForceTakeCityReward', { cityId: goal });
    world.check();
});

test('whoever stays away over the turn finds his cards and his sign-in as he has left them', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const gm = (line: string): void => world.game.change((turn) => runGm(turn, line), player.records.CmdRole.id);
    for (const product of ['goods_648', 'goods_30 {"fromType":"monthCard","id":2}']) gm(`recharge ${product}`);
    await player.ask('RechargePermanentCardActive');
    await player.ask('RechargePermanentCardReward');
    await player.ask('ActivitySign');
    // Sixty days cross the turn, which comes after 56, and outlast the month card, while the
    // permanent card still pays.
    await world.pass(60 * DAY);
    await world.comeBack(player);
    const { cmdMonthCardInfo } = await player.ask('RechargeMonthCardInfo');
    expect(cmdMonthCardInfo).toEqual({ effect: false, canReceive: false, days: 0 });
    expect((await player.ask('RechargePermanentCardReward')).tlCmdGoods[0]!.number).toBe('1500');
    await player.ask('ActivitySign');
    // Day 1 plus 60 gives 61, and id 2 shows that the sign-ins were counted on instead of starting
    // over.
    expect(world.game.state.roles[player.records.CmdRole.id]!.signIn).toEqual({ id: 2, day: 61 });
    await expect(player.ask('ActivitySign')).rejects.toThrow('奖励已领取');
    world.check();
});

test('runs have the same numbers as in the last season, and pay once more; what counts by the day goes on', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const gm = (line: string): void => world.game.change((turn) => runGm(turn, line), player.records.CmdRole.id);
    const live = async (): Promise<void> => {
        gm('recharge goods_6');
        await player.ask('RechargeContinuityGiftReward', { days: 1 });
        await player.ask('ActivitySign');
    };
    await live();
    gm('season 2');
    await world.pass(0);
    await world.comeBack(player);
    await live();
    // With no turn in between, a further round has to be refused.
    await expect(live()).rejects.toThrow('奖励已领取');
    world.check();
});
