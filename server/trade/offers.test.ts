/*
 * Plays the offers through the requests that a client sends, against a world whose clock the test
 * moves. `enter` gives a fresh world with one player; `gm` sends commands that pay, add goods or
 * change the day, and `go` adds a step of time. The tests then compare replies with the player's
 * records or the state of the server. Refusals are recognised mostly by the Chinese text that the
 * player would see. Each test ends with `world.check()`.
 */
import { expect, test } from 'vitest';
import type { RechargeRow } from '#app/game/model/activity/rechargeRow';
import { together } from '#app/ref/goodsRules';
import { DAY } from '#app/utils/dayRules';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const DIAMOND = 6;
const HOUR = DAY / 24;
const KING_PIECE = 1150000;
const KING_PART = 213016;

const gm = (player: Player, cmd: string) => player.ask('SystemGm', { cmd });
const diamonds = (player: Player): number => player.records.CmdRole.diamond;

async function enter() {
    const world = new TestWorld();
    const player = await world.enter();
    /** Moves on to the morning of a day, or to an hour. */
    const go = async (line: string): Promise<void> => {
        await gm(player, line);
        // A step of time after the command, so that what is due at the new hour can happen before
        // the test goes on.
        await world.pass(1);
    };
    return { world, player, go };
}

test('the first recharge: tiers one by one, and the diamonds of the highest at midnight, once', async () => {
    const { world, player, go } = await enter();
    const info = async () => (await player.ask('RechargeFirstInfo')).cmdRechargeFirstInfo;
    await gm(player, 'recharge goods_30');
    expect(await info()).toMatchObject({ id: 1, accumulMoney: 30, finishRewardStatus: 0, grade: 0 });
    // The tiers go in order: the same request succeeds below, once tier 1 has been taken.
    await expect(player.ask('RechargeFirstReward', { resId: 2 })).rejects.toThrow('尚未达到领取条件');
    await expect(player.ask('RechargeFirstReward', { resId: 0 })).rejects.toThrow('尚未达到领取条件');
    await player.ask('RechargeFirstReward', { resId: 1 });
    expect((await player.ask('RechargeFirstReward', { resId: 2 })).cmdRechargeFirstInfo.id).toBe(0);
    // The diamonds are not to be had on the day of the payment, only after midnight.
    await expect(player.ask('RechargeFirstFinishReward')).rejects.toThrow('尚未达到领取条件');
    await go('serverDay 2');
    const before = diamonds(player);
    await player.ask('RechargeFirstFinishReward');
    await expect(player.ask('RechargeFirstFinishReward')).rejects.toThrow('奖励已领取');
    expect(diamonds(player) - before).toBe(12_000);
    // A higher tier brings what is missing.
    await gm(player, 'recharge goods_128');
    // The diamonds of the first payment have been taken, so the new tier has to wait for a
    // midnight of its own: the status is back to 0.
    expect(await info()).toMatchObject({ id: 3, finishRewardStatus: 0, grade: 2 });
    await go('serverDay 3');
    // Whoever pays more before he has taken them doesn't wait anew.
    await gm(player, 'recharge goods_328');
    expect(await info()).toMatchObject({ finishRewardStatus: 1 });
    const { tlCmdGoods } = await player.ask('RechargeFirstFinishReward');
    // Only the difference comes, beside the 12,000 already taken on day 2.
    expect(tlCmdGoods).toEqual([{ id: DIAMOND, number: '4000' }]);
    world.check();
});

test("a piece of the king's suit can be worn; whoever has it gets what forging it takes", async () => {
    const { world, player } = await enter();
    await gm(player, 'recharge goods_68');
    await player.ask('RechargeEmperorEquipReceiveAward', { resId: 1 });
    expect(player.records.CmdEquip[KING_PIECE]).toMatchObject({ quality: 1, resId: KING_PIECE + 1 });
    await gm(player, `add ${KING_PIECE} 1`);
    // The piece is already worn, so the second one turns into 10 parts.
    expect(player.records.CmdItem[KING_PART]).toMatchObject({ number: 10 });
    world.check();
});

