/*
 * Builds the home ground of one of three forces as a string of SVG. The chosen entry of HOMES
 * supplies the colours, the moon and a function for the ground, and home() fits them into one
 * fixed sequence of layers. Shapes later in the string cover earlier ones, so the order in the
 * arrays is the depth. What looks scattered comes from seeded streams: an extra call of chance()
 * changes whatever is drawn after it from the same stream.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from '../color';
import { random } from '../random';
import { across, around, blur, down, ellipse, group, line, num, path, type Point, polygon, rect } from '../svg';
import { clouds, haze, moon, searchlight, sky, skyline } from './layers';

const [WIDTH, HEIGHT] = [750, 620];
/**
 * Ground level before home() moves the scene down by SKY. City, fields and sea are measured from
 * it, but the lighthouse rock, the furnace and the chimneys have fixed heights that fit 440 and
 * would not follow a change.
 */
const HORIZON = 440;
/** High screens show more of it. */
const SKY = 300;
const PAGE = '#1b2025';

/**
 * The clouds in home() are mixed from sky[1] and sky[3], so a list needs at least four colours,
 * from the top of the sky down.
 */
interface Home {
    sky: readonly string[];
    city: string;
    haze: string;
    moon: [x: number, y: number, radius: number, color: string];
    /** What the force is named after, and the ground before it. */
    front: () => string[];
}

/** Where the members of a force are at home: fields, a harbour, a foundry. */
const HOMES: Record<1 | 2 | 3, Home> = {
    1: {
        sky: ['#0b1512', '#16302a', '#3d5a41', '#a99a55', '#e8bf6a'],
        city: '#2c4238',
        haze: '#d8c070',
        moon: [600, 150, 34, '#f0e6b8'],
        front: fields,
    },
    2: {
        sky: ['#070e1a', '#10233c', '#27496a', '#5d7f98', '#a9b6b8'],
        city: '#27405a',
        haze: '#8fb4cc',
        moon: [150, 130, 42, '#e4eef2'],
        front: harbour,
    },
    3: {
        sky: ['#140909', '#34110f', '#6e2318', '#c2492a', '#f0964a'],
        city: '#45201d',
        haze: '#f08a4a',
        moon: [620, 120, 30, '#f4c8a0'],
        front: foundry,
    },
};

/**
 * The scene keeps its coordinates from 0 to 620 and is pushed down by 300 as one group, which
 * leaves room for more sky: the picture is 920 high, and the ground at 440 lands on 740, the
 * horizon that sky() is given.
 */
export function home(force: keyof typeof HOMES): Drawing {
    const { sky: colors, city, haze: mist, moon: at, front } = HOMES[force];
    const houses = { width: WIDTH, low: 60, high: 210, color: city, ruins: 0.35, house: 62 };
    return {
        width: WIDTH,
        height: SKY + HEIGHT,
        body: [
            sky(WIDTH, SKY + HORIZON, colors, 3 * force),
            group(
                `transform="translate(0 ${SKY})"`,
                moon(...at),
                clouds(WIDTH, 130, 190, mix(colors[1]!, colors[3]!, 0.5), 40 + force),
                skyline({ ...houses, base: HORIZON, lamps: 0.2, seed: 60 + force }),
                haze(WIDTH, 270, 180, mist, 0.45),
                ...front(),
                rect(0, HEIGHT - 190, WIDTH, 190, { fill: down(faint(PAGE, 0), [0.85, PAGE], PAGE) }),
            ),
        ].join(''),
    };
}

/**
 * Full strength in the centre, a third of it at 40% of the radius and nothing at the rim, so the
 * ellipse shows no edge.
 */
const glow = (x: number, y: number, radius: number, color: string, strength = 0.8): string =>
    ellipse(x, y, radius, radius, {
        fill: around(0.5, 0.5, 0.5, faint(color, strength), [0.4, faint(color, strength / 3)], faint(color, 0)),
    });

// ---- 青禾同盟

