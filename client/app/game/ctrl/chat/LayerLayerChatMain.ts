/*
 * Holds the chat window: the tabs draw the messages, while this layer owns the input field and
 * sends to the channel of the open tab. `onSwitchToTab` keeps `_channel` in step with that tab.
 * Both ways of sending read it: typed text through `onClickSend`, and an emoji through
 * `refreshUI`, which the emoji layer calls with the chosen id.
 */
import { StringUtil } from '#framework/utils/StringUtil';
import { DI } from '#app/controller/DI';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ProxyTabChatForce } from './TabChatForce';
import { ProxyTabChatSystem } from './TabChatSystem';
import { ProxyTabChatWorld } from './TabChatWorld';

const { ChatContentType_Emoji, ChatContentType_Text } = CmdEnumChatContentType;
const { ChatType_Force, ChatType_System, ChatType_World } = CmdEnumChatType;

const TABS = [
    { title: '世界', channel: ChatType_World, Tab: ProxyTabChatWorld },
    { title: '阵营', channel: ChatType_Force, Tab: ProxyTabChatForce },
    { title: '系统', channel: ChatType_System, Tab: ProxyTabChatSystem },
];

/** The chat: one tab for each channel, and below what the player types. Loaded with a channel, it opens there. */
export class LayerLayerChatMain extends GameLayer.of('ui://聊天/组件_聊天_主界面')<CmdEnumChatType | void> {
    static override readonly __cname = 'LayerLayerChatMain';
    private _channel = ChatType_World;

    override init(channel: CmdEnumChatType | void): void {
        // Without a channel nothing is found, and `setTabRows` gets no name to open first. With
        // `ChatType_System` it gets the name of the third tab.
        const first = TABS.find((tab) => tab.channel === channel);
        this.setTabRows(this.com.tm('分页列表'), TABS, first?.Tab.__cname);
        const bar = this.com.tm('组件_输入');
        bar.tm('按钮_发送').setClick(this.onClickSend, this);
        bar.tm('按钮_表情').setClick(this.onClickEmoji, this);
        bar.tm('按钮_屏蔽').setClick(() => DI.CtrlMgr.CtrlTip.showNotOpen(), this);
        bar.tm('文本_输入').setOn('next', () => this.onClickSend(), this);
    }

    override onSwitchToTab(name: string): void {
        // The `__cname` ties a tab to its row in `TABS`; the `!` holds as long as this window
        // opens no tab from elsewhere.
        this._channel = TABS.find(({ Tab }) => Tab.__cname === name)!.channel;
        this.com.setSelectedPage('输入框', this._channel === ChatType_System ? '无' : '有');
    }

    /** What couldn't be sent stays in the field. */
    private async onClickSend(): Promise<void> {
        const { ModelChat } = DI.ModelMgr;
        const field = this.com.tm('组件_输入.文本_输入');
        const { text } = field;
        if (!ModelChat.isCaneSendChat(text)) return;
        const isSent = await ModelChat.requestSendChatContent(this._channel, ChatContentType_Text, text);
        // The field may have changed while the answer was on its way: if 'abc' was sent and 'abcd'
        // stands there now, the new text is kept. After closing, the field must not be touched at
        // all.
        if (isSent && !this.destroyed && field.text === text) field.text = '';
    }

    private onClickEmoji(): void {
        const code = DI.Ref.RefMgrgameConfig.getRef('key', 'gmAccessCode').value;
        if (this.com.tm('组件_输入.文本_输入').text === code) DI.CtrlMgr.CtrlTip.showGM();
        else DI.CtrlMgr.CtrlChat.openLayerChatEmoji();
    }

    /** Sends an emoji; what is typed stays. */
    override refreshUI(emojiId?: number): void {
        if (!emojiId) return;
        const { ModelChat } = DI.ModelMgr;
        // Counts as used as soon as it is chosen, whether or not the server takes the message.
        ModelChat.updateUsedEmoji(emojiId);
        // Id 7 becomes `[#emoji7]`. A player can type the same characters, so the content type
        // sent along is what marks this one as an emoji.
        const code = StringUtil.format('[#emoji{0}]', emojiId);
        void ModelChat.requestSendChatContent(this._channel, ChatContentType_Emoji, code);
    }
}

export const ProxyLayerChatMain = GameLayerProxy.of('ProxyLayerChatMain', LayerLayerChatMain);
