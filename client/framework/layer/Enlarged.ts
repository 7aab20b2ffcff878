import type { Touch } from '#platform/stage/Touches';
import type { Com } from '#platform/ui/Com';
import { List } from '#platform/ui/list/List';
import { Scroller } from '#platform/ui/list/Scroller';
import type { Obj } from '#platform/ui/Obj';

/** Nobody misses so much of a screen's lower edge. */
const REST = 60;

/** A screen drawn larger than the window has room for: it scrolls, and its head stays. */
export class Enlarged {
    readonly down = true;
    readonly paged = false;
    private readonly scroller = new Scroller(this);
    /** How far the head has been moved down, in its own pixels. */
    private headMoved = 0;

    /** `more` shows at the bottom of the window that the screen goes on below it. */
    constructor(
        private readonly com: Com,
        private readonly head: Obj,
        private readonly more?: Obj,
    ) {
        const { scroller } = this;
        if (more) com.parent!.addChild(more);
        head.sortingOrder = 1;
        com.setOn('touchBegin', () => scroller.touchBegin(), this, true);
        com.setOn('touchMove', (touch) => this.isMeant(touch) && scroller.touchMove(touch, com), this, true);
        com.setOn('touchEnd', (touch) => scroller.touchEnd(touch), this, true);
        com.setOn('wheel', ({ delta }) => scroller.wheel(delta), this);
    }

    get view(): number {
        return this.com.parent!.height;
    }
    get content(): number {
        return this.com.height * this.com.scaleY;
    }
    report(): void {}

    /** Lists in the page scroll when it can't any more, and have come back to their first row before it does. */
    private isMeant(touch: Touch): boolean {
        if (touch.claimedBy) return touch.claimedBy === this.com;
        if (touch.y < touch.startY) return this.scroller.at < this.scroller.end;
        return this.scroller.at > 0 && !touch.path.some((one) => one instanceof List && one.scrollY > 0);
    }

    /** Places the screen, whose size or window may have changed. */
    moved(): void {
        const { com, head, scroller, view, content } = this;
        scroller.clamp();
        const at = Math.min(Math.max(scroller.at, 0), scroller.end);
        com.y = content < view ? (view - content) / 2 : -at;
        const headMoved = at / com.scaleY;
        head.y += headMoved - this.headMoved;
        this.headMoved = headMoved;
        this.showMore(scroller.end - at > REST);
    }

    private showMore(isMore: boolean): void {
        const { more, com, view } = this;
        if (!more) return;
        more.visible = isMore;
        const size = com.scaleX;
        more.setScale(size).setPosition(com.x + ((com.width - more.width) * size) / 2, view - more.height * size);
    }

    /** Scrolls until something in it is in sight. */
    reveal(obj: Obj): void {
        const { head, scroller, view } = this;
        const top = obj.localToGlobal(0, 0).y - head.localToGlobal(0, head.height).y;
        const bottom = obj.localToGlobal(0, obj.height).y - view;
        if (top < 0) scroller.go(scroller.at + top);
        else if (bottom > 0) scroller.go(scroller.at + bottom);
    }
}
