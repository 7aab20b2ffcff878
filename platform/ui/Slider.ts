/*
 * Turns touches on the bar into a value from min to max, and emits 'change' when it differs from
 * the present one. The grip isn't moved by the touch itself: draw places it by the bar's share.
 */
import type { Touch } from '../stage/Touches';
import { Bar } from './Bar';
import type { PackedCom } from './packed';

/** A bar whose child "grip" the player moves; touching the bar brings the grip there. */
export class Slider<Layout = any> extends Bar<Layout> {
    /** Only whole numbers. */
    whole = false;

    override setup(com: PackedCom): void {
        this.whole = com.whole ?? false;
        this.opaque = true;
        super.setup(com);
        this.setOn('touchBegin', this.follow, this);
        this.setOn('touchMove', this.follow, this);
    }

    private follow(touch: Touch): void {
        touch.claim(this);
        const grip = this.tmone('grip');
        const room = this.width - (grip?.width ?? 0);
        const x = this.globalToLocal(touch.x, touch.y).x - (grip?.width ?? 0) / 2;
        // The grip's middle goes under the finger. Bar 110 wide, grip 10, range 0 to 50: a touch
        // at 65 gives x 60 in a room of 100, so 30.
        const value = this.min + Math.min(Math.max(x / (room || 1), 0), 1) * (this.max - this.min);
        const rounded = this.whole ? Math.round(value) : value;
        if (rounded === this.value) return;
        this.value = rounded;
        this.emit('change', this);
    }

    protected override draw(): void {
        super.draw();
        const grip = this.tmone('grip');
        if (grip) grip.x = (this.width - grip.width) * this.share;
    }
}
