import type { Touch } from '../stage/Touches';
import type { Com } from './Com';
import type { Input } from './text/Input';
import type { List } from './list/List';
import type { Obj } from './Obj';

/** `this` of a handler; once it is destroyed, the handler is skipped. */
export type Owner = object;

/** Everything an object can be asked to report, with what its handlers receive. */
export interface Events {
    touchBegin: Touch;
    touchMove: Touch;
    touchEnd: Touch;
    click: Touch;
    dragBegin: Touch;
    dragMove: Touch;
    dragEnd: Touch;
    wheel: { x: number; y: number; delta: number };
    clickItem: { item: Com; index: number };
    link: { href: string };
    scroll: List;
    scrollEnd: List;
    pullDown: List;
    pullUp: List;
    change: Obj;
    editEnd: Input;
    /** The player goes on to whatever comes after the input, by a key. */
    next: Input;
}

export interface Handler<E = any> {
    fn: (event: E) => void;
    caller?: Owner;
    capture?: boolean;
}

/** Calls a handler unless its owner has ended. */
export function call<E>({ fn, caller }: Handler<E>, event: E): void {
    if (!(caller as { destroyed?: boolean } | undefined)?.destroyed) fn.call(caller, event);
}
