/*
 * Shows the last two chat messages in a strip and remembers the channel of the newest for the tap.
 * It draws once on opening and again at each addNewChat event. Messages with emoji first wait for
 * their pictures, so the drawing may happen later than the event. Text typed by a player is
 * escaped before emoji are put in; the game's own text keeps its markup.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { escapeText } from '#platform/ui/text/markup';
import type { CmdChatContent } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { GameLayerUI } from '#app/game/uiBase/GameLayerUI';
import { GameLayerUIProxy } from '#app/game/uiBase/GameLayerUIProxy';

const { ChatType_System, ChatType_World, ChatType_Force } = CmdEnumChatType;
const TAGS: Partial<Record<CmdEnumChatType, string>> = {
    [ChatType_World]: '[世界]',
    [ChatType_Force]: '[阵营]',
    [ChatType_System]: '[系统]',
};

/** What was said last, and before that. A tap opens the chat where it was said. */
export class LayerMainChat extends GameLayerUI.of('ui://主界面/组件_下UI_聊天') {
    static override readonly __cname: string = 'LayerMainChat';
    private _channel = ChatType_World;

    override init(): void {
        for (const name of ['按钮_空', '按钮_功能_聊天']) this.com.tm(name).setClick(this.onClickChat, this);
        DI.DIEvent.addEvent(DIEventType.addNewChat, this, this.addChatContent);
        // Shows what was said before the panel opened; the event tells just of later messages.
        void this.addChatContent();
    }

    async addChatContent(): Promise<void> {
        const { ModelChat } = DI.ModelMgr;
        // Texts, unlike loaders, don't bring the pictures in them.
        if ([1, 2].some((index) => ModelChat.hasEmoji(ModelChat.getLastChatByIndex(index)))) {
            await FW.FairyMgr.hold(this.toolSet, '聊天');
            // The panel may be gone after the wait.
            if (this.destroyed) return;
        }
        // Read again and not carried over from the check above, since newer messages may have come
        // during the wait. Index 1 is the newest, 2 the one before.
        const [latest, previous] = [1, 2].map((index) => ModelChat.getLastChatByIndex(index));
        if (latest) this._channel = latest.cmdEnumChatType;
        this.com.tm('组件_预览').setSelectedPage('上一条', previous ? '有' : '无');
        this.updateChatShow('组件_消息最新', latest);
        this.updateChatShow('组件_消息上一条', previous);
    }

    private updateChatShow(slot: string, chat: CmdChatContent | undefined): void {
        // The slot is left as it is; for the older message, the page 无 set before stands for its
        // absence.
        if (!chat) return;
        const { ModelChat } = DI.ModelMgr;
        const { id, content, cmdEnumChatType, cmdEnumChatContentType, cmdChatRoleInfo: sender } = chat;
        // An id that isn't above 0 marks the greeting, whose text comes from the configuration and
        // not from the message.
        const said =
            Number(id) > 0
                ? ModelChat.parseContent2Str(content, cmdEnumChatContentType)
                : DI.Ref.RefMgrgameConfig.getRef('key', 'systemAsk').value;
        // Only the game itself writes with links.
        const text = sender ? escapeText(StringUtil.format('{0}:{1}', sender.name, said)) : said;
        const com = this.com.tm(`组件_预览.${slot}`);
        com.tm('文本_频道').text = FW.G_W(TAGS[cmdEnumChatType] ?? '');
        // Emoji are parsed after the escaping; the other way round, the markup for them would be
        // escaped too.
        com.tm('文本_消息').text = ModelChat.parseEmoji(text);
    }

    onClickChat(): void {
        // Translated here and not when the message arrives, so _channel keeps the true channel of
        // the newest message.
        DI.CtrlMgr.CtrlChat.openLayerChatMain(this._channel === ChatType_System ? ChatType_World : this._channel);
    }
}

export const MainUIChat = GameLayerUIProxy.of('MainUIChat', LayerMainChat);
