/*
 * Lists what can stand, lie or float on the world map, sorted into numbered layers, and draws much
 * of it. Each entry is a plan whose draw is called later with a season, so building the list draws
 * nothing yet. Some pieces put solids in space and let standing make the picture; others, such as
 * ponds and clouds, write their shapes straight into a picture of fixed size with a foot. The
 * helpers still, growing and built decide what the season may change, and several turns one
 * drawing into numbered variants by seed.
 */
import { type PieceName, pieces } from '../city/pieces';
import { deadTree, rubble, rustyCar } from '../city/wild';
import { lit } from '../color';
import { random } from '../random';
import { windows } from '../solid/decals';
import { guardTower } from '../solid/defence';
import { beacon, glow } from '../solid/light';
import { car, crane, tree } from '../solid/props';
import { chimney, smoke, waterTower } from '../solid/roofs';
import { box, inSnow, rod, saddle, tube } from '../solid/shapes';
import { flatten, type Solid, type Solids } from '../solid/solid';
import { project } from '../solid/space';
import { around, between, blur, ellipse, group, path, polygon } from '../svg';
import { bridge, brokenBridge } from './bridges';
import { type FieldKind, fieldCount, fieldPicture } from './fields';
import { hills } from './hills';
import { mountain } from './mountain';
import { growing as inSeason, type Season } from './season';
import { type Scenery, standing } from './standing';

/** Something that stands around. */
export interface SceneryPlan {
    draw: (season: Season) => Scenery;
    /** It lies in the season's light, like the ground. */
    grows?: true;
}

// ---- what grows

/** Several trees as a clump. Each stands on its own ground, so that the clump has depth. */
function grove(
    seed: number,
    count: number,
    size: number,
    one: (x: number, y: number, size: number, chance: () => number) => Solids,
): Scenery {
    // The callers shift the seed so that no two clumps begin alike: groves use 1 to 4, trees 10 to
    // 12, firs 21 to 23 and dead trees 31 to 33.
    const chance = random(seed);
    const trees = Array.from({ length: count }, () => {
        // The root spreads the trees evenly over the circle; without it they would crowd in the
        // middle. A chance of 0.25 gives half the radius, and a quarter of the area lies within
        // it.
        const [angle, far] = [chance() * 6.28, Math.sqrt(chance())];
        // Every tree is between 26 and 42 in size. one may take further numbers from chance, and
        // those move the trees after it.
        return one(Math.cos(angle) * far * size, Math.sin(angle) * far * size, 26 + chance() * 16, chance);
    });
    return standing(trees);
}

/** Trees stand bare in winter, and some blossom in spring. */
const LEAVES: Record<Exclude<Season, 'winter'>, readonly string[]> = {
    spring: ['#6d8a45', '#7a9248', '#5f8043', '#b98a95'],
    summer: ['#4f6b45', '#5a7440', '#47633f'],
    autumn: ['#b0642c', '#c08a36', '#94452a', '#8a7a3a'],
};
const leafy =
    (season: Season) =>
    (x: number, y: number, size: number, chance: () => number): Solids => {
        const pick = chance();
        if (season === 'winter') return deadTree(x, y, size * 1.3, Math.floor(x * 7 + y));
        const colors = LEAVES[season];
        // pick chooses among four colours: 0.8 * 4 = 3.2 gives the last. chance then shifts the
        // brightness by up to 0.1 either way.
        return tree([x, y], size, lit(colors[Math.floor(pick * colors.length)]!, chance() * 0.2 - 0.1));
    };

function fir(x: number, y: number, height: number, color: string, snow: boolean): Solid {
    const [px, py] = project([x, y, 0]);
    const tiers = [0, 1, 2, 3].map((i) => {
        // Each tier sits 0.25 of the height above the last and is narrower, from 0.36 down to
        // 0.126 of the height on either side. As it is 0.46 high, it overlaps the one below, and
        // the order from bottom to top lets it cover that tier's tip.
        const [bottom, half] = [py - height * (0.14 + i * 0.25), height * (0.36 - i * 0.078)];
        const top = bottom - height * 0.46;
        const tier = `M${px} ${top}L${px + half} ${bottom}Q${px} ${bottom + half * 0.42} ${px - half} ${bottom}z`;
        return (
            path(tier, { fill: around(0.3, 0.3, 0.8, lit(color, 0.16 + i * 0.04), color, lit(color, -0.5)) }) +
            (snow
                ? path(`M${px} ${top}L${px + half * 0.5} ${top + height * 0.24}L${px - half * 0.8} ${bottom - 2}z`, {
                      fill: '#dbe6ef',
                      opacity: 0.75,
                  })
                : '')
        );
    });
    // The box around the foot is what the fir takes up in space. The trunk is painted first, so
    // that the tiers hide its upper end.
    return {
        min: [x - 5, y - 5, 0],
        max: [x + 5, y + 5, height],
        svg: path(`M${px} ${py}V${py - height * 0.2}`, { stroke: '#4a3828', width: 3 }) + tiers.join(''),
    };
}
/**
 * Snow is painted by fir itself, since a plan made by growing does not pass through inSnow.
 */
