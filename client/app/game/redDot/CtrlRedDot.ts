import { EventProxy } from '#framework/event/EventProxy';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '../CtrlBehavior';
import type { RedDotType } from './RedDotType';

/** A screen, a widget or whatever else ends one day: from then on it hears nothing. */
type View = { readonly destroyed: boolean };

/** Tells screens which badges have changed. */
export class CtrlRedDot extends CtrlBehavior {
    static override readonly __cname = 'CtrlRedDot';
    /** Listeners stand under the `RedDotType`; they ask `ModelRedDot` for its state. */
    readonly eventProxy = new EventProxy();

    /** Shows a badge on a component, and with `showNumber` how much there is to do. */
    follow(view: View, com: Com, redDotType: RedDotType, showNumber?: boolean): void {
        this.listen(view, redDotType, () => DI.CtrlMgr.CtrlCommon.setCompRedDot(com, redDotType, showNumber));
    }

    /** Calls `draw` now, and whenever the badge has changed. */
    listen(view: View, redDotType: RedDotType, draw: () => void): void {
        draw();
        this.eventProxy.addListener(redDotType, view, draw);
        // What was drawn now may be news that nobody was told, and over before anybody looks.
        const rule = DI.ModelMgr.ModelRedDot.getRD(redDotType);
        if (rule) rule.number = -1;
    }
}
