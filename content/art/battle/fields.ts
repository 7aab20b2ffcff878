import type { Drawing } from '#tools/ui/drawing';
import { MAP_HEIGHT, MAP_STRIPS, MAP_WIDTH } from '#app/game/battle/formation';
import { deadTree, rubble, wild } from '../city/wild';
import { faint } from '../color';
import { noise } from '../noise';
import { random } from '../random';
import { flame } from '../scene/fire';
import { hedgehog } from '../solid/defence';
import { onGround, shadows } from '../solid/ground';
import { lamp } from '../solid/light';
import { barrel, car, fence, sandbags, stores } from '../solid/props';
import { rod } from '../solid/shapes';
import { arrange, flatten, type Solid, type Solids } from '../solid/solid';
import { project } from '../solid/space';
import { around, blur, dimmed, ellipse, group, num, path, type Point, rect } from '../svg';
import { cityGate, deadLand, fullStands } from './horizon';

/*
 * The ground on which battles are fought: dark, with warm light where people and fires are. Places count from its middle,
 * where the armies meet; the lower left and the upper right stay free for them.
 */

/** Pixels to a unit of what stands there: those who fight stand near. */
export const SCALE = 2.6;
const NIGHT = '#04070d';
const FIRELIGHT = '#ff8a34';

interface Place {
    ground: string;
    /** Ground is nowhere quite the same: dark and coarse, then light and fine, each with its strength. */
    dark: [color: string, strength: number];
    light: [color: string, strength: number];
    /** Where armies have come and gone. */
    track?: { color: string; width: number };
    /** Lies flat on the ground. */
    marks?: string;
    craters: [...Point, size: number][];
    fires: [...Point, size: number][];
    things: Solids;
    /** The light where the armies meet. */
    glow: string;
    /** How the night takes the colours: what is left of them, and the exponents of red, green and blue. */
    night: Night;
    /** The same for what stands there, where the ground is too bright for it. */
    thingsAtNight?: Night;
}

interface Night {
    saturation: number;
    exponents: readonly [red: number, green: number, blue: number];
}

const FIELD = [-MAP_WIDTH / 2, -MAP_HEIGHT / 2, MAP_WIDTH, MAP_HEIGHT] as const;

const atNight = ({ saturation, exponents }: Night, ...content: string[]): string =>
    dimmed(FIELD, saturation, exponents, ...content);

const grain = ([color, strength]: Place['dark'], frequency: string): string =>
    noise(FIELD, color, strength, { frequency, octaves: 4, seed: 4 });

/** From the lower left to what is fought for, through the middle. */
const WAY = 'M-760 560C-420 430 -120 330 10 70S20 -260 -70 -470';

function track({ color, width }: NonNullable<Place['track']>): string {
    const ruts = [-62, -22, 34, 72].map((shift) =>
        path(WAY, { stroke: '#0e0d0e', width: 13, opacity: 0.5, more: `transform="translate(${shift} 0)"` }),
    );
    return blur(16, path(WAY, { stroke: color, width, opacity: 0.85 })) + blur(2, ...ruts);
}

function crater([x, y, size]: Place['craters'][number]): string {
    const chance = random(Math.round(x - y));
    const clods = Array.from({ length: 9 }, () => {
        const [angle, far] = [chance() * 6.3, size * (1.15 + chance() * 0.5)];
        return ellipse(
            x + Math.cos(angle) * far,
            y + Math.sin(angle) * far * 0.55,
            2 + chance() * 5,
            2 + chance() * 2,
            {
                fill: '#17161a',
            },
        );
    });
    return [
        ellipse(x, y + 2, size + 2, size / 2 + 2, { fill: '#a89878', opacity: 0.55 }),
        ellipse(x, y, size, size / 2, { fill: around(0.5, 0.3, 0.75, '#0a0a0c', [0.6, '#0f0e10'], '#3a342c') }),
        ...clods,
    ].join('');
}

const scorched = ([x, y, size]: Point3): string =>
    ellipse(x, y, size * 2.6, size * 1.3, {
        fill: around(0.5, 0.5, 0.5, '#08080ad0', [0.5, '#0a0a0c80'], '#0a0a0c00'),
    });
type Point3 = Place['fires'][number];

const firelight = ([x, y, size]: Point3): string =>
    ellipse(x, y, size * 6.4, size * 3.6, {
        fill: around(0.5, 0.5, 0.5, ...[0.55, 0.34, 0.1, 0].map((strength) => faint(FIRELIGHT, strength))),
    });

/** Tall phones show more than the field: the night begins within it. */
const BEYOND = 360;
const night = rect(-MAP_WIDTH / 2, -MAP_HEIGHT / 2 - BEYOND, MAP_WIDTH, MAP_HEIGHT + 2 * BEYOND, {
    fill: around(0.5, 0.5, 0.5, [0.34, faint(NIGHT, 0)], [0.56, faint(NIGHT, 0.5)], [0.8, faint(NIGHT, 0.88)], NIGHT),
});

