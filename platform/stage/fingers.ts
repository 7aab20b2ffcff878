import { Com } from '../ui/Com';
import type { Obj } from '../ui/Obj';

/** How wide a finger is, in pixels of the design: some 44 of a phone's. */
const FINGER = 88;

/**
 * Who takes a touch. A small button is as wide as a finger, wherever that leaves nothing else that could be meant.
 */
export function targetOf(root: Com, x: number, y: number): Obj {
    const at = root.toInner({ x, y });
    const hit = root.hit(at.x, at.y) ?? root;
    for (let obj: Obj | undefined = hit; obj; obj = obj.parent) if (takesTaps(obj)) return hit;
    return (hit instanceof Com && nearestButton(hit, x, y)?.button) || hit;
}

/** Whether a finger at a point of the stage means the object. */
export function isMeant(obj: Obj, x: number, y: number): boolean {
    return distance(obj, x, y) <= 1;
}

const takesTaps = (obj: Obj): boolean => !!obj.clickHandler || !!obj.longPressHandler || obj.hasOn('click');

/** 0 in the middle of the object, 1 at the edge of what a finger may miss. */
function distance(obj: Obj, x: number, y: number): number {
    const at = obj.globalToLocal(x, y);
    const off = (value: number, size: number): number => Math.abs(value - size / 2) / (Math.max(size, FINGER) / 2);
    return Math.max(off(at.x, obj.width), off(at.y, obj.height));
}

function nearestButton(com: Com, x: number, y: number): { button: Obj; off: number } | undefined {
    let nearest: { button: Obj; off: number } | undefined;
    for (let i = 0; i < com.numChildren; i++) {
        const child = com.getChildAt(i)!;
        if (!child.touchable || !child.shown) continue;
        const off = takesTaps(child) ? distance(child, x, y) : Infinity;
        const found = off <= 1 ? { button: child, off } : child instanceof Com && nearestButton(child, x, y);
        if (found && !(nearest && nearest.off <= found.off)) nearest = found;
    }
    return nearest;
}
