import { FWEventType } from '#framework/event/FWEventType';
import { FW } from '#framework/FW';
import type { AppTab } from '#framework/layer/tab/AppTab';
import type { UIProxy } from '#framework/layer/UIProxy';
import { DI } from '#app/controller/DI';
import type { Offer } from '#app/game/model/activity/offerRules';
import { TimeUtil } from '#app/utils/TimeUtil';

/** A text that counts down. */
interface Countdown {
    setVar(name: 'time', value: string): { flushVars(): unknown };
}

/**
 * Shows on a tab, or on a window of its own, how long the run of an offer still lasts. When another run follows, the server is
 * asked for it at midnight, as for all else that a view shows; after the last one the player reads so, and the window closes.
 */
export function followRun(
    view: AppTab | { proxy: UIProxy; toolSet: AppTab['toolSet'] },
    offer: Offer,
    text: Countdown,
): void {
    const window = 'parent' in view && view.parent ? (view.parent.proxy as UIProxy) : (view.proxy as UIProxy);
    const tick = (): void => {
        const run = DI.ModelMgr.ModelActivity.runOf(offer);
        if (run) text.setVar('time', leftUntil(run.endTime)).flushVars();
        else if (window.unload()) DI.showTip(FW.G_W('活动已结束'));
    };
    view.toolSet.addTimer(1000, tick, view);
    // Before the server is asked for a run that there isn't.
    FW.FWEvent.eventProxy.addListener(FWEventType.theNextDay, view, tick);
    tick();
}

export const leftUntil = (endTime: number): string =>
    TimeUtil.timeSec2HMSStr2(Math.max(Math.ceil((endTime - TimeUtil.now()) / 1000), 0));
