import { BigNum } from '#libutil/BigNum';
import type { UIBase } from '#framework/layer/UIBase';
import type { Obj } from '#platform/ui/Obj';
import { type Tween, tween } from '#platform/ui/tween';

type Write = (amount: number | string) => void;

interface Count {
    of: number;
    value: number | string;
    /** On its way to the value. */
    shown: number;
    motion?: Tween;
}

const COUNTING = 400;

/** Numbers of a view that count up when they have grown. */
export class CountingNumbers {
    private readonly counts = new Map<Obj, Count>();

    constructor(private readonly view: UIBase) {}

    /** Writes a number into a text. It counts on from what the text has told `of` the same thing before. */
    show(text: Obj, of: number, value: number | string, write: Write): void {
        const last = this.counts.get(text);
        last?.motion?.stop();
        const hasGrown = last?.of === of && BigNum.isGreaterThanOrEqualTo(value, last.value);
        const count: Count = { of, value, shown: hasGrown ? last.shown : Number(value) };
        this.counts.set(text, count);
        const end = Number(value);
        if (count.shown >= end) return write(value);
        // The next whole number is there at once: a held button is faster than any count.
        const next = (): void => write(Math.min(Math.floor(count.shown) + 1, end));
        next();
        count.motion = tween(count, { shown: end }, COUNTING, {
            owner: this.view,
            onUpdate: next,
            onEnd: () => write(value),
        });
    }
}
