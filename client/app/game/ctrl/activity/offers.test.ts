/*
 * Plays the offers through the client as a player would: taps named parts of a screen, then reads
 * pages, texts, tips and badges. GM lines change the state of the world, above all its clock, and
 * the game has to run on before the client shows the effect. Tests about a tab go through openTab,
 * which enters the city and opens the window that holds it; the others enter the city themselves.
 * Windows and controllers are reached through the shared UIMgr and DI, so a spy on the tips is
 * restored before its test ends.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { DAY } from '#app/utils/dayRules';
import { UIMgr } from '#framework/layer/UIMgr';
import type { UIProxy } from '#framework/layer/UIProxy';
import { runGm } from '#server/gm';
import { grant } from '#server/player/goods';
import { pay } from '#server/trade/pay';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 6000;
const DIAMONDS = { resId: 6, number: 5000 };

/**
 * Takes the lines first and the turn later, so the result can be handed to TestGame.enter or to a
 * change of the world. The lines run in the given order within one turn.
 */
const commands =
    (...lines: string[]) =>
    (turn: Turn): void => {
        for (const line of lines) runGm(turn, line);
    };

/** Closes what tells of goods that have come, once it is there; purchases from before the login are told as well. */
async function closeRewards(game: TestGame): Promise<void> {
    const NAME = 'ProxyRewardGet';
    // The start of the loop waits for the first window; the condition then catches further ones
    // that open within 500 after the last was unloaded. Call this only where goods are sure to
    // come, or check for the window first, as the shop test does.
    for (await game.screen(NAME); UIMgr.instance.checkProxyByName(NAME); await game.run(500)) {
        (UIMgr.instance.getProxyByName(NAME) as UIProxy | undefined)?.unload();
    }
    await game.run(1000);
}

/** A tab of one of the two windows, opened by its name. */
async function openTab(tabName: string, prepare?: (turn: Turn) => void) {
    const game = await TestGame.enter('city', prepare);
    const { CtrlActivity } = DI.CtrlMgr;
    // The name alone picks the window: ProxyTabActvityFreeShop matches Free and goes to
    // WelfareMain, while ProxyTabActivityRecharge matches nothing and goes to ProxyActivityMain. A
    // new welfare tab needs a word in this pattern, or the wait below looks for the wrong window.
    const isWelfare = /Free|Discount|Sign|Consume|Supply/.test(tabName);
    if (isWelfare) CtrlActivity.openWelfareMain(tabName);
    else CtrlActivity.openACtivityMain(tabName);
    const window = await game.screen(isWelfare ? 'WelfareMain' : 'ProxyActivityMain');
    await game.until(() => window.proxy.tabInitFinish);
    const gm = async (line: string): Promise<void> => {
        // The role is looked up at each call, and the line runs in a turn of its own. The wait
        // after it lets the client notice before the test reads anything.
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
        await game.run(SYNC);
    };
    // The tab is the one that stands there now. After a switch to another tab it has to be read
    // from the window again, as the test of the two rounds does.
    return { game, gm, tab: window.tab };
}

test('a reward for a single purchase is taken once; at the end of its run another theme stands there', async () => {
    const { game, gm, tab } = await openTab('ProxyTabActivityRecharge', (turn) => pay(turn, 'goods_30'));
    expect([tab.page('list.1.状态'), tab.page('list.2.状态')]).toEqual(['不可领取', '可领取']);
    tab.tap('list.2.按钮_领取');
    await closeRewards(game);
    // Nothing waits any more but one time is left, so the row goes back to 不可领取 and not on to 已领取.
    expect([tab.page('list.2.状态'), tab.text('list.2.文本_剩余次数')]).toEqual(['不可领取', '剩余1次']);
    // Kept to be compared later, so the test needs to know only that the words change, not what
    // they say.
    const before = tab.text('text_describe');
    await gm('serverDay 3');
    expect([tab.text('text_describe') === before, tab.page('list.2.状态')]).toEqual([false, '不可领取']);
});

