/*
 * Builds the solids of small places and town districts out of boxes, tubes, roofs, decals and
 * lights, all in units around an origin at the middle. Small makers such as `hall`, `mast` and
 * `silo` serve the larger ones, which return lists nested to differing depths, as `Solids` allows.
 * `yard` wraps a maker into a piece that lays earth and lamplight first, and `settlements` names
 * these pieces, while `districts` lay their own `ground`. The makers run only when a piece is
 * called, but `settlements` takes hold of them on loading, so they must be declared above it.
 */
import { cottage, ground } from '../city/homes';
import type { Piece } from '../city/piece';
import { board, door, grime, neon, seams, shopFront, shutter, windows } from '../solid/decals';
import { awning, billboard, parapet, storeys } from '../solid/houses';
import { beacon, glow, lamp, pool } from '../solid/light';
import { barrel, car, container, crate, crane, fence, flag, garden, stores, tree } from '../solid/props';
import { chimney, dish } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';
import type { Solids } from '../solid/solid';
import type { Vec } from '../solid/space';
import { field } from '../solid/street';

/**
 * A point on the ground. Whether it means a corner or the middle depends on the maker: `hall`,
 * `clockTower` and `transformer` grow from it towards larger x and y, while `mast`, `silo`, `heap`
 * and `pylon` stand around it.
 */
type Place = readonly [x: number, y: number];

/** From the middle of a yard to its fence. */
const HALF = 80;
const STEEL = '#8b959c';
const GLASS = '#e6c873';
/**
 * Shared by the gates of the kiln's hall and the large pool before it, so that both glow alike;
 * the mine's shed uses it too.
 */
const FIRE = '#ff8a3a';
/**
 * Signs for the corners of a rectangle, to be multiplied by half its sides. The order matters
 * where the index is used: in `orchard` it sets the size and colour of the trees.
 */
const FOUR: readonly Place[] = [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
];

/** A long house with a saddle roof; its gates stand open, and light falls out of them. */
function hall(
    [x, y]: Place,
    [width, depth, height]: Vec,
    wall: string,
    roof: string,
    { gates = 0, rise = 20, light = '#ffb04a' } = {},
): Solids {
    // The share of the front that each gate takes. With 4 gates on a width of 104 it is 0.25: the
    // gates are centred at 0.125, 0.375 and so on, each 104 × 0.25 - 8 = 18 wide, and their light
    // falls at x + 13, x + 39 and so on. Without gates it is Infinity, which does no harm, as both
    // lists that use it are then empty.
    const step = 1 / gates;
    return [
        box({
            at: [x, y, 0],
            size: [width, depth, height],
            color: wall,
            left: [
                seams({ columns: Math.round(width / 9), strength: 0.2 }),
                ...Array.from({ length: gates }, (_, i) =>
                    shutter({ at: (i + 0.5) * step, width: width * step - 8, height: height - 8, open: 0.86 }),
                ),
            ],
            right: [
                grime(width, 4),
                windows({ rows: 1, columns: Math.max(2, Math.round(depth / 14)), lit: 0.9, seed: width }),
            ],
        }),
        saddle({
            at: [x, y, height],
            size: [width, depth, rise],
            color: roof,
            gable: wall,
            ridge: 'x',
            over: 3,
            slope: seams({ columns: Math.round(width / 9), strength: 0.3 }),
        }),
        Array.from({ length: gates }, (_, i) => pool([x + (i + 0.5) * step * width, y + depth + 14], 32, light, 0.8)),
    ];
}

/** Tapers to a point: `legs` are the feet around the middle. */
const mast = ([x, y]: Place, height: number, spread: number, top: number, color: string, width = 2.6): Solids =>
    FOUR.map(([a, b]) =>
        rod(
            [
                [x + a * spread, y + b * spread, 0],
                [x + a * top, y + b * top, height],
            ],
            color,
            width,
        ),
    );

