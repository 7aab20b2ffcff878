import { ResourceMgr } from '#engine/ResourceMgr';
import { ScriptObject } from '#framework/base/ScriptObject';
import { frameBudget } from '#platform/stage/frameBudget';
import { LostFile } from './LostFile';
import type { Rect } from './MapViewUtil';

/** A picture on the map, as its file tells of it. */
interface DecorateItem {
    id: string;
    fileName: string;
    x: number;
    y: number;
    scalex?: number;
    scaley?: number;
    pivotx?: number;
    pivoty?: number;
    rotation?: number;
}

type DecorateFile = Record<string, DecorateItem[] | { width: number; height: number }>;

export interface Decoration {
    id: string;
    fileName: string;
    x: number;
    y: number;
    /** "order_0" to "order_9": the layer that it lies in. */
    order: string;
    scalex: number;
    scaley: number;
    pivotx: number;
    pivoty: number;
    rotation: number;
    /** What it covers of the map. */
    rect: Rect;
}

const ORDER = /^order_\d$/;
/** Decorations that are read in one go. */
const STEP = 400;

/** What was read of a file, by their ids: it never changes. */
const known = new WeakMap<DecorateFile, ReadonlyMap<string, Decoration>>();

/** All that decorates the world, and what of it lies in a part of the map. */
export class MapDecorate extends ScriptObject {
    static override readonly __cname = 'MapDecorate';

    tlMapInfo: readonly Decoration[] = [];
    tmMapInfo: ReadonlyMap<string, Decoration> = new Map();
    private readonly found: string[] = [];

    /** Fails when the file can't be had. */
    async loadJson(fileName: string): Promise<void> {
        const file = (await ResourceMgr.loadJson(`res/${fileName}`)) as DecorateFile | undefined;
        if (!file) throw new LostFile(fileName);
        let all = known.get(file);
        if (!all) known.set(file, (all = await this.read(file)));
        this.tlMapInfo = [...all.values()];
        this.tmMapInfo = all;
    }

    private async read(file: DecorateFile): Promise<Map<string, Decoration>> {
        const all = new Map<string, Decoration>();
        for (const [order, items] of Object.entries(file)) {
            if (!ORDER.test(order)) continue;
            for (const item of items as DecorateItem[]) {
                if (all.size % STEP === 0) await frameBudget.next();
                const size = file[item.fileName] as { width: number; height: number } | undefined;
                if (size) all.set(item.id, decorationOf(item, order, size));
                else this.error(`${order}, ${item.id}: ${item.fileName} has no size`);
            }
        }
        return all;
    }

    /** The ids of what can be seen there. It is the same list each time. */
    checkShow({ x, y, width, height }: Rect): readonly string[] {
        const { found } = this;
        found.length = 0;
        for (const { id, rect } of this.tlMapInfo) {
            const isBeside = rect.x + rect.width < x || rect.x > x + width;
            if (!isBeside && rect.y + rect.height >= y && rect.y <= y + height) found.push(id);
        }
        return found;
    }
}

function decorationOf(
    item: DecorateItem,
    order: string,
    { width, height }: { width: number; height: number },
): Decoration {
    const { id, fileName, x, y, rotation = 0 } = item;
    const [scalex, scaley] = item.scalex ? [item.scalex, item.scaley ?? item.scalex] : [1, 1];
    const [pivotx, pivoty] = item.pivotx ? [item.pivotx, item.pivoty ?? 0] : [0, 0];
    const rect = boxOf(x, y, width * scalex, height * scaley, pivotx, pivoty, rotation);
    return { id, fileName, x, y, order, scalex, scaley, pivotx, pivoty, rotation, rect };
}

/** What a picture covers that is placed, scaled and turned around its pivot. */
function boxOf(
    x: number,
    y: number,
    width: number,
    height: number,
    pivotX: number,
    pivotY: number,
    rotation: number,
): Rect {
    const [left, top] = [-pivotX * width, -pivotY * height];
    // What is mirrored reaches to the other side.
    if (!rotation)
        return {
            x: x + Math.min(left, left + width),
            y: y + Math.min(top, top + height),
            width: Math.abs(width),
            height: Math.abs(height),
        };
    const angle = (rotation * Math.PI) / 180;
    const corners = [left, left + width].flatMap((right) =>
        [top, top + height].map((down) => [
            right * Math.cos(angle) - down * Math.sin(angle),
            right * Math.sin(angle) + down * Math.cos(angle),
        ]),
    );
    const [xs, ys] = [corners.map(([right]) => right!), corners.map(([, down]) => down!)];
    const [minX, minY] = [Math.min(...xs), Math.min(...ys)];
    return { x: x + minX, y: y + minY, width: Math.max(...xs) - minX, height: Math.max(...ys) - minY };
}