test('a purchase counts for the row of its price; at the end of the run what waits comes by mail', async () => {
    const { world, player, go } = await enter();
    const rows = async () => {
        const { content } = await player.ask('ActivityJson', { activityId: 101, tlJsonName: ['singleRechargeStatis'] });
        return (JSON.parse(content) as { singleRechargeStatis: RechargeRow[] }).singleRechargeStatis;
    };
    for (const key of ['goods_6', 'goods_30', 'goods_30', 'goods_30']) await gm(player, `recharge ${key}`);
    // Three purchases at 30 yuan leave only two rewards waiting, as the row allows no more.
    const waiting = [
        { resId: 1, times: 1 },
        { resId: 2, times: 2 },
    ];
    expect(await player.ask('ActivitySingRechargeInfo')).toEqual({ recordReceive: [], canReceive: waiting });
    const [first, second] = await rows();
    const reply = await player.ask('ActivitySingRechargeReward', { resId: 2 });
    expect(reply).toMatchObject({ recordReceive: [{ resId: 2, times: 1 }] });
    await go('serverDay 3');
    const { mails } = world.game.state.roles[player.records.CmdRole.id]!;
    const { goods } = mails.find(({ title }) => title === '单笔充值')!;
    // One of the two rewards of the second row was taken above, so the mail holds each row once,
    // with equal goods added up.
    expect(goods).toEqual(together([...first!.rewards, ...second!.rewards]));
    expect(await player.ask('ActivitySingRechargeInfo')).toEqual({ recordReceive: [], canReceive: [] });
    // The new run has rows of its own, which is why the old ones were read before the day changed.
    expect((await rows())[0]).not.toEqual(first);
    world.check();
});

test('days with a purchase count, not days in a row; rounds take turns', async () => {
    const { world, player, go } = await enter();
    for (const day of [2, 4, 5]) {
        await go(`serverDay ${day}`);
        await gm(player, 'recharge goods_6');
    }
    const info = await player.ask('RechargeContinuityGiftInfo');
    // Purchases on days 2, 4 and 5 fill the first three places, in spite of the gap on day 3.
    expect(info.tlCmdContinuityGiftInfo.map(({ status }) => status)).toEqual([1, 1, 1, 0, 0, 0, 0]);
    await player.ask('RechargeContinuityGiftReward', { days: 3 });
    await expect(player.ask('RechargeContinuityGiftReward', { days: 4 })).rejects.toThrow('尚未达到领取条件');
    // Day 8 lies in the second round, and day 10 is left out on purpose.
    for (const day of [8, 9, 11]) {
        await go(`serverDay ${day}`);
        await gm(player, 'recharge goods_6');
    }
    await player.ask('RechargeContinuityGiftFinishReward', { days: 3 });
    expect(await player.ask('RechargeContinuityGiftInfo')).toMatchObject({
        round: 2,
        accumulativeAward: [3],
        finishRewardStatus: 1,
    });
    world.check();
});

test('orders are taken at their hours; five fill a box, more can be bought, and one in ten is free', async () => {
    const { world, player, go } = await enter();
    // One minute before the opening. The start is read now and compared once that minute has
    // passed.
    await go('hour 11:59');
    const { startTime } = await player.ask('ShopFreeInfo');
    await expect(player.ask('ShopFreeBuy', { id: 1 })).rejects.toThrow('活动未开启');
    await world.pass(HOUR / 60);
    expect(startTime).toBeLessThanOrEqual(world.game.now);
    await gm(player, `add ${DIAMOND} 10000`);
    const start = diamonds(player);
    const prices = [60, 90, 120, 160];
    let paid = 0;
    // The first five orders need no extra; after that, each extra is paid before five more: 5, 10,
    // 15 and 20 orders in all.
    for (const [i, extra] of [0, 50, 100, 200].entries()) {
        if (extra) await player.ask('ShopFreeBuyExtraBuyTimes');
        paid += extra;
        for (let n = 0; n < 5; n++) {
            const { free } = await player.ask('ShopFreeBuy', { id: i + 1 });
            // Luck isn't fixed here, so the test adds up only the orders that were really paid.
            // Without any free one it would be 5 * 430 + 350 = 2,500 diamonds.
            if (!free) paid += prices[i]!;
        }
        // Row 6 hasn't been bought yet, so it is the limit of the day that refuses, not that of
        // the row.
        await expect(player.ask('ShopFreeBuy', { id: 6 })).rejects.toThrow('购买次数达到上限');
    }
    const { diamondsSpent, freeOrders } = world.game.state.roles[player.records.CmdRole.id]!;
    // The balance and the ledger of spent diamonds have to agree. That the ledger gives a single
    // number also shows that everything fell on one day.
    expect([start - diamonds(player), ...Object.values(diamondsSpent)]).toEqual([paid, paid]);
    expect((await player.ask('ShopFreeRecord')).tlCmdShopFreeRecord).toEqual(freeOrders.toReversed());
    // Three extras have a price; there is no fourth.
    await expect(player.ask('ShopFreeBuyExtraBuyTimes')).rejects.toThrow('购买次数达到上限');
    expect((await player.ask('ShopFreeRewards', { count: 5 })).receiveRecord).toEqual([5]);
    await go('hour 22:00');
    // After the last opening of the day, the shop already names that of tomorrow.
    expect((await player.ask('ShopFreeInfo')).startTime).toBeGreaterThan(world.game.now);
    world.check();
});

