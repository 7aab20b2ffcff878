import type { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ProxyLayerChatEmoji } from './LayerLayerChatEmoji';
import { ProxyLayerChatMain } from './LayerLayerChatMain';

/** Talking to the world and to the own faction. */
export class CtrlChat extends CtrlBehavior {
    static override readonly __cname = 'CtrlChat';
    readonly chatMain = this.createUI(ProxyLayerChatMain);
    private readonly chatEmoji = this.createUI(ProxyLayerChatEmoji);

    /** On a channel; by default on that of the world. */
    openLayerChatMain(channel?: CmdEnumChatType): void {
        this.chatMain.load(channel);
    }
    openLayerChatEmoji(): void {
        this.chatEmoji.load();
    }
}
