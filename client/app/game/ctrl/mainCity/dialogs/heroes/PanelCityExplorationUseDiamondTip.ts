/*
 * Fills in the price from the reference table and leaves the decision to two buttons: one closes
 * the panel and runs the caller's callback, the other leaves for the bounty plan. The panel makes
 * no request itself.
 */
import { UIMgr } from '#framework/layer/UIMgr';
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';
import { GamePanelProxy } from '#app/game/uiBase/GamePanelProxy';

interface Question {
    callBack?: () => void;
}

/** Asks before a second hero explores for diamonds, and shows the way to the season pass, with which he goes for free. */
export class PanelCityExplorationUseDiamondTip extends GamePanel.of(
    'ui://荒野探险/组件_荒野探险_钻石消耗提示',
)<Question> {
    static override readonly __cname = 'PanelCityExplorationUseDiamondTip';

    override init({ callBack }: Question): void {
        const { com } = this;
        const { value } = DI.Ref.RefMgrexploreConfig.getRef('key', 'consumeDiamond');
        com.tm('text_desc').setVar('diamond', value).flushVars();
        com.tm('btn_ok').setClick(() => {
            // The panel goes first, so it is closed before callBack starts its request.
            this.unload();
            callBack?.();
        }, this);
        com.tm('btn_activate').setClick(() => {
            // Clears the open screens, the exploration dialog among them, before the plan opens.
            UIMgr.instance.unLoadAll();
            DI.CtrlMgr.CtrlBounty.openPlan();
        }, this);
    }
}

export const CityExplorationUseDiamondTip = GamePanelProxy.of(
    'CityExplorationUseDiamondTip',
    PanelCityExplorationUseDiamondTip,
);
