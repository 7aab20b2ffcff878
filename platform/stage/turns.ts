/**
 * Keeps the game smooth while much is built. Whoever does waits for his turn before each piece; those who wait at the same
 * time take turns.
 */
class Turns {
    /** For this share of the time things are built: no phone has to leave frames out for them, and where frames are few, each builds more. */
    share = 1 / 4;
    private forThisFrame = Infinity;
    private last = Promise.resolve();
    /** Nothing has been built in this frame yet. */
    private isFresh = true;
    private begunAt = 0;
    private goOn = (): void => {};

    /** The stage tells of each frame, and how long the last one took. */
    frameBegins(ms: number): void {
        this.forThisFrame = ms * this.share;
        this.isFresh = true;
        this.goOn();
    }

    /** Ends when the next piece can be built: at once, or in the next frame if this one's share is used up. */
    next(): Promise<void> {
        this.last = this.last.then(async () => {
            const isUsedUp = !this.isFresh && performance.now() - this.begunAt > this.forThisFrame;
            if (isUsedUp) await new Promise<void>((resolve) => (this.goOn = resolve));
            if (!this.isFresh) return;
            this.isFresh = false;
            this.begunAt = performance.now();
        });
        return this.last;
    }
}

export const turns = new Turns();
