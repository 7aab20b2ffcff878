import type { YieldUntil } from './YieldUntil';

/** What a step is written as: it yields what it waits for. */
export type Steps = Generator<Coroutine | YieldUntil, any, void>;

/**
 * Work in steps, written as a generator. It advances only when its owner calls `update`, once a frame.
 *
 * Not pooled: owners keep coroutines beyond their end, and giving one up late must not end somebody else's.
 */
export class Coroutine {
    static readonly __cname: string = 'Coroutine';
    /** From its start to its end. */
    running = false;
    private wait?: Coroutine | YieldUntil;
    /** The generator runs at this moment: only afterwards can it be closed. */
    private isAtWork = false;

    private constructor(
        private readonly steps: Steps,
        private readonly caller: unknown,
        private onEnd?: () => void,
    ) {}

    /** `onEnd` is called once on the caller, whether the work comes to its end or is given up. */
    static getOrCreate<C>(steps: Steps, caller?: C, onEnd?: (this: C) => void): Coroutine {
        return new Coroutine(steps, caller, onEnd);
    }

    /** Returns the coroutine, for another to yield. */
    start(): this {
        this.running = true;
        return this;
    }

    update(): void {
        if (!this.running) return;
        this.wait?.update();
        if (this.wait?.running) return;
        this.wait = undefined;
        this.isAtWork = true;
        let next: IteratorResult<Coroutine | YieldUntil | undefined>;
        try {
            next = this.steps.next();
        } finally {
            this.isAtWork = false;
        }
        const { done, value } = next;
        if (!done) this.wait = value;
        // The step may have given itself up.
        if (done || !this.running) this.recover();
    }

    /** Gives the work up, together with what it waits for. What its steps have in `finally` is done all the same. */
    recover(): void {
        this.running = false;
        if (this.wait instanceof Coroutine) this.wait.recover();
        if (!this.isAtWork) this.steps.return(undefined);
        const { onEnd } = this;
        this.onEnd = undefined;
        onEnd?.call(this.caller);
    }
}