test('choices stay for the next run; coins buy what the player has a use for', async () => {
    const { world, player, go } = await enter();
    // Paid while no run is on, so it brings no choice. Only the two payments of day 9 count
    // towards the 2 below.
    await gm(player, 'recharge goods_68');
    await expect(player.ask('ShopChooseBuy', { id: 101 })).rejects.toThrow('活动已结束');
    await go('serverDay 9');
    await gm(player, 'recharge goods_128');
    await gm(player, 'recharge goods_68');
    await go('serverDay 15');
    // Day 15 is in another run: the choices are still there, while the diamonds paid in the
    // current run are 0.
    expect(await player.ask('ShopChooseInfo')).toMatchObject({ count: 0, maxCount: 2, rechargeDiamond: 0 });
    await expect(player.ask('ShopChooseBuy', { id: 105 })).rejects.toThrow('它已经不在了');
    await player.ask('ShopChooseBuy', { id: 101 });
    await player.ask('ShopChooseExchange', { type: 1, id: 1 });
    await player.ask('ShopChooseBuy', { id: 101 });
    await expect(player.ask('ShopChooseBuy', { id: 101 })).rejects.toThrow('尚未达到领取条件');
    // One plan is all that the piece takes.
    await expect(player.ask('ShopChooseExchange', { type: 1, id: 1 })).rejects.toThrow('不再需要');
    expect(player.records.CmdItem[210063]!.number).toBe(10);
    world.check();
});

test('the discount shop opens for what was paid on its days', async () => {
    const { world, player, go } = await enter();
    // Paid a day too early: once the shop is open, it still shows a recharge of 0.
    await gm(player, 'recharge goods_128');
    expect(await player.ask('ShopDiscountInfo')).toMatchObject({ open: false });
    await go('serverDay 2');
    expect(await player.ask('ShopDiscountInfo')).toMatchObject({ open: true, poolId: 1, recharge: 0 });
    await expect(player.ask('ShopDiscountBuy', { id: 1 })).rejects.toThrow('尚未达到领取条件');
    await gm(player, 'recharge goods_68');
    expect(await player.ask('ShopDiscountBuy', { id: 1 })).toMatchObject({
        tlCmdShopDiscountInfo: [{ id: 1, buyTimes: 1 }],
    });
    await go('serverDay 9');
    // The next run brings another pool, and both the payments and the purchases start from
    // nothing.
    expect(await player.ask('ShopDiscountInfo')).toMatchObject({ poolId: 2, recharge: 0, tlCmdShopDiscountInfo: [] });
    world.check();
});

test('a missed day of signing in loses nothing', async () => {
    const { world, player, go } = await enter();
    await player.ask('ActivitySign');
    await expect(player.ask('ActivitySign')).rejects.toThrow('奖励已领取');
    expect(await player.ask('ActivitySignInfo')).toEqual({ id: 1, canReceive: false });
    await go('serverDay 5');
    // After days 2 to 4 were missed, the second reward is next, not the fifth.
    expect(await player.ask('ActivitySignInfo')).toEqual({ id: 2, canReceive: true });
    world.check();
});

test('each hundred yuan bring a legend nearer; what was not taken comes at the end', async () => {
    const { world, player, go } = await enter();
    await expect(player.ask('HeroComingReward')).rejects.toThrow('它已经不在了');
    await go('serverDay 8');
    await gm(player, 'recharge goods_328');
    const { tlCmdGoods } = await player.ask('HeroComingReward');
    // 328 yuan are 32,800 in this sum and hold three full hundreds, of which one reward has been
    // taken.
    expect(await player.ask('HeroComingIndex')).toEqual({ rechargeSum: 32_800, record: 1 });
    await go('serverDay 15');
    await player.openMails('没领的奖励');
    // One reward taken by hand and two by mail make three times the fragments of the first.
    expect(player.records.CmdFragment[tlCmdGoods[0]!.id]!.number).toBe(3 * Number(tlCmdGoods[0]!.number));
    world.check();
});

test('diamond supply runs on its day, and each box opens once', async () => {
    const { world, player } = await enter();
    expect(await player.ask('ActivityDiamondSupplyInfo')).toMatchObject({ endTime: 0 });
    // Moves the start of the server 9,998 days back instead of the clock forward, which brings the
    // day of the supply to now. `void` keeps the callback from returning the number.
    world.game.change(({ state }) => void (state.startDate -= 9998 * DAY));
    await gm(player, 'recharge goods_6');
    const { rewardDiamond, recordReceive } = await player.ask('ActivityDiamondSupplyReward', { id: 1 });
    // The amount is drawn by luck, so only its bounds can be tested, both included.
    expect([rewardDiamond >= 20 && rewardDiamond <= 50, recordReceive]).toEqual([true, [1]]);
    await expect(player.ask('ActivityDiamondSupplyReward', { id: 1 })).rejects.toThrow();
    // Box 2 is refused for another reason than box 1: the diamonds of a 6 yuan purchase don't
    // reach it.
    await expect(player.ask('ActivityDiamondSupplyReward', { id: 2 })).rejects.toThrow('尚未达到领取条件');
    world.check();
});
