/*
 * Draws one cell of ground as a diamond with soft edges, for a kind of ground, a slope and a
 * season. groundPicture lays down a plain colour, two layers of noise, the marks of that kind from
 * LOOKS, and then snow or debris, all under one blurred mask. The marks are functions that share a
 * single chance, so the order in which they run decides which numbers each gets, as well as what
 * lies on top.
 */
import { GROUNDS, type Ground, VARIANTS } from '#content/map/world/ground';
import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { noise } from '../noise';
import { random } from '../random';
import { between, blur, define, ellipse, group, path, polygon, rect } from '../svg';
import { bare, growing, type Season } from './season';

/** A cell of the ground, and how far its picture reaches into the neighbours: there they blend. */
const [WIDTH, HEIGHT] = [252, 126];
const [ROUND_X, ROUND_Y] = [64, 32];
const GROUND_SIZE = [WIDTH + 2 * ROUND_X, HEIGHT + 2 * ROUND_Y] as const;

type Chance = () => number;
type Marks = (chance: Chance, season: Season, variant: number) => string;

interface Look {
    color: string;
    /** Plants give it its colour. */
    grows: boolean;
    marks: Marks;
}

const many = (count: number, one: (i: number) => string): string =>
    Array.from({ length: count }, (_, i) => one(i)).join('');
/** A place in the picture, rather near its middle. */
const place = (chance: Chance): [number, number] => [chance() * GROUND_SIZE[0], chance() * GROUND_SIZE[1]];

const tufts =
    (color: string, count: number): Marks =>
    (chance, season) => {
        const own = growing(color, season);
        return many(count, () => {
            const [x, y] = place(chance);
            const size = 3 + chance() * 4;
            return path(
                `M${x - size} ${y}q${size * 0.4} ${-size} ${size * 0.5} ${-size * 1.4}M${x} ${y}q0 ${-size} ${size * 0.2} ${-size * 1.7}M${x + size} ${y}q${-size * 0.2} ${-size * 0.8} 0 ${-size * 1.2}`,
                {
                    stroke: lit(own, chance() * 0.3 - 0.05),
                    width: 1.3,
                    opacity: 0.75,
                },
            );
        });
    };

/** Patches of another colour, without an edge or a shape that one would know again in the next cell. */
const spots =
    (color: string, count: number, size: number, opacity = 0.36): Marks =>
    (chance, season) =>
        blur(
            5,
            many(count, () => {
                const [x, y] = place(chance);
                // All three ellipses of a patch share this look. With the default of 0.36 the
                // opacity falls between 0.18 and 0.36, and where they overlap the patch grows
                // denser.
                const look = { fill: bare(color, season), opacity: opacity * (0.5 + chance() / 2) };
                return many(3, () => {
                    const radius = size * (0.3 + chance() * 0.7);
                    const [dx, dy] = [(chance() - 0.5) * size * 3, (chance() - 0.5) * size];
                    return ellipse(x + dx, y + dy, radius * 1.9, radius * 0.8, look);
                });
            }),
        );

const stones =
    (color: string, count: number): Marks =>
    (chance) =>
        many(count, () => {
            const [x, y] = place(chance);
            const size = 1.6 + chance() * 3;
            return (
                ellipse(x + 1, y + 1, size * 1.3, size * 0.7, { fill: '#0a0d10', opacity: 0.4 }) +
                ellipse(x, y, size * 1.2, size * 0.8, { fill: lit(color, chance() * 0.4 - 0.2) })
            );
        });

const cracks =
    (color: string, count: number): Marks =>
    (chance) =>
        path(
            many(count, () => {
                const [x, y] = place(chance);
                // A step goes from 6 back to 20 forward and up to 7 up or down, so a crack tends
                // to the right. Each call draws new numbers, which makes the three steps differ.
                const turn = (): string => `l${chance() * 26 - 6} ${chance() * 14 - 7}`;
                return `M${x} ${y}${turn()}${turn()}${turn()}`;
            }),
            { stroke: color, width: 1.2, opacity: 0.55 },
        );

/**
 * In spring this takes 48 more numbers from chance than in other seasons, so whatever
 * groundPicture draws after it lands elsewhere.
 */
