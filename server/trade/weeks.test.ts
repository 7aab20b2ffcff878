import { expect, test } from 'vitest';
import { DAY, dayStart, SEASON } from '#app/utils/dayRules';
import { ALL, times, together } from '#app/ref/goodsRules';
import { runGm } from '../gm';
import { tracks } from '../rooms';
import { TestWorld } from '../testing/TestWorld';
import { pay } from './pay';
import { raisePass } from './seasonPass';
import { buyFund } from './superFund';
import { countWaiting, endSeason, take } from './tracks';

/** Two seasons, and a week of the third. */
const DAYS = 2 * SEASON + 7;
const DIAMOND = 6;

/** Pays each day until the third season is over, and takes everything at once, or nothing before the end. What he has then, by id. */
async function live(world: TestWorld, isEager: boolean): Promise<Map<number, number>> {
    const player = await world.enter();
    const { id } = player.records.CmdRole;
    const takeAll = (): void =>
        world.game.change((turn) => {
            for (const track of tracks) if (countWaiting(turn, track)) take(turn, track, ALL);
        }, id);
    for (let day = 1; day <= DAYS; day++) {
        world.game.change((turn) => {
            for (const key of ['goods_30', 'goods_128']) pay(turn, key);
            if (day === 1) pay(turn, 'goods_30', '{"fromType":"monthCard","id":2}');
            if (day === 2) pay(turn, 'goods_68', '{"fromType":"bounty","id":1}');
            if (day === 10) buyFund(turn);
            raisePass(turn, 100);
        }, id);
        if (isEager) takeAll();
        const { now, state } = world.game;
        await world.pass(dayStart(now, state.timeZone) + DAY - now);
    }
    // Midnight has ended the runs; the season ends once, however often that is said.
    world.game.change((turn) => endSeason(turn, tracks), id);
    world.game.change((turn) => runGm(turn, 'season 4'));
    await world.pass(DAY);
    await world.comeBack(player);
    takeAll();
    await player.ask('MailTakeRewardAll');
    world.check();
    const { CmdItem, CmdFragment, CmdRole } = player.records;
    const stock = [...Object.values(CmdItem), ...Object.values(CmdFragment)];
    return new Map([[DIAMOND, CmdRole.diamond], ...stock.map((one) => [one.resId, one.number] as const)]);
}

test('who pays through two changes of season and takes nothing misses only free gifts and days of the month card', async () => {
    const world = new TestWorld();
    const [eager, idle] = [await live(world, true), await live(new TestWorld(), false)];
    const missed = [...eager].map(([resId, number]) => ({ resId, number: number - (idle.get(resId) ?? 0) }));
    const { RefMgrdailyGift, RefMgrrechargeConfig } = world.game.ref;
    const gift = RefMgrdailyGift.getRefAll().find(({ money }) => !money)!;
    const card = RefMgrrechargeConfig.getRef('key', 'monthCardDailyReward').value;
    const lapsed = together([...times(gift.rewards, SEASON), ...times(card, 29)]);
    const inOrder = (goods: typeof missed) => together(goods).toSorted((a, b) => a.resId - b.resId);
    expect(inOrder(missed)).toEqual(inOrder(lapsed as typeof missed));
});
