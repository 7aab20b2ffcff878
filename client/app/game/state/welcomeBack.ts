import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { lastSeen } from '#app/game/redDot/seen';

/** Days after which somebody comes back rather than by. */
const LONG = 7;

/** Who was away for a week first sees what waits for him: what his city has earned, and what was sent to him. */
export function welcomeBack(): void {
    const { ModelBuilding, ModelRedDot, ModelTime } = DI.ModelMgr;
    const last = lastSeen('canlendarDay');
    if (!last || ModelTime.today - last < LONG) return;
    const { subBuildingProduce } = ModelBuilding;
    const hasEarned = subBuildingProduce
        .getAllLotCmdBuilding()
        .some(({ resId }) => Number(subBuildingProduce.getBuildCollect(resId)));
    if (hasEarned) DI.CtrlMgr.CtrlMainCity.mainCityBuildingProfitTip.loadAwaitList();
    if (ModelRedDot.isLit(RedDotType.RDMail)) DI.CtrlMgr.CtrlMail.mail.loadAwaitList(undefined);
}