/**
 * With a `foot`, the tube is lifted onto four legs, upright because `mast` gets the same spread
 * below and above; without one, the legs are an empty list. The poultry farm's silo has a foot of
 * 18 and a height of 40, so its cap starts at 58 and, at 11 × 0.62, rises to about 64.8.
 */
const silo = ([x, y]: Place, radius: number, height: number, foot = 0): Solids => [
    foot ? mast([x, y], foot, radius * 0.7, radius * 0.7, STEEL, 2) : [],
    tube({ at: [x, y, foot], radius, height, color: '#b3aea0', rings: [0.2, 0.4, 0.6, 0.8] }),
    tube({ at: [x, y, foot + height], radius: radius + 1, upper: 1.5, height: radius * 0.62, color: '#8f9496' }),
];

/**
 * The tower is stacked by hand: legs to 88, a tank of 34 to 122, a dome of 12 to 134, and the
 * beacon at 136. Whoever changes one height has to move everything above it.
 */
const waterTower = (): Solids => [
    cottage(-66, -20, 44, 34, '#6d7f8c', '#5b4638'),
    cottage(-36, -68, 42, 32, '#98533a', '#5b4638'),
    mast([28, -20], 88, 25, 18, '#aab2b3', 3.4),
    tube({ at: [28, -20, 88], radius: 30, height: 34, color: '#b9c0bd', rings: [0.16, 0.9] }),
    dome({ at: [28, -20, 122], radius: 30, height: 12, color: '#b5482f' }),
    beacon([28, -20, 136]),
    garden([14, 40, 0], 40),
    lamp([-24, 36]),
];

/**
 * The silos stand 40 apart, so that their caps, 20 in radius, just touch. The caps end near 89.8,
 * and the pipe from the top of the tall box comes down to 94 at the farthest silo, which keeps it
 * clear of them all.
 */
const granary = (): Solids => [
    silo([-50, -54], 19, 78),
    silo([-10, -54], 19, 78),
    silo([30, -54], 19, 78),
    box({
        at: [52, -64, 0],
        size: [18, 24, 112],
        color: '#a58f63',
        left: [grime(3, 4), windows({ rows: 5, columns: 1, lit: 0.7, seed: 5, size: [0.34, 0.5] })],
        right: [grime(4, 4), windows({ rows: 5, columns: 1, lit: 0.5, seed: 8, size: [0.4, 0.5] })],
    }),
    rod(
        [
            [61, -52, 114],
            [-50, -54, 94],
        ],
        STEEL,
        3.4,
    ),
    beacon([61, -52, 115]),
    hall([-66, -14], [70, 36, 22], '#8a6a48', '#4f4a42', { gates: 1, rise: 18 }),
    car([14, 34], '#b5653a', { length: 36, load: '#c9a25a' }),
    lamp([-30, 44]),
];

/**
 * The hall's front lies at y = -10 and its light falls around y = 4, so the vehicles are placed
 * from y = 10 on, in front of the gates.
 */
const machines = (): Solids => [
    hall([-62, -66], [112, 56, 34], '#98533a', '#7b8084', { gates: 3, rise: 24 }),
    car([-58, 10], '#b5432f', { length: 26 }),
    car([-62, 38], '#56803c', { length: 28 }),
    car([-18, 26], '#d9a02e', { length: 28 }),
    crane([52, 18], 74, 40),
    stores([26, 48], 4, 4),
    lamp([-34, 58]),
];

