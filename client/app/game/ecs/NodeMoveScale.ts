import { frameBudget } from '#platform/stage/frameBudget';
import type { Touch } from '#platform/stage/Touches';
import type { Com } from '#platform/ui/Com';
import { eases } from '#platform/ui/eases';
import type { Events } from '#platform/ui/events';
import type { Point } from '#platform/ui/Obj';

/** Who hears what happens to the map. */
export interface MapWatcher {
    onTouchStart(): void;
    /** A tap that nothing on the map has taken, at this point of the stage. */
    onTap(x: number, y: number): void;
    onViewChange(): void;
}

/** Where the map's layers lie on the stage, and how large they are. */
interface View extends Point {
    scale: number;
}

/** How far something goes to each side. */
export interface Edges {
    left: number;
    right: number;
    top: number;
    bottom: number;
}

/** A movement that slows down towards its end. */
interface Way {
    from: View;
    to: View;
    time: number;
    ms: number;
    /** A finger has let go of the map. */
    isFling: boolean;
}

/** Several fingers taken as one: their middle, and how far they are from it. */
interface Grip extends Point {
    spread: number;
}

/** Letters are drawn for so few sizes of the map that they don't fill the memory. */
const ZOOM_STEP = 1 / 16;
const FLING_MS = 900;
const CAMERA_MS = 300;
const WHEEL_MS = 200;
/** What the wheel leaves of the map's size for each pixel that it turns. */
const WHEEL_SHRINK = 0.999;
/** After so many milliseconds, what a finger did counts half as much for its speed. */
const MEMORY_MS = 12;
/** In pixels a millisecond: a slower finger has stopped before it lets go. */
const SLOWEST_FLING = 0.05;

/**
 * Pans and zooms the layers of a map with fingers, wheel and code. The map follows a finger exactly, what lies between
 * two fingers stays between them, and nothing beyond the map's edges ever shows.
 */
export class NodeMoveScale {
    static readonly __cname: string = 'NodeMoveScale';

    /** A touch that goes further is no tap, but moves the map. */
    readonly isClickMaxDistance = 20;
    minScale = 0.5;
    maxScale = 1.5;

    private view: View = { x: 0, y: 0, scale: 1 };
    private middleBefore: Point;
    private way: Way | undefined;
    /** Where the player had the map before code moved it. */
    private lastAdjust: View | undefined;

    private readonly fingers: Touch[] = [];
    /** Fingers on buttons of the map. Their taps are the buttons'; who goes further moves the map. */
    private readonly onButtons = new Set<Touch>();
    /** Up to where the map has followed the fingers. */
    private grip: Grip = { x: 0, y: 0, spread: 1 };
    /** How far the fingers have moved the map lately, and in which time. */
    private lately = { x: 0, y: 0, ms: 0 };
    private viewBefore = this.view;

    /** All layers lie and grow alike; the first one is as large as the map. It is shown from its middle. */
    constructor(
        private readonly _stageCom: Com,
        private readonly layers: readonly [map: Com, ...others: Com[]],
        private readonly watcher: MapWatcher,
    ) {
        this.listen('setOn');
        this.middleBefore = this.middle;
        const [{ width, height }] = layers;
        this.show(this.dragged(this.view, { x: width / 2, y: height / 2 }, this.middle));
    }

    destroy(): void {
        this.listen('removeOn');
    }

    private listen(how: 'setOn' | 'removeOn'): void {
        const { _stageCom: stage } = this;
        stage[how]('touchBegin', this.onTouchStart, this);
        stage[how]('touchMove', this.onTouchMove, this);
        // First of all: a finger whose end somebody stopped would take part in every later touch.
        stage[how]('touchEnd', this.onTouchEnd, this, true);
        stage[how]('click', this.onClick, this);
        stage[how]('wheel', this.onMouseWhell, this);
    }

    // ---- the view

    getRealX(): number {
        return this.view.x;
    }
    getRealY(): number {
        return this.view.y;
    }
    getRealScale(): number {
        return this.view.scale;
    }
    getStageXByMapX(x: number, offset: number): number {
        return this.view.x + x * this.view.scale + offset;
    }
    getStageYByMapY(y: number, offset: number): number {
        return this.view.y + y * this.view.scale + offset;
    }

    /** Whether somebody or something moves the map. */
    get isMove(): boolean {
        return !!this.way || this.fingers.some((finger) => finger.claimedBy === this._stageCom);
    }

    private get middle(): Point {
        return { x: this._stageCom.width / 2, y: this._stageCom.height / 2 };
    }

    /** The view in which the point of the map that lies at `from` lies at `to`. */
    private dragged(view: View, from: Point, to: Point, wantedScale = view.scale): View {
        const scale = this.withinLimits(wantedScale);
        const growth = scale / view.scale;
        return { x: to.x - (from.x - view.x) * growth, y: to.y - (from.y - view.y) * growth, scale };
    }

