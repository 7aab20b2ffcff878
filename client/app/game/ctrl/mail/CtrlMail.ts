import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { ENTRIES, Mail, MailShowType, WAR_ENTRIES } from './LayerMail';

/** The mailbox: letters with rewards, notices, and news of the war. */
export class CtrlMail extends CtrlBehavior {
    static override readonly __cname = 'CtrlMail';
    readonly mail = this.createUI(Mail);

    /** On the first page of which a badge speaks. */
    openLayerMail(): void {
        const { ModelRedDot } = DI.ModelMgr;
        const lit = [...ENTRIES, ...WAR_ENTRIES].find(({ redDot }) => ModelRedDot.isLit(redDot));
        this.mail.load({ type: lit?.type });
    }
    /** On the battle reports. */
    openLayerBattle(): void {
        this.mail.load({ type: MailShowType.battle });
    }
}
