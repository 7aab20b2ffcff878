/** Something that changes with time; `advance` answers whether it goes on. */
export interface Moving {
    advance(ms: number): boolean;
}

const moving: (Moving | undefined)[] = [];

/** Moves it in each frame until it is done. What is moving already stays in its place. */
export function startMoving(one: Moving): void {
    if (!moving.includes(one)) moving.push(one);
}

export function stopMoving(one: Moving): void {
    const at = moving.indexOf(one);
    if (at >= 0) moving[at] = undefined;
}

/** One frame. Whatever starts during it moves from the next one on. */
export function moveAll(ms: number): void {
    const count = moving.length;
    let kept = 0;
    for (let i = 0; i < moving.length; i++) {
        const one = moving[i];
        if (!one) continue;
        if (i < count) {
            const goesOn = one.advance(ms);
            if (moving[i] !== one) continue; // it has stopped itself
            if (!goesOn) {
                moving[i] = undefined;
                continue;
            }
        }
        moving[i] = undefined;
        moving[kept++] = one;
    }
    moving.length = kept;
}

export const movingCount = (): number => moving.reduce((sum, one) => sum + (one ? 1 : 0), 0);

/** Tests begin without the last one's motions. */
export function clearMoving(): void {
    moving.length = 0;
}