    /** However far the player zooms out, the map fills the stage. */
    private withinLimits(scale: number): number {
        const [map] = this.layers;
        const { width, height } = this._stageCom;
        return Math.max(width / map.width, height / map.height, this.minScale, Math.min(scale, this.maxScale));
    }

    private withinBounds({ x, y, scale: wantedScale }: View): View {
        const [map] = this.layers;
        const { width, height } = this._stageCom;
        const scale = this.withinLimits(wantedScale);
        return {
            x: Math.min(0, Math.max(x, width - map.width * scale)),
            y: Math.min(0, Math.max(y, height - map.height * scale)),
            scale,
        };
    }

    /** Answers whether that changes anything. */
    private show(wanted: View): boolean {
        const { x, y, scale } = this.withinBounds(wanted);
        if (x === this.view.x && y === this.view.y && scale === this.view.scale) return false;
        this.view = { x, y, scale };
        for (const layer of this.layers) layer.setPosition(x, y).setScale(scale);
        this.watcher.onViewChange();
        return true;
    }

    // ---- by code

    /** Brings a point of the map to the middle of the stage: it glides there if it can be seen, and is there at once if not. */
    cameraAtMapPos(x: number, y: number): void {
        const view = this.destination;
        const { middle } = this;
        const at = { x: view.x + x * view.scale, y: view.y + y * view.scale };
        const isSeen = Math.abs(at.x - middle.x) <= middle.x && Math.abs(at.y - middle.y) <= middle.y;
        this.send(this.dragged(view, at, middle), isSeen);
    }

    /**
     * Glides no further than it must until something around a point of the map keeps off the edges of the stage. Answers
     * how far it still lies too low or too high: at its own end the map can't go on.
     */
    makeRoom(x: number, y: number, reach: Edges, edges: Edges): number {
        const view = this.destination;
        const { width, height } = this._stageCom;
        const [atX, atY] = [view.x + x * view.scale, view.y + y * view.scale];
        const into = (at: number, least: number, most: number): number => Math.max(least, Math.min(at, most));
        const to = {
            x: into(atX, edges.left + reach.left, width - edges.right - reach.right),
            y: into(atY, edges.top + reach.top, height - edges.bottom - reach.bottom),
        };
        if (to.x === atX && to.y === atY) return 0;
        const wanted = this.dragged(view, { x: atX, y: atY }, to);
        this.send(wanted, true);
        return Math.abs(this.withinBounds(wanted).y - wanted.y);
    }

    /** Zooms around the middle of the stage, at once or gliding. */
    setNodeScale(scale: number, glides = false): void {
        this.send(this.dragged(this.destination, this.middle, this.middle, scale), glides);
    }

    /** Back to where the player had the map before code moved it. */
    reset2lastAdjustPos(): void {
        if (this.lastAdjust) this.send(this.lastAdjust, true);
        this.lastAdjust = undefined;
    }

    /** When the stage has got another size, the same point of the map stays in its middle; all may be larger there by `growth`. */
    checkMapPositon(growth = 1): void {
        const { middle, middleBefore } = this;
        if (middle.x === middleBefore.x && middle.y === middleBefore.y && growth === 1) return;
        this.middleBefore = middle;
        this.way = undefined;
        this.minScale *= growth;
        this.maxScale *= growth;
        if (growth !== 1) this.lastAdjust = undefined;
        this.show(this.dragged(this.view, middleBefore, middle, this.view.scale * growth));
    }

    /** Where the map is on its way to; steps of code and wheel add up. */
    private get destination(): View {
        return this.way && !this.way.isFling ? this.way.to : this.view;
    }

    private send(to: View, glides: boolean): void {
        this.lastAdjust ??= this.view;
        this.way = undefined;
        if (glides) this.glide(to, CAMERA_MS);
        else this.show(to);
    }

    private glide(to: View, ms: number): void {
        this.way = { from: this.view, to: this.withinBounds(to), time: 0, ms, isFling: false };
        this.watcher.onViewChange();
    }

    /** One frame: the map goes on where code, the wheel or a finger has sent it. */
    playInertia(ms: number): void {
        if (this.fingers.length) this.measure(ms);
        const { way } = this;
        if (!way) return this.sharpen();
        way.time = Math.min(way.time + ms, way.ms);
        const { from, to } = way;
        const share = eases.cubicOut(way.time / way.ms);
        const hasMoved = this.show({
            x: from.x + (to.x - from.x) * share,
            y: from.y + (to.y - from.y) * share,
            scale: from.scale + (to.scale - from.scale) * share,
        });
        if (!hasMoved || way.time === way.ms) this.way = undefined;
    }

