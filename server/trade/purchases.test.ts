/*
 * These tests play purchases through as a client would see them: a player enters a `TestWorld`,
 * pays, and the answers, refusals, mails and balances that follow are compared with exact numbers.
 * Each test builds a world of its own, so that days passed and money paid in one don't reach
 * another. Payment mostly goes through the `SystemGm` command of `buy`, and time moves with
 * `world.pass`. What a balance gained is taken as a difference from a reading made before, while
 * totals paid or spent are read from the role's state through the ledger.
 */
import { expect, test } from 'vitest';
import { DAY } from '#app/utils/dayRules';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';
import type { Turn } from '../Turn';
import { paid, spent } from './ledger';
import { pay } from './pay';
import { noteFight } from './triggerGifts';

const DIAMOND = 6;
/** What comes at midnight to those who have paid 30 yuan. */
const DAILY_GIFTS = 260;
/**
 * Without `fromType` the command ends after the product's key, which makes it a plain purchase;
 * otherwise the JSON behind it names the offer and the row in it, row 1 unless told otherwise.
 */
const buy = (player: Player, key: string, fromType?: string, id = 1) =>
    player.ask('SystemGm', { cmd: `recharge ${key} ${fromType ? JSON.stringify({ fromType, id }) : ''}` });
const days = (count: number): number => count * DAY;

// Five purchases of 6, 6, 30, 6 and 6 yuan make 54 yuan and, at ten diamonds a yuan, 540 in the
// ledger. The player received 1300, so what came on top (the doubling, the card's own diamonds)
// must stay out of the ledger.
test('the first purchase of a product brings twice as many diamonds, a month card its own; all count alike', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const { CmdRole } = player.records;
    for (const [key, fromType, brings] of [
        ['goods_6', undefined, 120],
        ['goods_6', 'common', 60],
        ['goods_30', 'monthCard', 1000],
        // It asks for another product.
        ['goods_6', 'monthCard', 60],
        ['goods_6', 'nothing', 60],
    ] as const) {
        // The balance is read again before each purchase, so that the difference belongs to this
        // one alone.
        const before = player.records.CmdRole.diamond;
        await buy(player, key, fromType);
        expect(player.records.CmdRole.diamond - before).toBe(brings);
    }
    expect(paid(world.game.state.roles[CmdRole.id]!)).toEqual({ rmb: 54, diamond: 540 });
    // One id, though there were five purchases: neither the repeats of `goods_6` nor the month
    // card may add another.
    expect(await player.ask('RechargePayInfo')).toEqual({ tlIds: [1] });
    world.check();
});

// Two cards of 30 days make 60, of which 57 are left after three days and none after 57 more. The
// reward was open for the second period but not taken, and `claimed` must end up empty, without
// leftovers of the card.
test('month cards add their days, and what a day brings lapses with it', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const info = async () => (await player.ask('RechargeMonthCardInfo')).cmdMonthCardInfo;
    await expect(player.ask('RechargeMonthCardReward')).rejects.toThrow('尚未达到领取条件');
    await buy(player, 'goods_30', 'monthCard');
    expect((await player.ask('RechargeMonthCardReward')).tlCmdGoods[0]).toEqual({ id: DIAMOND, number: '300' });
    await expect(player.ask('RechargeMonthCardReward')).rejects.toThrow('奖励已领取');
    expect(await info()).toEqual({ effect: true, canReceive: false, days: 30 });
    await buy(player, 'goods_30', 'monthCard');
    await world.pass(days(3));
    expect(await info()).toEqual({ effect: true, canReceive: true, days: 57 });
    await world.pass(days(57));
    await world.comeBack(player);
    expect(await info()).toEqual({ effect: false, canReceive: false, days: 0 });
    expect(Object.keys(world.game.state.roles[player.records.CmdRole.id]!.claimed)).toEqual([]);
    world.check();
});

// The second purchase comes while the first card still runs, so it brings 300 plain diamonds and
// no second week. The sum is 2800 for seven days, 300 for that purchase and 260 from the gifts of
// the day, 3360 in all. Ten days pass, not seven, to show that the card stops by itself.
test('the week card pays for seven days by itself, and is sold once at a time', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const before = player.records.CmdRole.diamond;
    await buy(player, 'goods_30', 'common', 7);
    await buy(player, 'goods_30', 'common', 7);
    await world.pass(days(10));
    for (const title of ['周卡奖励', '每日礼包']) await player.openMails(title);
    expect(player.records.CmdRole.diamond - before).toBe(7 * 400 + 300 + DAILY_GIFTS);
    expect((await player.ask('RechargeWeekCardInfo')).cmdWeekCardInfo.effect).toBe(false);
    world.check();
});