const flowers: Marks = (chance, season) =>
    season === 'spring'
        ? many(16, () => {
              const [x, y] = place(chance);
              return ellipse(x, y, 1.7, 1.4, {
                  fill: ['#e8d98a', '#d9a0b8', '#e9e6d8'][Math.floor(chance() * 3)],
                  opacity: 0.9,
              });
          })
        : '';

/** Where something below still burns. */
const embers: Marks = (chance, _season, variant) => {
    // Of the four slopes only 0, the brightest, glows. The others leave before they take any
    // number from chance.
    if (variant) return '';
    const cracks = many(2, () => {
        let [x, y] = [90 + chance() * 200, 50 + chance() * 90];
        const turns = many(4, () => {
            x += 10 + chance() * 16;
            y += chance() * 18 - 9;
            return `L${x} ${y}`;
        });
        return `M${x - 60} ${y}${turns}`;
    });
    // The same lines are drawn three times, from wide to narrow: a blurred glow, a dark crust of
    // 5, and a bright core of 1.8. In another order the wide strokes would cover the core.
    return (
        blur(5, path(cracks, { stroke: '#ff6a2a', width: 9, opacity: 0.45 })) +
        path(cracks, { stroke: '#2a1512', width: 5 }) +
        path(cracks, { stroke: '#ffab4a', width: 1.8 })
    );
};

/**
 * Every mark gets the same chance and runs in the order given: later marks lie on top and go on
 * with the numbers that follow. A new mark in the middle therefore moves those behind it.
 */
const all =
    (...marks: Marks[]): Marks =>
    (...by) =>
        marks.map((one) => one(...by)).join('');

/**
 * The blurred spots come first so that tufts, cracks and stones stay sharp above them. In
 * groundPicture, grows decides whether the colour goes through growing or bare.
 */
const LOOKS: Record<Ground, Look> = {
    meadow: { color: '#3d4c2c', grows: true, marks: all(spots('#32422a', 4, 18), tufts('#68804a', 11), flowers) },
    field: { color: '#3f4a2b', grows: true, marks: all(spots('#32422a', 4, 18), tufts('#8a8a4a', 14)) },
    grove: { color: '#2f4029', grows: true, marks: all(spots('#263623', 6, 18), tufts('#50693c', 14)) },
    marsh: { color: '#30464a', grows: true, marks: all(spots('#263d42', 4, 19), tufts('#6d8a80', 11)) },
    pans: { color: '#34484c', grows: true, marks: all(spots('#4a5f62', 5, 15), tufts('#8a9a94', 8)) },
    heath: {
        color: '#3f4b55',
        grows: true,
        marks: all(spots('#36414b', 5, 16), tufts('#74869a', 8), stones('#6c7880', 6)),
    },
    clay: {
        color: '#563a2c',
        grows: false,
        marks: all(spots('#472f27', 4, 17), cracks('#2b1b14', 3), stones('#7c5843', 6)),
    },
    terraces: { color: '#52382c', grows: false, marks: all(spots('#3d2820', 5, 15), stones('#7c5843', 9)) },
    ash: { color: '#3f3534', grows: false, marks: all(spots('#2f2828', 5, 17), embers, stones('#5d504d', 6)) },
    rubble: {
        color: '#50565c',
        grows: false,
        marks: all(spots('#3d4349', 4, 16), cracks('#1f2326', 4), stones('#777a78', 11)),
    },
    sand: { color: '#625540', grows: false, marks: all(spots('#6f6148', 4, 19), stones('#8c8067', 4)) },
};

/** What a kind of ground looks like from afar. */
export const groundColor = (kind: Ground): string => growing(LOOKS[kind].color, 'summer');

