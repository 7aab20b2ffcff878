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
        const { done, value } = this.steps.next();
        if (!done) this.wait = value;
        // The step may have given itself up.
        if (done || !this.running) this.recover();
    }

    /** Gives the work up, together with what it waits for. */
    recover(): void {
        this.running = false;
        if (this.wait instanceof Coroutine) this.wait.recover();
        const { onEnd } = this;
        this.onEnd = undefined;
        onEnd?.call(this.caller);
    }
}
