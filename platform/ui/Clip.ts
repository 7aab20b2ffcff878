/*
 * Turns elapsed time into the number of a picture. `play` sets the rounds, starts the time anew
 * and signs up with `startMoving`; `advance` adds scaled milliseconds, takes off the rounds that
 * have passed and shows the frame for the time left over. Its result tells whether the clip goes
 * on.
 */
import { call, type Owner } from './events';
import type { Frame } from './Frame';
import { type Moving, startMoving, stopMoving } from './moving';
import { Picture } from './Picture';

/** A picture that moves: a few frames, one after the other. */
export class Clip extends Picture implements Moving {
    timeScale = 1;
    private frames: readonly Frame[] = [];
    private ms = 100;
    private time = 0;
    private index = 0;
    /** Rounds still to play; -1 for ever, 0 when it stands. */
    private rounds = 0;
    private ending: { fn: () => void; caller?: Owner } | undefined;

    setFrames(frames: readonly Frame[], ms: number): void {
        this.frames = frames;
        this.ms = ms;
        this.index = 0;
        // Goes past `at`, which would do nothing here because the index is already 0.
        super.frame = frames[0];
    }

    get frameCount(): number {
        return this.frames.length;
    }
    get playing(): boolean {
        return this.rounds !== 0;
    }
    /** Of one round, in milliseconds. */
    get length(): number {
        return this.frames.length * this.ms;
    }

    /** The number of the frame that shows. */
    get at(): number {
        return this.index;
    }
    set at(index: number) {
        if (index === this.index || !this.frames[index]) return;
        this.index = index;
        super.frame = this.frames[index];
    }

    /** `times` -1: until stopped. */
    play(times = -1, onEnd?: () => void, caller?: Owner): void {
        this.rounds = times;
        this.time = 0;
        this.at = 0;
        this.ending = onEnd && { fn: onEnd, caller };
        if (times) startMoving(this);
    }

    stop(): void {
        this.rounds = 0;
        this.ending = undefined;
        stopMoving(this);
    }

    advance(ms: number): boolean {
        if (this.destroyed || !this.rounds) return false;
        // What plays for ever needn't while nobody sees it.
        if (this.rounds < 0 && !this.seen) return true;
        this.time += ms * this.timeScale;
        const { length } = this;
        if (this.time >= length && this.rounds > 0) {
            // One long step may pass several rounds: with 4 frames of 100 ms and 3 rounds to play,
            // a time of 900 leaves 1 round, and the clip goes on 100 ms into it, at frame 1.
            this.rounds = Math.max(0, this.rounds - Math.floor(this.time / (length || 1)));
            if (!this.rounds) return this.end();
        }
        this.time %= length || 1;
        this.at = Math.floor(this.time / this.ms);
        return true;
    }

    private end(): boolean {
        this.at = this.frames.length - 1;
        const { ending } = this;
        // Cleared before the call, since the callback may `play` again: that sets a new ending,
        // and `playing` then keeps the clip moving.
        this.ending = undefined;
        if (ending) call(ending, undefined);
        return this.playing;
    }

    override dispose(): void {
        super.dispose();
        this.stop();
    }
}
