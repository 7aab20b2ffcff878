/*
 * Composes tall pictures that all share one foreground: three guards on a roof, looking at a view.
 * Each exported function describes its view as colours, a share of lit windows and optional
 * strings of SVG, and one shared function stacks these in a fixed order from the sky down to the
 * roof. Scenes are written in the coordinates of the phone frame around a common middle and ground
 * line; for wider frames they are shifted as a whole, while sky, houses, ground and roof stretch
 * to the full width.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { iconPath } from '../icon';
import { random } from '../random';
import { across, around, blur, down, ellipse, group, line, path, type Point, polygon, rect } from '../svg';
import { flame } from './fire';
import { type Frame, framed, inMiddle, PHONE } from './frame';
import { gatehouse, longWall } from './gatehouse';
import { guard } from './guards';
import { clouds, haze, moon, sky, skyline } from './layers';
import { embers, rays, shine } from './light';
import { dark } from './moments';
import { standing } from './people';

/* How the chapters end: those who keep watch look down from their roof on what the chapter was about. */

/** The middle of what they look at, and where it stands. */
const [X, GROUND] = [470, 1010];
/**
 * The roof's upper edge, in the uncropped height of 1700. Light that spreads over the ground in
 * the scenes ends here too, so moving the roof moves both.
 */
const ROOF = 1090;

/**
 * Optional parts fall back to an empty string and simply vanish from the picture. The sky is a
 * readonly list because the dawns are declared as constants and could not be passed as a mutable
 * array.
 */
interface View {
    /** From above to the horizon. */
    sky: readonly string[];
    houses: string;
    /** How many windows are lit. */
    lamps: number;
    /** Over the houses: a sun or a moon. */
    above?: string;
    /** The ground before the houses; without any they reach down to the roof. */
    ground?: string;
    /** What stands there, in a phone's places. */
    scene?: string;
    /**
     * One colour ties the picture together: it tints the clouds and the haze, draws the edge of
     * the roof and outlines the guards.
     */
    light: string;
    /**
     * A function instead of a string, because a wall spans the whole picture and has to know its
     * width. It is placed outside the shifted middle, unlike the scene.
     */
    wall?: (frame: Frame) => string;
}

function fromRoof(frame: Frame, view: View): Drawing {
    const { width } = frame;
    const { houses, lamps, light, ground } = view;
    // Without ground the houses must fill the space down to the roof, so the horizon drops from
    // 880 to 1090 and a third, nearest row of houses is added below.
    const horizon = ground ? 880 : ROOF;
    // The last two numbers vary a row: its factor for the lit windows and its own seed. With lamps
    // at 0.3 the three rows get 0.15, 0.3 and 0.39, so nearer houses show more light.
    const row = (base: number, low: number, high: number, color: string, more: number, seed: number): string =>
        skyline({ width, base, low, high, color, lamps: lamps * more, ruins: 0.12, seed, house: 78 });
    // The order is the depth: the ground covers the foot of the wall, the scene stands on the
    // ground, the roof cuts off whatever hangs below 1090, and the guards stand over the roof. The
    // roof is filled down to 1700, which is enough for every frame declared beside the phone's,
    // since the window frame ends at 250 + 1334 = 1584. In that frame, 2400 wide, the middle moves
    // right by (2400 - 900) / 2 = 750.
    return framed(
        frame,
        sky(width, horizon, view.sky, 6),
        inMiddle(frame, view.above ?? ''),
        clouds(width, 330, 240, light, 12),
        row(horizon - 60, 180, 440, lit(houses, 0.25), 0.5, 21),
        haze(width, 420, horizon - 420, light, 0.35),
        row(horizon - 30, 120, 300, houses, 1, 34),
        ground ? '' : row(horizon, 60, 190, lit(houses, -0.4), 1.3, 52),
        view.wall?.(frame) ?? '',
        ground ? rect(0, horizon, width, ROOF - horizon, { fill: down(ground, lit(ground, -0.5)) }) : '',
        inMiddle(frame, view.scene ?? ''),
        rect(0, ROOF, width, PHONE.height - ROOF, { fill: down('#2c2a30', '#0c0d12') }),
        rect(0, ROOF - 3, width, 5, { fill: light }),
        inMiddle(
            frame,
            guard('scout', 122, ROOF + 36, 316, light),
            guard('captain', 250, ROOF + 42, 352, light),
            guard('smith', 752, ROOF + 38, 340, light),
        ),
        embers(width, [420, 1080], 16, 4),
        dark(frame, ROOF + 30),
    );
}

