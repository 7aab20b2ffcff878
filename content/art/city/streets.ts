/*
 * Makes the ground pieces that lie between blocks, for each kind one along x, one along y and one
 * corner. Avenues come ready from the road and crossing helpers; the other kinds are rows of a
 * table with a width, a colour and a function that paints their wear. That function always paints
 * a strip running along x, and the strip is turned afterwards if the piece runs along y.
 */
import { lit } from '../color';
import { random } from '../random';
import { ellipse, group, path, rect } from '../svg';
import type { Solid } from '../solid/solid';
import { crossing, flat, road } from '../solid/street';
import type { Piece } from './piece';

/** The room between two blocks, and the length of a block's side. */
export const STREET = 72;
/**
 * The plots' slabs run from -78 to 70, which is this same 148; the two have to change together.
 */
export const SIDE = 148;

/** Neighbours overlap by so much, or the ground would shine through between them. */
const SEAM = 0.6;

type Axis = 'x' | 'y';
/**
 * Returns SVG elements in painting order, in a strip whose corner is 0, 0. The calls to chance
 * come in a fixed order, so one more call shifts everything painted after it.
 */
type Marks = (length: number, width: number, chance: () => number) => string[];

interface Way {
    width: number;
    color: string;
    marks: Marks;
}

/**
 * The count may be a fraction, as Array.from cuts it down: 149.2 / 20 makes 7 items.
 */
const scatter = <T>(count: number, make: () => T): T[] => Array.from({ length: count }, make);

/** Ways that nobody has painted since, from the best to the worst. */
const ways = {
    /** Patched asphalt with weeds at its sides. */
    street: {
        width: 46,
        color: '#3a3f43',
        // Amounts grow with the length: 149.2 gives 7 patches, 4 cracks and 9 weeds. The weeds sit
        // 2 units from either edge and nowhere between.
        marks: (length, width, chance) => [
            ...scatter(length / 20, () =>
                rect(chance() * (length - 30), 4 + chance() * (width - 16), 12 + chance() * 20, 4 + chance() * 8, {
                    fill: chance() > 0.5 ? '#2a2f33' : '#4a4f52',
                    opacity: 0.5,
                    round: 2,
                }),
            ),
            path(scatter(length / 30, () => `M${chance() * length} ${chance() * width}l6 3l5 -2l7 4`).join(''), {
                stroke: '#1c2023',
                width: 0.9,
                opacity: 0.7,
            }),
            ...scatter(length / 16, () =>
                ellipse(chance() * length, chance() > 0.5 ? 2 : width - 2, 3 + chance() * 4, 1.6 + chance() * 1.6, {
                    fill: '#55643f',
                    opacity: 0.8,
                }),
            ),
        ],
    },
    /** Cobbles between gardens. */
    lane: {
        width: 28,
        color: '#55524a',
        marks: (length, width) => {
            const rows = Array.from({ length: Math.floor(width / 4) }, (_, row) => {
                // Odd rows are shifted by 3.5, half a stone, so that joints don't line up from row
                // to row.
                const joints = Array.from(
                    { length: Math.ceil(length / 7) },
                    (_, i) => `M${i * 7 + (row % 2) * 3.5} ${row * 4 + 1}v3`,
                );
                return `M0 ${row * 4 + 0.6}H${length}${joints.join('')}`;
            });
            return [path(rows.join(''), { stroke: '#2b2a26', width: 0.7, opacity: 0.6 })];
        },
    },
    /** Two ruts in the mud. */
    track: {
        width: 30,
        color: '#4c4232',
        // Puddles use the same shares as the ruts, 0.28 and 0.72, to lie in them; change both
        // places together.
        marks: (length, width, chance) => [
            ...[0.28, 0.72].map((share) =>
                rect(0, width * share - 2.4, length, 4.8, { fill: '#352d22', opacity: 0.75 }),
            ),
            ...scatter(length / 50, () =>
                ellipse(10 + chance() * (length - 20), width * (chance() > 0.5 ? 0.28 : 0.72), 7, 2, {
                    fill: '#8fa6b5',
                    opacity: 0.28,
                }),
            ),
        ],
    },
} satisfies Record<string, Way>;

/**
 * Avenues are named apart because they have no row in the table.
 */
export type StreetKind = 'avenue' | keyof typeof ways;

/** A stretch of a way, around its middle. */
function stretch({ width, color, marks }: Way, axis: Axis, side: number): Solid {
    // The seam is added at both ends, and the piece stays centred: 148 becomes 149.2, from -74.6
    // to 74.6.
    const length = side + 2 * SEAM;
    const edge = (top: number): string => rect(0, top, length, 2, { fill: lit(color, -0.35), opacity: 0.7 });
    // The seed mixes length, width and axis, so the two arms of a corner don't get the same wear.
    const content = [
        rect(0, 0, length, width, { fill: color }),
        edge(0),
        edge(width - 2),
        ...marks(length, width, random(side + width + (axis === 'x' ? 0 : 40))),
    ].join('');
    // The matrix swaps x and y, which lays the finished strip along the other axis; its width and
    // length change places to match.
    return axis === 'x'
        ? flat([-length / 2, -width / 2], length, width, content)
        : flat([-width / 2, -length / 2], width, length, group('transform="matrix(0 1 1 0 0 0)"', content));
}

function avenue(axis: Axis): Solid {
    // Only the running direction gets the seam. Across, an avenue fills the whole 72 between the
    // blocks.
    const [along, across] = [-SIDE / 2 - SEAM, -STREET / 2];
    return road(axis === 'x' ? [along, across] : [across, along], SIDE + 2 * SEAM, axis, STREET);
}

/** Beside blocks "avenue_x", "avenue_y"; where two meet "avenue_corner"; and so for each kind. */
export const streets: Record<string, Piece> = {
    avenue_x: () => avenue('x'),
    avenue_y: () => avenue('y'),
    avenue_corner: () => crossing([-STREET / 2, -STREET / 2], STREET),
    ...Object.fromEntries(
        Object.entries(ways).flatMap(([kind, way]) => [
            [`${kind}_x`, () => stretch(way, 'x', SIDE)],
            [`${kind}_y`, () => stretch(way, 'y', SIDE)],
            [`${kind}_corner`, () => [stretch(way, 'x', STREET), stretch(way, 'y', STREET)]],
        ]),
    ),
};
