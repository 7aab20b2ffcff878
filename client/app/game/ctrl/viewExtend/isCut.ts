import { UIMgr } from '#framework/layer/UIMgr';
import { Stage } from '#platform/stage/Stage';
import type { Obj } from '#platform/ui/Obj';

/** What may lie under a button without being missed, in pixels of the stage. */
const EDGE = 6;

/** Whether a button around the map lies over a part of what can be read there. */
export function isCut(words: readonly Obj[]): boolean {
    const { width, height } = Stage.current;
    return words.some(({ node, shown }) => {
        if (!shown) return false;
        const { minX, minY, maxX, maxY } = node.getBounds();
        if (!(maxX > minX) || maxX < 0 || minX > width || maxY < 0 || minY > height) return false;
        const [left, right, top, bottom] = [minX + EDGE, maxX - EDGE, minY + EDGE, maxY - EDGE];
        const columns = [left, (left + right) / 2, right];
        return columns.some((x) => UIMgr.instance.hasBarAt(x, top) || UIMgr.instance.hasBarAt(x, bottom));
    });
}
