/** A frame that has been at work for so many milliseconds builds nothing more; where frames are slow anyway, after a third. */
const LIMIT = 7;
/** What is new must be drawn in the same frame: building it may take this share of the time. */
const BEFORE_DRAWING = 0.3;
/** A frame that has taken more than this share with moving and drawing has none left for what nobody waits for. */
const SPARE = 0.5;
/** After so many frames without time for it, it is done all the same. */
const PATIENCE = 3;

/**
 * Keeps the game smooth while much is built. Whoever does waits for his turn before each piece; those who wait at the same
 * time take turns.
 */
class FrameBudget {
    /** How much slower the device seems than it is: tests ask for a slow one, or with 0 for one that needs no time. */
    slowness = 1;
    /** How many frames have begun, and how long the last one took. */
    frame = 0;
    lasted = 0;
    private limit = LIMIT;
    /** Before the first frame nothing is late. */
    private begunAt = Infinity;
    private last = Promise.resolve();
    private hasBuilt = false;
    private insisting: object | undefined;
    /** What has been done since the last frame has taken so long. */
    private between = 0;
    /** So many frames are not late whatever they do. */
    private hurried = 0;
    private goOn = (): void => {};
    private readonly waiting: (() => void)[] = [];
    private passed = 0;

    /** The stage tells of each frame, and how long the last one took. */
    frameBegins(ms: number): void {
        this.frame++;
        this.lasted = ms;
        this.limit = Math.max(LIMIT, ms / 3);
        this.begunAt = performance.now() - this.between;
        this.between = 0;
        this.hasBuilt = false;
        this.insisting = undefined;
        if (this.hurried) this.hurried--;
        if (this.waiting.length) void Promise.resolve().then(() => this.tidy());
        this.goOn();
    }

    /** Does something that can't wait for its turn, like reading a message: the next frame builds less. */
    interrupt(act: () => void): void {
        const begin = performance.now();
        act();
        this.between += performance.now() - begin;
    }

    /** Whether this frame has been at work for that share of the time in which much is built. */
    isLate(share = 1): boolean {
        return !this.hurried && (performance.now() - this.begunAt) * this.slowness > this.limit * share;
    }

    /** Whether this frame, which is yet to be drawn, has time for something new. */
    hasTime(): boolean {
        return !this.isLate(BEFORE_DRAWING);
    }

    /** Whether somebody may draw what is new although this frame is late: one in each frame may, so that all goes on. */
    mayInsist(who: object): boolean {
        return (this.insisting ??= who) === who;
    }

    /** The next frame takes the time that it needs. */
    hurry(): void {
        this.hurried = 2;
    }

    /** Ends when the next piece can be built: at once, or in the next frame. Each frame has time for one at least. */
    next(): Promise<void> {
        this.last = this.last.then(async () => {
            while (this.isLate() && this.hasBuilt) await new Promise<void>((resolve) => (this.goOn = resolve));
            this.hasBuilt = true;
        });
        return this.last;
    }

    /** Does something that nobody waits for, in the first frame that is drawn soon enough to have time for it. */
    whenSpare(act: () => void): void {
        this.waiting.push(act);
    }

    /** Comes after the drawing, and before what is to be built in the frame. */
    private tidy(): void {
        if (this.isLate(SPARE) && this.passed++ < PATIENCE) return;
        this.passed = 0;
        this.hasBuilt = true;
        this.waiting.shift()?.();
    }
}

export const frameBudget = new FrameBudget();
