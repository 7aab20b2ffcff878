import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import { TestGame } from '#tests/TestGame';

test('a tab that is off today leads nowhere, and says so', async () => {
    const game = await TestGame.enter('city');
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    DI.CtrlMgr.CtrlActivity.openWelfareMain('ProxyTabActivityTreasure');
    await game.run(500);
    expect([showTip.mock.calls, UIMgr.instance.checkProxyByName('WelfareMain')]).toEqual([[['活动未开启']], false]);
    DI.CtrlMgr.CtrlActivity.openWelfareMain('ProxyTabActivityMonthCard');
    const window = await game.screen('WelfareMain');
    await game.until(() => window.proxy.tabInitFinish);
    expect(window.proxy.runTabName).toBe('ProxyTabActivityMonthCard');
    showTip.mockRestore();
});