/** Rows of wheat that run to the horizon, greenhouses with their lamps on, and a wind wheel. */
function fields(): string[] {
    // The strips fan out from x 200 to 564 at the horizon to -900 to 1748 at the lower edge, which
    // gives the perspective. They are set 14 and 102 apart but are 13.5 and 98 wide, so a thin
    // line of the ground beneath shows between neighbours.
    const rows = Array.from({ length: 26 }, (_, i) => {
        const share = i / 25;
        const [far, near] = [200 + 350 * share, -900 + 2550 * share];
        const wide = 2550 / 26;
        const color = i % 2 ? '#8a7a34' : '#5f6a2e';
        return polygon(
            [
                [far, HORIZON],
                [far + 350 / 26, HORIZON],
                [near + wide, HEIGHT],
                [near, HEIGHT],
            ],
            { fill: down(mix(color, '#e8bf6a', 0.45), color, lit(color, -0.5)) },
        );
    });
    // The ground starts 4 above the horizon to cover the feet of the houses, which skyline() lets
    // run 30 below their base.
    return [
        rect(0, HORIZON - 4, WIDTH, HEIGHT - HORIZON + 4, { fill: down('#b39a4c', '#3a3f22') }),
        ...rows,
        ...ears(),
        greenhouse(-30, 482, 1.15),
        greenhouse(560, 470, 0.95),
        windWheel(468, 452, 210),
        windWheel(90, 444, 120),
    ];
}

/** The nearest ears stand out against the rows. */
function ears(): string[] {
    const chance = random(5);
    return Array.from({ length: 150 }, () => {
        // One depth from 0 to 1 sets place, size and stroke together: at 0.5 an ear starts at y
        // 565, has size 17 and is 2.2 thick.
        const [x, depth] = [chance() * WIDTH, chance()];
        const [y, size] = [HORIZON + 60 + depth * 130, 8 + depth * 18];
        const lean = (chance() - 0.4) * size * 0.5;
        return path(`M${num(x)} ${num(y)}q${num(lean * 0.2)} ${num(-size)} ${num(lean)} ${num(-size * 1.7)}`, {
            stroke: mix('#f0d080', '#6a6a30', chance() * 0.7),
            width: 1 + depth * 2.4,
            more: 'stroke-linecap="round"',
        });
    });
}

/**
 * Drawn in a box 224 wide with its floor at y 0 and heights negative, then moved and scaled. The
 * glow lies outside that group, so its centre is scaled by hand: 112 is half of the 224.
 */
function greenhouse(x: number, y: number, scale: number): string {
    const panes = Array.from({ length: 9 }, (_, i) => `M${i * 28} 0V-58`).join('');
    return (
        glow(x + 112 * scale, y - 40 * scale, 190 * scale, '#ffe08a', 0.45) +
        group(
            `transform="translate(${x} ${y}) scale(${scale})"`,
            path('M0 0V-46Q112 -100 224 -46V0z', { fill: down('#fff0b0', '#c9d27a', '#6f8a4a') }),
            path('M10 0V-14Q40 -30 60 -12T110 -14T160 -16T214 -10V0z', { fill: '#2f5a30', opacity: 0.8 }),
            path(`${panes}M0 -46Q112 -100 224 -46M0 -24H224M0 0H224`, { stroke: '#33443a', width: 3 }),
        )
    );
}

