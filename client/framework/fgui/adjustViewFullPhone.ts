import { EngineMain } from '#engine/EngineMain';
import type { Com } from '#platform/ui/Com';

/** Keeps a screen's content clear of the phone's notch, once for each component: its spacer takes the height that its stretch area gives up. */
export function adjustViewFullPhone(com: Com | undefined, extra = 0): void {
    if (!com || !EngineMain.isNeedLiuHaiAdjust()) return;
    const height = EngineMain.liuhaiHeight + extra;
    const spacer = com.tm('组件_通用_全面屏适配');
    if (!spacer || spacer.getUserData('isAdjustLiuHai')) return;
    spacer.setUserData('isAdjustLiuHai', true);
    spacer.height = height;

    const stretch = com.tm('组件_通用_全面屏适配_延展');
    if (!stretch || !height || stretch.getUserData('clientHitRelationOk')) return;
    stretch.setUserData('clientHitRelationOk', true);
    stretch.height -= height;
}
