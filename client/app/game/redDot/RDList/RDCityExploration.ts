/*
 * Gives 1 from the very moment the exploration's end time is reached, provided that its button is
 * shown, and 0 otherwise; the clock is read at each call.
 */
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';
import { RedDotBase } from '../RedDotBase';

/** Heroes are back from the wilderness. */
export class RDCityExploration extends RedDotBase {
    static override readonly __cname = 'RDCityExploration';

    override getNumber(): number {
        const { ModelCityExploration } = DI.ModelMgr;
        const isBack = ModelCityExploration.getHeroExplorationEndTime() <= TimeUtil.now();
        return isBack && ModelCityExploration.isShowExplorationBtn() ? 1 : 0;
    }
}
