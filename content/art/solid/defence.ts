/*
 * Builds the city's defences as lists of solids in space: walls, towers, a gate, a gun and
 * obstacles. Functions take a place on the ground and stack boxes, tubes and rods upwards from z
 * 0, with decals on their faces; `gate` is put together from two towers and its own leaves. Lists
 * may be nested, as with the gun's barrels. Parts drawn straight as SVG first send their points
 * through `project` and state the space they fill in `min` and `max`, which must follow when the
 * drawing is moved.
 */
import { lit } from '../color';
import { ellipse, path } from '../svg';
import { door, grime, hazard, seams, windows } from './decals';
import { beacon, lamp, pool } from './light';
import { sandbags } from './props';
import { box, rod, tube } from './shapes';
import type { Solid, Solids } from './solid';
import { project } from './space';

const CONCRETE = '#878a86';
const STEEL = '#66727c';

type Axis = 'x' | 'y';
type Place = readonly [x: number, y: number];

/** A piece of the city's wall: concrete, patched with steel, wire on top. */
export function wall([x, y]: Place, length: number, axis: Axis, height = 34): Solid[] {
    // Panels are about 24 long: a wall of 120 has 5, and one shorter than 12 has none, so neither
    // seams nor rust.
    const panels = Math.round(length / 24);
    // Place and length seed the rust, so a wall keeps its streaks when drawn again and differs
    // from most neighbours.
    const face = [
        seams({ columns: panels, strength: 0.45 }),
        grime(Math.round(x + y + length), panels * 2),
        hazard(0.88, 1),
    ];
    const size = axis === 'x' ? ([length, 9, height] as const) : ([9, length, height] as const);
    const middle = axis === 'x' ? y + 4.5 : x + 4.5;
    const turns = Math.floor(length / 7);
    const wire = Array.from({ length: turns }, (_, i) => {
        // The turns are spread over the whole length with half a gap at both ends. A length of 30
        // has 4 turns, 7.5 apart, the first at 3.75, so the wire runs on evenly into a wall of the
        // same length.
        const along = ((i + 0.5) * length) / turns;
        const [px, py] = project(axis === 'x' ? [x + along, middle, height + 4] : [middle, y + along, height + 4]);
        return ellipse(px, py, 4, 5, { stroke: '#aab4bc', width: 0.8, opacity: 0.85 });
    });
    // The wire is a solid of its own, standing on the wall from its top to 7 above it.
    return [
        box({ at: [x, y, 0], size, color: CONCRETE, left: face, right: face, top: seams({ columns: panels }) }),
        {
            min: [x, y, height],
            max: axis === 'x' ? [x + length, y + 9, height + 7] : [x + 9, y + length, height + 7],
            svg: wire.join(''),
        },
    ];
}

export function guardTower([x, y]: Place, height = 56): Solids {
    // The room on top is 34 wide on a shaft of 26 and starts 4 earlier, so it juts out by 4 all
    // round. Mast and beacon are measured from `height` and move along with it.
    return [
        box({
            at: [x, y, 0],
            size: [26, 26, height],
            color: CONCRETE,
            left: [seams({ rows: 4 }), grime(x, 5), door({ width: 9, height: 14 })],
            right: [seams({ rows: 4 }), grime(y, 5)],
        }),
        box({
            at: [x - 4, y - 4, height],
            size: [34, 34, 15],
            color: STEEL,
            left: windows({ rows: 1, columns: 3, lit: 1, margin: [3, 2, 3], size: [0.8, 0.9] }),
            right: windows({ rows: 1, columns: 3, lit: 1, margin: [3, 2, 3], size: [0.8, 0.9] }),
            top: seams({ rows: 2, columns: 2 }),
        }),
        rod(
            [
                [x + 4, y + 4, height + 15],
                [x + 4, y + 4, height + 40],
            ],
            STEEL,
            1.6,
        ),
        beacon([x + 4, y + 4, height + 41]),
        pool([x + 13, y + 36], 30),
    ];
}

/** The city's gate in a wall along the x axis; its leaves slide apart. */
export function gate([x, y]: Place, open = 0): Solids {
    const leaf = (at: number): Solid =>
        box({
            at: [at, y + 2, 0],
            size: [30, 6, 36],
            color: '#7d6242',
            left: [seams({ rows: 3, columns: 3, strength: 0.5 }), hazard(0.4, 0.58), grime(at, 4)],
        });
    // Closed, the leaves cover x to x + 30 and x + 31 to x + 61. Fully open, both have moved 27
    // into the towers and 3 of each still shows. The beam fills the gap between the towers exactly
    // and starts at 38, above the leaves' 36.
    return [
        guardTower([x - 28, y - 9], 50),
        guardTower([x + 62, y - 9], 50),
        leaf(x - open * 27),
        leaf(x + 31 + open * 27),
        box({ at: [x - 2, y + 1, 38], size: [64, 8, 7], color: STEEL, left: hazard(0.2, 0.8) }),
        pool([x + 31, y + 24], 46),
    ];
}

