import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import type { CmdChatContent, CmdChatContentBroMsg, CmdTipsBroMsg } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import type { BattleECSBase } from '#app/game/battle/BattleECSBase';
import type { GameBattleProxy } from '#app/game/battle/GameBattleProxy';
import { DIEventType } from '#app/controller/event/DIEventType';
import { CmdEnumChatContentType, CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { readContent } from '#app/game/model/mail/mailRules';
import { ModelBehavior } from '#app/game/ModelBehavior';

type BattleProxy = GameBattleProxy<unknown, BattleECSBase>;

/** The main screen shows so many. */
const KEPT = 2;
/** Stands where nobody has spoken yet: screens greet the player in its place. */
const SILENCE: CmdChatContent = {
    id: 0,
    cmdEnumChatType: CmdEnumChatType.ChatType_World,
    cmdEnumChatContentType: CmdEnumChatContentType.ChatContentType_System,
    content: new Uint8Array(),
    time: 0,
};

/** What was said lately. */
export class ModelChat extends ModelBehavior {
    static override readonly __cname = 'ModelChat';
    /** The newest first. */
    private lastChats: readonly CmdChatContent[] = [SILENCE];

    override enter(): void {
        DI.Net.addEvent('CmdTipsBroMsg', this, this.showTips);
    }
    override afterEnterGame(): void {
        DI.Net.addEvent('CmdChatContentBroMsg', this, this.addNewChat);
    }

    override exit(): void {
        DI.Net.removeEvent('CmdChatContentBroMsg', this, this.addNewChat);
        DI.Net.removeEvent('CmdTipsBroMsg', this, this.showTips);
        this.lastChats = [SILENCE];
    }

    /**
     * What all players hear at once, or what has happened while this one was away: that comes before he sees the city. Who
     * watches a battle that is fought just now sees its end first.
     */
    private async showTips({ tips }: CmdTipsBroMsg): Promise<void> {
        const battle = (): BattleProxy | null => UIMgr.instance.getProxyByName('Battle') as BattleProxy | null;
        await FW.Task.waitUntil(() => !DI.CtrlMgr.CtrlLoading.loadingViewCom && !battle()?.battleECS?.isUndecided);
        DI.showTip(tips);
    }

    addNewChat({ cmdChatContent }: CmdChatContentBroMsg): void {
        this.lastChats = [cmdChatContent, ...this.lastChats].slice(0, KEPT);
        DI.DIEvent.dispatchEvent(DIEventType.addNewChat);
    }

    /** 1 is the latest message, 2 the one before. */
    getLastChatByIndex(index: number): CmdChatContent | undefined {
        return this.lastChats[index - 1];
    }

    /** The words of a message as its sender typed them. */
    parseContent2Str(content: Uint8Array): string {
        return new TextDecoder().decode(content);
    }

    /** The words of a mail. */
    parseJsonContent(content: string): string {
        return readContent(content).text;
    }

    /** For rich texts: "[#emoji7]" becomes a picture. */
    parseEmoji(text: string): string {
        return text.replace(/\[#emoji(\d+)\]/g, (code, id) => {
            const icon = DI.Ref.RefMgremoji.getRef('id', Number(id))?.icon;
            return icon ? `<img src='ui://聊天/${icon.replace(/\.\w+$/, '')}'/>` : code;
        });
    }
}
