import { GROUNDS, type Ground, VARIANTS } from '#content/map/world/ground';
import type { Drawing } from '#tools/ui/drawing';
import { lit, mix } from '../color';
import { random } from '../random';
import { between, blur, define, ellipse, group, line as lineOf, path, type Point, polygon, rect } from '../svg';
import { bare, growing, type Season } from './season';

/** A cell of the ground, and how far its picture reaches into the neighbours: there they blend. */
const [WIDTH, HEIGHT] = [252, 126];
const [ROUND_X, ROUND_Y] = [64, 32];
export const GROUND_SIZE = [WIDTH + 2 * ROUND_X, HEIGHT + 2 * ROUND_Y] as const;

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

/** A point of the cell itself, by its shares along the two ways of the ground. */
const onCell = (u: number, v: number): Point => [
    GROUND_SIZE[0] / 2 + ((u - v) * WIDTH) / 2,
    GROUND_SIZE[1] / 2 + ((u + v - 1) * HEIGHT) / 2,
];

/** Patches of another colour, without an edge or a shape that one would know again in the next cell. */
const spots =
    (color: string, count: number, size: number, opacity = 0.5): Marks =>
    (chance, season) =>
        blur(
            5,
            many(count, () => {
                const [x, y] = place(chance);
                const look = { fill: bare(color, season), opacity: opacity * (0.5 + chance() / 2) };
                return many(3, () => {
                    const radius = size * (0.3 + chance() * 0.7);
                    const [dx, dy] = [(chance() - 0.5) * size * 3, (chance() - 0.5) * size];
                    return ellipse(x + dx, y + dy, radius * 1.9, radius * 0.8, look);
                });
            }),
        );

/** Standing water with a wet rim. Not every cell has some. */
const pools: Marks = (chance, season, variant) =>
    many(variant % 3, () => {
        const [x, y] = onCell(0.25 + chance() * 0.5, 0.25 + chance() * 0.5);
        const size = 13 + chance() * 12;
        const bend = (): number => size * (0.7 + chance() * 0.6);
        const shore = `M${x - size * 1.7} ${y}C${x - bend() * 1.5} ${y - bend() * 0.8} ${x - bend() * 0.2} ${y - bend() * 0.3} ${x + size * 0.4} ${y - size * 0.6}S${x + bend() * 2.1} ${y - bend() * 0.3} ${x + size * 1.6} ${y + size * 0.2}S${x + bend() * 0.4} ${y + bend() * 0.8} ${x - size * 0.2} ${y + size * 0.6}S${x - bend() * 1.8} ${y + bend() * 0.5} ${x - size * 1.7} ${y}z`;
        const water = season === 'winter' ? '#8ea3b2' : '#25424c';
        return (
            blur(
                2,
                path(shore, { fill: bare('#222f2c', season), stroke: bare('#222f2c', season), width: 7, opacity: 0.5 }),
            ) +
            path(shore, {
                fill: between([x, y - size], [x, y + size], lit(water, -0.2), lit(water, 0.22)),
                opacity: 0.9,
            })
        );
    });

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
                const turn = (): string => `l${chance() * 26 - 6} ${chance() * 14 - 7}`;
                return `M${x} ${y}${turn()}${turn()}${turn()}`;
            }),
            { stroke: color, width: 1.2, opacity: 0.55 },
        );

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

/** A piece of land that somebody has marked off. It keeps clear of the neighbours'. */
function plot(color: string, from: number, to: number, ...content: string[]): string {
    const corners = [onCell(from, from), onCell(to, from), onCell(to, to), onCell(from, to)];
    const soft = 'stroke-linejoin="round"';
    return [
        polygon(corners, { fill: lit(color, -0.45), stroke: lit(color, -0.45), width: 9, opacity: 0.5, more: soft }),
        polygon(corners, { fill: color, stroke: color, width: 5, more: soft }),
        ...content,
    ].join('');
}

/** Rows of something from one side to the other; `way` 1 runs to the lower left. */
function rows(
    count: number,
    way: number,
    from: number,
    to: number,
    row: (a: Point, b: Point, i: number) => string,
): string {
    return many(count, (i) => {
        const at = from + ((to - from) * (i + 0.5)) / count;
        return way ? row(onCell(at, from), onCell(at, to), i) : row(onCell(from, at), onCell(to, at), i);
    });
}

/** Wheat, cabbages, fallow land and young corn. */
const crops: [soil: string, crop: string, width: number][] = [
    ['#5b5029', '#8a7636', 5],
    ['#3f5029', '#5d7638', 6],
    ['#4c3b29', '#392b1f', 4],
    ['#49502b', '#66703a', 3],
];

const fields: Marks = (_chance, season, variant) => {
    const [soil, crop, width] = crops[variant % crops.length]!;
    const stroke = growing(crop, season);
    const row = (a: Point, b: Point): string => path(lineOf([a, b]), { stroke, width, opacity: 0.85 });
    return plot(growing(soil, season), 0.09, 0.91, rows(9, variant % 2, 0.1, 0.9, row));
};