function drawField(place: Place): Drawing {
    const { dark, light, marks = '', craters, fires, glow, night: dusk, thingsAtNight } = place;
    const things = flatten(place.things);
    const scaled = (...content: string[]): string => group(`transform="scale(${SCALE})"`, ...content);
    return {
        width: MAP_WIDTH,
        height: MAP_HEIGHT,
        body: group(
            `transform="translate(${MAP_WIDTH / 2} ${MAP_HEIGHT / 2})"`,
            atNight(
                dusk,
                rect(...FIELD, { fill: place.ground }),
                grain(dark, '0.006 0.0096'),
                grain(light, '0.035 0.056'),
                place.track ? track(place.track) : '',
                marks,
                ...craters.map(crater),
                ...fires.map(scorched),
                scaled(shadows(things)),
            ),
            ellipse(0, -20, 520, 400, {
                fill: around(0.5, 0.5, 0.5, faint(glow, 0.3), [0.45, faint(glow, 0.17)], faint(glow, 0)),
            }),
            ...fires.map(firelight),
            atNight(thingsAtNight ?? { ...dusk, saturation: dusk.saturation + 0.1 }, scaled(arrange(things))),
            ...fires.map(([x, y, size]) => flame(x, y, size)),
            night,
        ),
    };
}

// ---- what stands there

/** The place of something that stands at so many pixels from the middle. */
const spot = (x: number, y: number): Point => [(y + x / 2) / SCALE, (y - x / 2) / SCALE];

/** Solids that were drawn around the origin, moved there. */
function put(solids: Solids, left: number, top: number): Solid[] {
    const [x, y] = spot(left, top);
    const [dx, dy] = project([x, y, 0]);
    return flatten(solids).map(({ min, max, svg, moving }) => ({
        min: [min[0] + x, min[1] + y, min[2]],
        max: [max[0] + x, max[1] + y, max[2]],
        svg: group(`transform="translate(${num(dx)} ${num(dy)})"`, svg),
        ...(moving && { moving }),
    }));
}

const wreck = (x: number, y: number, color = '#4a4038'): Solids => car(spot(x, y), color, { length: 34 });
const bags = (x: number, y: number, length = 46, axis: 'x' | 'y' = 'x'): Solids =>
    sandbags(spot(x, y), length, axis, 3);
const cross = (x: number, y: number): Solids => hedgehog(spot(x, y), '#5a4a42');
const stones = (x: number, y: number, size: number): Solids => rubble(...spot(x, y), size, Math.round(x));

/** Before the gate: what the last assault has left. */
const gate: Place = {
    ground: '#55595c',
    dark: ['#25282c', 0.5],
    light: ['#9a9488', 0.2],
    track: { color: '#7d7468', width: 230 },
    craters: [
        [-420, 34, 60],
        [-522, -94, 40],
        [194, 92, 56],
        [250, 326, 52],
        [-120, 418, 42],
        [90, 250, 26],
        [430, -44, 34],
        [460, 130, 46],
        [-30, -26, 20],
    ],
    fires: [
        [-214, -190, 34],
        [226, 168, 40],
        [520, 150, 30],
        [-430, -70, 26],
    ],
    things: [
        wreck(-254, -196, '#5d463a'),
        bags(-270, -284, 34),
        stones(-190, -234, 18),
        cross(-262, -96),
        cross(-150, -66),
        wreck(-630, -80, '#3f5468'),
        bags(-500, -50, 40),
        cross(-390, -66),
        lamp(spot(290, -90), 46),
        cross(146, 26),
        cross(262, 74),
        wreck(208, 174, '#4a5a68'),
        bags(156, 196, 40),
        stores(spot(214, 246), 4, 5),
        barrel(spot(168, 272), '#4f6f7d'),
        stones(224, 388, 22),
        bags(346, 4, 40),
        cross(424, 44),
        stones(510, 46, 20),
        wreck(488, 156, '#5d563a'),
    ],
    glow: '#ffb070',
    night: { saturation: 0.8, exponents: [1.75, 1.55, 1.28] },
};

const tufts = (): string => {
    const chance = random(17);
    return Array.from({ length: 900 }, () => {
        const [x, y, size] = [(chance() - 0.5) * 2400, (chance() - 0.5) * MAP_HEIGHT, 6 + chance() * 8];
        return path(
            `M${num(x)} ${num(y)}l${num(-size)} ${num(-size)}m${num(size)} ${num(size)}l-2 ${num(-1.6 * size)}m2 ${num(1.6 * size)}l${num(size * 0.8)} ${num(-size)}`,
            {
                stroke: ['#7d8a5a', '#8a8a58', '#69784e'][Math.floor(chance() * 3)]!,
                width: 2,
                opacity: 0.6,
            },
        );
    }).join('');
};

const woods = ([x, y]: Point, count: number, seed: number): Solids => {
    const chance = random(seed);
    return Array.from({ length: count }, (_, i) =>
        put(i % 3 ? wild.pine() : wild.pine_small(), x + (chance() - 0.5) * 190, y + (chance() - 0.5) * 130),
    );
};

