import type { Drawing } from '#tools/ui/drawing';
import { MAP_HEIGHT, MAP_STRIPS, MAP_WIDTH } from '#app/game/battle/formation';
import { edge } from '../city/edge';
import { tent } from '../city/homes';
import { deadTree, rubble, wild } from '../city/wild';
import { faint, lit } from '../color';
import { random } from '../random';
import { board, grime, neon, seams, shopFront, shutter } from '../solid/decals';
import { gate, guardTower, hedgehog, wall } from '../solid/defence';
import { shadows } from '../solid/ground';
import { storeys, parapet } from '../solid/houses';
import { lamp, pool } from '../solid/light';
import { barrel, campfire, car, crate, fence, sandbags, stores, tree } from '../solid/props';
import { waterTower } from '../solid/roofs';
import { box, rod } from '../solid/shapes';
import { arrange, flatten, type Solid, type Solids } from '../solid/solid';
import { project } from '../solid/space';
import { flat } from '../solid/street';
import { around, blur, define, ellipse, group, path, rect } from '../svg';

/* The places where battles are fought. The armies meet in the middle; who attacks comes from the lower left, along y. */

/** Pixels to a unit: those who fight stand near. */
const SCALE = 2.6;
/** So far to each side of the middle nothing may stand in the way. */
const FREE = 92;

/** Ground that is nowhere quite the same. */
function noise(color: string, strength: number, size: number, seed: number): string {
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(color.slice(i, i + 2), 16) / 255);
    const [id, filter] = define(
        'filter',
        'x="0" y="0" width="100%" height="100%" color-interpolation-filters="sRGB"',
        `<feTurbulence type="fractalNoise" baseFrequency="${size} ${size * 1.6}" numOctaves="4" seed="${seed}"/><feColorMatrix values="0 0 0 0 ${r} 0 0 0 0 ${g} 0 0 0 0 ${b} ${strength * 3} 0 0 0 ${-strength}"/>`,
    );
    return filter + rect(0, 0, MAP_WIDTH, MAP_HEIGHT, { fill: '#000000', more: `filter="url(#${id})"` });
}

/** Tall phones show all of a field's height: the night begins beyond it. */
const BEYOND = 360;
/** Light and darkness: the fight in the middle, the night around it. */
const vignette = (color: string): string =>
    rect(0, -BEYOND, MAP_WIDTH, MAP_HEIGHT + 2 * BEYOND, {
        fill: around(
            0.5,
            0.48,
            0.62,
            faint(color, 0),
            [0.42, faint(color, 0)],
            [0.75, faint(color, 0.5)],
            faint(color, 0.86),
        ),
    });

interface Field {
    ground: string;
    /** Drawn flat on the ground. */
    flats: Solids;
    things: Solids;
    dark: string;
    /** Light from the middle of the field. */
    glow: string;
}

function drawField({ ground, flats, things, dark, glow }: Field): Drawing {
    const still = flatten(things);
    const isGround = ({ max }: Solid): boolean => max[2] <= 0;
    const world = (...content: string[]): string =>
        group(`transform="translate(${MAP_WIDTH / 2} ${MAP_HEIGHT / 2}) scale(${SCALE})"`, ...content);
    return {
        width: MAP_WIDTH,
        height: MAP_HEIGHT,
        body: [
            ground,
            world(...flatten(flats).map(({ svg }) => svg)),
            ellipse(MAP_WIDTH / 2, MAP_HEIGHT / 2 - 20, 620, 380, {
                fill: around(0.5, 0.5, 0.5, faint(glow, 0.3), [0.6, faint(glow, 0.12)], faint(glow, 0)),
            }),
            world(
                ...still.filter(isGround).map(({ svg }) => svg),
                shadows(still),
                arrange(still.filter((solid) => !isGround(solid))),
            ),
            vignette(dark),
        ].join(''),
    };
}

const scatter = <T>(count: number, seed: number, make: (chance: () => number, i: number) => T): T[] => {
    const chance = random(seed);
    return Array.from({ length: count }, (_, i) => make(chance, i));
};

/** Where something has burnt or hit the ground. */
const marks = (count: number, seed: number, color: string): Solid =>
    flat(
        [-600, -600],
        1200,
        1200,
        scatter(count, seed, (chance) => {
            const size = 6 + chance() * 22;
            return ellipse(chance() * 1200, chance() * 1200, size, size * (0.7 + chance() * 0.3), {
                fill: around(0.5, 0.5, 0.5, faint(color, 0.6), faint(color, 0)),
            });
        }).join(''),
    );

// ---- a street of the city

