import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { escapeText } from '#platform/ui/text/markup';
import type { CmdChatContent, CmdChatContentBroMsg, CmdTipsBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { BattleECSBase } from '#app/game/battle/BattleECSBase';
import type { GameBattleProxy } from '#app/game/battle/GameBattleProxy';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { RequestChatGetContent, RequestChatSendContent } from '#app/generated/requestMsg/RequestChatMsg';
import { readContent } from '#app/game/model/mail/mailRules';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { isBlank } from '#app/utils/textRules';
import { TimeUtil } from '#app/utils/TimeUtil';
import { emojiIn, KEPT } from './chatRules';

const { ChatType_Force, ChatType_System, ChatType_World } = CmdEnumChatType;
/** The channels that players read. */
const CHANNELS = [ChatType_World, ChatType_Force, ChatType_System];
/** Milliseconds between what is typed. */
const PAUSE = 5000;
/** Emoji that are offered once more. */
const USED = 7;
const LINK = '#8fd0e8';

type BattleProxy = GameBattleProxy<unknown, BattleECSBase>;

/** Stands where nobody has spoken yet: screens greet the player in its place. */
const SILENCE: CmdChatContent = {
    id: 0,
    cmdEnumChatType: ChatType_World,
    cmdEnumChatContentType: CmdEnumChatContentType.ChatContentType_System,
    content: new Uint8Array(),
    time: 0,
};

/** What was said lately in each channel, and what the player says himself. */
export class ModelChat extends ModelBehavior {
    static override readonly __cname = 'ModelChat';
    /** When the server has taken something from the player last. It outlasts a stay, as the server's memory does. */
    chatLastSentTime = 0;
    private _tlUsedEmoji: readonly number[] = [];
    /** The oldest first. */
    private readonly chats = new Map<CmdEnumChatType, readonly CmdChatContent[]>();

    override enter(): void {
        DI.Net.addEvent('CmdTipsBroMsg', this, this.onTipsBromsg);
    }
    override afterEnterGame(): void {
        this._tlUsedEmoji = [];
        DI.Net.addEvent('CmdChatContentBroMsg', this, this.addNewChat);
    }

    override async askServer(): Promise<void> {
        await Promise.all(
            CHANNELS.map(async (cmdEnumChatType) => {
                const reply = await this.ask(RequestChatGetContent, { cmdEnumChatType, number: KEPT }, 'quietly');
                if (reply) this.add(cmdEnumChatType, reply.tlCmdChatContent);
            }),
        );
        DI.DIEvent.dispatchEvent(DIEventType.addNewChat);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdChatContentBroMsg', this, this.addNewChat);
        DI.Net.removeEvent('CmdTipsBroMsg', this, this.onTipsBromsg);
        this.chats.clear();
        this._tlUsedEmoji = [];
    }

    /**
     * What all players hear at once, or what has happened while this one was away: that comes before he sees the city. Who
     * watches a battle that is fought just now sees its end first.
     */
    private async onTipsBromsg({ tips }: CmdTipsBroMsg): Promise<void> {
        const battle = (): BattleProxy | null => UIMgr.instance.getProxyByName('Battle') as BattleProxy | null;
        await FW.Task.waitUntil(() => !DI.CtrlMgr.CtrlLoading.loadingViewCom && !battle()?.battleECS?.isUndecided);
        DI.showTip(tips);
    }

    // ---- what others say

    addNewChat({ cmdChatContent }: CmdChatContentBroMsg): void {
        this.add(cmdChatContent.cmdEnumChatType, [cmdChatContent]);
        DI.DIEvent.dispatchEvent(DIEventType.addNewChat);
    }

    /** A message may come twice: with the history, and by itself. */
    private add(channel: CmdEnumChatType, more: readonly CmdChatContent[]): void {
        const all = new Map([...(this.chats.get(channel) ?? []), ...more].map((chat) => [Number(chat.id), chat]));
        this.chats.set(channel, [...all.values()].toSorted((a, b) => Number(a.id) - Number(b.id)).slice(-KEPT));
    }

    /** What can be read in a channel, the oldest first. */
    getChats(channel: CmdEnumChatType): readonly CmdChatContent[] {
        const chats = this.chats.get(channel) ?? [];
        return chats.length || channel !== ChatType_World ? chats : [SILENCE];
    }

    /** 1 is the latest message, 2 the one before, whatever their channels. */
    getLastChatByIndex(index: number): CmdChatContent | undefined {
        const last = CHANNELS.flatMap((channel) => this.getChats(channel).slice(-index));
        return last.toSorted((a, b) => Number(b.id) - Number(a.id))[index - 1];
    }

    /** The words of a message: those of players as typed, those of the game for rich texts, with cities as links. */
    parseContent2Str(content: Uint8Array, kind: CmdEnumChatContentType): string {
        const text = new TextDecoder().decode(content);
        if (kind !== CmdEnumChatContentType.ChatContentType_System) return text;
        return escapeText(text).replace(/\[#city(\d+)\]/g, (code, id) => {
            const name = DI.Ref.RefMgrcity.getRef('id', Number(id))?.name;
            return name ? `<a href='city${id}'>[color=${LINK}]${name}[/color]</a>` : code;
        });
    }

    /** The words of a mail. */
    parseJsonContent(content: string): string {
        return readContent(content).text;
    }

    // ---- emoji

    /** For rich texts: "[#emoji7]" becomes a picture. */
    parseEmoji(text: string): string {
        return text.replace(/\[#emoji(\d+)\]/g, (code, id) => {
            const url = this.getEmojiUrl(Number(id));
            return url ? `<img src='${url}'/>` : code;
        });
    }
    getEmojiUrl(id: number): string {
        const icon = DI.Ref.RefMgremoji.getRef('id', id)?.icon;
        return icon ? `ui://聊天/${icon.replace(/\.\w+$/, '')}` : '';
    }

    hasEmoji(chat: CmdChatContent | undefined): boolean {
        return !!chat && new TextDecoder().decode(chat.content).includes('[#emoji');
    }

    /** One emoji and nothing else: it is shown large. */
    checkIsEmoji(text: string): boolean {
        return !!this.getEmojiUrl(emojiIn(text));
    }

    /** Those that the player has sent, the last one first. */
    getTlUsedEmoji(): readonly number[] {
        return this._tlUsedEmoji;
    }
    updateUsedEmoji(emojiId: number): void {
        this._tlUsedEmoji = [emojiId, ...this._tlUsedEmoji.filter((id) => id !== emojiId)].slice(0, USED);
    }

    // ---- what the player says

    /** Whether something typed can be sent now; if not, he reads why. */
    isCaneSendChat(text: string): boolean {
        const isSoon = TimeUtil.now() - this.chatLastSentTime <= PAUSE;
        const isEmpty = isBlank(text);
        if (isEmpty) DI.showTip(FW.G_W('内容不能为空'));
        else if (isSoon) DI.showTip(FW.G_W('发送太频繁，请稍后再试'));
        return !isEmpty && !isSoon;
    }

    /** False when it wasn't said. The message itself comes back like those of others. */
    async requestSendChatContent(
        cmdEnumChatType: CmdEnumChatType,
        cmdEnumChatContentType: CmdEnumChatContentType,
        content: string,
        targetId?: number,
    ): Promise<boolean> {
        const fields = { cmdEnumChatType, cmdEnumChatContentType, content, targetId };
        const reply = await this.ask(RequestChatSendContent, fields);
        if (reply) this.chatLastSentTime = TimeUtil.now();
        return !!reply;
    }

    // ---- links

    onClickChatLink({ href }: { href: string }, _message?: CmdChatContent): void {
        const [, cityId] = /^city(\d+)$/.exec(href) ?? [];
        if (cityId) this.onClickCityLink(Number(cityId));
    }

    /** Closes all screens and goes to a city of the world, unless the player can't go there yet. */
    onClickCityLink(cityId: number): void {
        if (!DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('toWorld', true)) return;
        UIMgr.instance.unLoadAll();
        DI.CtrlMgr.CtrlGoto.gotoCity(cityId);
    }
}
