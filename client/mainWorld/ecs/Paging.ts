/** What a system does about its view in one frame. */
export type PagingStep = 'wait' | 'look' | 'create' | 'rest';

/**
 * Says when a system looks what is in view: once the map has rested for some frames after a change. Nothing is made while
 * it moves. A change during that is seen to afterwards, once.
 */
export class Paging {
    /** A look is due, or what it has found is being made. */
    private isDue = true;
    private isWantedAgain = false;
    private counter = 0;

    /** `frames`: how many the map rests before. */
    constructor(private readonly frames: number) {}

    /** `isChanging`: the view isn't settled; `hasChanged`: with this frame another part of the map shows. */
    next(isChanging: boolean, hasChanged: boolean, isMoving: boolean): PagingStep {
        if (hasChanged) {
            if (!this.isDue) this.begin();
            else if (this.counter > 0) this.isWantedAgain = true;
        } else if (!isChanging && this.isWantedAgain && !this.isDue) this.begin();
        if (isMoving) return 'wait';
        if (!this.isDue) return 'rest';
        this.counter++;
        if (this.counter < this.frames) return 'wait';
        return this.counter === this.frames ? 'look' : 'create';
    }

    /** All that was found is made. */
    done(): void {
        this.isDue = false;
    }

    private begin(): void {
        this.isDue = true;
        this.isWantedAgain = false;
        this.counter = 0;
    }
}