const [LANE, PAVEMENT] = [FREE, 24];

function boulevard(): Solids {
    const [wide, long] = [2 * LANE, 1300];
    const dashes = Array.from({ length: 34 }, (_, i) =>
        [0.34, 0.66].map((at) => rect(wide * at - 1.4, i * 40 + 6, 2.8, 20, { fill: '#cdbb88', opacity: 0.4 })),
    );
    const stripes = [520, 690].flatMap((y) =>
        Array.from({ length: 12 }, (_, i) => rect(6 + i * 15, y, 8, 26, { fill: '#d8cda8', opacity: 0.34 })),
    );
    const cracks = scatter(46, 5, (chance) => {
        const [x, y] = [chance() * wide, chance() * long];
        return `M${x} ${y}l${chance() * 16 - 8} 9l${chance() * 14 - 4} 8l${chance() * 10 - 8} 10`;
    });
    const patches = scatter(40, 9, (chance) =>
        rect(chance() * (wide - 30), chance() * long, 14 + chance() * 30, 10 + chance() * 26, {
            fill: chance() > 0.5 ? '#23282c' : '#4d5458',
            opacity: 0.3,
            round: 2,
        }),
    );
    const puddles = scatter(9, 12, (chance) =>
        ellipse(chance() * wide, chance() * long, 8 + chance() * 14, 6 + chance() * 12, {
            fill: '#7f9db0',
            opacity: 0.26,
        }),
    );
    const drain = scatter(7, 3, (_, i) => rect(4, i * 180 + 60, 9, 14, { fill: '#15181b', opacity: 0.8 }));
    const side = (at: number): Solid =>
        flat(
            [at, -650],
            PAVEMENT,
            long,
            [
                rect(0, 0, PAVEMENT, long, { fill: '#62686b' }),
                path(Array.from({ length: 108 }, (_, i) => `M0 ${i * 12}H${PAVEMENT}`).join(''), {
                    stroke: '#30363a',
                    width: 0.7,
                    opacity: 0.6,
                }),
                rect(at < 0 ? PAVEMENT - 2.4 : 0, 0, 2.4, long, { fill: '#8d9396' }),
            ].join(''),
        );
    const road = [
        rect(0, 0, wide, long, { fill: '#3b4146' }),
        ...patches,
        path(cracks.join(''), { stroke: '#15191c', width: 0.9, opacity: 0.6 }),
        ...dashes.flat(),
        ...stripes,
        ...puddles,
        ...drain,
    ].join('');
    return [flat([-LANE, -650], wide, long, road), side(-LANE - PAVEMENT), side(LANE)];
}

const SHOPS = [
    { color: '#6b5a4c', icon: 'noodles', light: '#ff8a5a' },
    { color: '#565d64', icon: 'pill', light: '#6fe0a0' },
    { color: '#6a4f47', icon: 'scissors', light: '#ff6fa8' },
    { color: '#4f5a5f', icon: 'wrench', light: '#ffc45a' },
    { color: '#5c5548', icon: 'coffee-cup', light: '#ffb070' },
    { color: '#4d565e', icon: 'shopping-bag', light: '#74b4f0' },
];

/** Houses with shops below: some still have light. */
const houses = (): Solids =>
    SHOPS.map(({ color, icon, light }, i) => {
        const [y, high] = [-390 + i * 124, 62 + ((i * 37) % 52)];
        const x = -LANE - PAVEMENT - 92;
        return [
            box({
                at: [x, y, 0],
                size: [86, 112, 24],
                color: lit(color, -0.15),
                right: [
                    i % 2
                        ? shopFront({ at: 0.3, width: 38, height: 17, color: light })
                        : shutter({ at: 0.3, width: 40, height: 18, open: i === 2 ? 0.3 : 0 }),
                    shutter({ at: 0.76, width: 26, height: 18 }),
                    grime(i + 20, 8),
                ],
                left: grime(i + 30, 6),
            }),
            storeys([x, y, 24], [86, 112, high], color, {
                rows: Math.round(high / 15),
                columns: 5,
                lit: 0.16,
                seed: i + 3,
            }),
            parapet([x, y, 24 + high], 86, 112, lit(color, -0.1)),
            i % 2 ? waterTower([x + 30, y + 40, 24 + high], 24) : [],
            box({
                at: [x + 86, y + 20, 26],
                size: [3, 30, 20],
                color: '#1f2429',
                right: neon(icon, light, 17),
            }),
            pool([x + 108, y + 36], 34, light, 0.34),
        ];
    });

/** Where the square before the houses begins. Tall phones see it below the fight. */
const SQUARE = LANE + PAVEMENT;

