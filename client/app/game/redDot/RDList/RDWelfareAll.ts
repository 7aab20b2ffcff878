import { DI } from '#app/controller/DI';
import { enumActivityOpen } from '#app/generated/refGen/RefEnum';
import { RDAllBase } from '../RDAllBase';
import { RedDotType } from '../RedDotType';

/** The welfare window. Servers without the daily gift count it all the same. */
export class RDWelfareAll extends RDAllBase {
    static override readonly __cname = 'RDWelfareAll';

    protected override getChildNumber(kind: RedDotType): number {
        const isClosed =
            kind === RedDotType.RDActDailyGift &&
            !DI.ModelMgr.ModelServer.getIsSeverActivityOpen(enumActivityOpen.dailyGift);
        return isClosed ? 0 : super.getChildNumber(kind);
    }
}