const firs =
    (season: Season) =>
    (x: number, y: number, size: number): Solids =>
        fir(x, y, size * 1.5, season === 'autumn' ? '#46573a' : '#39533f', season === 'winter');

/**
 * Takes nothing from chance, so each dead tree uses just the numbers that grove draws: angle,
 * distance and size.
 */
const dead = (x: number, y: number, size: number): Solids => deadTree(x, y, size * 1.25, Math.floor(x * 5 - y * 3));

/** Tall grass at the water. */
function reeds(seed: number, season: Season): Scenery {
    const chance = random(seed);
    const color = inSeason('#7c8a52', season);
    const blades = Array.from({ length: 34 }, () => {
        // With these ranges the blades stay inside the picture: the highest starts at 30 and is
        // less than 30 long, and the outermost leans from 8 to 4 at the left.
        const [x, y] = [8 + chance() * 74, 30 + chance() * 18];
        const [high, lean] = [14 + chance() * 16, chance() * 8 - 4];
        return (
            path(`M${x} ${y}q${lean * 0.2} ${-high * 0.6} ${lean} ${-high}`, {
                stroke: lit(color, chance() * 0.4 - 0.2),
                width: 1.5,
            }) + (chance() > 0.6 ? ellipse(x + lean, y - high, 1.5, 3.4, { fill: '#6b4a2e' }) : '')
        );
    });
    return { width: 90, height: 52, foot: [45, 44], body: blades.join('') };
}

// ---- what people have left

/** `moving`: what still smoulders there, or blinks. */
const ruin = (name: PieceName, moving: Solid): Scenery => {
    // Solids that end below the ground at 0 are left out; one whose top is exactly 0 stays. The
    // moving solid is added afterwards and is not filtered.
    const solids = flatten(pieces[name]()).filter(({ max }) => max[2] >= 0);
    return standing([solids, moving], 0.56);
};

/**
 * The roof starts at 24, the height of the box, and repeats its place, length and depth; these
 * numbers must change together.
 */
const barn = (): Scenery =>
    standing([
        box({
            at: [-34, -24, 0],
            size: [56, 38, 24],
            color: '#7d4436',
            left: [windows({ rows: 1, columns: 3, lit: 0.4, seed: 4, margin: [6, 6, 8] })],
        }),
        saddle({ at: [-34, -24, 24], size: [56, 38, 20], color: '#4a4a48', gable: '#7d4436', ridge: 'x' }),
        tube({ at: [36, -12, 0], radius: 11, height: 52, upper: 11, color: '#9a9c98', rings: [0.3, 0.6] }),
        tree([-48, 28], 22),
    ]);

/** Pumps water for whoever is still there. */
const windmill = (): Scenery => {
    // The hub in picture coordinates. It is the same point at which the four legs meet, so the 84
    // here and in legs belong together.
    const [x, y] = project([0, 0, 84]);
    const blades = Array.from({ length: 10 }, (_, i) => {
        const angle = (i / 10) * 6.283;
        // The arm of the blade. Turned by a right angle it is (-dy, dx), and 0.14 of that to
        // either side makes a tip about 6.7 wide for a length of 24.
        const [dx, dy] = [Math.cos(angle) * 24, Math.sin(angle) * 24];
        return polygon(
            [
                [x, y],
                [x + dx - dy * 0.14, y + dy + dx * 0.14],
                [x + dx + dy * 0.14, y + dy - dx * 0.14],
            ],
            { fill: '#a9b3b8', stroke: '#4a5358', width: 1 },
        );
    });
    const legs = [
        [-12, -12],
        [12, -12],
        [-12, 12],
        [12, 12],
    ].map(([a, b]) =>
        rod(
            [
                [a!, b!, 0],
                [0, 0, 84],
            ],
            '#7a6a55',
            2,
        ),
    );
    // The wheel is painted flat, so its box has to say where it is in space: from 60 to 110 it
    // holds the hub at 84 with 24 of blade up and down.
    return standing([
        legs,
        { min: [-2, -2, 60], max: [3, 3, 110], svg: blades.join('') + ellipse(x, y, 4, 4, { fill: '#5a4636' }) },
        waterTower([30, 10, 0], 12, '#5f8090'),
    ]);
};

