import { Pool } from '../pool/Pool';
import { ScriptObject } from './ScriptObject';
import { UpdateBeat } from './UpdateBeat';
import type { UpdateClass } from './UpdateClass';

type Terms = [func: (...args: any[]) => void, caller: unknown, duration: number, loop: number | null];

/** What timers of both kinds share: they wait on the beat, call back when due, and begin anew or end. */
export abstract class BeatTimer extends ScriptObject {
    static override readonly __cname: string = 'BeatTimer';

    func?: Terms[0];
    caller: unknown;
    duration = 0;
    /** Calls left; 0 or less: for ever. */
    loop: number | null = 1;
    /** Whether beats count. */
    running = false;
    /** Tells one owner of a pooled timer from the next. */
    protected turn = 0;
    private listener?: UpdateClass;

    protected static createPool<T extends BeatTimer>(create: () => T): Pool<T, Terms> {
        return new Pool<T, Terms>(
            create,
            (timer) => timer.destroy(),
            (timer, ...terms) => timer.init(...terms),
            (timer) => timer.clear(),
        );
    }

    init(...[func, caller, duration, loop]: Terms): this {
        this.func = func;
        this.caller = caller;
        this.duration = duration;
        this.loop = loop;
        this.turn++;
        this.begin();
        return this;
    }

    start(): void {
        this.listener ??= UpdateBeat.addListener(this.onBeat, this);
        this.running = true;
    }

    abstract stop(): void;

    runCallback(): void {
        this.func?.call(this.caller);
    }

    override destroy(): void {
        this.clear();
        super.destroy();
    }

    /** Sets the first call. */
    protected abstract begin(): void;
    /** Sets the next call. */
    protected abstract renew(): void;
    protected abstract isDue(): boolean;

    protected halt(): void {
        if (this.listener) UpdateBeat.removeListener(this.listener);
        this.listener = undefined;
        this.running = false;
    }

    protected onBeat(_ms: number): void {
        if (!this.running || !this.isDue()) return;
        const { turn } = this;
        try {
            this.runCallback();
        } finally {
            // The callback may have stopped the timer or set it anew; it may even work for somebody else by now.
            if (turn === this.turn && this.running && this.isDue()) this.next();
        }
    }

    private next(): void {
        if (this.loop === 1) {
            this.stop();
            return;
        }
        if (this.loop !== null && this.loop > 1) this.loop--;
        this.renew();
    }

    private clear(): void {
        this.halt();
        this.func = this.caller = undefined;
    }
}
