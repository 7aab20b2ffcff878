import { EngineMain } from '#engine/EngineMain';
import { Func } from '#framework/utils/Func';
import type { CmdGoods, CmdMailBroMsg, CmdMailView } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RequestMailList, RequestMailRead, RequestMailTakeReward } from '#app/generated/requestMsg/RequestMailMsg';
import { CityType, NOBODY } from '#app/game/model/world/cityRules';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** Which loss of a fortress the player has seen last. */
const GUARD_KEY = 'forceGuardSeen_';

/** The player's mails, and the fortresses that his force has lost. */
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

    /** What lay in a mail, once it is the player's. */
    async take(id: number): Promise<readonly CmdGoods[] | undefined> {
        const reply = await this.ask(RequestMailTakeReward, { id });
        if (reply) await this.getAllSysMailInfos();
        return reply?.tlCmdGoods;
    }

    // ---- the guard cities

    /** Fortresses of the player's force that another force holds. */
    getTlForceGuardInfo(): RefRows['city'][] {
        const { force } = DI.CacheMgr.getCmdRole()!;
        return DI.Ref.RefMgrcity.getRefAll().filter(({ id, cityType, belongForce }) => {
            const holder = DI.CacheMgr.getCmdWorldCity(id)?.force ?? force;
            return cityType === CityType.fort && belongForce === force && holder !== force && holder !== NOBODY;
        });
    }

    private get lastLoss(): number {
        return Math.max(
            0,
            ...this.getTlForceGuardInfo().map(({ id }) => DI.CacheMgr.getCmdWorldCity(id)?.occupyTime ?? 0),
        );
    }
    private get guardKey(): string {
        return GUARD_KEY + DI.CacheMgr.getCmdRole()!.id;
    }
    hasNewLoss(): boolean {
        return this.lastLoss > Func.toNum(EngineMain.readLocalStorage(this.guardKey, ''), 0);
    }
    seeLosses(): void {
        EngineMain.saveLocalStorage(this.guardKey, this.lastLoss);
    }

    /** An old one comes again when more lies in it. */
    private onNewMail({ cmdMailView }: CmdMailBroMsg): void {
        this.mails = [cmdMailView, ...this.mails.filter(({ id }) => id !== cmdMailView.id)];
        DI.DIEvent.dispatchEvent(DIEventType.newMail);
    }
}