/**
 * The lantern begins at 96, where the tower ends, and the glow at 104 sits inside its height of
 * 12.
 */
const lighthouse = (): Scenery =>
    standing([
        tube({ at: [0, 0, 0], radius: 13, upper: 8, height: 96, color: '#c9c3b4', rings: [0.2, 0.45, 0.7] }),
        tube({ at: [0, 0, 96], radius: 10, height: 12, color: '#3d4a52' }),
        glow([0, 0, 104], 40, '#ffe29a', 0.75),
        box({
            at: [14, -8, 0],
            size: [28, 20, 16],
            color: '#a9987a',
            left: windows({ rows: 1, columns: 2, lit: 1, margin: [4, 4, 4] }),
        }),
    ]);

const furnace = (): Scenery =>
    standing([
        box({
            at: [-40, -30, 0],
            size: [64, 40, 30],
            color: '#5b4a44',
            left: windows({ rows: 2, columns: 6, lit: 0.5, seed: 9 }),
        }),
        chimney([-26, -18, 30], 62, 8, '#7d5a4c'),
        chimney([0, -18, 30], 50, 7, '#7d5a4c'),
        beacon([-26, -18, 96]),
        tube({
            at: [42, 10, 0],
            radius: 16,
            upper: 11,
            height: 40,
            color: '#5d4a42',
            rings: [0.4, 0.8],
            roof: '#ff8a3a',
        }),
        glow([42, 10, 42], 26, '#ff7a2a', 0.7),
    ]);

const drill = (): Scenery => standing([crane([-10, -10], 78, 46), rubble(26, 20, 26, 4), rubble(-30, 26, 20, 8)]);

/**
 * The four legs lean inwards to a fifth of their spread: from 9 at the ground to 1.8 at a height
 * of 104.
 */
const pylon = (): Scenery =>
    standing([
        [
            [-9, -9],
            [9, -9],
            [-9, 9],
            [9, 9],
        ].map(([a, b]) =>
            rod(
                [
                    [a!, b!, 0],
                    [a! * 0.2, b! * 0.2, 104],
                ],
                '#7b868f',
                1.8,
            ),
        ),
        [60, 80].map((z) =>
            rod(
                [
                    [-26, 0, z],
                    [26, 0, z],
                ],
                '#7b868f',
                2.2,
            ),
        ),
        [20, 40].map((z) =>
            rod(
                [
                    [-8, -8, z],
                    [8, 8, z + 12],
                ],
                '#6b767f',
                1,
            ),
        ),
    ]);

const outpost = (): Scenery => standing([guardTower([-13, -13], 44), glow([0, 0, 50], 16), rubble(30, 20, 18, 5)]);

const wrecks = (): Scenery => standing([rustyCar(-26, -14), rustyCar(6, 12), rubble(-20, 30, 16, 7)]);

// ---- in the water, on the ground, in the air

const rocksInWater = (seed: number): Scenery => {
    const chance = random(seed);
    const stones = Array.from({ length: 5 }, () => {
        const [x, y, size] = [18 + chance() * 70, 16 + chance() * 22, 6 + chance() * 9];
        return (
            ellipse(x, y + size * 0.5, size * 1.7, size * 0.6, { fill: '#8fb4b8', opacity: 0.25 }) +
            polygon(
                [
                    [x - size, y + size * 0.4],
                    [x - size * 0.5, y - size * 0.5],
                    [x + size * 0.3, y - size * 0.7],
                    [x + size, y + size * 0.3],
                    [x, y + size * 0.7],
                ],
                { fill: around(0.3, 0.2, 0.9, '#7a848a', '#4c565c', '#2a3338') },
            )
        );
    });
    return { width: 106, height: 54, foot: [53, 30], body: stones.join('') };
};