// 128 yuan are refused and 128 + 68 + 6 = 202 are enough. Thirty days without collecting then
// yield 1500 diamonds, ten days of 150, and not the whole month. A second request finds nothing
// left.
test('the permanent card keeps the last ten days', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await buy(player, 'goods_128');
    await expect(player.ask('RechargePermanentCardActive')).rejects.toThrow('累计充值不足');
    await buy(player, 'goods_68');
    await buy(player, 'goods_6');
    expect((await player.ask('RechargePermanentCardActive')).cmdPermanentCardInfo).toEqual({
        status: 2,
        dailyReward: 1,
        accumulMoney: 202,
        canReceiveDays: 1,
    });
    await world.pass(days(30));
    const { tlCmdGoods, cmdPermanentCardInfo } = await player.ask('RechargePermanentCardReward');
    expect([tlCmdGoods[0]!.number, cmdPermanentCardInfo.canReceiveDays]).toEqual(['1500', 0]);
    await expect(player.ask('RechargePermanentCardReward')).rejects.toThrow('奖励已领取');
    world.check();
});

// The 6 yuan of the first day are enough for one gift but not for gift 2. After midnight the sum
// is 0 again and the mail holds 60 diamonds. Gift 3 can be taken on the new day with nothing paid,
// so it is the free one, and its copy of the day before must not be in that mail.
test('gifts of the day that were paid for come by mail, the free one lapses', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await buy(player, 'goods_6');
    await expect(player.ask('RechargeDailyReward', { refId: 2 })).rejects.toThrow('尚未达到领取条件');
    const before = player.records.CmdRole.diamond;
    await world.pass(days(1));
    expect(await player.ask('RechargeDailyInfo')).toEqual({ accumulMoney: 0, recordReceive: [] });
    await player.openMails('每日礼包');
    expect(player.records.CmdRole.diamond - before).toBe(60);
    expect((await player.ask('RechargeDailyReward', { refId: 3 })).recordReceive).toEqual([3]);
    world.check();
});

// Having paid enough isn't yet having bought: with 684 yuan paid, reward 1 is still refused until
// `RechargeFundBuy`. After it reward 2 is given, while reward 3 stays closed at section 100. The
// 888 diamonds of the fund's price must show up as spent.
test('the fund pays for sections that were reached, once it is bought', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await expect(player.ask('RechargeFundBuy')).rejects.toThrow('累计充值不足');
    await buy(player, 'goods_648');
    await buy(player, 'goods_30');
    await buy(player, 'goods_6');
    await expect(player.ask('RechargeFundReward', { refId: 1 })).rejects.toThrow('尚未达到领取条件');
    await player.ask('RechargeFundBuy');
    await player.ask('RechargeFundReward', { refId: 2 });
    await expect(player.ask('RechargeFundReward', { refId: 3 })).rejects.toThrow('尚未达到领取条件');
    expect(await player.ask('RechargeFundInfo')).toMatchObject({ buy: true, receiveRecord: [2], pveSectionId: 100 });
    expect(spent(world.game.state.roles[player.records.CmdRole.id]!, 1)).toBe(888);
    world.check();
});

test('a chain sells its packs one after the other, and some begin anew', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const packOf = async (type: number) => {
        const { tlCmdValueGiftInfo } = await player.ask('RechargeValueGiftInfo');
        const { id, number, endTime } = tlCmdValueGiftInfo.find((one) => one.type === type)!;
        // A pack without an end has `endTime` 0, which `&&` passes on as 0 instead of turning it
        // into a large negative number.
        return { id, number, left: endTime && endTime - world.game.now };
    };
    // Sold for another price, and not before those in front of it.
    const before = player.records.CmdRole.diamond;
    // Both purchases name pack 5 too early, the first also at the wrong price. They become plain
    // diamonds, ten a yuan and not doubled, and must not move the chain, which the loop below
    // still finds at pack 1.
    await buy(player, 'goods_6', 'valueGift', 5);
    await buy(player, 'goods_648', 'valueGift', 5);
    expect(player.records.CmdRole.diamond - before).toBe(60 + 6480);
    for (const [i, yuan] of [30, 68, 128, 328, 648].entries()) {
        expect(await packOf(1)).toEqual({ id: i + 1, number: 1, left: 0 });
        await buy(player, `goods_${yuan}`, 'valueGift', i + 1);
    }
    // After its last pack this chain stays there with nothing left to buy, unlike chain 102 below.
    expect(await packOf(1)).toEqual({ id: 5, number: 0, left: 0 });
    await buy(player, 'goods_30', 'valueGift', 1101);
    const { id, left } = await packOf(102);
    expect(id).toBe(1102);
    // Chain 102 runs against the clock: once the time left for 1102 is over it is back at 1101,
    // with a full three days.
    await world.pass(left!);
    expect(await packOf(102)).toEqual({ id: 1101, number: 1, left: days(3) });
    world.check();
});