/** The gun of the defence line; it points to the lower left, and `turn` (0 to 1) turns its barrels. */
export function gatling([x, y]: Place, turn = 0): Solids {
    const barrels = Array.from({ length: 6 }, (_, i) => {
        // The barrels stand 60 degrees apart, and a full `turn` moves each to the place of the
        // next. The shape is then the same again, but the two shades have changed places.
        const angle = ((i + turn) / 6) * 2 * Math.PI;
        const [side, up] = [Math.cos(angle) * 3, Math.sin(angle) * 3];
        return rod(
            [
                [x + side, y + 6, 26 + up],
                [x + side, y + 46, 22 + up],
            ],
            i % 2 ? '#8b97a1' : '#66727c',
            2.4,
        );
    });
    // The ring sits where the barrels end, at y + 46 and a height of 22; move both together.
    const [tipX, tipY] = project([x, y + 46, 22]);
    // Each part of the mount starts where the one below ends: the foot reaches 7, the neck 18, and
    // the housing stands on that.
    return [
        tube({ at: [x, y, 0], radius: 15, height: 7, color: '#4a545d' }),
        tube({ at: [x, y, 7], radius: 9, height: 11, color: STEEL }),
        box({
            at: [x - 9, y - 14, 18],
            size: [18, 22, 15],
            color: '#6a7355',
            left: [seams({ columns: 2 }), hazard(0.8, 1)],
            right: [seams({ columns: 3 }), grime(4, 4)],
            top: seams({ rows: 2 }),
        }),
        barrels,
        {
            min: [x - 5, y + 46, 17],
            max: [x + 5, y + 47, 28],
            svg: ellipse(tipX, tipY, 5.5, 6.5, { stroke: '#3a444d', width: 2.4 }),
        },
        box({
            at: [x + 11, y - 10, 7],
            size: [11, 15, 13],
            color: '#7d6242',
            left: seams({ rows: 2 }),
            right: seams({ columns: 3 }),
        }),
        sandbags([x - 24, y + 26], 18, 'x', 3),
        sandbags([x + 8, y + 26], 24, 'x', 3),
    ];
}

/** Crossed steel beams that stop cars and slow down the dead. */
export function hedgehog([x, y]: Place, color = '#7a5a42'): Solids {
    // The three beams cross in one point, 7.5 above the place, halfway up each. Their shades
    // differ slightly so that they can be told apart there.
    return [
        rod(
            [
                [x - 8, y - 4, 0],
                [x + 8, y + 4, 15],
            ],
            color,
            3,
        ),
        rod(
            [
                [x + 8, y - 4, 0],
                [x - 8, y + 4, 15],
            ],
            lit(color, 0.1),
            3,
        ),
        rod(
            [
                [x, y + 9, 0],
                [x, y - 9, 15],
            ],
            lit(color, -0.1),
            3,
        ),
    ];
}

/** A barricade of what was at hand. */
export function barricade([x, y]: Place, length = 60): Solids {
    // One piece for each full 15 units, boxes and barrels in turn: a length of 60 gives a box 11
    // high, a barrel, a box 17 high and a barrel.
    const count = Math.floor(length / 15);
    // The board starts 12 high and ends at 9, so it hangs askew in front of the pieces.
    const [fromX, fromY] = project([x, y + 7, 12]);
    const [toX, toY] = project([x + length, y + 7, 9]);
    const board: Solid = {
        min: [x, y + 6, 6],
        max: [x + length, y + 7, 13],
        svg: path(`M${fromX} ${fromY}L${toX} ${toY}`, { stroke: '#8d6b47', width: 4.5 }),
    };
    return [
        Array.from({ length: count }, (_, i) =>
            i % 2
                ? tube({ at: [x + i * 15 + 7, y, 0], radius: 6, height: 9, color: '#2a2e32', rings: [0.33, 0.66] })
                : box({
                      at: [x + i * 15, y - 5, 0],
                      size: [12, 11, 11 + (i % 3) * 3],
                      color: ['#8d6b47', '#6d7780', '#93603c'][i % 3]!,
                      left: seams({ rows: 3 }),
                      right: seams({ rows: 3 }),
                  }),
        ),
        board,
        lamp([x + length / 2, y - 8], 28),
    ];
}
