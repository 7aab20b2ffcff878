import type { Place } from '#framework/layer/UIMgr';
import type { Obj } from '#platform/ui/Obj';

/** What may lie under a button without being missed, in pixels of the stage. */
const EDGE = 6;

/** Whether a button lies over a part of what can be read there. */
export function isCut(words: readonly Obj[], buttons: readonly Place[]): boolean {
    return words.some(({ node, shown }) => {
        if (!shown) return false;
        const { minX, minY, maxX, maxY } = node.getBounds();
        return buttons.some(
            ({ left, top, right, bottom }) =>
                minX + EDGE < right && maxX - EDGE > left && minY + EDGE < bottom && maxY - EDGE > top,
        );
    });
}