/** Shallow basins, in which the sea leaves its salt. */
const saltPans: Marks = (_chance, season, variant) => {
    const water = season === 'winter' ? '#6f8797' : ['#2f5562', '#3a6470', '#456f76', '#35606c'][variant]!;
    const way = variant % 2;
    return plot(
        '#566066',
        0.08,
        0.92,
        rows(2, way, 0.08, 0.92, (a, b, i) => {
            const [from, to] = [0.12 + i * 0.41, 0.47 + i * 0.41];
            const corners = way
                ? [onCell(from, 0.13), onCell(to, 0.13), onCell(to, 0.87), onCell(from, 0.87)]
                : [onCell(0.13, from), onCell(0.87, from), onCell(0.87, to), onCell(0.13, to)];
            return (
                polygon(corners, {
                    fill: between(corners[0]!, corners[2]!, lit(water, 0.12), water, lit(water, -0.3)),
                }) + path(lineOf([a, b]), { stroke: '#dfe9ea', width: 1.4, opacity: 0.35 })
            );
        }),
        variant === 2 ? saltHeap(onCell(0.5, 0.5)) : '',
    );
};

const saltHeap = ([x, y]: Point): string =>
    path(
        `M${x - 15} ${y + 3}Q${x - 3} ${y - 19} ${x} ${y - 17}Q${x + 6} ${y - 14} ${x + 15} ${y + 3}Q${x} ${y + 10} ${x - 15} ${y + 3}z`,
        {
            fill: between([x - 14, y], [x + 14, y], '#dfe6e6', '#a9b7bd', '#6d7f8a'),
        },
    );

/** Where something below still burns. */
const embers: Marks = (chance, _season, variant) => {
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
    return (
        blur(5, path(cracks, { stroke: '#ff6a2a', width: 9, opacity: 0.45 })) +
        path(cracks, { stroke: '#2a1512', width: 5 }) +
        path(cracks, { stroke: '#ffab4a', width: 1.8 })
    );
};

/** Steps that excavators have left. */
const terraces: Marks = (_chance, season, variant) =>
    plot(
        bare('#55382a', season),
        0.07,
        0.93,
        rows(5, variant % 2, 0.07, 0.93, (a, b, i) =>
            [
                path(lineOf([a, b]), { stroke: bare(['#6e4833', '#5f3e2c'][i % 2]!, season), width: 13 }),
                path(lineOf([a, b]), { stroke: '#321f16', width: 2.4, more: 'transform="translate(0 6)"' }),
            ].join(''),
        ),
    );

const all =
    (...marks: Marks[]): Marks =>
    (...by) =>
        marks.map((one) => one(...by)).join('');

const LOOKS: Record<Ground, Look> = {
    meadow: { color: '#3d4c2c', grows: true, marks: all(spots('#32422a', 4, 18), tufts('#68804a', 11), flowers) },
    field: { color: '#3f4a2b', grows: true, marks: fields },
    grove: { color: '#2f4029', grows: true, marks: all(spots('#263623', 6, 18), tufts('#50693c', 14)) },
    marsh: { color: '#30464a', grows: true, marks: all(spots('#263d42', 4, 19), pools, tufts('#6d8a80', 11)) },
    pans: { color: '#3a4a4e', grows: true, marks: saltPans },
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
    terraces: { color: '#4e362b', grows: false, marks: terraces },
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

/** The wind has swept it together. */
const snow: Marks = (chance) =>
    blur(
        9,
        many(5, () => {
            const [x, y] = place(chance);
            const size = 14 + chance() * 26;
            return ellipse(x, y, size * 2, size * 0.6, { fill: '#d3dee8', opacity: 0.3 });
        }),
    );

function grain(seed: number, color: string, strength: number): string {
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16) / 255);
    const [id, filter] = define(
        'filter',
        'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
        `<feTurbulence type="fractalNoise" baseFrequency=".008 .016" numOctaves="2" seed="${seed}"/><feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} ${strength * 3} 0 0 0 ${-strength}"/>`,
    );
    return filter + rect(0, 0, ...GROUND_SIZE, { fill: '#000000', more: `filter="url(#${id})"` });
}

/** One piece of ground. Its edges are soft, so that any two kinds lie beside each other. */
export function groundPicture(kind: Ground, variant: number, season: Season): Drawing {
    const { color, grows, marks } = LOOKS[kind];
    const chance = random(GROUNDS.indexOf(kind) * VARIANTS + variant + 100);
    const own = (grows ? growing : bare)(color, season);
    const shade = mix(own, variant % 2 ? '#1a1f22' : '#d8c9a0', 0.03);
    const [width, height] = GROUND_SIZE;
    const [x, y] = [width / 2, height / 2];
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
    const [id, mask] = define(
        'mask',
        `maskUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}"`,
        blur(11, diamond),
    );
    const seed = GROUNDS.indexOf(kind) * VARIANTS + variant;
    return {
        width,
        height,
        body:
            mask +
            group(
                `mask="url(#${id})"`,
                rect(0, 0, width, height, { fill: shade }),
                grain(seed, '#0a0f12', 0.2),
                grain(seed + 50, season === 'winter' ? '#dfe9f2' : '#d9c08a', season === 'winter' ? 0.2 : 0.07),
                marks(chance, season, variant),
                season === 'winter' ? snow(chance, season, variant) : '',
            ),
    };
}
