import { throwAside } from '../utils/throwAside';
import type { BeatTimer } from './BeatTimer';
import { FrameTimer } from './FrameTimer';
import { ScriptObject } from './ScriptObject';
import { Timer } from './Timer';

/**
 * Everything that one owner has running on the beat; it stops when the owner destroys the set.
 *
 * Its timers are not pooled: owners keep them beyond their end, and removing one late must not stop somebody else's.
 */
export class ToolSet extends ScriptObject {
    static override readonly __cname: string = 'ToolSet';

    private readonly delays = new Set<BeatTimer>();
    private readonly timers = new Set<BeatTimer>();
    private readonly frames = new Set<BeatTimer>();
    private readonly defers = new Set<() => void>();

    static createToolSet(): ToolSet {
        return new ToolSet();
    }

    static destroyToolSet(set: ToolSet | undefined): void {
        set?.destroy();
    }

    /** Calls `fn` once after `ms` milliseconds. */
    addDelay<C>(ms: number, fn: ((this: C, timer: Timer) => void) | undefined, caller?: C): Timer | undefined {
        if (!fn) return undefined;
        const fire = (timer: Timer): void => {
            this.delays.delete(timer);
            fn.call(caller as C, timer);
        };
        return this.run(this.delays, new Timer().init(fire, caller, ms, 1));
    }

    removeDelay(timer: Timer | undefined): void {
        stop(this.delays, timer);
    }

    removeAllDelay(): void {
        stopAll(this.delays);
    }

    /** Calls `fn` every `ms` milliseconds, for the first time when they have passed. */
    addTimer<C>(ms: number, fn: (this: C, timer: Timer) => void, caller?: C): Timer | undefined {
        return this.run(this.timers, new Timer().init(fn, caller, ms, -1));
    }

    removeTimer(timer: Timer | undefined): void {
        stop(this.timers, timer);
    }

    removeAllTimer(): void {
        stopAll(this.timers);
    }

    /** Calls `fn` in every frame. */
    addUpdateFrame<C>(fn: (this: C) => void, caller?: C): FrameTimer | undefined {
        return this.run(this.frames, new FrameTimer().init(fn, caller, 0, null));
    }

    stopUpdateFrame(timer: FrameTimer | undefined): void {
        stop(this.frames, timer);
    }

    stopAllUpdateFrame(): void {
        stopAll(this.frames);
    }

    /** Calls `fn` when the set is destroyed. */
    addDefer(fn: () => void): void {
        this.defers.add(fn);
    }

    removeDefer(fn: () => void, run = false): void {
        if (this.defers.delete(fn) && run) fn();
    }

    /** Stops all that runs. */
    removeAll(): void {
        for (const timers of [this.delays, this.timers, this.frames]) stopAll(timers);
    }

    override destroy(): void {
        super.destroy();
        this.removeAll();
        for (const fn of this.defers) {
            try {
                this.removeDefer(fn, true);
            } catch (error) {
                throwAside(error);
            }
        }
    }

    /** A destroyed set starts nothing any more: nobody would stop it. */
    private run<T extends BeatTimer>(timers: Set<BeatTimer>, timer: T): T | undefined {
        if (this.destroyed) return undefined;
        timers.add(timer);
        timer.start();
        return timer;
    }
}

function stop(timers: Set<BeatTimer>, timer: BeatTimer | undefined): void {
    if (timer && timers.delete(timer)) timer.stop();
}

function stopAll(timers: Set<BeatTimer>): void {
    for (const timer of timers) stop(timers, timer);
}
