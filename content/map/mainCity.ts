import { UNIT } from '#content/art/city/piece';
import type { StreetKind } from '#content/art/city/streets';
import { random } from '#content/art/random';
import { project } from '#content/art/solid/space';

/** The city's map in its own pixels. */
export const [WIDTH, HEIGHT] = [3500, 2000];

/** From one block to the next, in the drawings' units. */
const PITCH = 220;

/** A point of the ground: x runs to the lower right, y to the lower left, from the middle of the city hall's block. */
export type Place = readonly [x: number, y: number];

export function toMap([x, y]: Place): Place {
    const [right, down] = project([x, y, 0]);
    return [WIDTH / 2 + right * UNIT, HEIGHT / 2 + down * UNIT];
}

export interface Placed {
    piece: string;
    at: Place;
}

/** The wall runs along one side of the city, the river along the other. */
export const EDGE = 3.62 * PITCH;

/**
 * The blocks of the city. A row runs to the lower right, the next one lies to its lower left. Numbers are lots, `p1` and
 * `p2` the profit centres; the others are pieces.
 */
const BLOCKS = `
    .          .          .          .          .         .          .          .          .
    .          .          .          .          .         .          .          .          .
    ruin_row   ruin_tower solar      cottages   gardens   3          2          cottages   gardens
    ruin_tower ruin_hall  garages    shops      6         1          park       court      tenement
    ruin_hall  ruin_row   containers 5          4         p2         15         tenement   shops
    ruin_row   ruin_tower 7          9          p1        14         16         20         containers
    ruin_tower ruin_hall  8          tents      17        18         19         park       garages
    .          ruin_row   graves     10         11        12         13         tents      gardens
    .          .          containers army       tents     army       garages    army       court
`;
/** The block in the first column and row. */
const FIRST = -5;
const COUNT = 9;

const blocks = BLOCKS.trim()
    .split('\n')
    .flatMap((row, j) =>
        row
            .trim()
            .split(/\s+/)
            .map((what, i) => ({ what, at: [(i + FIRST) * PITCH, (j + FIRST) * PITCH] as const })),
    )
    .filter(({ what }) => what !== '.');

const blockOf = (what: string): Place => blocks.find((block) => block.what === what)!.at;

const LOTS = 20;
/** The middle of each lot, "lot1" to "lot20". */
export const lots: ReadonlyMap<string, Place> = new Map(
    Array.from({ length: LOTS }, (_, i) => [`lot${i + 1}`, blockOf(String(i + 1))]),
);
export const profitCentres: readonly Place[] = [blockOf('p1'), blockOf('p2')];

/** The kinds of streets along both axes, from the upper edge down; they run between the blocks. */
const STREETS: Record<'x' | 'y', (StreetKind | undefined)[]> = {
    x: [undefined, 'track', 'lane', 'avenue', 'lane', 'avenue', 'street', 'track'],
    y: ['street', 'track', 'street', 'avenue', 'lane', 'avenue', 'street', 'lane'],
};
const RANK: (StreetKind | undefined)[] = [undefined, 'track', 'lane', 'street', 'avenue'];

const middle = (i: number): number => (i + FIRST) * PITCH - 4;
const between = (i: number): number => middle(i) + PITCH / 2;

/** Where the streets lie, and where they meet. */
function* streets(): Iterable<Placed> {
    for (let i = 0; i < COUNT; i++) {
        for (const [j, kind] of STREETS.x.entries())
            if (kind) yield { piece: `${kind}_x`, at: [middle(i), between(j)] };
        for (const [j, kind] of STREETS.y.entries())
            if (kind) yield { piece: `${kind}_y`, at: [between(j), middle(i)] };
    }
    for (const [j, one] of STREETS.x.entries())
        for (const [i, other] of STREETS.y.entries()) {
            const better = RANK[Math.max(RANK.indexOf(one), RANK.indexOf(other))];
            if (better) yield { piece: `${better}_corner`, at: [between(i), between(j)] };
        }
}

/** Lamps stand where avenues have their lower pavement. */
function* lamps(): Iterable<Placed> {
    for (let i = 2; i < COUNT; i++)
        for (const share of [-54, 18]) {
            for (const [j, kind] of STREETS.x.entries())
                if (kind === 'avenue') yield { piece: 'lamp', at: [middle(i) + share, between(j) + 31] };
            for (const [j, kind] of STREETS.y.entries())
                if (kind === 'avenue') yield { piece: 'lamp', at: [between(j) + 31, middle(i) + share] };
        }
}

/** The gate stands in the way of this street. */
export const GATE = between(5);
/** The van waits behind it. */
export const VAN_CAMERA: Place = [GATE, EDGE - 120];
/** The way out to the defence line, and the gun beside it. */
export const BUNKER: Place = [-224, EDGE + 14];
export const GUN: Place = [-38, EDGE + 6];

