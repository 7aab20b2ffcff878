import { ScriptObject } from '#framework/base/ScriptObject';
import type { RedDotType } from './RedDotType';

/** One kind of badge, and what screens were told of it last. Made anew for each stay in the game. */
export class RedDotBase extends ScriptObject {
    static override readonly __cname = 'RedDotBase';

    /** As told last. A screen that writes another number has the kind told anew. */
    isActive = false;
    number = 0;

    constructor(
        readonly redDotType: RedDotType,
        /** How much there is to do. */
        readonly getNumber: () => number,
    ) {
        super();
    }

    getIsActive(): boolean {
        return this.getNumber() > 0;
    }

    /** Looks again; true when there is something new to tell. */
    updateChanged(): boolean {
        const number = this.getNumber();
        if (number === this.number && number > 0 === this.isActive) return false;
        this.number = number;
        this.isActive = number > 0;
        return true;
    }
}
