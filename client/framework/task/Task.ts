import { Clock } from '../base/Clock';
import { FrameTimer } from '../base/FrameTimer';
import { ScriptObject } from '../base/ScriptObject';
import { Timer } from '../base/Timer';

/** Waits that asynchronous steps await. None looks at whether its caller still lives: test `isValid` after each. */
export class Task extends ScriptObject {
    static override readonly __cname: string = 'Task';
    static readonly instance = new Task();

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

    /** Calls `fn` again and again until it succeeds. */
    async waitSuccess<C>(fn: (this: C) => unknown, caller: C, retryDelay: number): Promise<void> {
        while (!(await fn.call(caller))) await this.delay(retryDelay);
    }
}
