/*
 * Plays the same way through the iOS edition of `PublisherShell`, whose bridge, user type and bill
 * fields differ from Android's.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestGame } from '../TestGame';
import { createRole } from './newRole';

/** The program looks around itself once, when it loads. */
const shell = await vi.hoisted(async () => {
    const { PublisherShell } = await import('./PublisherShell');
    // The shell notes the start and answers it before this failure is thrown, so a login is still
    // accepted afterwards.
    const one = new PublisherShell('ios', ['init']);
    globalThis.nativeShell = one;
    vi.stubGlobal('addEventListener', () => {});
    return one;
});

test('on an iPhone: log in, create a role, pay, report, log out', async () => {
    const game = await TestGame.start();
    shell.logOut();
    shell.reports.length = 0;
    await game.until(() => shell.isAsking);
    await game.while(shell.logIn('1001'));
    await createRole(game, '新兵');
    expect(shell.reports.map(({ submitDataType }) => submitDataType)).toEqual(['createRole', 'enterServer']);

    const { diamond } = DI.CacheMgr.getCmdRole()!;
    await game.while(DI.SDKMgr.pay('goods_6'));
    // `pay` takes the last bill and would fail on an empty list.
    await game.until(() => shell.bills.length);
    await game.while(shell.pay());
    // Waits for exactly 120 more, so any other sum runs into the time limit.
    await game.until(() => DI.CacheMgr.getCmdRole()!.diamond === diamond + 120);

    await game.run(3000);
    shell.logOut();
    await game.until(() => shell.isAsking);
    expect(DI.ModelMgr.ModelAccount.getUserInfo()).toBeNull();
});
