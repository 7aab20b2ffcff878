import { BeatTimer } from './BeatTimer';
import { UpdateBeat } from './UpdateBeat';

type Callback<C> = (this: C) => void;

/** Calls back after some frames, however long they take. Like a `Timer`, it is to be forgotten once it ended. */
export class FrameTimer extends BeatTimer {
    static override readonly __cname: string = 'FrameTimer';
    static readonly pool = BeatTimer.createPool(() => new FrameTimer());

    /** The frame of the next call. */
    nFrame = 0;

    /** A timer that waits for its `start`, though its frames count from now on. With `loop` null it calls in every frame once it is due. */
    static getFrameTimer<C>(func: Callback<C>, caller: C, frames: number, loop: number | null = 1): FrameTimer {
        return FrameTimer.pool.getFromPool(func, caller, frames, loop);
    }

    stop(): void {
        this.halt();
        FrameTimer.pool.returnToPool(this);
    }

    protected begin(): void {
        this.nFrame = UpdateBeat.frameCount + this.duration;
    }

    protected isDue(): boolean {
        return UpdateBeat.frameCount >= this.nFrame;
    }

    protected renew(): void {
        if (this.loop !== null) this.begin();
    }
}