/** The wind has swept it together, and left ridges between. */
const snow: Marks = (chance) =>
    blur(
        9,
        many(5, () => {
            const [x, y] = place(chance);
            const size = 14 + chance() * 26;
            return ellipse(x, y, size * 2, size * 0.6, { fill: '#e4edf5', opacity: 0.14 });
        }),
    ) +
    many(4, () => {
        const [x, y] = place(chance);
        const [long, bend] = [20 + chance() * 40, 3 + chance() * 5];
        // The control point lies above the line, and t mirrors it, so the first half arches up and
        // the second dips. down moves the whole line, which gives the dark copy below the bright
        // one.
        const ridge = (down: number): string =>
            `M${x} ${y + down}q${long * 0.25} ${-bend} ${long * 0.5} 0t${long * 0.5} 0`;
        return (
            path(ridge(2), { stroke: '#8496ab', width: 2.4, opacity: 0.5 }) +
            path(ridge(0), { stroke: '#f2f7fb', width: 1.6, opacity: 0.7 })
        );
    });

/** Boulders and bare patches: by them one sees how large all is. */
const debris: Marks = (chance) =>
    blur(
        4,
        many(4, () => {
            const [x, y] = place(chance);
            const size = 8 + chance() * 12;
            return ellipse(x, y, size * 1.6, size * 0.6, { fill: '#5d4c36', opacity: 0.35 });
        }),
    ) +
    many(4, () => {
        const [x, y] = place(chance);
        const size = 2.5 + chance() * 4.5;
        return (
            ellipse(x + size * 0.6, y + size * 0.4, size * 1.3, size * 0.6, { fill: '#0a0d10', opacity: 0.45 }) +
            ellipse(x, y, size, size * 0.7, {
                fill: between([x - size, y - size], [x + size, y + size], '#8b8f86', '#4a4d48'),
            })
        );
    });

const grain = (seed: number, color: string, strength: number): string =>
    noise([0, 0, ...GROUND_SIZE], color, strength, { frequency: '.008 .016', octaves: 2, seed });

/** From the lit to the shaded side of a hill: the pictures of each kind of ground, in this order. */
const SLOPES = [0.13, 0.03, -0.1, -0.26];
/** Snow shows shadows more. */
const SLOPES_IN_SNOW = [0.13, 0.05, -0.04, -0.15];

/** One piece of ground. Its edges are soft, so that any two kinds lie beside each other. */
export function groundPicture(kind: Ground, slope: number, season: Season): Drawing {
    const { color, grows, marks } = LOOKS[kind];
    // Every pair of kind and slope gets its own number as long as slope stays below VARIANTS. The
    // season is left out, so tufts and stones keep their places through the year.
    const seed = GROUNDS.indexOf(kind) * VARIANTS + slope;
    const chance = random(seed + 100);
    const isWinter = season === 'winter';
    // slope has to be 0 to 3, the places in both lists. At 3 the shift is -0.26, in winter only
    // -0.15.
    const own = lit((grows ? growing : bare)(color, season), (isWinter ? SLOPES_IN_SNOW : SLOPES)[slope]!);
    const [width, height] = GROUND_SIZE;
    const [x, y] = [width / 2, height / 2];
    // The diamond reaches 126 * 1.12 = 141 from the middle, 15 past the cell's corner, so
    // neighbours overlap while they fade. The picture ends at 190, which leaves about 49 for the
    // blur.
    const reach = 1.12;
    const diamond = polygon(
        [
            [x - (WIDTH / 2) * reach, y],
            [x, y - (HEIGHT / 2) * reach],
            [x + (WIDTH / 2) * reach, y],
            [x, y + (HEIGHT / 2) * reach],
        ],
        { fill: '#ffffff' },
    );
    // White in the mask shows, and where nothing is painted the ground is hidden. The mask covers
    // the whole picture in its own units, so that its blurred edge is not cut off, and its markup
    // has to stand in the body for the id to be found.
    const [id, mask] = define(
        'mask',
        `maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"`,
        blur(11, diamond),
    );
    // This runs before snow or debris, which go on with the same chance.
    const drawn = marks(chance, season, slope);
    return {
        width,
        height,
        body:
            mask +
            group(
                `mask="url(#${id})"`,
                rect(0, 0, width, height, { fill: own }),
                grain(seed, '#0a0f12', isWinter ? 0.07 : 0.16),
                grain(seed + 50, isWinter ? '#dfe9f2' : '#d9c08a', 0.07),
                isWinter
                    ? group('opacity=".3"', drawn) + snow(chance, season, slope)
                    : drawn + debris(chance, season, slope),
            ),
    };
}