function windWheel(x: number, y: number, height: number): string {
    const blades = Array.from({ length: 12 }, (_, i) => {
        const angle = (i * Math.PI) / 6 + 0.2;
        // A corner of a blade: far is a share of the reach, which is 0.28 of the height, and turn
        // is added to the angle in radians. At height 210 a blade runs from 14.7 to 58.8 from the
        // hub.
        const point = (far: number, turn: number): Point => [
            Math.cos(angle + turn) * far * 0.28 * height,
            Math.sin(angle + turn) * far * 0.28 * height,
        ];
        return polygon([point(0.25, 0), point(1, -0.05), point(1, 0.28), point(0.25, 0.2)], { fill: '#1d2a22' });
    });
    return group(
        `transform="translate(${x} ${y})"`,
        path(
            `M${-0.11 * height} 0L-2 ${-height}L2 ${-height}L${0.11 * height} 0M${-0.08 * height} ${-0.3 * height}H${0.08 * height}M${-0.05 * height} ${-0.6 * height}H${0.05 * height}`,
            { stroke: '#1d2a22', width: 4 },
        ),
        group(`transform="translate(0 ${-height})"`, ...blades, ellipse(0, 0, 5, 5, { fill: '#1d2a22' })),
    );
}

// ---- 灯塔议会

/** The lighthouse on its rock, and what its light does to the sea. */
function harbour(): string[] {
    const chance = random(8);
    const waves = Array.from({ length: 110 }, () => {
        // The power pulls the draw towards 1 (0.5 becomes 0.62), so more waves lie near the
        // viewer, where they are also longer and thicker.
        const depth = chance() ** 0.7;
        const [y, wide] = [HORIZON + 8 + depth * 170, 10 + depth * 60];
        return path(`M${num(chance() * WIDTH)} ${num(y)}q${num(wide / 2)} ${num(-3 - depth * 4)} ${num(wide)} 0`, {
            stroke: mix('#cfe4ee', '#3d6a8a', chance()),
            width: 1 + depth * 1.6,
            opacity: 0.25 + chance() * 0.4,
        });
    });
    const [x, top] = [520, 128];
    // The beams come before the tower, so the lantern covers the point where they start.
    return [
        rect(0, HORIZON - 2, WIDTH, HEIGHT - HORIZON + 2, { fill: down('#6f94a8', '#28506c', '#0f2233') }),
        ...waves,
        searchlight(x, top, -78, 620, '#fff0c0'),
        searchlight(x, top, 72, 420, '#fff0c0'),
        blur(8, ellipse(x - 40, HORIZON + 60, 190, 16, { fill: '#ffe6a8', opacity: 0.4 })),
        path('M330 520L380 462L420 448L452 408L500 396L580 398L622 430L668 444L760 500V540H330z', {
            fill: down('#3a4650', '#161e26'),
        }),
        polygon(
            [
                [x - 38, 402],
                [x - 21, top + 30],
                [x + 21, top + 30],
                [x + 38, 402],
            ],
            { fill: across('#f4efe2', '#c9c4b8', '#6a7480') },
        ),
        ...[0.24, 0.62].map((at) => {
            // At 0.24 a band starts at y 223 with half a width of 25. The 3 added at its lower
            // edge comes close to the tower's own taper, 17 in 244, or 3.2 over the band's 46.
            const [y, half] = [top + 30 + 272 * at, 21 + 17 * at];
            return polygon(
                [
                    [x - half, y],
                    [x + half, y],
                    [x + half + 3, y + 46],
                    [x - half - 3, y + 46],
                ],
                { fill: across('#4f86c0', '#2f5f98', '#1d3a60') },
            );
        }),
        rect(x - 30, top + 22, 60, 8, { fill: '#202a34' }),
        rect(x - 17, top - 10, 34, 32, { fill: '#fff4cc' }),
        path(`M${x - 24} ${top - 10}L${x} ${top - 34}L${x + 24} ${top - 10}z`, { fill: '#2a4a70' }),
        glow(x, top + 6, 110, '#fff0c0', 0.95),
        ...[
            [424, 424, 52, 34],
            [586, 420, 64, 30],
        ].map(([left, y, wide, high]) => hut(left!, y!, wide!, high!)),
    ];
}

const hut = (x: number, y: number, width: number, height: number): string =>
    rect(x, y - height, width, height, { fill: '#1c2630' }) +
    path(`M${x - 5} ${y - height}L${x + width / 2} ${y - height - 18}L${x + width + 5} ${y - height}z`, {
        fill: '#2c3b4a',
    }) +
    [0.2, 0.6]
        .map((at) => rect(x + width * at, y - height * 0.62, width * 0.18, height * 0.3, { fill: '#ffcf7a' }))
        .join('');