/** People side by side; `dx` counts from the middle of the scene. */
const people = (
    y: number,
    rim: string,
    ...all: [kind: Parameters<typeof standing>[0], dx: number, height: number][]
): string => all.map(([kind, dx, height]) => standing(kind, X + dx, y, height, rim)).join('');

/**
 * Shared by the locked institute, the open gate and the forge; a change here recolours all three.
 */
const NIGHT = ['#070b16', '#101c30', '#24384e', '#5a5a64', '#b0744a'];

/** The sun over a city that lives, in the light of three mornings. */
const DAWNS = [
    { sky: ['#24385a', '#6a6c98', '#e08a78', '#ffc070', '#fff0b8'], houses: '#8a6068', light: '#ffd89a' },
    { sky: ['#0e2430', '#1e4a58', '#4a8a88', '#c8c890', '#fff0c0'], houses: '#4a7878', light: '#f0f0b8' },
    { sky: ['#2a1a38', '#5a3058', '#b04a5a', '#f08a4a', '#ffd890'], houses: '#7a3c50', light: '#ffc890' },
] as const;

export function morning(which: 0 | 1 | 2, frame = PHONE): Drawing {
    const dawn = DAWNS[which];
    // The sun is painted before the houses, so roofs that reach up to it cover its lower part. The
    // disc comes last of the three, over its own rays and glow.
    const above = [
        rays(510, 640, 24, 1300, '#fff0c0', 0.16),
        shine(510, 640, 420, '#fff0b8', 0.8),
        ellipse(510, 640, 120, 120, { fill: '#fff6d0' }),
    ].join('');
    // No ground is given, which is what brings the houses down to the roof here.
    return fromRoof(frame, { ...dawn, lamps: 0.3, above });
}

/** A house of stone with a door: locked, or open at last. */
export function institute(isOpen: boolean, frame = PHONE): Drawing {
    const wall = isOpen ? '#a89088' : '#4a5664';
    // The glow goes under the pane, so it only shows around it. The bars cross at half the pane's
    // width of 48 and take a darker shade of the wall.
    const window = (x: number, y: number, isLit: boolean): string =>
        (isLit ? shine(x + 24, y + 30, 90, '#ffcf7a', 0.7) : '') +
        rect(x, y, 48, 62, { fill: isLit ? down('#fff2c0', '#ffc45a') : '#1a2430', round: 3 }) +
        path(`M${x + 24} ${y}v62M${x} ${y + 30}h48`, { stroke: lit(wall, -0.5), width: 4 });
    // Four windows at steps of 82 run from 324 to 618, evenly about the middle at 470. When
    // locked, only the third is lit. When open, light spreads from the door's width of 104 to 260
    // at the roof, and the figure is painted over it; otherwise the door gets panels, a bar and a
    // lock, in that order, so the lock lies on top.
    const scene = [
        rect(X - 170, 640, 340, GROUND - 640, { fill: across(lit(wall, 0.12), wall, lit(wall, -0.3)) }),
        rect(X - 184, 622, 368, 22, { fill: lit(wall, 0.2) }),
        ...[0, 1, 2, 3].map((i) => window(X - 146 + i * 82, 680, isOpen || i === 2)),
        rect(X - 74, 786, 148, GROUND - 786, { fill: lit(wall, 0.18) }),
        group(`transform="translate(${X - 20} 786) scale(.08)"`, path(iconPath('hospital-cross'), { fill: '#d8503c' })),
        shine(X, 910, isOpen ? 230 : 110, '#ffd08a', isOpen ? 0.9 : 0.35),
        rect(X - 52, 834, 104, GROUND - 834, {
            fill: isOpen ? down('#fffae0', '#ffd27a') : down('#5a3c2c', '#3a241a'),
        }),
        isOpen
            ? polygon(
                  [
                      [X - 52, GROUND],
                      [X + 52, GROUND],
                      [X + 130, ROOF],
                      [X - 130, ROOF],
                  ],
                  { fill: down(faint('#ffe09a', 0.9), faint('#ffe09a', 0.2)) },
              ) + standing('tied', X, GROUND + 26, 150, '#ffe8b0')
            : path(`M${X} 834V${GROUND}M${X - 44} 850h36v56h-36zM${X + 8} 850h36v56h-36z`, {
                  stroke: '#24160e',
                  width: 4,
              }) +
              rect(X - 60, 916, 120, 14, { fill: '#8d99a4', round: 3 }) +
              ellipse(X, 928, 13, 15, { fill: '#e0a83a', stroke: '#4a3008', width: 3 }),
    ].join('');
    // The sky's colours are renamed on the way out, because the plain name already belongs to the
    // imported function. The open house borrows the first dawn, so changing that dawn changes this
    // picture as well.
    const { sky: colors, houses, light } = isOpen ? DAWNS[0] : { sky: NIGHT, houses: '#2c3a4a', light: '#e0a868' };
    return fromRoof(frame, {
        sky: colors,
        houses,
        light,
        lamps: isOpen ? 0.1 : 0.06,
        above: isOpen ? shine(640, 560, 420, '#fff0b8', 0.7) : moon(690, 330, 60),
        ground: isOpen ? '#8a6a58' : '#2c343e',
        scene,
    });
}

