import { EventProxy } from '#framework/event/EventProxy';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { DI } from '../../controller/DI';
import { CtrlBehavior } from '../CtrlBehavior';
import type { RedDotType } from './RedDotType';

/** Tells screens which badges have changed. */
export class CtrlRedDot extends CtrlBehavior {
    static override readonly __cname = 'CtrlRedDot';
    /** Listeners stand under the `RedDotType`; they ask `ModelRedDot` for its state. */
    readonly eventProxy = new EventProxy();

    /** Shows a badge on a component as long as the view is open, and with `showNumber` how much there is to do. */
    follow(view: UIBase, com: Com, redDotType: RedDotType, showNumber?: boolean): void {
        this.listen(view, redDotType, () => DI.CtrlMgr.CtrlCommon.setCompRedDot(com, redDotType, showNumber));
    }

    /** Calls `draw` now, and whenever the badge has changed while the view is open. */
    listen(view: UIBase, redDotType: RedDotType, draw: () => void): void {
        draw();
        this.eventProxy.addListener(redDotType, view, draw);
        view.toolSet.addDefer(() => this.eventProxy.removeListener(redDotType, view, draw));
    }
}
