import { ViewExtend } from '#framework/fgui/ViewExtend';
import type { Com } from '#platform/ui/Com';

/** How many of something: by slider, in steps, typed, or all that is possible. It reports "change" when the player has chosen. */
export class ViewAmount extends ViewExtend {
    static override readonly __cname = 'ViewAmount';
    /** What a tap on plus or minus changes. */
    step = 1;

    private get parts(): Com<'ui://公用0组件/组件_数量'> {
        return this;
    }

    /** Handlers last as long as the stay in a parent. */
    override initByAddChild(): void {
        const { parts } = this;
        parts.tm('slider').setOn('change', () => this.choose(this.value), this);
        parts.tm('input').setOn('editEnd', ({ text }) => this.choose(parseInt(text, 10)), this);
        parts.tm('btn_less').setLongPress(() => this.choose(this.value - this.step), this);
        parts.tm('btn_more').setLongPress(() => this.choose(this.value + this.step), this);
        parts.tm('btn_max').setClick(() => this.choose(this.max), this);
    }

    get value(): number {
        return this.parts.tm('slider').value;
    }
    get min(): number {
        return this.parts.tm('slider').min;
    }
    get max(): number {
        return this.parts.tm('slider').max;
    }

    /** The limits, and what is suggested; without a suggestion it stays as it is, as far as the limits let it. */
    setRange(min: number, max: number, value = this.value): void {
        const slider = this.parts.tm('slider');
        slider.min = min;
        slider.max = Math.max(max, min);
        this.value = value;
    }

    set value(value: number) {
        const { parts, min, max } = this;
        const amount = Math.min(Math.max(Math.round(value), min), max);
        parts.tm('slider').value = amount;
        parts.tm('input').text = String(amount);
        parts.tm('btn_less').grayed = amount <= min;
        parts.tm('btn_more').grayed = parts.tm('btn_max').grayed = amount >= max;
    }

    /** What isn't a number changes nothing. */
    private choose(value: number): void {
        this.value = Number.isNaN(value) ? this.value : value;
        this.emit('change', this);
    }
}