function* edges(): Iterable<Placed> {
    for (let i = -3; i < COUNT; i++) {
        const x = middle(i);
        if (i === 5) yield { piece: 'wall_short', at: [x - 29, EDGE] };
        else if (i === 6) yield { piece: 'wall_short', at: [x + 29, EDGE] };
        else yield { piece: 'wall', at: [x, EDGE] };
        if (i !== 5) yield { piece: 'tower', at: [between(i), EDGE] };
    }
    for (let j = -2; j < COUNT; j++) yield { piece: j % 3 ? 'quay' : 'quay_crane', at: [EDGE, middle(j)] };
    yield { piece: 'boat', at: [EDGE + 40, -180] };
    yield { piece: 'boat', at: [EDGE + 170, 260] };
    yield { piece: 'boat_small', at: [EDGE + 40, 420] };
    yield { piece: 'boat_small', at: [EDGE + 120, -20] };
}

/** Beyond the gate, where the van goes. */
const OUTSIDE = [9, 10, 11].map((i): Placed => ({
    piece: 'track_y',
    at: [GATE, middle(i) + (i === 9 ? 40 : 40 - (i - 9) * 72)],
}));

/** The same few things all over an area, never in rows. */
function* scattered(
    pieces: string[],
    count: number,
    seed: number,
    [fromX, fromY, toX, toY]: readonly [number, number, number, number],
): Iterable<Placed> {
    const chance = random(seed);
    for (let i = 0; i < count; i++)
        yield {
            piece: pieces[Math.floor(chance() * pieces.length)]!,
            at: [fromX + chance() * (toX - fromX), fromY + chance() * (toY - fromY)],
        };
}

/** Drawn in this order. */
const behindFirst = (placed: Iterable<Placed>): Placed[] =>
    [...placed].toSorted((a, b) => a.at[0] + a.at[1] - b.at[0] - b.at[1]);

export const ground = [...streets(), ...OUTSIDE];
export const underBuildings = behindFirst([
    ...blocks.filter(({ what }) => !/^(p?\d+)$/.test(what)).map(({ what, at }) => ({ piece: what, at })),
    { piece: 'foundations', at: lots.get('lot20')! },
    ...lamps(),
    ...edges(),
    ...scattered(['pine', 'pine', 'pine_small', 'tree', 'rocks'], 110, 3, [-620, -1500, 900, -790]),
    ...scattered(['tree_dead', 'rocks', 'rubble', 'wreck', 'tree_dead', 'hedgehogs'], 46, 8, [
        -900,
        EDGE + 90,
        560,
        1500,
    ]),
]);

// ---- who is on his way

export interface Trip {
    /** A vehicle or a person; the way is added to its name. */
    who: string;
    from: Place;
    to: Place;
    /** Units a second. */
    speed: number;
}

const FAST = 46;
const SLOW = 9;
/** Keeps vehicles and people clear of the blocks behind them, which would be drawn over their heads. */
const LANE = 12;
const WALK = 20;

/** Along the street below a row of blocks (`x`) or to the right of a column (`y`), between two blocks. */
function along(who: string, axis: 'x' | 'y', street: number, from: number, to: number, speed = FAST): Trip {
    const across = between(street) + (speed === FAST ? LANE : WALK);
    const place = (at: number): Place => (axis === 'x' ? [middle(at), across] : [across, middle(at)]);
    return { who, from: place(from), to: place(to), speed };
}

export const trips: readonly Trip[] = [
    along('taxi', 'x', 5, 1, 8),
    along('pickup', 'x', 3, 8, 1),
    along('car', 'y', 5, 1, 7.6),
    along('truck', 'y', 3, 7.6, 1),
    along('car', 'x', 6, 2, 8),
    along('truck', 'y', 6, 1, 8),
    along('taxi', 'y', 2, 8, 2),
    along('worker', 'x', 5, 4.2, 5.6, SLOW),
    along('mother', 'x', 4, 4.8, 6.2, SLOW),
    along('courier', 'y', 5, 5.8, 4.2, SLOW),
    along('trader', 'x', 3, 4.6, 3.4, SLOW),
    along('worker', 'y', 4, 4.4, 6.4, SLOW),
    along('trader', 'y', 4, 3.4, 2.4, SLOW),
    along('mother', 'y', 3, 5.2, 3.8, SLOW),
    along('courier', 'x', 6, 5.4, 6.8, SLOW),
    along('worker', 'x', 2, 4.6, 5.8, SLOW),
    along('soldier', 'x', 7, 2.6, 5, SLOW),
    along('soldier', 'y', 4, 7.6, 6.4, SLOW),
    along('trader', 'y', 6, 5.6, 4.6, SLOW),
    along('mother', 'x', 5, 6.8, 5.9, SLOW),
    along('infected', 'y', 3, 12, 9.6, SLOW / 2),
    along('claw', 'y', 2, 12.4, 9.7, SLOW / 2),
    along('infected', 'y', 6, 11.6, 9.6, SLOW / 2),
];