/** Slabs, a strip of lawn, and places to park. */
function square(): Solid {
    const [wide, long] = [520, 1300];
    const slabs = Array.from({ length: 66 }, (_, i) => `M0 ${i * 20}H${wide}`).join('');
    const joints = Array.from({ length: 27 }, (_, i) => `M${i * 20} 0V${long}`).join('');
    const bays = Array.from({ length: 9 }, (_, i) =>
        rect(10, 700 + i * 26, 40, 1.8, { fill: '#d8cda8', opacity: 0.6 }),
    );
    const worn = scatter(60, 27, (chance) =>
        rect(20 * Math.floor(chance() * 26), 20 * Math.floor(chance() * 65), 20, 20, {
            fill: chance() > 0.5 ? '#6d7274' : '#3a3f42',
            opacity: 0.5,
        }),
    );
    return flat(
        [SQUARE, -650],
        wide,
        long,
        [
            rect(0, 0, wide, long, { fill: '#50565a' }),
            ...worn,
            path(slabs + joints, { stroke: '#2c3134', width: 0.8, opacity: 0.7 }),
            rect(0, 690, 54, 226, { fill: '#3d4347' }),
            ...bays,
            rect(76, 730, 84, 230, { fill: '#4f6440', round: 8, stroke: '#8d9396', width: 3 }),
        ].join(''),
    );
}

/** Parked cars, trees, lamps and a stall that is still open. */
const onSquare = (): Solids => [
    ...[109, 161, 213].map((y, i) => car([SQUARE + 14, y], ['#4f6a78', '#8a7a4a', '#5a5f64'][i]!, { length: 30 })),
    [100, 150, 200, 262].map((y, i) => tree([SQUARE + 96 + (i % 2) * 40, y], 17 + (i % 3) * 3, '#56704a')),
    [84, 176, 268].map((y) => [lamp([SQUARE + 64, y], 40), pool([SQUARE + 64, y], 46, '#ffb860', 0.5)]),
    [110, 220].map((y) => lamp([SQUARE + 172, y], 40)),
    storeys([SQUARE + 186, 60, 0], [60, 90, 24], '#6a5a4a', { rows: 1, columns: 4, lit: 0.8, seed: 31 }),
    pool([SQUARE + 178, 110], 52, '#ffc46a', 0.5),
    stores([SQUARE + 176, 170], 3, 5),
    barrel([SQUARE + 70, 310]),
    rubble(SQUARE + 30, 290, 20, 14),
];

const city = (): Field => ({
    ground: rect(0, 0, MAP_WIDTH, MAP_HEIGHT, { fill: '#2c3034' }),
    flats: [square(), boulevard(), marks(60, 7, '#0d0f10')],
    dark: '#060a12',
    glow: '#ffd9a0',
    things: [
        houses(),
        onSquare(),
        [-260, -90, 80, 250].map((y) => [lamp([-LANE - 12, y], 46), lamp([LANE + 14, y + 60], 46)]),
        car([-LANE + 4, -310], '#7a4a3c', { length: 30 }),
        car([LANE - 22, 290], '#4f6a78', { length: 30 }),
        car([LANE + 30, -60], '#8a7a4a', { length: 30 }),
        sandbags([LANE + 4, -168], 40, 'y', 3),
        sandbags([-LANE - 16, 130], 36, 'y', 3),
        hedgehog([-LANE + 8, 236]),
        hedgehog([LANE - 8, -262]),
        barrel([LANE + 16, -104]),
        barrel([LANE + 25, -96], '#4f6f7d'),
        stores([LANE + 40, 70], 4, 6),
        rubble(-LANE - 8, -20, 18, 4),
        rubble(LANE + 30, 170, 26, 8),
        campfire(LANE + 50, 30),
        storeys([LANE + 92, -330, 0], [70, 130, 26], '#4d5358', { rows: 2, columns: 4, lit: 0.2, seed: 21 }),
        storeys([LANE + 92, -170, 0], [80, 110, 20], '#575047', { rows: 1, columns: 5, lit: 0.1, seed: 22 }),
    ],
});

// ---- out in the land

const tufts = (): Solid =>
    flat(
        [-600, -600],
        1200,
        1200,
        scatter(620, 17, (chance) => {
            const [x, y] = [chance() * 1200, chance() * 1200];
            return path(`M${x} ${y}l-3 -5M${x} ${y}l-5 -2M${x} ${y}l-1 -6`, {
                stroke: ['#5d6a43', '#6d7048', '#49573a'][Math.floor(chance() * 3)],
                width: 1.1,
                opacity: 0.75,
            });
        }).join(''),
    );

