import { Clock } from '../base/Clock';
import { FrameTimer } from '../base/FrameTimer';
import { ScriptObject } from '../base/ScriptObject';
import { Timer } from '../base/Timer';
import { UpdateBeat } from '../base/UpdateBeat';

/** Waits that asynchronous steps await. None looks at whether its caller still lives: test `isValid` after each. */
export class Task extends ScriptObject {
    static override readonly __cname: string = 'Task';
    static readonly instance = new Task();
    /** For so many milliseconds of a frame things are built: no phone has to leave frames out for them. */
    building = 4;
    private turns = Promise.resolve();

    delay(ms: number, caller?: object): Promise<void> {
        return new Promise((resolve) => Timer.getTimer(() => resolve(), caller, ms)!.start());
    }

    delayFrame(frames: number, caller?: object): Promise<void> {
        return new Promise((resolve) => FrameTimer.getFrameTimer(() => resolve(), caller, frames).start());
    }

    /** Ends when the condition holds, or at the first look after the time-out; which of the two, the caller sees for himself. */
    async waitUntil<C>(condition: (this: C) => boolean, caller?: C, everyFrames = 1, timeoutMs = 0): Promise<void> {
        const start = Clock.now();
        while (!condition.call(caller as C)) {
            await this.delayFrame(everyFrames);
            if (timeoutMs > 0 && Clock.now() - start > timeoutMs) return;
        }
    }

    /**
     * Ends when it's the caller's turn to build a piece of something: at once, or in a later frame if this one has been at
     * work for long. Whoever builds much awaits it before each piece.
     */
    turn(): Promise<void> {
        this.turns = this.turns.then(async () => {
            // Not longer than a frame: one that is busy with other things gets its piece all the same.
            if (Clock.now() - UpdateBeat.begunAt > this.building) await this.delayFrame(1);
        });
        return this.turns;
    }

    /** Calls `fn` again and again until it succeeds. */
    async waitSuccess<C>(fn: (this: C) => unknown, caller: C, retryDelay: number): Promise<void> {
        while (!(await fn.call(caller))) await this.delay(retryDelay);
    }
}