// ---- 赤炉军团

/** Furnaces that never go out, chimneys above them, and iron that runs into its channel. */
function foundry(): string[] {
    const chimneys: [x: number, top: number, width: number][] = [
        [70, 190, 34],
        [150, 120, 40],
        [560, 96, 46],
        [668, 170, 38],
    ];
    const chance = random(14);
    const sparks = Array.from({ length: 90 }, () => {
        // Two draws multiplied crowd the sparks around x 360, at most 210 to either side.
        const [x, y] = [360 + (chance() - 0.5) * 420 * chance(), 470 - chance() * 360];
        return ellipse(x, y, 0.8 + chance() * 1.8, 0.8 + chance() * 1.8, {
            fill: '#ffd08a',
            opacity: 0.4 + chance() / 2,
        });
    });
    // Smoke goes before the chimneys, so that no plume covers a stack: the one from x 70 drifts
    // across the top of the stack at 150. The ground then hides the chimneys' feet, which reach
    // down to 460.
    return [
        ...chimneys.map(([x, top, width]) => smoke(x + width / 2, top, width)),
        ...chimneys.map(([x, top, width]) => chimney(x, top, width)),
        rect(0, HORIZON - 10, WIDTH, HEIGHT - HORIZON + 10, { fill: down('#5a2a1e', '#1f1210') }),
        path('M200 470V300L250 262H300V222H452V262H500L548 300V470z', {
            fill: across('#241413', '#4a2620', '#1d100f'),
        }),
        path('M300 222H452V232H300zM200 300L250 262H500L548 300z', { fill: '#7a3a28', opacity: 0.7 }),
        ...[250, 470].map((x) => rect(x, 330, 24, 40, { fill: down('#ffd27a', '#f0803a') })),
        glow(375, 410, 230, '#ff9a3a', 0.9),
        path('M318 470V396Q375 330 432 396V470z', { fill: down('#fff4c0', '#ffc04a', '#f0602a') }),
        path('M318 470V396Q375 330 432 396V470', { stroke: '#160b0a', width: 12 }),
        path('M345 470H405L470 620H250z', { fill: down('#fff0b0', '#ff9a3a', '#c23a1c') }),
        blur(12, path('M345 470H405L470 620H250z', { fill: '#ff8a3a', opacity: 0.7 })),
        ...sparks,
    ];
}

const chimney = (x: number, top: number, width: number): string =>
    polygon(
        [
            [x + 4, top],
            [x + width - 4, top],
            [x + width + 5, 460],
            [x - 5, 460],
        ],
        { fill: across('#1d0f0e', '#5a2c22', '#160a0a') },
    ) +
    rect(x, top - 4, width, 12, { fill: '#6a3426' }) +
    rect(x, top + 44, width, 7, { fill: '#c9b49a', opacity: 0.5 }) +
    glow(x + width / 2, top - 6, 40, '#ff8a3a', 0.9);

function smoke(x: number, y: number, width: number): string {
    // Seeded by its place, so a chimney that is moved gets other smoke.
    const chance = random(Math.round(x));
    // The square of i bends the plume: it rises 17 a step but drifts 2.4, 9.6, 21.6 and at last
    // 153.6 to the right, plus up to 14 by chance.
    const points = Array.from({ length: 9 }, (_, i): Point => [x + i * i * 2.4 + chance() * 14, y - 10 - i * 17]);
    const puffs = points.map(([px, py], i) =>
        ellipse(px, py, width * (0.45 + i * 0.17), width * (0.36 + i * 0.11), {
            fill: mix('#c2583a', '#2a1615', i / 8),
            opacity: 0.62 - i * 0.045,
        }),
    );
    return blur(5, path(line(points), { stroke: '#5a2a22', width, opacity: 0.3 }), ...puffs);
}
