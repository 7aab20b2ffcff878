/*
 * Tests the tabs of the welfare window from the player's side, with a client running against a
 * game world. `openTab` enters the game, opens the window at the named tab and waits until its
 * tabs are ready. Payments are made in the world beforehand, through `prepare`, so the tab finds
 * them with its first question. What happens at midnight is brought about by `gm`, which also
 * gives the client time to notice.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import { RequestRechargeValueGiftInfo } from '#app/generated/requestMsg/RequestRechargeMsg';
import { runGm } from '#server/gm';
import { pay } from '#server/trade/pay';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

/**
 * The same fields that the tab of packs passes along when its button is tapped, here as text for
 * the world's `pay`.
 */
const DAILY_PACK = '{"fromType":"valueGift","id":1001}';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 6000;

async function openTab(tabName: string, prepare?: (turn: Turn) => void) {
    const game = await TestGame.enter('city', prepare);
    DI.CtrlMgr.CtrlActivity.openWelfareMain(tabName);
    const window = await game.screen('WelfareMain');
    // `window.tab` is read after this wait, when the tab has been set up.
    await game.until(() => window.proxy.tabInitFinish);
    const gm = async (line: string): Promise<void> => {
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
        await game.run(SYNC);
    };
    return { game, gm, tab: window.tab };
}

test('a pack that was bought makes room for the next; at midnight its chain begins anew after one question', async () => {
    const { gm, game, tab } = await openTab('ProxyTabActivitySuper', (turn) => pay(turn, 'goods_30', DAILY_PACK));
    // Row names count from 1, so this is the sixth row: the first five types come before type 101.
    const row = 'list.6.文本_名称';
    expect([tab.text('list.1.文本_名称'), tab.text(row)]).toEqual(['金库·入门礼包', '每日·进阶礼包']);
    // Set up after the tab has opened, so its first question doesn't count, and before the clock
    // moves, so the one at midnight does.
    const send = vi.spyOn(DI.Net, 'send');
    await gm('hour 00:00');
    // A longer wait than the change needs, to give a second, unwanted question the chance to
    // appear.
    await game.run(2 * SYNC);
    expect(tab.text(row)).toBe('每日·入门礼包');
    const asked = send.mock.calls.filter(([request]) => request instanceof RequestRechargeValueGiftInfo);
    expect(asked).toHaveLength(1);
    send.mockRestore();
});

test('whoever has paid enough buys the fund, and what he takes from it goes to the end', async () => {
    const { game, tab } = await openTab('ProxyTabActivitySuperFund', (turn) => {
        for (const key of ['goods_648', 'goods_30', 'goods_6']) pay(turn, key);
    });
    tab.tap('按钮_购买');
    // The purchase asks before it spends diamonds; the fund is bought after the tap on its button.
    const question = await game.screen('UseDiamondTips');
    expect(question.text('text_purpose')).toBe('购买超级基金');
    question.tap('btn_ok');
    await game.until(() => tab.page('已购买') === '是');
    // The purchase opens the stages reached so far: two wait, and the third is still ahead of the
    // player.
    expect([tab.page('list.1.红点'), tab.page('list.2.红点'), tab.page('list.3.红点')]).toEqual(['有', '有', '无']);
    tab.tap('list.1');
    // The taken stage has moved from row 1 to row 20, behind those that are not taken.
    await game.until(() => tab.page('list.20.已领取') === '是');
});

test('the gifts of the day close with it, and what was paid for has come', async () => {
    const { game, gm, tab } = await openTab('ProxyTabActivityDailyGift', (turn) => pay(turn, 'goods_6'));
    // With 6 paid, the free gift and the next can be taken, and the third asks for more.
    expect(['list.1', 'list.2', 'list.3'].map((row) => tab.page(`${row}.状态`))).toEqual(['领取', '领取', '充值']);
    await gm('hour 00:00');
    expect(UIMgr.instance.checkProxyByName('WelfareMain')).toBe(false);
    const { mails } = game.world.game.state.roles[DI.CacheMgr.getCmdRole()!.id]!;
    // The first gift was left untaken, and its goods must arrive in the latest mail.
    expect(mails.at(-1)!.goods).toEqual(DI.Ref.RefMgrdailyGift.getRef('id', 1)!.rewards);
});

test('a tab that is off today leads nowhere, and says so', async () => {
    const game = await TestGame.enter('city');
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    DI.CtrlMgr.CtrlActivity.openWelfareMain('ProxyTabActivityTreasure');
    await game.run(500);
    // Both together: the tip has come exactly once, and no window was left open behind it.
    expect([showTip.mock.calls, UIMgr.instance.checkProxyByName('WelfareMain')]).toEqual([[['活动未开启']], false]);
    DI.CtrlMgr.CtrlActivity.openWelfareMain('ProxyTabActivityMonthCard');
    const window = await game.screen('WelfareMain');
    await game.until(() => window.proxy.tabInitFinish);
    // The refused attempt must not get in the way of the next one, which opens at the tab asked
    // for.
    expect(window.proxy.runTabName).toBe('ProxyTabActivityMonthCard');
    showTip.mockRestore();
});