test('the second round of gifts for days takes the place of the first, also while that is open', async () => {
    const { game, gm, tab } = await openTab('ProxyTabActivityContinuityGift', (turn) => pay(turn, 'goods_6'));
    expect(['list.1', 'list.2'].map((row) => tab.page(`${row}.状态`))).toEqual(['可领取', '不可领取']);
    await gm('serverDay 8');
    // The tab opened at the start belongs to the round that is over, so the window is fetched anew
    // and its new tab is read from there.
    const window = await game.screen('ProxyActivityMain');
    await game.until(() => window.proxy.runTabName === 'ActivityContinuityGiftNew');
    expect(window.tab.page('今日')).toBe('未充值');
});

test('orders begin at noon by themselves; the sixth of the day asks for more', async () => {
    const { game, gm, tab } = await openTab('ProxyTabActvityFreeShop', (turn) => {
        grant(turn, [DIAMONDS]);
        // One minute before the opening, so the first tap below must be refused.
        commands('hour 11:59')(turn);
    });
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    tab.tap('list_goods.1.按钮_购买');
    // Nothing runs between the tap and this check, so the client has to refuse by itself and at
    // once.
    expect([tab.page('营业'), showTip.mock.lastCall]).toEqual(['否', ['活动尚未开启']]);
    await gm('hour 12:00');
    expect(tab.page('营业')).toBe('是');
    // Whoever looks at it has no need of a badge.
    expect(DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDActFreeShop)!.getNumber()).toBe(0);
    DI.ModelMgr.ModelRole.showDiamondTips = false;
    // Five orders: the first leaves 4, the fifth leaves 0. Waiting for the number keeps the next
    // tap from coming before the last order has been counted.
    for (let left = 4; left >= 0; left--) {
        tab.tap('list_goods.1.按钮_购买');
        await game.until(() => tab.text('文本_剩余购买次数') === String(left));
        // One that came free is shown.
        if (UIMgr.instance.checkProxyByName('ProxyRewardGet')) await closeRewards(game);
        await game.run(1500);
    }
    expect(tab.page('list_reward.1.购买次数')).toBe('够');
    // But a box that waits has.
    expect(DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDActFreeShop)!.getNumber()).toBe(1);
    // With 0 left, this sixth order opens a window that sells more; confirming it brings the
    // number to 5.
    tab.tap('list_goods.2.按钮_购买');
    (await game.screen('FreeShopTimesBuy')).tap('按钮_确定');
    await game.until(() => tab.text('文本_剩余购买次数') === '5');
    await gm('hour 22:00');
    expect(UIMgr.instance.checkProxyByName('WelfareMain')).toBe(false);
    showTip.mockRestore();
});

test('a chosen coin buys a plan; another one has no use', async () => {
    const { game, tab } = await openTab('ProxyTapActivitySelfSelectGift', (turn) => {
        // The day is set before the coins are granted, so they come on the day on which they are
        // to be spent.
        commands('serverDay 9')(turn);
        grant(turn, [{ resId: 210063, number: 20 }]);
    });
    tab.tap('按钮_兑换');
    await game.run(100);
    tab.tap('list_2.1.按钮_购买');
    await closeRewards(game);
    // Of the 20 coins 10 remain, so the refusal below is not for want of coins.
    expect(tab.text('list_tab.1.文本_数量')).toBe('10');
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    tab.tap('list_2.1.按钮_购买');
    expect(showTip.mock.lastCall).toEqual(['套装已经不再需要它了']);
    showTip.mockRestore();
});

test('what is over says so once, and only its window closes', async () => {
    const game = await TestGame.enter('city', commands('serverDay 14'));
    (await DI.CtrlMgr.getCtrlFirstRechargeAct()).openLayerKingSuit();
    await game.screen('ProxyLayerKingSuitCharge');
    DI.CtrlMgr.CtrlActivity.openACtivityMain();
    await game.screen('ProxyActivityMain');
    // Set only once both windows are open, so tips from opening them are not counted.
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    game.world.game.change((turn) => runGm(turn, 'serverDay 15'), DI.CacheMgr.getCmdRole()!.id);
    // Twice the usual wait, so that a second notice would have time to show up and fail the test.
    await game.run(2 * SYNC);
    const areOpen = ['ProxyLayerKingSuitCharge', 'ProxyActivityMain'].map((name) =>
        UIMgr.instance.checkProxyByName(name),
    );
    // Other tips are filtered out; exactly one call with this text may remain. The second window
    // must still be open.
    expect([areOpen, showTip.mock.calls.filter(([text]) => text === '活动已结束')]).toEqual([
        [false, true],
        [['活动已结束']],
    ]);
    showTip.mockRestore();
});