const orchard = (): Solids => [
    [0, 1, 2].map((row) => {
        // One decal for both visible walls of a glasshouse; the seed changes with the row.
        const glass = windows({
            rows: 1,
            columns: 9,
            lit: 1,
            seed: row + 3,
            size: [0.88, 0.86],
            margin: [1, 1, 1],
            frame: '#b59a55',
        });
        // Rows are 33 apart and 26 deep, which leaves a path of 7 between them. The glow sits at
        // the middle of the length, -68 + 46 = -22, and at 18, inside the roof that spans 12 to
        // 23.
        return [
            box({ at: [-68, -68 + row * 33, 0], size: [92, 26, 12], color: GLASS, left: glass, right: glass }),
            saddle({
                at: [-68, -68 + row * 33, 12],
                size: [92, 26, 11],
                color: GLASS,
                gable: GLASS,
                ridge: 'x',
                over: 0,
                slope: seams({ rows: 2, columns: 10, strength: 0.4 }),
            }),
            glow([-22, -46 + row * 33, 18], 46, '#ffd978', 0.4),
        ];
    }),
    cottage(20, 34, 38, 30, '#6d7f8c', '#41505a'),
    FOUR.map(([a, b], i) => tree([52 + a * 11, -22 + b * 17], 20 + i, ['#4f6b45', '#5d7a45'][i % 2])),
    lamp([-34, 48]),
];

/**
 * Stalls pick by (row * 2 + column) % 4: the rows get 0 1 2, then 2 3 0, then 0 1 2, so no stall
 * has the cloth of the one beside, before or behind it. The 4 must stay the length of this list:
 * with fewer cloths the `!` would hide an undefined colour.
 */
const CLOTHS = ['#b5432f', '#3d7a58', '#c9953f', '#3f6a98'];
const market = (): Solids => [
    [0, 1, 2].flatMap((row) =>
        [0, 1, 2].map((column) => {
            // The corner of a stall, from which its table, posts, awning and lights are all
            // measured. The posts behind are 19 high and those in front 13, since `b` is -1 behind
            // and 1 in front, so the frame leans towards the buyers.
            const [x, y] = [-64 + column * 38, -64 + row * 38];
            return [
                box({ at: [x + 2, y + 4, 0], size: [26, 11, 7], color: '#8a6a48', roof: '#b58a45' }),
                FOUR.map(([a, b]) =>
                    rod(
                        [
                            [x + 15 + a * 14, y + 10 + b * 9, 0],
                            [x + 15 + a * 14, y + 10 + b * 9, 16 - b * 3],
                        ],
                        '#7a6a55',
                        1.2,
                    ),
                ),
                awning([x, y, 24], 30, [CLOTHS[(row * 2 + column) % 4]!, '#e3d9bd'], 22),
                pool([x + 16, y + 26], 24, '#ffb04a', 0.7),
                glow([x + 30, y + 26, 13], 8),
            ];
        }),
    ),
    billboard([56, -66, 0], 'wheat', '#ffc95a', 42, 44),
    car([-66, 50], '#56803c', { length: 30, load: '#a58f63' }),
    crate([46, 44, 0]),
    crate([56, 46, 0], 8),
];

/**
 * The neon sign stands on the roof at 40, flush with the front at y = -10. Its glow is at the
 * sign's middle: -30 + 23 = -7 across and 40 + 23 = 63 up. Sign and glow have to move together.
 */
const vet = (): Solids => [
    storeys([-46, -62, 0], [92, 52, 40], '#d9d8cc', { rows: 2, columns: 7, lit: 0.75, seed: 12, size: [0.5, 0.56] }),
    parapet([-46, -62, 40], 92, 52, '#c2c2b8'),
    box({ at: [-30, -14, 40], size: [46, 4, 46], color: '#1d2a26', left: neon('health-normal', '#4dff9a', 40) }),
    glow([-7, -10, 63], 52, '#4dff9a', 0.3),
    pool([-8, 8], 56, '#7dffb4', 0.35),
    car([-62, 22], '#e3e0d3', { length: 32, load: '#e3e0d3' }),
    hall([22, 22], [42, 30, 16], '#98432f', '#4a4540', { gates: 1, rise: 14 }),
    lamp([-26, 56]),
];

/**
 * Pillars, light and roof share the middle (-10, -26). The pillars stand 36 and 27 from it and end
 * at 38, where the slab begins; the slab reaches 44 and 35 from it, 8 beyond the pillars' middles.
 */
