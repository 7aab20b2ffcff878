import { call, type Handler, type Owner } from '../ui/events';

/** Functions that are called again and again, until their owner ends. */
export class Listeners<E = void> {
    /** A new list after each change: a call under way goes on with the one it began with. */
    private list: readonly Handler<E>[] = [];

    add(fn: (event: E) => void, caller?: Owner): void {
        // Those whose owners have ended make room.
        this.list = [...this.list.filter((one) => !(one.caller as { destroyed?: boolean })?.destroyed), { fn, caller }];
    }

    call(event: E): void {
        const { list } = this;
        for (let i = 0; i < list.length; i++) call(list[i]!, event);
    }
}
