import { ScriptObject } from '#framework/base/ScriptObject';
import type { RedDotType } from './RedDotType';

/** Decides whether one kind of badge is lit, and remembers what screens were told last. Made anew for each stay in the game. */
export abstract class RedDotBase extends ScriptObject {
    static override readonly __cname: string = 'RedDotBase';

    /** As told last. A screen that writes another number has the kind told anew. */
    isActive = false;
    number = 0;

    constructor(readonly redDotType: RedDotType) {
        super();
    }

    getIsActive(): boolean {
        return this.getNumber() > 0;
    }

    /** How much there is to do. */
    abstract getNumber(): number;

    /** Hook: the badge has just come on. */
    protected onLit(): void {}

    /** Looks again; true when there is something new to tell. */
    updateChanged(): boolean {
        const number = this.getNumber();
        const isActive = this.getIsActive();
        if (number === this.number && isActive === this.isActive) return false;
        const isLit = isActive && !this.isActive;
        this.number = number;
        this.isActive = isActive;
        if (isLit) this.onLit();
        return true;
    }
}