const fuel = (): Solids => [
    FOUR.map(([a, b]) => tube({ at: [-10 + a * 36, -26 + b * 27, 0], radius: 3, height: 38, color: '#c6c6bd' })),
    pool([-10, -26], 72, '#fff0c0', 0.85),
    [-28, 4].map((x) => [
        box({ at: [x, -34, 0], size: [10, 8, 16], color: '#c94f34', left: board('jerrycan', '#e9e2cd', '#3a3f44') }),
        glow([x + 5, -26, 20], 12, '#fff0c0', 0.8),
    ]),
    box({
        at: [-54, -61, 38],
        size: [88, 70, 8],
        color: '#c94f34',
        roof: '#a7abac',
        top: seams({ rows: 4, columns: 5, strength: 0.3 }),
    }),
    billboard([38, 34, 0], 'jerrycan', '#ffc95a', 32, 62),
    box({
        at: [44, -62, 0],
        size: [26, 56, 20],
        color: '#c2b48c',
        left: shopFront({ width: 20, height: 13 }),
        right: shopFront({ width: 46, height: 13 }),
    }),
    car([-66, 36], '#8b959c', { length: 44, load: '#b9c0bd' }),
    lamp([-20, 54]),
];

/**
 * The place is a corner of the tower, but a tube is placed by its middle, hence the half sizes for
 * the roof. That roof is wider than the walls, 16.6 in radius against a half side of 13 for a size
 * of 26, and its height grows with the size too. The upper margin of the front windows follows the
 * height.
 */
const clockTower = ([x, y]: Place, size: number, height: number): Solids => [
    box({
        at: [x, y, 0],
        size: [size, size, height],
        color: '#b3935a',
        left: [
            board('clockwork', '#f0e3bd', '#3a2f22', [0.1, 0.06, 0.8, 0.26]),
            windows({ rows: 2, columns: 1, lit: 1, margin: [height * 0.4, 6, 18] }),
            door({ width: 9, height: 14 }),
        ],
        right: windows({ rows: 3, columns: 1, lit: 0.8, margin: [12, 6, 8], size: [0.5, 0.5] }),
    }),
    tube({
        at: [x + size / 2, y + size / 2, height],
        radius: size * 0.64,
        upper: 0.6,
        height: size * 1.15,
        color: '#8f3d2c',
    }),
];

/**
 * The roof repeats the place and the sides of the house and starts at its height, 36; all three
 * must change together. The tower ends at x = -36, just beside the house, and at 74 its walls
 * already overtop the ridge at 55.
 */
const school = (): Solids => [
    storeys([-34, -62, 0], [96, 34, 36], '#b3935a', { rows: 2, columns: 8, lit: 0.7, seed: 31, size: [0.5, 0.56] }),
    saddle({
        at: [-34, -62, 36],
        size: [96, 34, 19],
        color: '#8f3d2c',
        gable: '#b3935a',
        ridge: 'x',
        slope: seams({ rows: 5, strength: 0.3 }),
    }),
    clockTower([-62, -58], 26, 74),
    pool([-40, -12], 44),
    flag([14, 24, 0], 50, '#56a03c'),
    tree([-62, 26], 24, '#4f6b45'),
    tree([-38, 46], 20, '#5d7a45'),
    tree([56, 6], 22, '#4f6b45'),
    lamp([20, 44]),
    lamp([-66, 4]),
];

/**
 * The pairs mix numbers and strings, so TypeScript sees either type in both places; `Number` and
 * `String` settle the types and leave the values as they are. Each pool lies 40 from the back of
 * its house, 8 before the front.
 */
