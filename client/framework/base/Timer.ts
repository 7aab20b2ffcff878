import { BeatTimer } from './BeatTimer';

type Callback<C> = (this: C, timer: Timer) => void;

/** A hitch is made good call by call; whoever owes more than this many milliseconds has slept, and begins anew. */
const LONGEST_DEBT = 1000;

/**
 * Calls back after some milliseconds, once or repeatedly. It goes back to its pool when it ends or is stopped, and may
 * work for somebody else from then on: forget it.
 */
export class Timer extends BeatTimer {
    static override readonly __cname: string = 'Timer';
    static readonly pool = BeatTimer.createPool(() => new Timer());

    /** Milliseconds until the next call. */
    time = 0;

    /** A timer that waits for its `start`. */
    static getTimer<C>(func: Callback<C> | undefined, caller: C, durationMs: number, loop = 1): Timer | undefined {
        if (func) return Timer.pool.getFromPool(func, caller, durationMs, loop);
        Timer._log.error('getTimer func null');
        return undefined;
    }

    static stopTimerByCaller(caller: object | null | undefined, runCallback = false): void {
        if (!caller) {
            Timer._log.warn('stopTimerByCaller caller null');
            return;
        }
        for (const timer of Timer.pool.getTlUseObj.filter((one) => one.caller === caller)) {
            // A callback may have ended others of them.
            if (timer.caller === caller) timer.stop(runCallback);
        }
    }

    stop(runCallback = false, returnToPool = true): void {
        const { turn } = this;
        this.halt();
        if (runCallback) this.runCallback();
        if (returnToPool && turn === this.turn) Timer.pool.returnToPool(this);
    }

    override runCallback(): void {
        this.func?.call(this.caller, this);
    }

    protected begin(): void {
        this.time = this.duration;
    }

    protected override onBeat(ms: number): void {
        if (this.running) this.time -= ms;
        super.onBeat(ms);
    }

    protected isDue(): boolean {
        return this.time <= 0;
    }

    protected renew(): void {
        this.time += this.duration;
        if (this.time < -LONGEST_DEBT) this.begin();
    }
}
