/*
 * Draws patches of worked land for each season: fields, salt pans and pits. A patch is a list of
 * strips that are laid one after the other along the ground's y, while their length runs along x.
 * Soil, rows, basins and pits are drawn flat in ground units and then skewed by one matrix; hedges
 * are placed by the same projection but drawn upright in pixels. All strips of a patch draw from
 * one random sequence, so adding, removing or reordering a draw changes whatever is drawn after
 * it.
 */
import { lit } from '../color';
import { random } from '../random';
import { across, between, blur, ellipse, group, path, type Point, polygon, rect } from '../svg';
import { CELL_HEIGHT, CELL_WIDTH, FLAT } from './cell';
import type { Scenery } from './standing';
import { bare, type Season, SEASONS } from './season';

/** Pixels of the map to a hundredth of a cell's side. */
const [RIGHT, DOWN] = [CELL_WIDTH / 2 / FLAT, CELL_HEIGHT / 2 / FLAT];

/**
 * All but the last two get their colours from `LOOKS`; salt and pits have drawings of their own.
 */
type Crop = 'wheat' | 'beet' | 'fallow' | 'burnt' | 'wild' | 'salt' | 'pit';
type Look = readonly [soil: string, row: string];

/** The seasons from winter to autumn. */
const LOOKS: Record<Exclude<Crop, 'salt' | 'pit'>, readonly [Look, Look, Look, Look]> = {
    wheat: [
        ['#d3dee8', '#b5c2cf'],
        ['#5d7a35', '#7d9d48'],
        ['#a8853a', '#d0a94e'],
        ['#9a8250', '#b89c62'],
    ],
    beet: [
        ['#cbd7e2', '#a3afbc'],
        ['#5a4a35', '#6f8a45'],
        ['#4a5a2c', '#6b8a3c'],
        ['#5a4a3a', '#7d7a3f'],
    ],
    fallow: [
        ['#c3cfda', '#9aa3ad'],
        ['#5f4c36', '#49392a'],
        ['#6b5636', '#58452c'],
        ['#54463c', '#40342e'],
    ],
    burnt: [
        ['#a9b2ba', '#7a8088'],
        ['#3a3a2e', '#2a2a24'],
        ['#3b3026', '#221c18'],
        ['#342822', '#1f1815'],
    ],
    wild: [
        ['#c9d6e2', '#b5c2cf'],
        ['#557a35', '#496b30'],
        ['#7d7a35', '#6b6a30'],
        ['#7a6a4a', '#695a40'],
    ],
};
/**
 * One colour for each season, in the order of `SEASONS`, by whose index it is looked up, as in
 * `LOOKS`.
 */
const HEDGES = ['#56687a', '#3d5a2c', '#4a5526', '#8a4a26'];
const HEDGED = new Set<Crop>(['wheat', 'beet', 'fallow', 'burnt', 'wild']);

/** A piece of land that somebody has worked: its width and length in hundredths of a cell's side. */
interface Strip {
    crop: Crop;
    /**
     * Measured along the ground's y, towards the lower left; the length runs along x, towards the
     * lower right.
     */
    width: number;
    length: number;
    /** Its rows run from side to side. */
    isAcross?: boolean;
}
const strip = (crop: Crop, width: number, length: number, isAcross = false): Strip => ({
    crop,
    width,
    length,
    isAcross,
});

/** Strips that lie side by side, from the upper right to the lower left. */
const groups = {
    fields: [
        [strip('wheat', 70, 250), strip('beet', 46, 262), strip('fallow', 60, 236)],
        [strip('fallow', 88, 190, true), strip('wheat', 92, 206)],
        [strip('beet', 56, 222), strip('wheat', 40, 214), strip('wild', 44, 226), strip('beet', 38, 200)],
        [strip('wheat', 110, 170, true), strip('fallow', 54, 180)],
        [strip('wild', 76, 150), strip('wheat', 62, 196)],
        [strip('wild', 64, 160), strip('burnt', 84, 176, true)],
        [strip('beet', 52, 150), strip('fallow', 60, 168)],
    ],
    pans: [
        [strip('salt', 62, 240), strip('salt', 48, 256), strip('salt', 60, 220)],
        [strip('salt', 84, 190), strip('salt', 70, 206)],
        [strip('salt', 52, 170), strip('wild', 44, 160), strip('salt', 56, 186)],
    ],
    pits: [
        [strip('pit', 150, 200)],
        [strip('pit', 96, 190), strip('fallow', 50, 150)],
        [strip('fallow', 46, 170, true), strip('pit', 110, 150)],
    ],
} as const satisfies Record<string, readonly (readonly Strip[])[]>;
export type FieldKind = keyof typeof groups;
/**
 * A patch's number must be below this count, since `fieldPicture` looks it up without a check.
 */
export const fieldCount = (kind: FieldKind): number => groups[kind].length;

const GAP = 5;
const BETWEEN_ROWS = 10;

