/*
 * Plays the chat in a running test game, by tapping its buttons and reading its rows: typed words
 * and emoji, words that are refused, and links in the system's messages. `openChat` prepares the
 * window and returns helpers to send and to read. Time passes through `game.run`, which answers
 * and the wait between two messages depend on.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { UIMgr } from '#framework/layer/UIMgr';
import type { Input } from '#platform/ui/text/Input';
import { conquer } from '#server/world/worldCities';
import { TestGame } from '#tests/TestGame';

const FIELD = '组件_输入.文本_输入';
/** A fort of the north. */
const FORT = 584;

async function openChat(channel?: CmdEnumChatType) {
    const game = await TestGame.enter('city');
    // Forgets when something was last sent, so that the first words of a test aren't refused as
    // too frequent.
    DI.ModelMgr.ModelChat.chatLastSentTime = 0;
    DI.CtrlMgr.CtrlChat.openLayerChatMain(channel);
    const window = await game.screen('ProxyLayerChatMain');
    // The window can be there before its tabs are, and `words` reads from `window.tab`.
    await game.until(() => window.proxy.tabInitFinish);
    const send = async (text: string): Promise<void> => {
        window.at<Input>(FIELD).text = text;
        window.tap('组件_输入.按钮_发送');
        await game.run(200);
    };
    // Reads the right side, where the player's own messages stand. The word joiners (U+2060) in
    // the drawn text are taken out, so that it can be compared with what was typed.
    const words = (row: number): string => window.tab.text(`list.${row}.组件_右.文本_内容`).replaceAll('\u2060', '');
    return { game, window, send, words };
}

test('what the player types stands on the right as he typed it; the next words have to wait, an emoji needn’t', async () => {
    const { game, window, send, words } = await openChat();
    const tips = vi.spyOn(DI, 'showTip');
    expect(window.tab.text('list.1.组件_左.文本_内容')).toContain('欢迎来到长夜之城');
    await send('');
    await send('<b>[color=#ff0000]你好');
    expect([words(1), window.tab.page('list.1.方向'), window.text(FIELD)]).toEqual([
        '<b>[color=#ff0000]你好',
        '右',
        '',
    ]);
    // Too soon after the last words, so this is refused and stays in the field. The emoji sent
    // next must get through all the same and leave it there.
    await send('[#emoji7]在吗');
    expect(tips.mock.calls.flat()).toEqual(['内容不能为空', '发送太频繁，请稍后再试']);

    window.tap('组件_输入.按钮_表情');
    const picker = await game.screen('ProxyLayerChatEmoji');
    picker.tap('list.7');
    await game.run(300);
    expect([words(2), window.text(FIELD)]).toEqual(["<img src='ui://聊天/emoji07'/>", '[#emoji7]在吗']);
    expect(DI.ModelMgr.ModelChat.getTlUsedEmoji()).toEqual([7]);
    // After this pause the same words are taken. The code in them stays text, as they were typed
    // and not picked.
    await game.run(5000);
    await send('[#emoji7]在吗');
    expect([words(3), window.text(FIELD)]).toEqual(['[#emoji7]在吗', '']);
    vi.restoreAllMocks();
});

test('words that the server doesn’t take stay in the field', async () => {
    const { game, window, send } = await openChat(CmdEnumChatType.ChatType_Force);
    expect(window.page('输入框')).toBe('有');
    // The client sends these 51 characters, and the server turns them down. The field must still
    // hold all of them, and the list's page 无 shows that no message was added.
    const text = '字'.repeat(51);
    await send(text);
    await game.run(500);
    expect([window.text(FIELD), window.tab.page('列表')]).toEqual([text, '无']);
});

test('the system’s messages lead to their cities, as soon as the world is open', async () => {
    const { game, window } = await openChat(CmdEnumChatType.ChatType_System);
    expect(window.page('输入框')).toBe('无');
    // The fort changes hands in the server's world, so the message has to reach the tab that is
    // already open.
    game.world.game.change((turn) => conquer(turn, FORT, 3));
    await game.run(200);
    expect(window.tab.text('list.1.组件_左.文本_内容')).toContain(`<a href='city${FORT}'>`);

    // `gotoCity` only records its calls, and the function limit is switched by hand. While it says
    // false, the link does nothing and the chat stays open; with true, it leads to city 584 once
    // and the chat closes.
    const goto = vi.spyOn(DI.CtrlMgr.CtrlGoto, 'gotoCity').mockReturnValue(true);
    const isOpen = vi.spyOn(DI.ModelMgr.ModelFunctionLimit, 'checkFunctionLimit').mockReturnValue(false);
    DI.ModelMgr.ModelChat.onClickChatLink({ href: `city${FORT}` });
    await game.run(200);
    expect([goto.mock.calls, UIMgr.instance.checkProxyByName('ProxyLayerChatMain')]).toEqual([[], true]);
    isOpen.mockReturnValue(true);
    DI.ModelMgr.ModelChat.onClickChatLink({ href: `city${FORT}` });
    await game.run(200);
    expect([goto.mock.calls, UIMgr.instance.checkProxyByName('ProxyLayerChatMain')]).toEqual([[[FORT]], false]);
    vi.restoreAllMocks();
});
