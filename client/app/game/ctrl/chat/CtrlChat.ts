import { DI } from '#app/controller/DI';
import type { CmdEnumChatType } from '#app/generated/netProto/CmdInterface';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Talking to the world and to the own faction. */
export class CtrlChat extends CtrlBehavior {
    static override readonly __cname = 'CtrlChat';

    openLayerChatMain(_channel?: CmdEnumChatType): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
