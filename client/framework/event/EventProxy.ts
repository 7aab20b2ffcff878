import { throwAside } from '../utils/throwAside';

export type EventKey = string | number;
type Caller = object | null | undefined;
type Handler<C> = (this: C, a: any, b: any, c: any) => void;

interface Listener {
    readonly caller: Caller;
    readonly fn: Handler<any>;
    removed: boolean;
}

/** Listeners by key, the core of every event bus. Each is called on its caller. */
export class EventProxy {
    static readonly __cname: string = 'EventProxy';
    private static readonly all = new Set<EventProxy>();
    /** Where each caller has listened: most objects that end never have. */
    private static readonly busesOf = new WeakMap<object, Set<EventProxy>>();

    /** Lists are replaced, never changed: an event under way keeps to the one it began with. */
    private readonly lists = new Map<EventKey, readonly Listener[]>();

    constructor() {
        EventProxy.all.add(this);
    }

    /** How many listeners all buses have. */
    static get alive(): number {
        return [...EventProxy.all].flatMap(({ lists }) => [...lists.values()]).flat().length;
    }

    /** Removes every listener of the caller, from every bus. */
    static forget(caller: object): void {
        for (const bus of EventProxy.busesOf.get(caller) ?? []) bus.removeCallerListener(caller);
        EventProxy.busesOf.delete(caller);
    }

    /** Adding the same listener again changes nothing. */
    addListener<C extends Caller>(key: EventKey, caller: C, fn: Handler<C>): void {
        const list = this.lists.get(key) ?? [];
        if (list.some((one) => one.caller === caller && one.fn === fn)) return;
        this.lists.set(key, [...list, { caller, fn, removed: false }]);
        if (!caller) return;
        const buses = EventProxy.busesOf.get(caller);
        if (buses) buses.add(this);
        else EventProxy.busesOf.set(caller, new Set([this]));
    }

    removeListener<C extends Caller>(key: EventKey, caller: C, fn: Handler<C>): void {
        this.remove(key, (one) => one.caller === caller && one.fn === fn);
    }

    /** Removes every listener of the caller, under every key. */
    removeCallerListener(caller: object): void {
        for (const key of this.lists.keys()) this.remove(key, (one) => one.caller === caller);
    }

    addWithCaller<C extends Caller>(key: EventKey, fn: Handler<C>, caller: C): void {
        this.addListener(key, caller, fn);
    }

    removeWithCaller<C extends Caller>(key: EventKey, fn: Handler<C>, caller: C): void {
        this.removeListener(key, caller, fn);
    }

    /** Calls the key's listeners in the order in which they came. One that fails doesn't keep the event from the others. */
    execute(key: EventKey, a?: unknown, b?: unknown, c?: unknown): void {
        for (const one of this.lists.get(key) ?? []) {
            if (one.removed) continue;
            try {
                one.fn.call(one.caller, a, b, c);
            } catch (error) {
                throwAside(error);
            }
        }
    }

    destroy(): void {
        EventProxy.all.delete(this);
        for (const key of this.lists.keys()) this.remove(key, () => true);
    }

    private remove(key: EventKey, isMeant: (one: Listener) => boolean): void {
        const list = this.lists.get(key) ?? [];
        if (!list.some(isMeant)) return;
        for (const one of list) one.removed = isMeant(one);
        const rest = list.filter((one) => !one.removed);
        if (rest.length) this.lists.set(key, rest);
        else this.lists.delete(key);
    }
}
