/*
 * Turns a reminder count into the number of a badge: the type given at construction is looked up
 * through `ModelRedDot` at each call, and a missing reminder counts as 0.
 */
import { DI } from '#app/controller/DI';
import type { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { RedDotBase } from './RedDotBase';
import type { RedDotType } from './RedDotType';

/** A badge that the server counts. */
export class RDCmdRemindTypeBase extends RedDotBase {
    static override readonly __cname: string = 'RDCmdRemindTypeBase';

    constructor(
        redDotType: RedDotType,
        readonly cmdRemindType: CmdRemindType,
    ) {
        super(redDotType);
    }

    override getNumber(): number {
        return DI.ModelMgr.ModelRedDot.getCmdRemind(this.cmdRemindType)?.number ?? 0;
    }
}
