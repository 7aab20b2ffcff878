import { ModelBehavior } from '../ModelBehavior';

/** What decides about one kind of badge. */
interface RedDot {
    getIsActive(): boolean;
    getNumber(): number;
}

/** Knows which badges are lit, and why. There are none yet. */
export class ModelRedDot extends ModelBehavior {
    static override readonly __cname = 'ModelRedDot';

    getRD(_redDotType: number): RedDot | undefined {
        return undefined;
    }
}
