import type { Com } from '../ui/Com';
import { call, type Events } from '../ui/events';
import type { Obj } from '../ui/Obj';
import { isMeant, targetOf } from './fingers';

const HOLD_MS = 400;
const REPEAT_MS = 120;
/** A finger that rests still trembles by so much; more begins a drag. */
const TREMOR = 4;

/** One finger, from going down to going up. The path it goes down on stays its path. */
export class Touch {
    readonly startX: number;
    readonly startY: number;
    /** Up to where a dragged object has followed. */
    draggedX: number;
    draggedY: number;
    /** Who has taken the touch for a drag: clicks and long presses are over. */
    claimedBy: Obj | undefined;
    stopped = false;
    /** Milliseconds until the next call of a held long press. */
    holdIn = HOLD_MS;
    /** How often holding has called the long press. */
    held = 0;

    /** `path`: from the innermost object to the root. */
    constructor(
        readonly id: number,
        public x: number,
        public y: number,
        readonly path: readonly Obj[],
    ) {
        this.startX = this.draggedX = x;
        this.startY = this.draggedY = y;
    }

    get target(): Obj {
        return this.path[0]!;
    }

    /** Ends the way of this one event. */
    stop(): void {
        this.stopped = true;
    }

    /** Takes the touch away from clicks and long presses; the first one keeps it. */
    claim(by: Obj): void {
        if (this.claimedBy) return;
        this.claimedBy = by;
        this.release(by);
    }

    /** Nothing on the path is pressed any more, but what is being dragged. */
    release(dragged?: Obj): void {
        for (const obj of this.path) if (obj !== dragged && !obj.destroyed) obj.pressed(false);
    }
}

/** Turns fingers into touch events, clicks, long presses and drags. */
export class Touches {
    private readonly active = new Map<number, Touch>();
    /** A tap is being answered at this moment. */
    isClicking = false;

    constructor(private readonly root: Com) {}

    get count(): number {
        return this.active.size;
    }

    begin(id: number, x: number, y: number): void {
        this.cancel(id);
        this.start(id, x, y, targetOf(this.root, x, y));
    }

    private start(id: number, x: number, y: number, target: Obj): Touch {
        const path: Obj[] = [];
        for (let at: Obj | undefined = target; at; at = at.parent) path.push(at);
        const touch = new Touch(id, x, y, path);
        this.active.set(id, touch);
        for (const obj of path) obj.pressed(true);
        this.send('touchBegin', touch);
        return touch;
    }

    /** Whether a click there would do something. */
    meets(x: number, y: number): boolean {
        for (let at: Obj | undefined = targetOf(this.root, x, y); at; at = at.parent) if (at.clickHandler) return true;
        return false;
    }

    move(id: number, x: number, y: number): void {
        const touch = this.active.get(id);
        if (!touch || (touch.x === x && touch.y === y)) return;
        touch.x = x;
        touch.y = y;
        // First, so that a list around the object stands still.
        this.beginDrag(touch);
        this.send('touchMove', touch);
        this.drag(touch);
    }

    end(id: number, x: number, y: number): void {
        const touch = this.active.get(id);
        if (!touch) return;
        this.move(id, x, y);
        this.active.delete(id);
        this.send('touchEnd', touch);
        touch.release();
        if (touch.claimedBy?.draggable) touch.claimedBy.emit('dragEnd', touch);
        else if (!touch.claimedBy) this.click(touch);
    }

    /** The system has taken the finger: the touch ends without a click. */
    cancel(id: number): void {
        const touch = this.active.get(id);
        if (!touch) return;
        touch.claim(this.root);
        this.end(id, touch.x, touch.y);
    }

    cancelAll(): void {
        for (const id of Array.from(this.active.keys())) this.cancel(id);
    }

    /** Objects on the path that are still where the touch met them, innermost first. */
    private reached(touch: Touch): Obj[] {
        const { path } = touch;
        let from = path.length - 1;
        while (from > 0 && path[from - 1]!.parent === path[from]) from--;
        return path.slice(from);
    }