// The second fight comes in the same hour as gift 1 and offers nothing. An hour later three fights
// noted with `false` bring gift 31. Buying gift 1 takes it off the list, gift 31 runs out after
// two hours, and repeating the first fight must not bring gift 1 back.
test('a gift follows what has happened, once and for a short time, and no two within an hour', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    // Fights are noted straight on the server, in a turn of this player, without playing them.
    const own = (act: (turn: Turn) => void): void => world.game.change(act, player.records.CmdRole.id);
    const offered = async () => (await player.ask('RechargeTriggerGiftInfo')).tlCmdTriggerGiftInfo.map(({ id }) => id);
    own((turn) => noteFight(turn, 50, true));
    own((turn) => noteFight(turn, 100, true));
    expect(await offered()).toEqual([1]);
    expect(player.records.CmdRemind[25]!.number).toBe(1);
    await world.pass(3_600_000);
    for (let i = 0; i < 3; i++) own((turn) => noteFight(turn, 100, false));
    expect(await offered()).toEqual([1, 31]);
    // Two broadcasts for five fights: one for each gift that was really offered.
    expect(player.heard.filter((name) => name === 'CmdRechargeTriggerGiftActiveBroMsg')).toHaveLength(2);
    await buy(player, 'goods_30', 'triggerGift', 1);
    expect(await offered()).toEqual([31]);
    await world.pass(7_200_000);
    expect(await offered()).toEqual([]);
    expect(player.records.CmdRemind[25]!.number).toBe(0);
    own((turn) => noteFight(turn, 50, true));
    expect(await offered()).toEqual([]);
    world.check();
});

test('a bid that is paid back was never spent', async () => {
    const world = new TestWorld();
    const [first, second] = [await world.enter(), await world.enter()];
    await first.ask('SystemGm', { cmd: 'hour 11:00' });
    // Whole days are passed, so that the hour set above stays the same until a day with an auction
    // is found.
    while (!(await first.ask('HeroAuctionInfo')).cmdHeroAuctionInfo.id) await world.pass(days(1));
    for (const player of [first, second]) {
        await player.ask('SystemGm', { cmd: `add ${DIAMOND} 20000` });
        // The price is asked for inside the loop, so that the second player sees the first one's
        // bid and goes above it. That is what pays the first back.
        const { id, currentPrice } = (await player.ask('HeroAuctionInfo')).cmdHeroAuctionInfo;
        await player.ask('HeroAuctionAction', { id, price: currentPrice + 1000 });
    }
    // Days 1 to 99 have to include the day on which the loop above stopped, or the second player's
    // sum would be 0 as well.
    const spentBy = ({ records }: Player): number => spent(world.game.state.roles[records.CmdRole.id]!, 1, 99);
    expect(spentBy(first)).toBe(0);
    expect(spentBy(second)).toBeGreaterThan(0);
    world.check();
});

test('a purchase is told each time the player enters, until his device says that he has seen it', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const { id } = player.records.CmdRole;
    const results = (): number => player.heard.filter((name) => name === 'CmdPayResultBroMsg').length;
    // What he asks still arrives, but he hears nothing.
    world.deafen(player);
    // `pay` is called directly, since the result of a command would need a player who can hear.
    world.game.change((turn) => pay(turn, 'goods_6'), id);
    await world.pass(5000);
    // Nobody waits for this answer, because it can't be heard; the empty `catch` keeps a rejection
    // from counting as unhandled and failing the run.
    player.ask('SystemSyncTime').catch(() => {});
    world.join(player);
    // The newest session is the last in the set, the one `join` has just opened; it is given the
    // role by hand.
    [...world.game.sessions].at(-1)!.play(id);
    for (const times of [1, 2]) {
        await player.ask('RoleEnter');
        expect(results()).toBe(times);
        await world.pass(5000);
    }
    // The receipt travels with a request that has nothing to do with the purchase. Once it has
    // arrived, entering again must leave the count at 2.
    await player.ask('RechargeFundInfo', { receipts: [player.last.CmdPayResultBroMsg!.tlCmdPayResult[0]!.receipt!] });
    await player.ask('RoleEnter');
    expect(results()).toBe(2);
});

// Gift 1 was never offered to this player, so his 30 yuan become 300 diamonds with a text that
// names them. The plain purchase after it brings diamonds by intention and must carry no such
// text.
test('who pays for what is gone by then gets diamonds, and reads why', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await buy(player, 'goods_30', 'triggerGift', 1);
    const [result] = player.last.CmdPayResultBroMsg!.tlCmdPayResult;
    expect(result).toMatchObject({ payDiamond: 300, tips: expect.stringContaining('300钻石') });
    await buy(player, 'goods_30');
    expect(player.last.CmdPayResultBroMsg!.tlCmdPayResult[0]!.tips).toBeUndefined();
});