const crater = (): Scenery => ({
    width: 150,
    height: 78,
    foot: [75, 40],
    body:
        ellipse(75, 39, 72, 36, { fill: around(0.5, 0.5, 0.5, '#1d1916b0', [0.65, '#24201a70'], '#24201a00') }) +
        ellipse(75, 37, 42, 19, { fill: '#6b5f4e', opacity: 0.55 }) +
        ellipse(75, 40, 38, 15, { fill: around(0.5, 0.75, 0.8, '#4a4238', '#2a2622', '#171513') }),
});

/** Standing water with a wet rim, in the low land. */
function pond(seed: number, season: Season): Scenery {
    const chance = random(seed + 60);
    const [x, y, size] = [70, 32, 24];
    // Each call draws a new length between 0.7 and 1.3 of size, here 16.8 to 31.2, which makes the
    // shore uneven.
    const bend = (): number => size * (0.7 + chance() * 0.6);
    // Only the control points wander. The points on the shore are fixed, and the line ends where
    // it began, at x - 1.7 * size, so the outline closes whatever chance gives.
    const shore = `M${x - size * 1.7} ${y}C${x - bend() * 1.5} ${y - bend() * 0.8} ${x - bend() * 0.2} ${y - bend() * 0.3} ${x + size * 0.4} ${y - size * 0.6}S${x + bend() * 2.1} ${y - bend() * 0.3} ${x + size * 1.6} ${y + size * 0.2}S${x + bend() * 0.4} ${y + bend() * 0.8} ${x - size * 0.2} ${y + size * 0.6}S${x - bend() * 1.8} ${y + bend() * 0.5} ${x - size * 1.7} ${y}z`;
    const water = season === 'winter' ? '#a9b9c6' : '#25424c';
    const rim = inSeason('#222f2c', season);
    return {
        width: 140,
        height: 64,
        foot: [x, y],
        body:
            blur(2, path(shore, { fill: rim, stroke: rim, width: 7, opacity: 0.5 })) +
            path(shore, {
                fill: between([x, y - size], [x, y + size], lit(water, -0.2), lit(water, 0.22)),
                opacity: 0.9,
            }),
    };
}

/** The moon's way on open water. */
const glitter = (seed: number): Scenery => {
    const chance = random(seed);
    const lines = Array.from({ length: 26 }, (_, i) => {
        // The sine makes the lines longest in the middle: half a line is 10 to 50 there and at
        // most about 15 at the ends. Taking i + 1 out of 27 keeps the sine above 0.
        const long = 10 + chance() * 40 * Math.sin(((i + 1) / 27) * Math.PI);
        const [x, y] = [100 + chance() * 30 - 15, 6 + i * 4.4];
        return path(`M${x - long} ${y}q${long} ${3 * chance()} ${2 * long} 0`, {
            stroke: '#cfe0e4',
            width: 1.3,
            opacity: 0.1 + chance() * 0.25,
        });
    });
    return { width: 200, height: 126, foot: [100, 63], body: lines.join('') };
};

function cloud(seed: number): Scenery {
    const chance = random(seed);
    const puffs = Array.from({ length: 15 }, (_, i) => {
        // i / 14 runs from 0 to 1 over the 15 puffs, so the sine raises the middle by 30 and, in
        // size, adds 24 to it: the cloud is arched and thin at its ends.
        const [x, y] = [60 + i * 17 + chance() * 12, 92 - Math.sin((i / 14) * Math.PI) * 30 + chance() * 22];
        const size = 26 + Math.sin((i / 14) * Math.PI) * 24 + chance() * 10;
        return ellipse(x, y, size * 1.25, size * 0.8, {
            fill: around(0.4, 0.25, 0.75, '#aab8c6', '#6f8092', '#3d4c5c'),
        });
    });
    return { width: 360, height: 170, foot: [180, 85], body: group('opacity=".9"', blur(9, ...puffs)) };
}

/** Cars in which nobody has come any further. */
const jam = (seed: number): Scenery => {
    const chance = random(seed + 40);
    // Two rows of two cars. Each is pushed up to 5 along the row and up to 3 across it, too little
    // to bring the rows, 14 apart, into one line.
    const cars = [-9, 5].flatMap((y) =>
        [-34, 2].map((x) =>
            car(
                [x + chance() * 10 - 5, y + chance() * 3],
                ['#7d4a34', '#70777a', '#8f7638', '#5d463a'][Math.floor(chance() * 4)]!,
            ),
        ),
    );
    return standing(cars, 0.7);
};

