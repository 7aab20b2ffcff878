import { EngineMain } from '#engine/EngineMain';
import type { Com } from '#platform/ui/Com';

/** What the spacer of a component takes already. */
const TAKEN = 'liuhaiHeight';

/** Keeps a screen's content clear of the phone's notch: its spacer takes the height that its stretch area gives up. */
export function adjustViewFullPhone(com: Com | undefined, extra = 0): void {
    const spacer = com?.tm('组件_通用_全面屏适配');
    if (!com || !spacer) return;
    const taken: number | undefined = spacer.getUserData(TAKEN);
    // A phone held sideways has none above, and has it back when it is turned upright.
    if (taken === undefined && !EngineMain.isNeedLiuHaiAdjust()) return;
    const height = EngineMain.isNeedLiuHaiAdjust() ? EngineMain.liuhaiHeight + extra : 0;
    if (height === taken) return;
    spacer.setUserData(TAKEN, height);
    spacer.height = height;
    const stretch = com.tm('组件_通用_全面屏适配_延展');
    if (stretch) stretch.height -= height - (taken ?? 0);
}
