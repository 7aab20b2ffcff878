import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { Mail, MailShowType } from './LayerMail';

/** The mailbox: letters with rewards, notices, and news of the war. */
export class CtrlMail extends CtrlBehavior {
    static override readonly __cname = 'CtrlMail';
    readonly mail = this.createUI(Mail);

    openLayerMail(): void {
        this.mail.load();
    }
    /** On the battle reports. */
    openLayerBattle(): void {
        this.mail.load({ type: MailShowType.battle });
    }
}