function track(): Solid {
    const ruts = [0.3, 0.7].map((at) => rect(150 * at - 8, 0, 16, 1300, { fill: '#3a3024', opacity: 0.7 }));
    return flat(
        [-75, -650],
        150,
        1300,
        blur(9, rect(10, -20, 130, 1340, { fill: '#5a4c38', opacity: 0.9 })) + blur(3, ...ruts),
    );
}

const land = (): Field => ({
    ground: [
        rect(0, 0, MAP_WIDTH, MAP_HEIGHT, { fill: '#3a4230' }),
        noise('#1d2419', 0.4, 0.006, 4),
        noise('#7d7a4c', 0.16, 0.03, 8),
    ].join(''),
    flats: [track(), tufts(), marks(40, 4, '#17140f')],
    dark: '#070d10',
    glow: '#ffe2b0',
    things: [
        scatter(44, 31, (chance, i) => {
            const left = i % 3 > 0;
            const x = left ? -FREE - 40 - chance() * 330 : FREE + 70 + chance() * 260;
            const y = -420 + chance() * 840;
            const plant = chance();
            if (plant > 0.3) return at(plant > 0.6 ? wild.pine() : wild.pine_small(), x, y);
            return plant > 0.12 ? tree([x, y], 22, '#4c6140') : deadTree(x, y, 30, i);
        }),
        [-300, -30, 210].map((y, i) => at(wild.rocks(), (i % 2 ? 1 : -1) * (FREE + 16), y)),
        fence([FREE + 26, -260], 150, 'y'),
        fence([-FREE - 30, 60], 120, 'y'),
        car([-FREE - 80, -110], '#5d463a', { length: 30 }),
        tent(FREE + 60, -30, '#6a6f4a'),
        campfire(FREE + 30, 20),
        crate([FREE + 34, 52, 0], 10),
        barrel([FREE + 20, 60]),
        stores([-FREE - 46, 10], 6, 4),
        lamp([-FREE - 10, -60], 40),
    ],
});

/** Solids that were drawn around the origin, moved to a point of the ground. */
function at(solids: Solids, x: number, y: number): Solid[] {
    const [dx, dy] = project([x, y, 0]);
    return flatten(solids).map(({ min, max, svg, moving }) => ({
        min: [min[0] + x, min[1] + y, min[2]],
        max: [max[0] + x, max[1] + y, max[2]],
        svg: group(`transform="translate(${dx} ${dy})"`, svg),
        ...(moving && { moving }),
    }));
}

// ---- before the wall

const beforeWall = (): Field => ({
    ground: [
        rect(0, 0, MAP_WIDTH, MAP_HEIGHT, { fill: '#43382b' }),
        noise('#1c1712', 0.42, 0.007, 6),
        noise('#a08a64', 0.16, 0.032, 3),
    ].join(''),
    flats: [track(), marks(150, 23, '#120f0c')],
    dark: '#0a0a0e',
    glow: '#ffd090',
    things: [
        wall([-640, -225], 460, 'x', 54),
        wall([-108, -225], 560, 'x', 54),
        gate([-175, -229]),
        [-330, -60, 80, 250].map((x) => guardTower([x, -233], 74)),
        [-260, -144, 20, 170].map((x) => pool([x, -150], 70, '#ffe2b0', 0.34)),
        at(edge.hedgehogs(), -190, -110),
        at(edge.hedgehogs(), 180, -90),
        hedgehog([-FREE - 14, 60]),
        hedgehog([FREE + 20, 130]),
        sandbags([-FREE - 60, -60], 56, 'x', 3),
        sandbags([FREE + 6, -90], 50, 'x', 3),
        car([-FREE - 60, 180], '#5d463a', { length: 30 }),
        car([FREE + 50, -10], '#4a4f4a', { length: 30 }),
        rubble(-FREE - 90, 20, 34, 5),
        rubble(FREE + 70, 210, 30, 9),
        campfire(-FREE - 34, -20),
        campfire(FREE + 50, 90),
        deadTree(-FREE - 120, -60, 40, 6),
        deadTree(FREE + 120, 40, 44, 9),
        fence([FREE + 110, -20], 160, 'y'),
        box({
            at: [-FREE - 130, 110, 0],
            size: [44, 20, 18],
            color: '#8a4a34',
            left: [seams({ columns: 12 }), board('skull-crossed-bones', '#8a4a34', '#e8dcc0', [0.3, 0, 0.4, 1])],
            top: seams({ columns: 12 }),
        }),
    ],
});

// ---- the defence line