/** Nothing changes these, these grow, and on these lies snow in winter. */
const still = (draw: () => Scenery): SceneryPlan => ({ draw });
/**
 * Hands on the season so that draw can choose its colours itself. This is not the growing of the
 * season module, which goes by inSeason here.
 */
const growing = (draw: (season: Season) => Scenery): SceneryPlan => ({ draw, grows: true });
/**
 * In winter inSnow gets draw itself and not a finished picture; calling draw beforehand would hand
 * over a Scenery instead of the function.
 */
const built = (draw: () => Scenery): SceneryPlan => ({
    draw: (season) => (season === 'winter' ? inSnow(draw) : draw()),
});
/**
 * Numbers start at 1 in both name and seed: a count of 3 gives pond_1 to pond_3 with the seeds 1
 * to 3. A higher count adds entries and leaves the earlier ones as they are.
 */
const several = (name: string, count: number, plan: (seed: number) => SceneryPlan): Record<string, SceneryPlan> =>
    Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}_${i + 1}`, plan(i + 1)]));

/**
 * Names count from 1 but fieldPicture from 0, so field_1 shows picture 0. fieldCount decides how
 * many there are.
 */
const worked = (name: string, kind: FieldKind): Record<string, SceneryPlan> =>
    several(name, fieldCount(kind), (number) => growing((season) => fieldPicture(kind, number - 1, season)));

/** All that decorates the world, by the order of its layer. Those up to 7 lie in the land. */
export const scenery = {
    0: {
        crater: still(crater),
        ...several('pond', 3, (seed) => growing((season) => pond(seed, season))),
        ...several('glitter', 2, (seed) => still(() => glitter(seed))),
        ...worked('field', 'fields'),
        ...worked('pan', 'pans'),
        ...worked('pit', 'pits'),
    },
    1: {
        ...several('reeds', 2, (seed) => growing((season) => reeds(seed, season))),
        ...several('skerries', 2, (seed) => still(() => rocksInWater(seed))),
    },
    2: {
        bridge_x: still(() => bridge('x', false)),
        bridge_y: still(() => bridge('y', false)),
        stumps_x: still(() => brokenBridge('x')),
        stumps_y: still(() => brokenBridge('y')),
        ...several('jam', 2, (seed) => still(() => jam(seed))),
    },
    4: {
        ...several('grove', 4, (seed) => growing((season) => grove(seed, 13, 62, leafy(season)))),
        ...several('trees', 3, (seed) => growing((season) => grove(seed + 9, 4, 32, leafy(season)))),
        ...several('firs', 3, (seed) => growing((season) => grove(seed + 20, 14, 60, firs(season)))),
        ...several('dead', 3, (seed) => still(() => grove(seed + 30, 6, 48, dead))),
        // They have the colour of the ground below.
        ...several('hills', 3, (seed) => growing((season) => hills(seed, '#46552f', season))),
        ...several('moor', 2, (seed) => growing((season) => hills(seed + 5, '#3c4f52', season))),
    },
    5: {
        ...several('mountain', 3, (seed) => still(() => mountain(seed, 'grey'))),
        ...several('volcano', 3, (seed) => still(() => mountain(seed, 'red'))),
    },
    6: {
        barn: built(barn),
        windmill: built(windmill),
        lighthouse: built(lighthouse),
        furnace: built(furnace),
        drill: built(drill),
        pylon: built(pylon),
        outpost: built(outpost),
        wrecks: built(wrecks),
        ruin_row: built(() => ruin('ruin_row', smoke([-4, -46, 56], 11))),
        ruin_tower: built(() => ruin('ruin_tower', beacon([-40, -40, 100]))),
        ruin_hall: built(() => ruin('ruin_hall', smoke([48, -44, 64], 13))),
        rocks: built(() => standing(pieces.rocks(), 1.1)),
    },
    8: { rail_x: still(() => bridge('x', true)), rail_y: still(() => bridge('y', true)) },
    9: several('cloud', 3, (seed) => still(() => cloud(seed))),
} satisfies Record<number, Record<string, SceneryPlan>>;