const poultry = (): Solids => [
    [
        [-62, '#8a8f92'],
        [-14, '#98432f'],
    ].map(([y, roof]) => [
        box({
            at: [-66, Number(y), 0],
            size: [112, 32, 16],
            color: '#c2b48c',
            left: windows({ rows: 1, columns: 11, lit: 1, margin: [5, 3, 5], size: [0.62, 1], seed: 4 }),
            right: door({ width: 10, height: 12 }),
        }),
        saddle({
            at: [-66, Number(y), 16],
            size: [112, 32, 15],
            color: String(roof),
            gable: '#c2b48c',
            ridge: 'x',
            slope: seams({ columns: 12, strength: 0.3 }),
        }),
        pool([-10, Number(y) + 40], 52, '#ffb04a', 0.6),
    ]),
    silo([62, -42], 11, 40, 18),
    silo([62, -10], 11, 40, 18),
    fence([-66, 40], 86, 'x', 9),
    lamp([30, 44]),
];

/**
 * Height and top follow the radius, so heaps of all sizes keep one slope: a radius of 25 gives
 * 22.5 in height and 5 at the top.
 */
const heap = ([x, y]: Place, radius: number): Solids =>
    tube({ at: [x, y, 0], radius, upper: radius * 0.2, height: radius * 0.9, color: '#6b4a38' });
/**
 * The legs of the headframe lean from 28 at the ground to 5 at 118, so at 42 they are about 19.8
 * from the middle, and the square brace at 19 meets them there. It names its first corner twice to
 * close the ring. The cable runs from the top at 120 into the shed, at 20 just under its height of
 * 22. A change to the mast moves both.
 */
const mine = (): Solids => [
    cottage(-64, -66, 38, 32, '#8a6a48', '#4a4540'),
    mast([0, -14], 118, 28, 5, '#a5623c', 4),
    rod(
        [
            [-19, -33, 42],
            [19, -33, 42],
            [19, 5, 42],
            [-19, 5, 42],
            [-19, -33, 42],
        ],
        '#a5623c',
        2,
    ),
    tube({ at: [0, -14, 0], radius: 15, height: 4, color: '#3a3230', roof: '#0d0c0c' }),
    tube({ at: [0, -14, 118], radius: 13, height: 5, color: '#c98a4a' }),
    beacon([0, -14, 125]),
    rod(
        [
            [10, -14, 120],
            [52, -34, 20],
        ],
        '#9aa4aa',
        1.4,
    ),
    box({
        at: [38, -52, 0],
        size: [32, 36, 22],
        color: '#a5623c',
        left: shutter({ width: 18, height: 16, open: 0.9 }),
        right: windows({ rows: 1, columns: 2, lit: 1 }),
    }),
    pool([54, 0], 34, FIRE, 0.7),
    heap([-46, 22], 25),
    heap([24, 42], 20),
    lamp([-12, 42]),
];

/**
 * The two upper crates start 5 further along than the lower ones, which are 11 apart, and so lie
 * across the gaps between them. The chimneys stand behind the hall, whose back is at y = -38.
 */
const kiln = (): Solids => [
    chimney([6, -60, 0], 128, 12, '#a5482f'),
    chimney([46, -56, 0], 104, 11, '#a5482f'),
    hall([-62, -38], [104, 46, 30], '#7d3b2a', '#4a4540', { gates: 4, rise: 20, light: FIRE }),
    pool([-12, 34], 96, FIRE, 0.9),
    [0, 1, 2].map((i) => crate([30 + i * 11, 40, 0], 10, '#b5533a')),
    [0, 1].map((i) => crate([35 + i * 11, 40, 8.6], 10, '#a5482f')),
    barrel([58, 20]),
];

/**
 * The upper container is 8 shorter than the one beneath and shifted by 4, so it is centred. The
 * boat is a hull of 11 with a cabin set on it at that height; the beacon is over the cabin's
 * middle, 12 above its roof.
 */