/** Fields, salt pans or pits side by side, flat on the ground around the middle of the picture. */
export function fieldPicture(kind: FieldKind, number: number, season: Season): Scenery {
    const strips: readonly Strip[] = groups[kind][number]!;
    // The season is not part of the seed: field 2 starts from 2 * 7 + 6 = 20 all year, so its
    // strips and bushes can keep their places while the colours change.
    const chance = random(number * 7 + kind.length);
    // Starting at -GAP leaves out the gap after the last strip: widths of 70, 46 and 60 give 186,
    // with two gaps of 5.
    const depth = strips.reduce((sum, { width }) => sum + width + GAP, -GAP);
    // The extra 16 is room for the random shift of up to 8 either way, so even the longest strip
    // starts between 0 and 16.
    const longest = Math.max(...strips.map(({ length }) => length)) + 16;
    // A rectangle of ground spans the sum of its sides in both directions of the picture. For 278
    // by 186 that is 464 * 1.26 + 40, about 625 pixels wide; the 40 leaves a margin of 20 on each
    // side for what rises over the edges.
    const [width, height] = [(longest + depth) * RIGHT + 40, (longest + depth) * DOWN + 40];
    const foot = [width / 2, height / 2] as const;
    /** From the ground to the picture. */
    const at = (x: number, y: number): Point => [
        foot[0] + (x - longest / 2 - (y - depth / 2)) * RIGHT,
        foot[1] + (x - longest / 2 + (y - depth / 2)) * DOWN,
    ];
    // The same projection as `at`, as a matrix whose origin is the ground's corner 0, 0; the two
    // must change together.
    const flat = (...content: string[]): string =>
        group(`transform="matrix(${RIGHT} ${DOWN} ${-RIGHT} ${DOWN} ${at(0, 0).join(' ')})"`, ...content);

    // Kept apart so that all hedges come after all land: otherwise the next strip would cover the
    // bushes that lean over its edge.
    const [lands, hedges]: [string[], string[]] = [[], []];
    let y = 0;
    for (const one of strips) {
        const x = (longest - one.length) / 2 + (chance() - 0.5) * 16;
        lands.push(flat(group(`transform="translate(${x} ${y})"`, land(one, season, chance))));
        if (HEDGED.has(one.crop)) {
            hedges.push(hedge(at(x, y), at(x + one.length, y), season, chance));
            const [from, to] = [at(x + one.length, y), at(x + one.length, y + one.width)];
            // The end at the lower right has a hedge only in six of ten cases; the long side at
            // the upper right has one each time.
            if (chance() < 0.6) hedges.push(hedge(from, to, season, chance));
        }
        y += one.width + GAP;
    }
    return { width, height, foot, body: [...lands, ...hedges].join('') };
}

function land({ crop, width, length, isAcross }: Strip, season: Season, chance: () => number): string {
    if (crop === 'salt') return saltPans(width, length, season, chance);
    if (crop === 'pit') return pit(width, length, season);
    const [soil, row] = LOOKS[crop][SEASONS.indexOf(season)]!;
    // Rows are spread from `from` to `to` and are as long as `step`, less 3 at both ends. A strip
    // 70 wide has seven of them, at 6, 16 and so on up to 66.
    const [from, to, step] = isAcross ? [0, length, width] : [0, width, length];
    const rows = Array.from({ length: Math.floor((to - from) / BETWEEN_ROWS) }, (_, i) => {
        const along = (i + 0.6) * BETWEEN_ROWS;
        return isAcross ? `M${along} 3V${step - 3}` : `M3 ${along}H${step - 3}`;
    });
    const spots = Array.from({ length: crop === 'wild' ? 26 : 0 }, () =>
        ellipse(8 + chance() * (length - 16), 6 + chance() * (width - 12), 3 + chance() * 7, 2 + chance() * 4, {
            fill: lit(row, chance() * 0.3 - 0.2),
            opacity: 0.5,
        }),
    );
    // Snow puts the embers out. They also take no random numbers then, so the hedges that follow
    // differ from those of the other seasons.
    const embers = Array.from({ length: crop === 'burnt' && season !== 'winter' ? 7 : 0 }, () => {
        const [x, y] = [10 + chance() * (length - 20), 8 + chance() * (width - 16)];
        return (
            blur(3, ellipse(x, y, 8, 8, { fill: '#ff7a2a', opacity: 0.7 })) + ellipse(x, y, 2, 2, { fill: '#ffb45a' })
        );
    });
    return [
        plot(length, width, soil),
        crop === 'wild' ? '' : path(rows.join(''), { stroke: row, width: 2.6, opacity: 0.7 }),
        crop === 'wheat'
            ? path(`M3 ${width * 0.62}H${length - 3}`, { stroke: lit(soil, -0.35), width: 2.4, opacity: 0.6 })
            : '',
        ...spots,
        ...embers,
    ].join('');
}

