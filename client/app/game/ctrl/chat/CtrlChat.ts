import { DI } from '../../../controller/DI';
import type { CmdEnumChatType } from '../../../generated/netProto/CmdInterface';
import { CtrlBehavior } from '../../CtrlBehavior';

/** Talking to the world and to the own faction. */
export class CtrlChat extends CtrlBehavior {
    static override readonly __cname = 'CtrlChat';

    openLayerChatMain(_channel?: CmdEnumChatType): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }
}