const harbour = (): Solids => [
    container([-8, -64, 0], '#3f6a78', { length: 56 }),
    container([-4, -64, 18], '#56803c', { length: 48 }),
    container([-8, -38, 0], '#98432f', { length: 56 }),
    container([16, -10, 0], '#c98a3a', { length: 50 }),
    crane([-12, -2], 116, 76),
    box({
        at: [-66, 14, 0],
        size: [78, 28, 11],
        color: '#35618a',
        roof: '#6b5a45',
        left: seams({ columns: 7 }),
        top: seams({ rows: 4 }),
    }),
    box({
        at: [-62, 18, 11],
        size: [24, 20, 17],
        color: '#dcdace',
        left: windows({ rows: 1, columns: 2, lit: 1 }),
        right: windows({ rows: 1, columns: 2, lit: 1 }),
    }),
    beacon([-50, 28, 40]),
    barrel([46, 40]),
    barrel([54, 36], '#4f6f7d'),
    lamp([60, 16]),
];

/**
 * House, drum and dome are stacked: 26, then 6 more to 32, where the dome begins. The dome is
 * wider than its drum, 34 against 27. The cross arms are centred on the mast at (60, -60),
 * reaching 6 to either side along both axes.
 */
const weather = (): Solids => [
    storeys([-40, -56, 0], [84, 66, 26], '#b9bab2', { rows: 1, columns: 6, lit: 0.9, seed: 17, size: [0.5, 0.62] }),
    tube({ at: [0, -24, 26], radius: 27, height: 6, color: '#a7abac' }),
    dome({ at: [0, -24, 32], radius: 34, height: 42, color: '#e8ebea' }),
    rod(
        [
            [60, -60, 0],
            [60, -60, 120],
        ],
        STEEL,
        2.6,
    ),
    [50, 76, 100].map((z) =>
        rod(
            [
                [54, -54, z],
                [66, -66, z],
            ],
            STEEL,
            1.6,
        ),
    ),
    beacon([60, -60, 121]),
    dish([-60, 10, 0], 17),
    dish([30, 40, 0], 17),
    pool([0, 26], 60),
    lamp([-34, 46]),
];

/**
 * The place is a corner, so whatever belongs to the middle is moved by 13, half a side. The glow
 * at 38 hovers over the insulator, which ends at 24 + 9 = 33.
 */
const transformer = ([x, y]: Place): Solids => [
    box({
        at: [x, y, 0],
        size: [26, 26, 24],
        color: '#5f7d80',
        left: [
            seams({ columns: 6, strength: 0.4 }),
            board('lightning-helix', '#39505a', '#9fe0ff', [0.2, 0.2, 0.6, 0.6]),
        ],
        right: seams({ columns: 6, strength: 0.4 }),
    }),
    tube({ at: [x + 13, y + 13, 24], radius: 4, height: 9, color: '#a5623c', rings: [0.3, 0.6] }),
    glow([x + 13, y + 13, 38], 15, '#7fd0ff', 0.8),
    pool([x + 13, y + 34], 26, '#7fd0ff', 0.4),
];
/**
 * The arms run aslant, x falling as y grows, and reach 22 along each axis. `power` hangs its wires
 * by the same heights, 72 and 92, and the same slant, so arms and wires must be changed together.
 */
const pylon = ([x, y]: Place): Solids => [
    mast([x, y], 104, 10, 3, STEEL, 2.6),
    [72, 92].map((z) =>
        rod(
            [
                [x - 22, y + 22, z],
                [x + 22, y - 22, z],
            ],
            STEEL,
            2.6,
        ),
    ),
    beacon([x, y, 105]),
];
/**
 * Hangs in half a sine wave: both ends are at `z`, and the middle is 14 lower. A wire at 92 is at
 * about 82.1 after a quarter of the way and at 78 halfway.
 */
const wire = ([x, y]: Place, [toX, toY]: Place, z: number): Solids =>
    rod(
        Array.from({ length: 9 }, (_, i): Vec => {
            // Nine points make eight stretches, so dividing by 8 lets the last point reach a share
            // of 1 and the wire its far end.
            const share = i / 8;
            return [x + (toX - x) * share, y + (toY - y) * share, z - 14 * Math.sin(share * Math.PI)];
        }),
        '#9aa4aa',
        1.1,
    );