    /** Letters are blurred while the map zooms, and sharp as soon as it rests. */
    private sharpen(): void {
        if (this.fingers.length) return;
        const zoom = Math.ceil(this.view.scale / ZOOM_STEP) * ZOOM_STEP;
        for (const layer of this.layers) layer.zoom = zoom;
    }

    // ---- by fingers and wheel

    private onTouchStart(touch: Touch): void {
        // A finger that stops a gliding map taps nothing, and neither do two.
        const isNoTap = this.way?.isFling || this.fingers.length > 0;
        this.way = this.lastAdjust = undefined;
        if (this.isOnButton(touch)) this.onButtons.add(touch);
        else this.takeFinger(touch, isNoTap);
        this.watcher.onTouchStart();
    }

    private isOnButton({ path }: Touch): boolean {
        return path.slice(0, path.indexOf(this._stageCom)).some(({ clickHandler }) => clickHandler);
    }

    private takeFinger(touch: Touch, isNoTap: boolean): void {
        this.fingers.push(touch);
        if (isNoTap) for (const finger of this.fingers) finger.claim(this._stageCom);
        this.takeHold();
    }

    private onTouchMove(touch: Touch): void {
        if (this.onButtons.has(touch)) {
            if (!touch.claimedBy && distanceOf(touch) <= this.isClickMaxDistance) return;
            this.onButtons.delete(touch);
            this.takeFinger(touch, this.fingers.length > 0);
        }
        if (!this.fingers.includes(touch)) return;
        if (touch.claimedBy !== this._stageCom) {
            // Something on the map is dragged.
            if (touch.claimedBy) return this.onTouchEnd(touch);
            const { x, y, startX, startY } = touch;
            const distance = distanceOf(touch);
            if (distance <= this.isClickMaxDistance) return;
            touch.claim(this._stageCom);
            // The map sets off from where the finger has passed the limit: it doesn't jump.
            const late = this.isClickMaxDistance / distance;
            this.grip = { x: startX + (x - startX) * late, y: startY + (y - startY) * late, spread: 1 };
        }
        this.way = undefined;
        const before = this.grip;
        this.grip = gripOf(this.fingers);
        this.show(this.dragged(this.view, before, this.grip, (this.view.scale * this.grip.spread) / before.spread));
    }

    private onTouchEnd(touch: Touch): void {
        this.onButtons.delete(touch);
        const at = this.fingers.indexOf(touch);
        if (at < 0) return;
        this.fingers.splice(at, 1);
        if (this.fingers.length) this.takeHold();
        else if (touch.claimedBy === this._stageCom) this.fling();
    }

    private onClick({ x, y }: Touch): void {
        this.watcher.onTap(x, y);
    }

    private onMouseWhell({ x, y, delta }: Events['wheel']): void {
        const view = this.destination;
        this.glide(this.dragged(view, { x, y }, { x, y }, view.scale * WHEEL_SHRINK ** delta), WHEEL_MS);
        this.lastAdjust = undefined;
    }

    private takeHold(): void {
        this.grip = gripOf(this.fingers);
        this.lately = { x: 0, y: 0, ms: 0 };
        this.viewBefore = this.view;
    }

    private measure(ms: number): void {
        const { view, viewBefore, lately } = this;
        const kept = 0.5 ** (ms / MEMORY_MS);
        lately.x = lately.x * kept + view.x - viewBefore.x;
        lately.y = lately.y * kept + view.y - viewBefore.y;
        lately.ms = lately.ms * kept + ms;
        this.viewBefore = view;
    }

    private fling(): void {
        // What has moved since the last frame counts, too: on a slow phone that may be all.
        if (this.view !== this.viewBefore) this.measure(frameBudget.lasted);
        const { view, lately } = this;
        if (Math.hypot(lately.x, lately.y) <= SLOWEST_FLING * lately.ms) return;
        // The ease begins at three times its mean speed: the map goes on as fast as the finger was.
        const share = FLING_MS / 3 / lately.ms;
        const to = { x: view.x + lately.x * share, y: view.y + lately.y * share, scale: view.scale };
        this.way = { from: view, to, time: 0, ms: FLING_MS, isFling: true };
    }
}

const distanceOf = ({ x, y, startX, startY }: Touch): number => Math.hypot(x - startX, y - startY);

function gripOf(fingers: readonly Touch[]): Grip {
    const mean = (valueOf: (finger: Touch) => number): number =>
        fingers.reduce((sum, finger) => sum + valueOf(finger), 0) / fingers.length;
    const x = mean((finger) => finger.x);
    const y = mean((finger) => finger.y);
    const spread = mean((finger) => Math.hypot(finger.x - x, finger.y - y));
    // One finger is no distance from itself: its spread has to stay the same.
    return { x, y, spread: Math.max(1, spread) };
}
