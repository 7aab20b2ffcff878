/*
 * Passes on two events over the bus of one shared instance: the turn of the day and a new view
 * size. The latter has methods to listen and to stop; for the former, listeners go to `eventProxy`
 * itself.
 */
import { ScriptObject } from '../base/ScriptObject';
import { EventProxy } from './EventProxy';
import { FWEventType } from './FWEventType';

/** The framework's own events. */
export class FWEventCenter extends ScriptObject {
    static override readonly __cname: string = 'FWEventCenter';
    static readonly instance = new FWEventCenter();

    readonly eventProxy = new EventProxy();

    dispatchNextDayEvent(): void {
        this.eventProxy.execute(FWEventType.theNextDay);
    }

    setViewResizeEvent<C extends object>(caller: C, fn: (this: C) => void): void {
        this.eventProxy.addListener(FWEventType.viewResize, caller, fn);
    }

    /**
     * Needs the same caller and the same function as were added: a fresh closure matches nothing.
     */
    removeViewResizeEvent<C extends object>(caller: C, fn: (this: C) => void): void {
        this.eventProxy.removeListener(FWEventType.viewResize, caller, fn);
    }

    dispatchViewResizeEvent(): void {
        this.eventProxy.execute(FWEventType.viewResize);
    }

    override destroy(): void {
        this.eventProxy.destroy();
        super.destroy();
    }
}
