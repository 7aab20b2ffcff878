import { Com } from './Com';
import type { LookAttribute, PackedCom } from './packed';

/** A bar that shows how much of something there is, by the width of its child "bar" and the variables of its "title". */
export class Bar<Layout = any> extends Com<Layout> {
    private lowest = 0;
    private highest = 100;
    private amount = 0;
    /** The width of a full bar; the layout changes it. */
    private full = 0;

    setup({ min = 0, max = 100, value = 0 }: PackedCom): void {
        this.lowest = min;
        this.highest = max;
        this.amount = value;
        this.full = this.tmone('bar')?.width ?? 0;
        this.draw();
    }

    get min(): number {
        return this.lowest;
    }
    set min(min: number) {
        this.lowest = min;
        this.draw();
    }
    get max(): number {
        return this.highest;
    }
    set max(max: number) {
        this.highest = max;
        this.draw();
    }
    get value(): number {
        return this.amount;
    }
    set value(value: number) {
        this.amount = value;
        this.draw();
    }

    /** How much of the bar is full, 0 to 1. */
    get share(): number {
        const share = (this.amount - this.lowest) / (this.highest - this.lowest || 1);
        return Math.min(Math.max(share, 0), 1);
    }

    protected draw(): void {
        const bar = this.tmone('bar');
        if (bar) {
            bar.width = this.full * this.share;
            bar.visible = this.share > 0;
        }
        this.tmone('title')?.setVar?.('value', this.amount).setVar('max', this.highest).flushVars();
    }

    protected override sized(): void {
        const bar = this.tmone('bar');
        if (!bar || !this.full) return super.sized();
        // The layout answers for the full bar.
        bar.width = this.full;
        super.sized();
        this.full = bar.width;
        this.draw();
    }

    override look(attribute: LookAttribute, value: any): void {
        if (attribute === 'value') this.value = value ?? 0;
        else super.look(attribute, value);
    }
}