test('the first recharge goes with its last reward, and its button with it', async () => {
    const game = await TestGame.enter('city', (turn) => {
        for (const key of ['goods_648', 'goods_328']) pay(turn, key);
        // Marks tiers 1 to 5 as taken already, so that only what comes after them is left to take.
        for (let tier = 1; tier < 6; tier++) turn.role.claimed[`firstRecharge ${tier}`] = 1;
        commands('serverDay 2')(turn);
    });
    const { mainUILeft } = DI.CtrlMgr.CtrlMainUI;
    expect(mainUILeft.isShowFirstRecharge).toBe(true);
    (await DI.CtrlMgr.getCtrlFirstRechargeAct()).openLayerFirstRecharge();
    const window = await game.screen('FirstRechargeAct');
    await game.until(() => window.page('按钮') === '领取');
    // Each of the two buttons must bring goods, since closeRewards waits for them. Only after both
    // may the window and the button in the city be gone.
    for (const button of ['按钮_确认充值', '按钮_大奖']) {
        window.tap(button);
        await closeRewards(game);
    }
    expect([UIMgr.instance.checkProxyByName('FirstRechargeAct'), mainUILeft.isShowFirstRecharge]).toEqual([
        false,
        false,
    ]);
});

test('a box of diamonds opens for those that were bought, on the one day on which there are any', async () => {
    const { game, tab } = await openTab('ProxyTapActivityDiamondSupply', (turn) => {
        // Moves the start back instead of the clock forward. The purchase comes after that, so it
        // already counts for the shifted day.
        turn.state.startDate -= 9998 * DAY;
        pay(turn, 'goods_6');
    });
    expect(tab.text('diamon_btn.title')).toBe('打开');
    tab.tap('diamon_btn');
    await closeRewards(game);
    await game.until(() => tab.page('状态') === '不可领取');
});

test('a gift for a short time greets its player once a day; the next one comes at once', async () => {
    const NAME = 'ProxyRechargeTriggerGift';
    const isOpen = (): boolean => UIMgr.instance.checkProxyByName(NAME);
    const game = await TestGame.enter('city', commands('gift section 50'));
    (await game.screen(NAME)).tap('按钮_关闭');
    // Read before the switch to the login and set again once that state runs, so the same player
    // comes back.
    const account = DI.ModelMgr.ModelAccount.getUserInfo();
    DI.GameStateMgr.switchToLogin();
    await game.until(() => DI.GameStateMgr.getRunning()?.className === 'GameStateLogin');
    DI.ModelMgr.ModelAccount.setUserInfo(account);
    DI.GameStateMgr.swtichToRunning();
    await game.until(() => DI.CtrlMgr.CtrlMainCity.isMainCityEnterFinish);
    // Gives a second greeting the time to appear; without this wait, finding no window would prove
    // nothing.
    await game.run(SYNC);
    // The gift is still there, so the window stays shut although there is something to show.
    expect([DI.CtrlMgr.CtrlRechargeTriggerGift.giftIdList!.length, isOpen()]).toEqual([1, false]);
    // The player has looked at it.
    expect(DI.ModelMgr.ModelRedDot.getRD(RedDotType.RDTriggerGift)!.getNumber()).toBe(0);
    for (const line of ['skip 4000', 'gift rank 4']) {
        game.world.game.change(commands(line), DI.CacheMgr.getCmdRole()!.id);
    }
    // No tap opens this one: the test passes only if the new gift brings up the window by itself.
    (await game.screen(NAME)).tap('按钮_关闭');
});
