/*
 * Shows one of two fixed explanations in the panel of `CtrlTip`. Nothing is checked here: both
 * texts say that the hero has no suitable city beside him, so whoever calls must have found that
 * out first.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** Explains dashing and retreating to those who have nowhere to go. */
export class CtrlDashTips extends CtrlBehavior {
    static override readonly __cname = 'CtrlDashTips';

    openLayerDashTips(): void {
        DI.CtrlMgr.CtrlTip.showPanelTip({
            title: FW.G_W('突击'),
            tip: FW.G_W(
                '突击能让英雄离开眼前的战斗，直扑相邻的敌城，首府、城门和主城除外。\n他身边现在没有这样的城。先把他调到前线去。',
            ),
        });
    }

    openLayerRetreatTips(): void {
        DI.CtrlMgr.CtrlTip.showPanelTip({
            title: FW.G_W('撤退'),
            tip: FW.G_W('撤退能让交战中的英雄退回相邻的己方城池。\n他身边现在没有这样的城。下次拼命之前，先留好退路。'),
        });
    }
}
