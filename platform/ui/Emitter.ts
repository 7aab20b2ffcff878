import { call, type Events, type Handler, type Owner } from './events';

/** What reports taps and other events to functions that were handed to it. */
export class Emitter {
    clickHandler: Handler | undefined;
    longPressHandler: Handler | undefined;
    private handlers: Map<keyof Events, Handler[]> | undefined;

    setClick(fn: () => void, caller?: Owner): void {
        this.clickHandler = { fn, caller };
    }
    removeClick(): void {
        this.clickHandler = undefined;
    }

    /** A tap calls the handler once, at its end; holding calls it again and again. */
    setLongPress(fn: () => void, caller?: Owner): void {
        this.longPressHandler = { fn, caller };
    }
    removeLongPress(): void {
        this.longPressHandler = undefined;
    }

    setOn<K extends keyof Events>(type: K, fn: (event: Events[K]) => void, caller?: Owner, capture = false): void {
        const list = (this.handlers ??= new Map()).get(type) ?? [];
        // A new list each time: an event under way goes on with the one it began with.
        this.handlers.set(type, [...list, { fn, caller, capture }]);
    }

    /** With the type alone, everybody's handlers of that type go. */
    removeOn<K extends keyof Events>(type: K, fn?: (event: Events[K]) => void, caller?: Owner, capture = false): void {
        const list = this.handlers?.get(type);
        if (!list) return;
        const kept = fn
            ? list.filter((one) => one.fn !== fn || one.caller !== caller || !!one.capture !== capture)
            : [];
        if (kept.length) this.handlers!.set(type, kept);
        else this.handlers!.delete(type);
    }

    hasOn(type: keyof Events): boolean {
        return this.handlers?.has(type) ?? false;
    }

    /** Calls this object's own handlers; `capture` chooses those that come before the children's. */
    emit<K extends keyof Events>(type: K, event: Events[K], capture = false): void {
        const list = this.handlers?.get(type);
        if (list) for (const handler of list) if (!!handler.capture === capture) call(handler, event);
    }

    protected get hasHandlers(): boolean {
        return !!(this.clickHandler || this.longPressHandler || this.handlers?.size);
    }

    protected removeHandlers(): void {
        this.handlers = this.clickHandler = this.longPressHandler = undefined;
    }
}