/** Ground of one colour with a dark rim; the light comes from the upper left. */
const plot = (length: number, width: number, color: string): string =>
    rect(0, 0, length, width, { stroke: lit(color, -0.4), width: 5.5, opacity: 0.25 }) +
    rect(0, 0, length, width, { fill: between([0, width], [length, 0], lit(color, 0.08), color, lit(color, -0.16)) });

/** Shallow basins, in which the sea leaves its salt. */
function saltPans(width: number, length: number, season: Season, chance: () => number): string {
    const isFrozen = season === 'winter';
    const dam = isFrozen ? '#a9b7c4' : '#626f6c';
    // Basins of about 44 are stretched to fill the strip exactly: a length of 240 makes five of
    // 48. Each is inset by 3, so 6 of the dam remains between two neighbours.
    const count = Math.round(length / 44);
    const size = length / count;
    // Each basin takes two random numbers in every season, even in winter, when no heap is drawn;
    // this keeps the next strips where they are.
    const basins = Array.from({ length: count }, (_, i) => {
        const water = isFrozen
            ? lit('#b4c4d2', chance() * 0.2 - 0.1)
            : ['#35606c', '#44696d', '#71827f', '#3a6470', '#56706f'][Math.floor(chance() * 5)]!;
        const [x, y, w, h] = [i * size + 3, 3, size - 6, width - 6];
        return [
            rect(x, y, w, h, { fill: between([x, y + h], [x + w, y], lit(water, 0.1), water, lit(water, -0.14)) }),
            rect(x, y, w, h, { stroke: '#dfe9ea', width: 1.2, opacity: 0.28 }),
            chance() < 0.22 && !isFrozen
                ? ellipse(x + w / 2, y + h / 2, 8, 8, { fill: across('#f2f4f0', '#c3ccce', '#77868c') })
                : '',
        ].join('');
    });
    return [plot(length, width, dam), ...basins].join('');
}

/** Steps that excavators have left, one below the other: only their far walls are seen. */
function pit(width: number, length: number, season: Season): string {
    const earth = bare('#7a4f38', season);
    // Each further level narrows the pit by 30, so one for every 36 of width leaves a floor at the
    // bottom: 150 gives four levels and a lowest floor 34 wide.
    const levels = Math.floor(width / 36);
    // From the outermost inwards, as each step is painted onto the floor of the one before. It
    // starts 15 further in, and its walls take 8, so a ledge of 7 stays visible between them.
    const steps = Array.from({ length: levels }, (_, i) => {
        const [inset, wall] = [9 + i * 15, 8];
        const [right, left] = [length - inset, width - inset];
        const floor = lit(earth, -0.1 - i * 0.1);
        const corners = (points: [number, number][], fill: string): string => polygon(points, { fill });
        // The two walls meet in a slanted joint at the far corner; the one at the upper left is
        // the darker.
        return [
            corners(
                [
                    [inset, inset],
                    [right, inset],
                    [right, inset + wall],
                    [inset + wall, inset + wall],
                ],
                lit(earth, -0.4),
            ),
            corners(
                [
                    [inset, inset],
                    [inset + wall, inset + wall],
                    [inset + wall, left],
                    [inset, left],
                ],
                lit(earth, -0.6),
            ),
            rect(inset + wall, inset + wall, right - inset - wall, left - inset - wall, {
                fill: between([inset, left], [right, inset], lit(floor, 0.1), floor, lit(floor, -0.15)),
            }),
        ].join('');
    });
    return plot(length, width, earth) + steps.join('');
}

/** Round bushes in a row, some of them missing. */
function hedge([x, y]: Point, [toX, toY]: Point, season: Season, chance: () => number): string {
    const color = HEDGES[SEASONS.indexOf(season)]!;
    // One bush for every 7 pixels of the picture, not of the ground. A side too short for one
    // gives an empty row, and nothing is divided by zero.
    const count = Math.floor(Math.hypot(toX - x, toY - y) / 7);
    const bushes = Array.from({ length: count }, (_, i) => {
        const size = 3 + chance() * 3.5;
        // Dividing by `count` leaves the end point free, so a hedge that goes on around the corner
        // does not double the bush there. The bush is raised a little to stand on the line.
        const [px, py] = [x + ((toX - x) * i) / count, y + ((toY - y) * i) / count - size * 0.4];
        if (chance() < 0.2) return '';
        return [
            ellipse(px + 3, py + size * 0.7, size * 1.2, size * 0.6, { fill: '#060b14', opacity: 0.35 }),
            ellipse(px, py, size, size * 0.86, { fill: lit(color, chance() * 0.2 - 0.25) }),
            ellipse(px - size * 0.25, py - size * 0.3, size * 0.62, size * 0.46, {
                fill: season === 'winter' ? '#e4edf5' : lit(color, 0.16),
            }),
        ].join('');
    });
    return bushes.join('');
}