/** Out in the land, where only the dead live. */
const land: Place = {
    ground: '#4d5a48',
    dark: ['#232b22', 0.5],
    light: ['#94905c', 0.2],
    track: { color: '#6d5c44', width: 170 },
    marks: tufts(),
    craters: [
        [-232, -60, 44],
        [-430, 90, 40],
        [226, 336, 50],
        [440, 140, 40],
    ],
    fires: [
        [-236, -214, 26],
        [228, 130, 36],
        [-470, -30, 28],
        [500, 90, 26],
    ],
    things: [
        deadTree(...spot(-250, -196), 46, 3),
        cross(-196, -122),
        stones(-236, -6, 20),
        woods([-640, -110], 7, 5),
        woods([-520, -180], 4, 8),
        fence(spot(-440, -20), 50, 'y'),
        woods([470, 20], 5, 11),
        woods([700, 160], 6, 12),
        fence(spot(220, 50), 44, 'y'),
        wreck(206, 138, '#4a4a42'),
        deadTree(...spot(284, 214), 40, 6),
        barrel(spot(196, 216)),
        stones(196, 440, 24),
        woods([-700, 300], 6, 21),
        woods([420, 480], 5, 23),
    ],
    glow: '#ffc890',
    night: { saturation: 0.8, exponents: [1.7, 1.5, 1.26] },
};

/** Two sides, and lines that nobody crosses. */
const arena: Place = {
    ground: '#7a6450',
    dark: ['#3a2c24', 0.4],
    light: ['#d0b080', 0.2],
    marks: [
        [620, 470, 14],
        [560, 420, 4],
        [150, 100, 8],
    ]
        .map(([wide, high, width]) => ellipse(0, -10, wide!, high!, { stroke: '#fff0c8', width: width!, opacity: 0.6 }))
        .join(''),
    craters: [
        [-200, -70, 24],
        [222, 116, 28],
    ],
    fires: [
        [-262, -200, 28],
        [262, 196, 30],
        [-520, -60, 28],
        [520, 110, 28],
    ],
    things: [
        barrel(spot(-276, -250)),
        barrel(spot(-186, -226)),
        cross(-204, -120),
        bags(-250, -52, 34),
        cross(266, 92),
        bags(208, 268, 40),
    ],
    glow: '#fff0d0',
    night: { saturation: 0.95, exponents: [1.9, 1.95, 1.6] },
};

/** The road out of the dark on which the dead come down. */
const line: Place = {
    ground: '#5a554a',
    dark: ['#25221a', 0.4],
    light: ['#a89c78', 0.2],
    track: { color: '#75684f', width: 190 },
    craters: [
        [-236, 60, 34],
        [-420, 10, 30],
        [380, 40, 40],
        [150, 300, 36],
    ],
    fires: [
        [-236, -190, 32],
        [300, -170, 28],
        [-470, -50, 28],
        [500, 110, 26],
    ],
    things: [
        wreck(-262, -184, '#5d463a'),
        stones(-170, -250, 20),
        cross(-250, -90),
        bags(-420, 60, 40),
        wreck(260, -176, '#3f5468'),
        stones(330, 60, 22),
        lamp(spot(270, 70), 40),
        bags(230, 150, 46),
        cross(-150, -40),
        stones(360, 150, 18),
    ],
    glow: '#ffc890',
    night: land.night,
};

/** The same place under snow, in which tracks and fires are seen from afar. */
function inWinter(place: Place): Place {
    const chance = random(70);
    const drifts = Array.from({ length: 70 }, () =>
        ellipse((chance() - 0.5) * 2500, (chance() - 0.5) * MAP_HEIGHT, 40 + chance() * 110, 12 + chance() * 26, {
            fill: '#ffffff',
            opacity: 0.25 + chance() * 0.35,
        }),
    );
    return {
        ...place,
        ground: '#b4c2d0',
        dark: ['#6a7a8c', 0.5],
        light: ['#eef4fa', 0.2],
        track: place.track && { ...place.track, color: '#8a8a8c' },
        marks: blur(12, ...drifts),
        night: { saturation: 0.7, exponents: [2.7, 2.35, 1.7] },
        thingsAtNight: { ...place.night, saturation: place.night.saturation + 0.1 },
    };
}

// ---- the fence of the defence line

/** A part of it, `length` units from `x` on; its picture has the middle of the field in its own. */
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
            onGround(still),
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

const PLACES = {
    城门: gate,
    野外: land,
    防线: line,
    擂台: arena,
    城门_冬: inWinter(gate),
    野外_冬: inWinter(land),
    防线_冬: inWinter(line),
};

const STRIP = MAP_HEIGHT / MAP_STRIPS.length;

/** The ground of each place in strips, and what lies behind it, by the names that code has for them. */
export const fields = Object.fromEntries([
    ...Object.entries(PLACES).flatMap(([name, place]) =>
        MAP_STRIPS.map((strip, i) => [
            `战场_${name}_${strip}`,
            (): Drawing => ({ ...drawField(place), rows: [i * STRIP, (i + 1) * STRIP] }),
        ]),
    ),
    ['战场_城门_远景', cityGate],
    ['战场_野外_远景', deadLand],
    ['战场_擂台_远景', fullStands],
]);
