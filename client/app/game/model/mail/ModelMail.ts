import type { CmdMailBroMsg, CmdMailView } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { RequestMailList, RequestMailRead } from '#app/generated/requestMsg/RequestMailMsg';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's mails. */
export class ModelMail extends ModelBehavior {
    static override readonly __cname = 'ModelMail';
    /** The newest first. */
    mails: readonly CmdMailView[] = [];

    override afterEnterGame(): void {
        DI.Net.addEvent('CmdMailBroMsg', this, this.onNewMail);
    }
    override exit(): void {
        DI.Net.removeEvent('CmdMailBroMsg', this, this.onNewMail);
        this.mails = [];
    }

    /** Fetches them anew; false when no answer came. */
    async getAllSysMailInfos(how?: 'quietly'): Promise<boolean> {
        const reply = await this.ask(RequestMailList, {}, how);
        if (reply) this.mails = reply.tlCmdMailView.toSorted((a, b) => b.sendTime - a.sendTime || b.id - a.id);
        return !!reply;
    }

    /** The server hears of it, or the mail would be unread again. */
    read({ id, state }: CmdMailView): void {
        if (state) return;
        this.mails = this.mails.map((mail) => (mail.id === id ? { ...mail, state: 1 } : mail));
        void this.ask(RequestMailRead, { id }, 'quietly');
    }

    private onNewMail({ cmdMailView }: CmdMailBroMsg): void {
        this.mails = [cmdMailView, ...this.mails];
        DI.DIEvent.dispatchEvent(DIEventType.newMail);
    }
}
