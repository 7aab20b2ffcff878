import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { Mail, MailShowType } from './LayerMail';

/** The mailbox: letters with rewards, notices, and news of the war. */
export class CtrlMail extends CtrlBehavior {
    static override readonly __cname = 'CtrlMail';
    readonly mail = this.createUI(Mail);

    openLayerMail(): void {
        const { ModelRedDot } = DI.ModelMgr;
        if (ModelRedDot.isLit(RedDotType.RDMailBattle) && !ModelRedDot.isLit(RedDotType.RDMail)) this.openLayerBattle();
        else this.mail.load();
    }
    /** On the battle reports. */
    openLayerBattle(): void {
        this.mail.load({ type: MailShowType.battle });
    }
}
