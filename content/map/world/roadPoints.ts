import type { MapPoint } from '#app/game/model/world/tileRules';
import type { Grid } from './Grid';

const BENDS = [1 / 3, 2 / 3];

/** The line that marches follow along a way, x and y in turn: through the middle of each side, round in the corners. */
export function roadPoints(grid: Grid, way: readonly number[]): number[] {
    const middles = way.map(grid.middle);
    const half = (a: MapPoint, b: MapPoint): MapPoint => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
    const points: MapPoint[] = [middles[0]!];
    for (let i = 1; i < middles.length - 1; i++) {
        const [before, here, after] = [middles[i - 1]!, middles[i]!, middles[i + 1]!];
        const [from, to] = [half(before, here), half(here, after)];
        if (from.x + to.x === 2 * here.x && from.y + to.y === 2 * here.y) continue;
        const bent = (share: number): MapPoint => {
            const mix = (a: number, b: number, c: number): number =>
                (1 - share) ** 2 * a + 2 * (1 - share) * share * b + share ** 2 * c;
            return { x: mix(from.x, here.x, to.x), y: mix(from.y, here.y, to.y) };
        };
        points.push(from, ...BENDS.map(bent), to);
    }
    points.push(middles.at(-1)!);
    return points.flatMap(({ x, y }) => [Math.round(x), Math.round(y)]);
}
