/*
 * Plays two copies of the same player, one who collects every day and one who collects only at the
 * very end, and compares what they hold. Both pay and finish tasks alike on each day, so a
 * difference can come only from when rewards are taken. The gap between their stocks must equal
 * the rewards tied to single days, which the eager run notes down as it goes.
 */
import { expect, test } from 'vitest';
import { DAY, dayStart, SEASON } from '#app/utils/dayRules';
import { ALL, type Goods, times, together } from '#app/ref/goodsRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { editionRows } from '../editions';
import { runGm } from '../gm';
import { rowsDone } from '../player/taskLists';
import { tracks } from '../rooms';
import { TestWorld } from '../testing/TestWorld';
import { pay } from './pay';
import { buyFund } from './superFund';
import { countWaiting, take } from './tracks';

/** Two seasons, and a week of the third. */
const DAYS = 2 * SEASON + 7;
const DIAMOND = 6;

/**
 * Pays and does all tasks each day until the third season is over, and takes everything at once, or nothing before the end.
 * What he has then, by id, and what he got for single days.
 */
async function live(world: TestWorld, isEager: boolean) {
    const player = await world.enter();
    const { id } = player.records.CmdRole;
    const takeAll = (): void =>
        world.game.change((turn) => {
            // The tracks come from the rooms' own list, so one that is added there is covered here
            // too.
            for (const track of tracks) if (countWaiting(turn, track)) take(turn, track, ALL);
        }, id);
    const ofDays: Goods[] = [];
    for (let day = 1; day <= DAYS; day++) {
        world.game.change((turn) => {
            for (const key of ['goods_30', 'goods_128']) pay(turn, key);
            // On this day `goods_30` is paid twice, once plainly above and once for the card.
            if (day === 1) pay(turn, 'goods_30', '{"fromType":"monthCard","id":2}');
            if (day === 2) pay(turn, 'goods_68', '{"fromType":"bounty","id":1}');
            if (day === 10) buyFund(turn);
            for (const list of [0, 1, 2, 3]) runGm(turn, `completeTask ${list}`);
        }, id);
        if (isEager) {
            await world.comeBack(player);
            world.game.change((turn) => {
                const boxes = editionRows(turn, 'taskRoleDaily').flatMap(({ rewards }) => rewards);
                ofDays.push(...rowsDone(turn, 'daily').flatMap(({ rewards }) => rewards), ...boxes);
            }, id);
            if (day <= 7) await player.ask('TaskTakeReward', { id: ALL, type: 1 });
            await player.ask('TaskTakeReward', { id: ALL, type: 0 });
            takeAll();
        }
        const { now, state } = world.game;
        // Passes only what is left of the day: five hours in, that is nineteen, so each round ends
        // where a day begins.
        await world.pass(dayStart(now, state.timeZone) + DAY - now);
    }
    world.game.change((turn) => runGm(turn, 'season 4'));
    await world.pass(DAY);
    await world.comeBack(player);
    takeAll();
    // Goods still lying in mails would be absent from the stock counted below.
    await player.ask('MailTakeRewardAll');
    world.check();
    const { CmdItem, CmdFragment, CmdRole } = player.records;
    const stock = [...Object.values(CmdItem), ...Object.values(CmdFragment)];
    // Diamonds and bounty stand in `CmdRole`, not among the items, so they are entered by hand
    // under their ids.
    const held = new Map([
        [DIAMOND, CmdRole.diamond],
        [roleProperty.bounty, CmdRole.bounty],
        ...stock.map((one) => [one.resId, one.number] as const),
    ]);
    return { held, ofDays };
}

test('who pays and does his tasks through two changes of season, and takes nothing, misses only what days bring', async () => {
    const world = new TestWorld();
    const [eager, idle] = [await live(world, true), await live(new TestWorld(), false)];
    // With 50 held against 20 this gives 30; what the idle one lacks altogether counts as 0.
    const missed = [...eager.held].map(([resId, number]) => ({ resId, number: number - (idle.held.get(resId) ?? 0) }));
    const { RefMgrdailyGift, RefMgrrechargeConfig } = world.game.ref;
    const gift = RefMgrdailyGift.getRefAll().find(({ money }) => !money)!;
    const card = RefMgrrechargeConfig.getRef('key', 'monthCardDailyReward').value;
    // Rewards whose id the eager player's stock doesn't show can't appear in `missed`, so they are
    // dropped here too.
    const lapsed = together([...times(gift.rewards, SEASON), ...times(card, 29), ...eager.ofDays]).filter(({ resId }) =>
        eager.held.has(resId),
    );
    const inOrder = (goods: typeof missed) => together(goods).toSorted((a, b) => a.resId - b.resId);
    expect(inOrder(missed)).toEqual(inOrder(lapsed as typeof missed));
});