/** Somebody has knocked, and the gate stands open at night. */
export function openGate(frame = PHONE): Drawing {
    // Wall and gatehouse take the same stone, so that they look like one building.
    const stone = { color: '#565058', edge: '#d0a070' };
    // The light on the ground starts 52 to either side of the middle, just inside the arch, whose
    // half width is 58 * 0.92 = 53.4 at this scale. It has to change along with the scale. The
    // people come after it and so stand in the light.
    return fromRoof(frame, {
        sky: NIGHT,
        houses: '#2c3848',
        light: '#ffc078',
        lamps: 0.35,
        above: moon(700, 300, 56),
        ground: '#3a3230',
        wall: (at) => longWall(at.width, GROUND - 30, 120, stone),
        scene: [
            gatehouse(X, GROUND - 30, stone, 0.92),
            blur(
                4,
                polygon(
                    [
                        [X - 52, GROUND - 30],
                        [X + 52, GROUND - 30],
                        [X + 170, ROOF],
                        [X - 170, ROOF],
                    ],
                    { fill: down('#ffe2a0', faint('#e8a050', 0.35)) },
                ),
            ),
            people(
                GROUND + 26,
                '#ffd08a',
                ['rifle', -64, 150],
                ['tied', -8, 136],
                ['waving', 40, 92],
                ['cheering', 78, 78],
            ),
        ].join(''),
    });
}

/** One lamp in a dark street, and everybody has come to look at it. */
export function firstLamp(frame = PHONE): Drawing {
    // With 0.015 the back row gets only 0.0075 and the front one 0.015, so the lamp is nearly
    // alone. Its pool of light is painted before the post and the people, and the gap between -92
    // and 70 in their places keeps the post in sight.
    return fromRoof(frame, {
        sky: ['#05080f', '#0b1424', '#16263a', '#2c3a4c', '#4a4a54'],
        houses: '#1e2a38',
        light: '#d8a060',
        lamps: 0.015,
        ground: '#262a30',
        scene: [
            shine(X, 690, 430, '#ffc46a', 0.75),
            ellipse(X, GROUND, 330, 64, { fill: around(0.5, 0.5, 0.5, '#ffd08ac0', [0.5, '#ffb85a60'], '#ffb85a00') }),
            rect(X - 6, 690, 12, GROUND - 690, { fill: across('#3a342e', '#14110f') }),
            path(`M${X - 40} 678L${X - 26} 634H${X + 26}L${X + 40} 678z`, { fill: '#1c1815' }),
            path(`M${X - 34} 680H${X + 34}L${X + 22} 722H${X - 22}z`, { fill: down('#fffbe0', '#ffd27a') }),
            people(
                GROUND + 30,
                '#ffd08a',
                ['tied', -150, 128],
                ['hammer', -92, 150],
                ['rifle', 70, 148],
                ['waving', 128, 100],
                ['tied', 170, 126],
            ),
        ].join(''),
    });
}

