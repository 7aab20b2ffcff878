import { DI } from '#app/controller/DI';
import { RedDotBase } from '../RedDotBase';

/** The player can unlock privileges that he couldn't when he looked last. */
export class RDMilitaryPrivilege extends RedDotBase {
    static override readonly __cname = 'RDMilitaryPrivilege';
    private seen: readonly number[] = [];

    override getNumber(): number {
        return this.getTlUnlockable().some((id) => !this.seen.includes(id)) ? 1 : 0;
    }

    /** The player looks at his ranks. */
    hasSee(): void {
        this.seen = this.getTlUnlockable();
    }

    private getTlUnlockable(): number[] {
        return DI.CtrlMgr.CtrlMilitaryRank.getTlUnlockable().map(({ id }) => id);
    }
}
