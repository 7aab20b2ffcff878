/*
 * Prices are checked first as plain arithmetic, then the shops are used through a player's
 * requests in a world of their own. The tests follow what a shop remembers: limits within a day,
 * what midnight or a refresh clears and what neither may clear. Balances are compared at the end,
 * so that a purchase or refresh charged wrongly shows up even when its answer looks right.
 */
import { expect, test } from 'vitest';
import { DAY } from '#app/utils/dayRules';
import { priceAt } from '#app/game/model/shop/shopRules';
import { TestWorld } from '../testing/TestWorld';

const DIAMOND = 6;
const POWER = 11;

// A list shorter than the number of purchases goes on with its last entry, so `[0, 10]` costs 10
// from the second time on. Discounts are tenths: 60 at 2 is 12. Half of 5 becomes 3, not 2. The
// last row multiplies the largest safe integer by 9, more than a number holds exactly, and still
// expects the right digits.
test.each([
    [{ priceValue: [0, 10] }, [0, 1, 9], ['0', '10', '10']],
    [{ priceValue: [60], discount: [2, 4, 6, 8, 10] }, [0, 1, 2, 3, 4, 9], ['12', '24', '36', '48', '60', '60']],
    [{ priceValue: [5], discount: [5] }, [0], ['3']],
    [{ priceValue: [9007199254740991], discount: [9] }, [0], ['8106479329266892']],
])('%j', (row, bought, prices) => {
    expect(bought.map((times) => priceAt({ id: 1, goods: [], priceType: 6, ...row }, times))).toEqual(prices);
});

test('the first food of a day is free, sometimes there is twice as much, and midnight forgets what was bought', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    const { diamond } = player.records.CmdRole;
    const amounts = new Set<string>();
    // Fifty is the limit for this row. One purchase is free and 49 cost 10 each, hence the 490
    // below; both the plain and the double amount have to turn up among them.
    for (let i = 0; i < 50; i++) {
        const { tlCmdGoods, cmdShopGoods } = await player.ask('ShopResourceBuy', { id: 1 });
        expect(cmdShopGoods).toEqual({ id: 1, buyTimes: i + 1 });
        amounts.add(tlCmdGoods[0]!.number);
    }
    expect(player.records.CmdRole.diamond).toBe(diamond - 490);
    expect([...amounts].toSorted()).toEqual(['20000', '40000']);
    await expect(player.ask('ShopResourceBuy', { id: 1 })).rejects.toThrow('购买次数达到上限');
    // Two rows are free in the morning. Row 1 costs something after its first sale, which leaves
    // one until the next day.
    expect(player.records.CmdRemind[21]!.number).toBe(1);
    await world.pass(DAY);
    expect(await player.ask('ShopResourceInfo')).toEqual({ tlCmdShopGoods: [] });
    expect(player.records.CmdRemind[21]!.number).toBe(2);
    world.check();
});

test('a refresh sells everything once more, three times a day for nothing; banknotes are never forgotten', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await player.ask('SystemGm', { cmd: 'add 14 1000' });
    const { diamond } = player.records.CmdRole;
    // Each round shows that a refresh needs a purchase first and lifts the limit afterwards. The
    // goods are paid with item 14, so the 10 diamonds missing at the end are the price of the
    // fourth refresh.
    for (let i = 0; i < 4; i++) {
        await expect(player.ask('ShopHeroFragmentRefresh')).rejects.toThrow('买过再来刷新');
        await player.ask('ShopHeroFragmentBuy', { id: 1 });
        await expect(player.ask('ShopHeroFragmentBuy', { id: 1 })).rejects.toThrow('购买次数达到上限');
        const { refreshTimes, tlCmdShopGoods } = await player.ask('ShopHeroFragmentRefresh');
        expect([refreshTimes, tlCmdShopGoods]).toEqual([i + 1, []]);
    }
    expect(player.records.CmdRole.diamond).toBe(diamond - 10);
    await player.ask('ShopMoneyBuy', { id: 1 });
    await world.pass(DAY);
    expect((await player.ask('ShopMoneyInfo')).tlCmdShopGoods).toEqual([{ id: 1, buyTimes: 1 }]);
    expect((await player.ask('ShopHeroFragmentInfo')).refreshTimes).toBe(0);
    world.check();
});

test('the arena sells equipment from its day on, and to nobody twice', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await player.ask('SystemGm', { cmd: 'add 23 9000' });
    // The first row is an ordinary one and the last is a piece of equipment; both prices are
    // needed for the sum at the end.
    const [first, ...more] = world.game.ref.RefMgrcompeteGoods.getRefAll();
    const piece = more.at(-1)!;
    await expect(player.ask('CompeteShopBuy', { id: piece.id })).rejects.toThrow('装备物品尚未开售');
    await world.pass(4 * DAY);
    expect(await player.ask('CompeteShopBuy', { id: piece.id })).toMatchObject({ buyStatus: String(piece.id) });
    // It can't be had again, so that there is nothing to refresh.
    await expect(player.ask('CompeteShopRefresh')).rejects.toThrow('买过再来刷新');
    await player.ask('CompeteShopBuy', { id: 1 });
    await player.ask('CompeteShopRefresh');
    // The refresh has emptied the list of purchases, so this refusal comes from owning the piece
    // and not from the limit.
    await expect(player.ask('CompeteShopBuy', { id: piece.id })).rejects.toThrow('已拥有该装备');
    await expect(player.ask('ShopSkillBuy', { id: 99 })).rejects.toThrow('它已经不在了，请重新打开界面');
    // Refused attempts and the refresh must not have cost any arena coins.
    expect(player.records.CmdRole.competeCoin).toBe(9000 - piece.priceValue[0]! - first!.priceValue[0]!);
    world.check();
});

// The two rows are priced in different currencies, and the refusal names the one that is short.
test('what costs more than one has stays in the shop', async () => {
    const world = new TestWorld();
    const player = await world.enter();
    await player.ask('SystemGm', { cmd: `set ${DIAMOND} 10` });
    await player.ask('SystemGm', { cmd: `set ${POWER} 0` });
    await expect(player.ask('ShopSkillBuy', { id: 1 })).rejects.toThrow('钻石不足');
    await expect(player.ask('ShopSkillBuy', { id: 40 })).rejects.toThrow('电力不足');
    world.check();
});
