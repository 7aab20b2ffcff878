/*
 * Plays the shops through a test game: each test enters the city, opens a shop, taps parts by
 * their path and reads back what the cards and buttons show. Money a test needs is granted through
 * the hook given to TestGame.enter. Server and client share the run, so a test waits for a screen,
 * a condition or some game time before it looks at the result.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { List } from '#platform/ui/list/List';
import type { Obj } from '#platform/ui/Obj';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { runGm } from '#server/gm';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

/** So long the client may take to notice that the clock was moved, and to ask for the new day. */
const SYNC = 6000;

async function enterShop(tabName?: string, prepare?: (turn: Turn) => void): Promise<[TestGame, TestScreen]> {
    const game = await TestGame.enter('city', prepare);
    DI.CtrlMgr.CtrlShop.openLayerShopMain(tabName);
    const shop = await game.screen('ProxyShopMain');
    // The window appears before its tab is ready, and the tab is what the tests work on, so it is
    // read only after this.
    await game.until(() => shop.proxy.tabInitFinish);
    return [game, shop.tab];
}

test('a tap buys what a card shows, and all that is free; an open shop begins anew at midnight', async () => {
    const [game, shop] = await enterShop();
    const card = (row = 1): string[] => [
        shop.text(`list.${row}.文本_价格`),
        shop.at<any>(`list.${row}.按钮_购买`).title,
    ];
    // Both rows start free, with none of 50 bought.
    expect([card(1), card(2)]).toEqual(Array(2).fill(['免费', '0/50']));
    shop.tap('list.1.按钮_购买');
    await game.screen('ProxyRewardGet');
    // The one tap on row 1 took the free item of row 2 as well, and from now on each costs 10.
    expect([card(1), card(2)]).toEqual(Array(2).fill(['10', '1/50']));
    // The reward window is taken away, and given time to go, before the shop is tapped again.
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);
    shop.tap('list.1.按钮_购买');
    // The second item costs diamonds, so a confirmation comes before the purchase.
    (await game.screen('UseDiamondTips')).tap('btn_ok');
    await game.until(() => card()[1] === '2/50');
    // A paid purchase counts for its own row only; row 2 stays at one.
    expect(card(2)).toEqual(['10', '1/50']);
    game.world.game.change((turn) => runGm(turn, 'hour 00:00'));
    await game.run(SYNC);
    expect(card()).toEqual(['免费', '0/50']);
});

test('the arena says when it sells equipment, and where to win what it takes', async () => {
    const [game, shop] = await enterShop('ProxyTabShopArena');
    const tips: string[] = [];
    // Records tips instead of showing them, by laying an own property over the method. Deleting
    // that property at the end brings the inherited method back for later tests.
    DI.CtrlMgr.CtrlTip.showTip = (text) => void tips.push(text);
    shop.tap('list.1.按钮_购买');
    const rows = DI.Ref.RefMgrcompeteGoods.getRefAll();
    // scrollToView counts rows from 0 while tap paths count from 1, so both mean the last row
    // here. It has to be scrolled into sight before it can be tapped.
    shop.at<List>('list').scrollToView(rows.length - 1);
    await game.run(100);
    shop.tap(`list.${rows.length}.按钮_购买`);
    // The first row fails for lack of coins, the last because its goods aren't open yet.
    expect(tips).toEqual(['竞技币不足，请前往竞技场获取！', '1月9日可购买装备物品']);
    Reflect.deleteProperty(DI.CtrlMgr.CtrlTip, 'showTip');
});

test('the arena fills its shelves only when there is something to bring back, three times a day for nothing', async () => {
    const [game, shop] = await enterShop('ProxyTabShopArena', (turn) =>
        grant(turn, [{ resId: roleProperty.competeCoin, number: 9000 }]),
    );
    const button = (): unknown[] => [shop.text('按钮_刷新.title'), shop.at<Obj>('按钮_刷新').grayed];
    // Three free refreshes are left, yet the button is grey, because nothing has been bought that
    // a refresh could bring back.
    expect(button()).toEqual(['免费刷新(3)', true]);
    shop.tap('list.1.按钮_购买');
    await game.screen('ProxyRewardGet');
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);
    expect(button()).toEqual(['免费刷新(3)', false]);
    shop.tap('按钮_刷新');
    await game.run(200);
    // The refresh used one of the three, put the first item back to 0/1 and so left nothing to
    // bring back: the button is grey again.
    expect([...button(), shop.at<any>('list.1.按钮_购买').title]).toEqual(['免费刷新(2)', true, '0/1']);
});

test('the coins of the season pass are spent in its shop, one tap from its window', async () => {
    const game = await TestGame.enter('city', (turn) => grant(turn, [{ resId: roleProperty.bounty, number: 900 }]));
    DI.CtrlMgr.CtrlBounty.openLayerBounty();
    const pass = await game.screen('ProxyBountyMain');
    const coins = (): string => pass.text('按钮_商店.文本_价格');
    expect(coins()).toBe('900');
    pass.tap('按钮_商店');
    const shop = await game.screen('ProxyShopMain');
    await game.until(() => shop.proxy.tabInitFinish);
    shop.tab.tap('list.1.按钮_购买');
    await game.screen('ProxyRewardGet');
    // The first item costs 300, and the pass window follows the balance while the shop is open.
    expect(coins()).toBe('600');
});

test('a shop that the window doesn’t list opens by name', async () => {
    const [game, shop] = await enterShop('ProxyTabShopMoney');
    expect(shop.proxy.className).toBe('ProxyTabShopMoney');
    shop.tap('list.1.按钮_购买');
    await game.screen('ProxyRewardGet');
    // drawShopCard picks this page for goods with neither a condition nor a limit on purchases.
    expect(shop.at<any>('list.1.按钮_购买').getSelectedPage('限购')).toBe('无');
});