/** A stall with steam over its pots, and a queue. */
export function noodles(frame = PHONE): Drawing {
    const chance = random(5);
    // Eight stripes of 42 make 336, exactly the distance between the outer sides of the two posts,
    // from -168 to 168 about the middle.
    const stripes = Array.from({ length: 8 }, (_, i) => {
        const x = X - 168 + i * 42;
        // The lower end is 46 wide and hangs in a curve, 4 beyond the stripe's top. The next
        // stripe is painted over that overlap, so no gap opens between them.
        return path(`M${x} 770h42l4 62q-23 22 -46 0z`, { fill: i % 2 ? '#f0dcb0' : '#c8442e' });
    });
    // Each puff is faint, at 0.14; where several overlap they add up to denser steam.
    const steam = Array.from({ length: 12 }, () =>
        ellipse(X - 60 + chance() * 120, 560 + chance() * 190, 26 + chance() * 40, 20 + chance() * 26, {
            fill: '#fff4e0',
            opacity: 0.14,
        }),
    );
    // The steam comes before the stall and so rises from behind the awning. The pots end at 928
    // and the counter's board starts at 918, so painted later it hides their bottoms. The people
    // leave the middle free for the sign.
    return fromRoof(frame, {
        sky: ['#101430', '#2c2850', '#6a4468', '#c8705a', '#ffb870'],
        houses: '#4a3a50',
        light: '#ffc078',
        lamps: 0.35,
        ground: '#4a3634',
        scene: [
            shine(X, 880, 360, '#ffb85a', 0.85),
            blur(12, ...steam),
            rect(X - 160, 826, 320, GROUND - 826, { fill: down('#ffe0a0', '#ffb45a') }),
            rect(X - 168, 790, 12, GROUND - 790, { fill: '#3a241a' }),
            rect(X + 156, 790, 12, GROUND - 790, { fill: '#3a241a' }),
            ...[-70, 10].map((dx) => path(`M${X + dx} 894h66l-7 34h-52z`, { fill: '#3c3a40' })),
            rect(X - 176, 926, 352, GROUND - 926, { fill: down('#8a5a3a', '#4a2c1e') }),
            rect(X - 182, 918, 364, 14, { fill: '#b8825a' }),
            ...stripes,
            group(`transform="translate(${X - 44} 934) scale(.17)"`, path(iconPath('noodles'), { fill: '#ffe0a0' })),
            ...[-190, 190].map(
                (dx) =>
                    shine(X + dx, 850, 70, '#ff6a3a', 0.7) +
                    ellipse(X + dx, 850, 20, 25, { fill: down('#ff8a5a', '#c8342a') }),
            ),
            people(
                GROUND + 34,
                '#ffd08a',
                ['hammer', -176, 150],
                ['tied', -112, 132],
                ['rifle', 106, 150],
                ['waving', 168, 112],
            ),
        ].join(''),
    });
}