/** The dead come down this road out of the dark; at its lower end people still have light. */
const line = (): Field => ({
    ground: [
        rect(0, 0, MAP_WIDTH, MAP_HEIGHT, { fill: '#3b372f' }),
        noise('#16150f', 0.42, 0.007, 11),
        noise('#8d8362', 0.15, 0.032, 5),
    ].join(''),
    flats: [track(), marks(150, 31, '#0e0c0a'), trench()],
    dark: '#05070c',
    glow: '#ffdfa8',
    things: [
        [-330, -190, 150, 280].map((x, i) =>
            storeys([x, -330 - (i % 2) * 30, 0], [92, 60, 44 + ((i * 23) % 40)], ['#3f4347', '#4a443c'][i % 2]!, {
                rows: 3,
                columns: 5,
                lit: 0,
                seed: i + 40,
            }),
        ),
        [-250, -60, 120, 300].map((x, i) => deadTree(x, -250 + (i % 3) * 24, 40, i + 3)),
        car([-FREE - 20, -190], '#5d463a', { length: 30 }),
        car([FREE + 4, -240], '#3f4a52', { length: 30 }),
        car([FREE + 60, -120], '#6a4a3a', { length: 30 }),
        rubble(-FREE - 30, -110, 30, 5),
        rubble(FREE + 30, -190, 26, 9),
        hedgehog([-FREE - 6, -70]),
        hedgehog([FREE + 14, -60]),
        hedgehog([-FREE - 70, -40]),
        hedgehog([FREE + 90, -50]),
        deadTree(-FREE - 90, 60, 40, 6),
        // Where people live.
        guardTower([-320, 120], 62),
        guardTower([60, 330], 62),
        [-FREE - 20, FREE + 10].map((x) => lamp([x, 120], 46)),
        sandbags([-FREE - 70, 90], 56, 'x', 3),
        sandbags([FREE + 20, 70], 60, 'x', 3),
        stores([FREE + 40, 110], 5, 6),
        crate([FREE + 26, 96, 0], 11),
        crate([FREE + 38, 92, 0], 9),
        barrel([-FREE - 26, 112]),
        barrel([-FREE - 16, 118], '#4f6f7d'),
        tent(-FREE - 100, 130, '#6a6f4a'),
        campfire(-FREE - 50, 128),
    ],
});

/** Dug across the land, and filled again by those who have fallen into it. */
const trench = (): Solid =>
    flat(
        [-600, -34],
        1200,
        30,
        blur(4, rect(0, 4, 1200, 22, { fill: '#14110c', opacity: 0.75 })) +
            blur(2, rect(0, 25, 1200, 5, { fill: '#6d5f45', opacity: 0.8 })),
    );

/** A part of the fence before it, `length` units of it from `x` on; its picture has the middle of the field in its own. */
export function fencePart(x: number, length: number, seed: number): Drawing {
    const posts = Array.from({ length: Math.round(length / 22) }, (_, i) => i * 22);
    const still = flatten([
        fence([x, -14], length, 'x', 26),
        posts.map((at, i) =>
            rod(
                [
                    [x + at + 4, -2, 0],
                    [x + at + 15, -26, 16 + ((i + seed) % 3) * 3],
                ],
                ['#8a6b47', '#7a5a3c', '#a08058'][(i + seed) % 3]!,
                3.4,
            ),
        ),
        sandbags([x, -4], length, 'x', 3),
    ]);
    return {
        width: FENCE_PART.width,
        height: FENCE_PART.height,
        body: group(
            `transform="translate(${FENCE_PART.width / 2 - FENCE_PART.x(x + length / 2)} ${FENCE_PART.height / 2 - FENCE_PART.y(x + length / 2)}) scale(${SCALE})"`,
            shadows(still),
            arrange(still),
        ),
    };
}
/** Where the middle of such a picture lies, from the middle of the field. */
export const FENCE_PART = {
    width: 400,
    height: 300,
    x: (x: number): number => project([x, 0, 0])[0] * SCALE,
    y: (x: number): number => project([x, 0, 0])[1] * SCALE,
};

const FIELDS = { 防线: line, 城市: city, 野外: land, 城墙: beforeWall };

const STRIP = MAP_HEIGHT / MAP_STRIPS.length;

/** Each place in strips, by the names that code has for them. */
export const fields = Object.fromEntries(
    Object.entries(FIELDS).flatMap(([name, field]) =>
        MAP_STRIPS.map((strip, i) => [
            `战场_${name}_${strip}`,
            (): Drawing => ({ ...drawField(field()), rows: [i * STRIP, (i + 1) * STRIP] }),
        ]),
    ),
);
