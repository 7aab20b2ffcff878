import { DI } from '../../../controller/DI';
import { CtrlBehavior } from '../../CtrlBehavior';

interface ShownGoods {
    resId: number;
    number?: number;
    /** The count as it was written beside the goods. */
    numStr?: string;
}

/** The bag, and what its items do. */
export class CtrlBag extends CtrlBehavior {
    static override readonly __cname = 'CtrlBag';
    /** The bag's screen. There is none yet. */
    readonly BagMain = { load: (): void => DI.CtrlMgr.CtrlTip.showNotOpen() };

    /** Tells what goods are, in a line that floats by as long as they have no panel. */
    showItmeTips({ resId }: ShownGoods): void {
        DI.showTip([DI.Ref.getRefNameById(resId), DI.Ref.getRefDescById(resId)].filter(Boolean).join('：'));
    }

    showSkillInfo(skill: ShownGoods): void {
        this.showItmeTips(skill);
    }
}
