/*
 * Plays one account's way through the Android application of a publisher, with `PublisherShell` on
 * the other side of the bridge. The shell is set up before the program loads; the test then acts
 * as player and publisher by turns and compares the shell's reports and bills, the tips and the
 * diamonds.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestGame } from '../TestGame';
import { createRole } from './newRole';

/** The program looks around itself once, when it loads. */
const shell = await vi.hoisted(async () => {
    const { PublisherShell } = await import('./PublisherShell');
    // Calls of these two methods throw, so the whole way has to work without them.
    const one = new PublisherShell('android', ['getSysInfo', 'hideSplash']);
    globalThis.nativeShell = one;
    // Applications have a page; what fails here fails the test.
    vi.stubGlobal('addEventListener', () => {});
    return one;
});

test('in a publisher’s application: log in, create a role, pay, report, log out', async () => {
    const game = await TestGame.start();
    const tips: string[] = [];
    vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    shell.logOut();
    // Drops what was reported on entering, so that the list below starts with the new role.
    shell.reports.length = 0;

    await game.until(() => shell.isAsking);
    shell.cancelLogin();
    expect(tips.splice(0)).toEqual(['登录账号失败']);
    const login = await game.screen('Login');
    await game.run(100);
    login.tap('按钮_登录');
    await game.until(() => shell.isAsking);
    await game.while(shell.logIn('1001'));
    await createRole(game, '新兵');
    expect(shell.reports).toMatchObject([
        { submitDataType: 'createRole', isNew: 1, roleName: '新兵' },
        { submitDataType: 'enterServer', isNew: 1, serverName: '长夜一区' },
    ]);
    DI.SDKMgr.submitData('levelUp');
    expect(shell.reports.at(-1)).toMatchObject({ submitDataType: 'levelUp', isNew: 0 });

    const { diamond } = DI.CacheMgr.getCmdRole()!;
    tips.length = 0;
    await game.while(DI.SDKMgr.pay('goods_6'));
    await game.run(100);
    expect(shell.bills).toMatchObject([{ orderMoney: '6', productName: '60钻石', gamePaySecret: 'long-night' }]);
    // A bill alone gives nothing; diamonds come with the publisher's payment.
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond);
    // The second time, the publisher only hasn't heard the first answer.
    for (let i = 0; i < 2; i++) await game.while(shell.pay());
    await game.until(() => DI.CacheMgr.getCmdRole()!.diamond !== diamond);
    // One paid order adds 120, so the second notice of the same order has added nothing.
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond + 120);
    // `pay` reads this same object, so the sum paid no longer fits the order, and the payment must
    // be refused.
    shell.bills.at(-1)!.orderMoney = '1';
    await game.while(shell.pay());
    expect(tips).toEqual(['支付成功', '支付成功', '支付失败']);

    await game.run(3000);
    shell.logOut();
    await game.until(() => shell.isAsking);
    expect(DI.GameStateMgr.getRunning()?.className).toBe('GameStateLogin');
    expect(DI.ModelMgr.ModelAccount.getUserInfo()).toBeNull();
});
