/*
 * Plays the player's page in a running test game: a new name, the music switch and gift codes.
 * Before each test the game is entered again and the page is opened from the main screen. Tips are
 * caught by a spy instead of being shown, so that the tests can compare their texts in order.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Button } from '#platform/ui/Button';
import type { Input } from '#platform/ui/text/Input';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

let game: TestGame;
let page: TestScreen;
const tips: string[] = [];

beforeEach(async () => {
    game = await TestGame.enter('city');
    // Emptied in place, since the spy pushes into this same array.
    tips.length = 0;
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip').mockImplementation((text) => void tips.push(text));
    (await game.screen('MainUIPlayer')).tap('按钮_玩家');
    page = await game.screen('RoleMain');
    // Vitest runs a function returned from `beforeEach` as the clean-up after the test.
    return () => showTip.mockRestore();
});

test('a name that is refused can be mended; the new one shows everywhere', async () => {
    // Another player takes this name first, so that the server has a reason to refuse it below.
    await game.world.enter('new', ({ role }) => void (role.CmdRole.name = '老兵'));
    page.tap('btn_editname');
    const panel = await game.screen('RoleEditName');
    const input = panel.at<Input>('input');
    // The empty name and the player's own are stopped on the client; only the third goes to the
    // server and is refused there.
    for (const name of ['', DI.CacheMgr.getCmdRole()!.name, '老兵']) {
        input.text = name;
        panel.tap('btn_sure');
        await game.run(100);
    }
    // `splice(0)` hands over the texts and empties the array, so the later check sees the success
    // tip alone.
    expect(tips.splice(0)).toEqual(['请输入新的名字', '请输入新的名字', '这个名字已有人用，换一个吧']);
    expect(input.text).toBe('老兵');
    input.text = '新兵';
    panel.tap('btn_sure');
    await game.until(() => !panel.proxy.ui);
    expect([page.text('text_name'), tips]).toEqual(['新兵', ['修改成功']]);
    expect((await game.screen('MainUIPlayer')).text('按钮_玩家.text_name')).toBe('新兵');
});

test('music is turned off from within the city, and stays so', async () => {
    const { CtrlAudio } = DI.CtrlMgr;
    page.tap('btn_setting');
    const panel = await game.screen('RoleGameSetting');
    panel.tap('list.1.btn_switch');
    expect([CtrlAudio.isMusicOpen(), CtrlAudio.isSoundOpen()]).toEqual([false, true]);
    // Drawing the panel again shows that the switch takes its state from the model and not from
    // the last tap.
    panel.proxy.ui!.refreshUI();
    expect(panel.at<Button>('list.1.btn_switch').selected).toBe(false);
    panel.tap('list.1.btn_switch');
    expect(CtrlAudio.isMusicOpen()).toBe(true);
});

test('a gift code works once', async () => {
    const { diamond } = DI.CacheMgr.getCmdRole()!;
    // The first code is unknown, the second is good in spite of the blanks around it, and the
    // third repeats it. That makes two refusals with a tip and one gift of 100 diamonds.
    for (const code of ['没有这个', ' 守到天亮 ', '守到天亮']) {
        page.tap('btn_duihuanma');
        const panel = await game.screen('RoleRedeemCode');
        panel.at<Input>('input').text = code;
        panel.tap('btn_exchange');
        await game.run(200);
        // A refused code leaves the panel open, so it is closed by its button. An accepted one has
        // closed it already and left the reward window, which is unloaded instead.
        if (panel.proxy.ui) panel.tap('com_pub_layer.btn_close');
        else DI.CtrlMgr.CtrlTip.rewardGet.unload();
        await game.until(() => !panel.proxy.ui && !UIMgr.instance.checkProxyByName('ProxyRewardGet'));
    }
    expect(tips).toEqual(['礼品码不存在', '奖励已领取']);
    expect(DI.CacheMgr.getCmdRole()!.diamond - diamond).toBe(100);
});