/** Fires of a camp beyond the wall, and ladders that grow longer. */
export function ladders(frame = PHONE): Drawing {
    const stone = { color: '#444a56', edge: '#c08a58' };
    // Drawn upright with its foot at the origin, then turned and only after that moved, so it
    // leans about its foot and the point given stays put. A positive lean tips it to the right.
    // The nine rungs sit at heights 12 to 204, below the rails' end at 226.
    const ladder = ([x, y]: Point, lean: number): string => {
        const rungs = Array.from({ length: 9 }, (_, i) => `M-14 ${-24 * i - 12}h28`).join('');
        return group(
            `transform="translate(${x} ${y}) rotate(${lean})"`,
            path(`M-14 0V-226M14 0V-226${rungs}`, { stroke: '#1a1210', width: 7 }),
            path('M-14 0V-226', { stroke: '#e0a060', width: 2 }),
        );
    };
    const tents = [-210, -120, 130, 220].map((dx, i) => {
        const [x, y] = [X + dx, 930 + (i % 2) * 14];
        return path(`M${x - 44} ${y}L${x} ${y - 62}L${x + 44} ${y}z`, { fill: down('#7a5a44', '#2a201c') });
    });
    // The wall is appended last, with its top at 1090 - 62 = 1028, and so hides the feet of the
    // ladders at 1056 and 1060. The fires get no seed, so each takes one from its place: moving a
    // fire also changes the shape of its flames.
    return fromRoof(frame, {
        sky: ['#0a0a14', '#1c1628', '#40283a', '#8a4434', '#e8803a'],
        houses: '#3a2c34',
        light: '#ff9a4a',
        lamps: 0.02,
        ground: '#3a2a26',
        scene:
            [
                ...tents,
                ...(
                    [
                        [-165, 940, 34],
                        [-20, 930, 44],
                        [176, 946, 36],
                    ] as const
                ).map(([dx, y, size]) => flame(X + dx, y, size)),
                people(966, '#ff9a4a', ['hammer', -84, 104], ['rifle', 52, 110], ['tied', 92, 96]),
                ladder([X - 70, 1056], 7),
                ladder([X + 20, 1060], -5),
                ladder([X + 120, 1056], 8),
            ].join('') + longWall(PHONE.width, ROOF, 62, stone),
    });
}

/** A furnace at the foot of the wall, and iron on the anvil. */
export function forge(frame = PHONE): Drawing {
    const chance = random(3);
    const sparks = Array.from({ length: 40 }, () => {
        // The y axis points down, so angles from 0 to -π throw the sparks only sideways and
        // upwards. The distance keeps them at least 30 from the point that is struck.
        const [angle, far] = [-Math.PI * chance(), 30 + chance() * 130];
        const from: Point = [X + 96 + Math.cos(angle) * far, 908 + Math.sin(angle) * far];
        // Each spark is a dash of 12 along its own direction of flight. One straight up at
        // distance 50 runs from 858 to 846.
        return path(line([from, [from[0] + Math.cos(angle) * 12, from[1] + Math.sin(angle) * 12]]), {
            stroke: '#ffd27a',
            width: 3,
            opacity: 0.4 + chance() * 0.6,
        });
    });
    return fromRoof(frame, {
        sky: NIGHT,
        houses: '#2c3444',
        light: '#ff9a4a',
        lamps: 0.3,
        ground: '#3a2c28',
        // The foot at 890 lies ten below the horizon of 880, so the ground, painted later, covers
        // the joint.
        wall: (at) => longWall(at.width, 890, 150, { color: '#4a4650', edge: '#c08a58' }),
        scene: [
            shine(X - 70, 900, 400, '#ff8a34', 0.8),
            rect(X - 40, 520, 60, 260, { fill: across('#7a5a4c', '#3a2a26') }),
            path(
                `M${X - 170} ${GROUND}V830Q${X - 150} 760 ${X - 40} 752H${X + 20}Q${X + 40} 800 ${X + 40} ${GROUND}z`,
                {
                    fill: across('#8a6452', '#4a342c'),
                },
            ),
            path(`M${X - 120} ${GROUND}V900Q${X - 60} 830 ${X} 900V${GROUND}z`, {
                fill: down('#fff2c0', '#ffb045', '#ff6a2a'),
            }),
            flame(X - 60, GROUND - 4, 52),
            path(`M${X + 50} 920h96q-8 22 -34 24v30h26v36h-80v-36h24v-30q-26 -4 -32 -24z`, {
                fill: down('#7a828c', '#2a2e34'),
            }),
            rect(X + 62, 908, 92, 12, { fill: across('#ffb045', '#fff2c0', '#ff6a2a') }),
            shine(X + 108, 912, 70, '#ffd27a', 0.9),
            ...sparks,
            standing('hammer', X + 196, GROUND + 26, 196, '#ffb060'),
        ].join(''),
    });
}
