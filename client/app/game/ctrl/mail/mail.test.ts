/*
 * Plays one mail from its arrival to its deletion against a test server, by taps on the windows.
 * Each step builds on the one before: the mail is sent while the window is open, read in the
 * panel, emptied and deleted, and the notice page is looked at last. Waiting is done with until
 * for a certain state and with run for a fixed time.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { sendRewards } from '#server/player/mail';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

const send = (turn: Turn): void =>
    sendRewards(turn, [{ resId: roleProperty.diamond, number: 70 }], '守擂奖励', '第一行\n第二行');

test('a mail that comes while the window is open is opened, read and emptied, once', async () => {
    const game = await TestGame.enter('city');
    const bar = await game.open('MainUIRight');
    bar.tap('按钮_功能_邮件');
    const window = await game.screen('Mail');
    await game.until(() => window.text('g_infos.list_infos.1.lb_title.lb_title') === '欢迎来到长夜之城');
    const { diamond } = DI.CacheMgr.getCmdRole()!;
    game.world.game.change(send, DI.CacheMgr.getCmdRole()!.id);
    const row = 'g_infos.list_infos.1';
    await game.until(() => window.text(`${row}.lb_title.lb_title`) === '守擂奖励');
    expect([window.text(`${row}.lb_content.lb_content`), window.page(`${row}.已读`)]).toEqual(['第一行', '未读']);

    window.tap(row);
    const mail = await game.screen('SysMail');
    expect([mail.text('lb_content'), mail.page('c_type')]).toEqual(['第一行\n第二行', '未领取']);
    mail.tap('btn_get');
    // The second tap must not pay again: the diamonds may rise by 70, not by 140.
    mail.tap('btn_get');
    await game.screen('ProxyRewardGet');
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond + 70);
    expect([window.page(`${row}.已读`), window.at(`${row}.img_gift`).visible]).toEqual(['已读', false]);

    // The other one still has its gift.
    window.tap('g_infos.btn_del');
    await game.run(500);
    expect(DI.ModelMgr.ModelMail.mails.map(({ title }) => title)).toEqual(['欢迎来到长夜之城']);
    // Second entry of the first menu, counted from 1: the notices.
    window.tap('list_enter1.2');
    await game.run(500);
    expect(window.text('g_notice.list.1.text_title')).toBe('进城须知');
});