    /** Down the path to those who listen first, then up to the others. */
    private send(type: 'touchBegin' | 'touchMove' | 'touchEnd', touch: Touch): void {
        const path = this.reached(touch);
        touch.stopped = false;
        for (let i = path.length - 1; i >= 0 && !touch.stopped; i--) path[i]!.emit(type, touch, true);
        for (let i = 0; i < path.length && !touch.stopped; i++) path[i]!.emit(type, touch);
    }

    private beginDrag(touch: Touch): void {
        if (touch.claimedBy || Math.hypot(touch.x - touch.startX, touch.y - touch.startY) < TREMOR) return;
        const dragged = this.reached(touch).find((one) => one.draggable);
        if (!dragged) return;
        touch.claim(dragged);
        dragged.emit('dragBegin', touch);
    }

    private drag(touch: Touch): void {
        const obj = touch.claimedBy;
        if (!obj?.draggable || !obj.parent) return;
        const from = obj.parent.globalToLocal(touch.draggedX, touch.draggedY);
        const to = obj.parent.globalToLocal(touch.x, touch.y);
        touch.draggedX = touch.x;
        touch.draggedY = touch.y;
        let x = obj.x + to.x - from.x;
        let y = obj.y + to.y - from.y;
        const { dragBounds: bounds } = obj;
        if (bounds) {
            x = Math.min(Math.max(x, bounds.x), bounds.x + bounds.width - obj.width);
            y = Math.min(Math.max(y, bounds.y), bounds.y + bounds.height - obj.height);
        }
        obj.setPosition(x, y);
        obj.emit('dragMove', touch);
    }

    private click(touch: Touch): void {
        this.isClicking = true;
        for (const obj of this.reached(touch)) {
            if (!isShown(obj) || !obj.touchable || !isMeant(obj, touch.x, touch.y)) continue;
            if (obj.takeClick(touch)) break;
        }
        this.isClicking = false;
    }

    /** Long presses go on while the finger rests. */
    advance(ms: number): void {
        for (const touch of this.active.values()) {
            if (touch.claimedBy) continue;
            touch.holdIn -= ms;
            if (touch.holdIn > 0) continue;
            touch.holdIn += REPEAT_MS;
            const obj = this.reached(touch).find((one) => one.longPressHandler || one.clickHandler);
            if (!obj?.longPressHandler || !isShown(obj)) continue;
            touch.held++;
            call(obj.longPressHandler, undefined);
        }
    }

    /** What is held is over: it answers to the next touch. */
    stopHolding(): void {
        for (const touch of this.active.values()) touch.holdIn = Infinity;
    }

    wheel(x: number, y: number, delta: number): void {
        const at = this.root.toInner({ x, y });
        const event: Events['wheel'] = { x, y, delta };
        for (let obj = this.root.hit(at.x, at.y); obj; obj = obj.parent) {
            if (!obj.hasOn('wheel')) continue;
            obj.emit('wheel', event);
            return;
        }
    }

    /** A whole touch in the middle of the object; covers don't stop it. */
    simulateClick(target: Obj): void {
        const { x, y } = target.localToGlobal(target.width / 2, target.height / 2);
        this.simulateClickAt(x, y, target);
    }

    /** A whole touch at a point, on `below` and what is in it. */
    simulateClickAt(x: number, y: number, below: Obj = this.root): void {
        const at = below.globalToLocal(x, y);
        const id = -1;
        this.cancel(id);
        this.start(id, x, y, below.hit(at.x, at.y) ?? below);
        this.end(id, x, y);
    }
}

/** Whether it can be seen, with all that it lies in. */
export function isShown(obj: Obj): boolean {
    for (let at: Obj | undefined = obj; at; at = at.parent) if (!at.shown) return false;
    return true;
}