/**
 * Four wires, one for each side of each arm, are fixed 20 from the pylons' middles, a little
 * within the arms' ends at 22. The transformers, 26 wide, stand 38 apart, which leaves 12 between
 * them.
 */
const power = (): Solids => [
    pylon([-34, -54]),
    pylon([48, -54]),
    [-1, 1].flatMap((side) =>
        [72, 92].map((z) => wire([-34 + side * 20, -54 - side * 20], [48 + side * 20, -54 - side * 20], z)),
    ),
    [-60, -22, 16].map((x) => transformer([x, -14])),
    fence([-66, 36], 80, 'x', 11),
    lamp([34, 48]),
];

/** The ground on which a place stands, in lamplight. */
const yard = (earth: string, solids: Piece) => (): Solids => [
    field(
        [
            [-HALF, -HALF],
            [HALF, -HALF],
            [HALF, HALF],
            [-HALF, HALF],
        ],
        earth,
    ),
    pool([0, 0], 90, '#ffb04a', 0.55),
    solids(),
];

/** Places of a few people, by the ends of their names. One thing rises high in each, so that it is known from afar. */
export const settlements = {
    水塔: yard('#4a4a3a', waterTower),
    粮站: yard('#50483a', granary),
    农机站: yard('#4f453a', machines),
    果园: yard('#47492f', orchard),
    菜市场: yard('#504738', market),
    兽医站: yard('#484a42', vet),
    加油站: yard('#47494a', fuel),
    小学: yard('#4f4a38', school),
    养鸡场: yard('#4d4934', poultry),
    矿场: yard('#54392c', mine),
    砖厂: yard('#54382e', kiln),
    码头: yard('#474a4a', harbour),
    气象站: yard('#464b4c', weather),
    变电站: yard('#44494a', power),
} satisfies Record<string, Piece>;

/** What stands in towns and depots besides the blocks of the player's own city. */
export const districts = {
    // Not wrapped in `yard`, so it brings its own ground and light. The tower is 32 wide from x =
    // -54 and therefore ends exactly where the house begins, at -22.
    school: () => [
        ground('#47492f', 41),
        storeys([-22, -62, 0], [84, 40, 32], '#b3935a', { rows: 2, columns: 7, lit: 0.7, seed: 31 }),
        saddle({ at: [-22, -62, 32], size: [84, 40, 22], color: '#8f3d2c', gable: '#b3935a', ridge: 'x' }),
        clockTower([-54, -56], 32, 92),
        pool([-30, 0], 54),
        cottage(8, 14, 42, 32, '#8a7a5f', '#41505a'),
        tree([-56, 18], 24, '#4f6b45'),
        tree([-34, 44], 21, '#5d7a45'),
        lamp([-8, 30]),
    ],
    // `as const` keeps each entry a pair of numbers instead of a list of unknown length. The two
    // tanks at the back are 64 apart with a radius of 27, which leaves 10 between them; the third
    // stands in front, midway.
    tanks: () => [
        ground('#474a4a', 43),
        (
            [
                [-30, -36],
                [34, -36],
                [2, 28],
            ] as const
        ).map(([x, y]) => [
            tube({ at: [x, y, 0], radius: 27, height: 44, color: '#d6d6cd', rings: [0.3, 0.62] }),
            dome({ at: [x, y, 44], radius: 27, height: 8, color: '#b5432f' }),
        ]),
        car([-66, 40], '#8b959c', { length: 40, load: '#b9c0bd' }),
        lamp([52, 34]),
    ],
    // Each of the four gates gets 118 / 4 = 29.5 of the front and is 21.5 wide. Their light falls
    // around y = 24, before the car at 34.
    warehouse: () => [
        ground('#4b4a44', 45),
        hall([-62, -62], [118, 72, 36], '#a58f63', '#7b8084', { gates: 4, rise: 24 }),
        car([-40, 34], '#4f6b74', { length: 36, load: '#8a6a48' }),
        stores([36, 40], 9, 4),
        lamp([10, 56]),
    ],
} satisfies Record<string, Piece>;
