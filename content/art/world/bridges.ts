/*
 * Builds the sceneries of bridges, whole or ruined, from solids laid out along the way, across it
 * and upwards. A helper in each function swaps the first two measures for a bridge along y, so one
 * description serves both directions. A whole bridge takes two calls, one for the deck with its
 * far rail and one for the near rail, so that whoever crosses can be drawn between them. A ruin
 * comes as a single scenery.
 */
import { rustyCar } from '../city/wild';
import { grime, seams } from '../solid/decals';
import { box, rod } from '../solid/shapes';
import type { Solid, Solids } from '../solid/solid';
import { project } from '../solid/space';
import { flat } from '../solid/street';
import { between, blur, type Point, polygon, rect } from '../svg';
import { CELL, type Scenery, standing } from './standing';

/** A bridge as long as a cell, along one of the ways of the ground; `isNear`: its side that hides whoever crosses it. */
export function bridge(way: 'x' | 'y', isNear: boolean): Scenery {
    const [long, wide] = [104, 20];
    const place = (along: number, across: number, z: number): [number, number, number] =>
        way === 'x' ? [along, across, z] : [across, along, z];
    const size = (along: number, across: number, z: number): [number, number, number] =>
        way === 'x' ? [along, across, z] : [across, along, z];
    const rail = (across: number): Solids => [
        rod([place(-long / 2, across, 12), place(long / 2, across, 12)], '#8d979e', 1.6),
        Array.from({ length: 9 }, (_, i) => {
            // Nine posts from -48 to 48, which leaves 4 free at both ends of the rail; they start
            // at height 3, the top of the deck.
            const along = -long / 2 + 4 + i * 12;
            return rod([place(along, across, 3), place(along, across, 12)], '#7b868f', 1.3);
        }),
    ];
    if (isNear) return standing(rail(wide / 2), CELL);
    const deck = box({
        at: place(-long / 2, -wide / 2, -3),
        size: size(long, wide, 6),
        color: '#6f7474',
        roof: '#474c50',
        left: seams({ columns: 6 }),
        right: seams({ columns: 6 }),
    });
    return standing([deck, rail(-wide / 2 + 1)], CELL);
}

/** What a war has left of a bridge: two stumps, and between them the slab that has slid into the river. */
export function brokenBridge(way: 'x' | 'y'): Scenery {
    const [wide, gap, long] = [22, 30, 50];
    const place = (along: number, across: number, z: number): [number, number, number] =>
        way === 'x' ? [along, across, z] : [across, along, z];
    const stump = (side: 1 | -1): Solids => {
        // The lower end of the stump, as a box is placed by it: one covers 30 to 80, the other -80
        // to -30.
        const from = side > 0 ? gap : -gap - long;
        // Distances added with `side` lead from the broken end onto the stump; subtracted, as for
        // the bent rods, they lead into the gap.
        const edge = side * gap;
        const rail = (across: number): Solids => [
            rod([place(edge + side * 6, across, 11), place(edge + side * long, across, 12)], '#8a5636', 1.6),
            [10, 24, 38].map((along) =>
                rod([place(edge + side * along, across, 3), place(edge + side * along, across, 11)], '#8a5636', 1.2),
            ),
        ];
        return [
            box({
                at: place(edge + side * 14 - 5, -wide / 2 + 3, -12),
                size: place(10, wide - 6, 9),
                color: '#5f6464',
            }),
            box({
                at: place(from, -wide / 2, -3),
                size: place(long, wide, 6),
                color: '#6f7474',
                roof: '#4d5255',
                left: [seams({ columns: 4 }), grime(from + 90, 4)],
                right: [seams({ columns: 4 }), grime(from + 95, 4)],
            }),
            rail(-wide / 2 + 1),
            rail(wide / 2 - 1),
            [-7, -2, 4, 8].map((across, i) =>
                rod(
                    [place(edge, across, 1), place(edge - side * (5 + (i % 2) * 4), across + 1, -2 - i)],
                    '#8a5636',
                    1.1,
                ),
            ),
        ];
    };
    const road = (side: 1 | -1): Solids => {
        const from = side > 0 ? gap + long : -gap - long - 26;
        const look = { fill: '#3b3f43', opacity: 0.4 };
        return way === 'x'
            ? flat([from, -7], 26, 14, rect(0, 0, 26, 14, look))
            : flat([-7, from], 14, 26, rect(0, 0, 14, 26, look));
    };
    // The slab still touches the stump at -30 at height 0 and dips to -12 at `reach`, short of the
    // other stump at 30.
    const corners = (reach: number): Point[] =>
        [
            [-gap, -8, 0],
            [-gap, 8, 0],
            [reach, 8, -12],
            [reach, -8, -12],
        ].map(([along, across, z]) => project(place(along!, across!, z!)));
    // The pale blur reaches to 28 and the slab to 20, so a rim shows at its sunken end. The bounds
    // mark a small block around the middle, not the extent of the drawing.
    const slab: Solid = {
        min: [-9, -9, -9],
        max: [9, 9, -8],
        svg:
            blur(2, polygon(corners(gap - 2), { fill: '#9fc0c4', opacity: 0.25 })) +
            polygon(corners(gap - 10), {
                fill: between(project(place(-gap, 0, 0)), project(place(gap, 0, -12)), '#5d6264', '#2b3c44'),
            }),
    };
    // The car's place does not go through `place`: -72, -6 is on a stump only if the bridge runs
    // along x.
    return standing([road(-1), road(1), slab, stump(-1), stump(1), way === 'x' ? rustyCar(-72, -6) : []], CELL);
}
