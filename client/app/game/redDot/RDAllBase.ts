import { DI } from '#app/controller/DI';
import { RedDotBase } from './RedDotBase';
import type { RedDotType } from './RedDotType';

/** The badge of a button behind which others wait: lit while one of them is, with their numbers added up. */
export class RDAllBase extends RedDotBase {
    static override readonly __cname: string = 'RDAllBase';

    constructor(
        redDotType: RedDotType,
        readonly tlChildRedDotType: readonly RedDotType[],
    ) {
        super(redDotType);
    }

    override getNumber(): number {
        return this.tlChildRedDotType.reduce((sum, kind) => sum + Math.max(0, this.getChildNumber(kind)), 0);
    }

    protected getChildNumber(kind: RedDotType): number {
        return DI.ModelMgr.ModelRedDot.getRD(kind)?.getNumber() ?? 0;
    }
}
