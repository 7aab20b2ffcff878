import type { Touch } from '../../stage/Touches';
import { type Moving, startMoving, stopMoving } from '../moving';
import { type Tween, tween } from '../tween';

/** What a scroller moves. */
interface Scrolled {
    /** Down, or sideways. */
    readonly down: boolean;
    readonly view: number;
    readonly content: number;
    /** Lists in pages rest only on a page's edge. */
    readonly paged: boolean;
    /** The place has changed. */
    moved(): void;
    /** Draws what has come into view, and answers whether something is still missing. */
    fill?(ms: number): boolean;
    /** The finger has let go beyond an end, or everything has come to rest. */
    report(what: 'pullDown' | 'pullUp' | 'scrollEnd'): void;
}

const CLAIM_AFTER = 10;
/** Beyond an end the content follows the finger by this share. */
const STRETCH = 0.4;
const PULL = 60;
/** Of its speed the content keeps this share each millisecond. */
const GLIDE = 0.997;
const SLOWEST = 0.03;
/** A wheel turns at least so far at once, a touchpad seldom does. */
const NOTCH = 60;

/** Moves a list's content by finger, wheel and code, along one direction. Rows follow in the same frame. */
export class Scroller implements Moving {
    /** How far the content has moved back behind the view's beginning. */
    at = 0;
    touchScroll = true;
    wheelScroll = true;
    /** Where the wheel's notches lead. */
    private goal = 0;
    private speed = 0;
    private dragged: Touch | undefined;
    /** The finger or its speed moves the content, or it springs back. */
    running = false;
    private lastMove = 0;
    private sinceMove = 0;
    private way: Tween | undefined;

    constructor(private readonly list: Scrolled) {}

    get end(): number {
        return Math.max(0, this.list.content - this.list.view);
    }

    go(to: number, animated = false): void {
        const target = Math.min(Math.max(to, 0), this.end);
        this.halt();
        if (!animated) return this.set(target);
        this.way = tween(this as { at: number }, { at: target }, 300, {
            ease: 'cubicOut',
            onUpdate: () => this.list.moved(),
            onEnd: () => this.list.report('scrollEnd'),
        });
    }

    /** The content or the view may have changed: at rest it shows no place beyond an end. */
    clamp(): void {
        if (!this.running && !this.way?.playing) this.at = Math.min(Math.max(this.at, 0), this.end);
    }

    private set(at: number): void {
        if (at === this.at) return;
        this.at = at;
        this.list.moved();
    }

    private run(): void {
        this.running = true;
        startMoving(this);
    }

    rest(): void {
        this.dragged = undefined;
        this.running = false;
        this.speed = 0;
        this.way?.stop();
        this.way = undefined;
        stopMoving(this);
    }

    /** Stops where it is. What the list has yet to draw comes all the same. */
    private halt(): void {
        this.rest();
        startMoving(this);
    }

    // ---- fingers

    touchBegin(): void {
        this.halt();
    }

    touchMove(touch: Touch, owner: Parameters<Touch['claim']>[0]): void {
        if (!this.touchScroll || (touch.claimedBy && touch.claimedBy !== owner)) return;
        const place = this.list.down ? touch.y : touch.x;
        if (this.dragged !== touch) {
            const along = Math.abs(place - (this.list.down ? touch.startY : touch.startX));
            const across = Math.abs(this.list.down ? touch.x - touch.startX : touch.y - touch.startY);
            // Shorter content stays; a list around this one may scroll instead.
            if (along < CLAIM_AFTER || along < across || !this.end) return;
            touch.claim(owner);
            this.dragged = touch;
            this.lastMove = place;
            this.sinceMove = 0;
            this.run();
            return;
        }
        const by = this.lastMove - place;
        this.lastMove = place;
        const beyond = this.at < 0 || this.at > this.end;
        this.speed = 0.6 * (by / Math.max(this.sinceMove, 8)) + 0.4 * this.speed;
        this.sinceMove = 0;
        this.set(this.at + by * (beyond ? STRETCH : 1));
    }

    touchEnd(touch: Touch): void {
        if (this.dragged === touch) {
            this.dragged = undefined;
            if (this.sinceMove > 80) this.speed = 0;
            if (this.at < -PULL) this.list.report('pullDown');
            else if (this.at > this.end + PULL) this.list.report('pullUp');
        } else if (this.dragged) return;
        // A tap may have stopped the content between two pages, or beyond an end.
        const { view, paged } = this.list;
        if (paged) {
            const page = Math.round(this.at / view + Math.sign(this.speed) * Math.min(Math.abs(this.speed), 0.5));
            if (this.running || page * view !== this.at) this.go(page * view, true);
        } else if (this.at < 0 || this.at > this.end) this.run();
    }

    get turnsByWheel(): boolean {
        return this.wheelScroll && this.end > 0;
    }
    wheel(delta: number): void {
        const { view, paged } = this.list;
        if (!this.turnsByWheel) return;
        if (!paged && Math.abs(delta) >= NOTCH) {
            // A wheel's notch is a long way: the eye can follow it, also when the next one comes meanwhile.
            const from = this.way?.playing ? this.goal : this.at;
            this.goal = Math.min(Math.max(from + delta, 0), this.end);
            this.go(this.goal, true);
        } else if (!paged) {
            this.rest();
            this.run();
            this.set(Math.min(Math.max(this.at + delta, 0), this.end));
        } else if (!this.way?.playing) this.go((Math.round(this.at / view) + Math.sign(delta)) * view, true);
    }

    // ---- after the finger

    advance(ms: number): boolean {
        const isMoving = this.running && this.move(ms);
        return this.list.fill?.(ms) || isMoving;
    }

    private move(ms: number): boolean {
        this.sinceMove += ms;
        if (this.dragged) return true;
        const { end } = this;
        const beyond = this.at < 0 ? -this.at : Math.max(0, this.at - end);
        if (beyond) {
            // Springs back to the end.
            this.speed = 0;
            const left = beyond < 0.5 ? 0 : beyond * 0.985 ** ms;
            this.set(this.at < 0 ? 0 - left : end + left);
        } else if (this.speed) {
            this.set(this.at + this.speed * ms);
            this.speed *= GLIDE ** ms;
            if (Math.abs(this.speed) < SLOWEST) this.speed = 0;
        }
        if (this.speed || this.at < 0 || this.at > end) return true;
        this.running = false;
        this.list.report('scrollEnd');
        return this.running;
    }
}
