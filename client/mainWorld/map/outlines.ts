import type { TileGrid } from '#app/game/model/world/worldFile';

/**
 * The lines around a land of cells with these ids, each closed, as x and y in turn. Islands have their own; holes are left
 * out. Middles and corners of cells are numbered, in rows of half cells.
 */
export function outlines(land: readonly number[], { width, tilewidth, tileheight }: TileGrid): number[][] {
    const down = 2 * width + 3;
    const middles = new Set(
        land.map((id) => {
            const [gx, gy] = [id % width, Math.floor(id / width)];
            return (gy + 1) * down + 2 * gx + 1 + (gy % 2);
        }),
    );
    /** From a cell's middle to the one beyond each side, and to the side's ends, clockwise around the land. */
    const sides = [
        [-down - 1, -1, -down],
        [1 - down, -down, 1],
        [down + 1, 1, down],
        [down - 1, down, -1],
    ] as const;
    /** Where each line goes on from a corner. Two may begin at one, where the land only touches itself. */
    const next = new Map<number, number[]>();
    for (const middle of middles)
        for (const [beyond, from, to] of sides) {
            if (middles.has(middle + beyond)) continue;
            const known = next.get(middle + from);
            if (known) known.push(middle + to);
            else next.set(middle + from, [middle + to]);
        }
    const found: number[][] = [];
    for (const start of next.keys()) {
        const line: number[] = [];
        for (let at = next.get(start)!.pop(); at !== undefined; at = next.get(at)?.pop()) {
            line.push(((at % down) * tilewidth) / 2, (Math.floor(at / down) * tileheight) / 2);
        }
        if (line.length && areaOf(line) > 0) found.push(withoutMiddles(line));
    }
    return found;
}

/** Below 0 when the line runs against the clock, as around a hole. */
function areaOf(line: readonly number[]): number {
    let sum = 0;
    for (let i = 0; i < line.length; i += 2) {
        const j = (i + 2) % line.length;
        sum += line[i]! * line[j + 1]! - line[j]! * line[i + 1]!;
    }
    return sum;
}

/** Leaves out the points between which the line only goes on. */
function withoutMiddles(line: readonly number[]): number[] {
    const kept: number[] = [];
    for (let i = 0; i < line.length; i += 2) {
        const before = (i + line.length - 2) % line.length;
        const after = (i + 2) % line.length;
        const [x, y] = [line[i]!, line[i + 1]!];
        const isStraight = line[before]! + line[after]! === 2 * x && line[before + 1]! + line[after + 1]! === 2 * y;
        if (!isStraight) kept.push(x, y);
    }
    return kept;
}
