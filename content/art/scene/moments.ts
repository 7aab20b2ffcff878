/*
 * Composes four full-screen pictures, each from a frame that may differ in width from PHONE. Sky,
 * city, ground and confetti take the width of the frame, while the figures and lights are placed
 * around MIDDLE in PHONE's coordinates and go through inMiddle(). The list given to framed() runs
 * from back to front. Each picture ends with dark(), which has to stay last because it dims what
 * lies beneath the words.
 */
import type { Drawing } from '#tools/ui/drawing';
import { HORIZON, stands } from '../battle/horizon';
import { faint, mix } from '../color';
import { embossed, iconPath } from '../icon';
import { random } from '../random';
import { around, blur, down, ellipse, group, num, path, polygon, rect } from '../svg';
import { type Frame, framed, inMiddle, PHONE } from './frame';
import { gatehouse, longWall } from './gatehouse';
import { guard } from './guards';
import { clouds, haze, moon, searchlight, sky, skyline } from './layers';
import { embers, rays, shine } from './light';
import { dead, standing } from './people';

/* Moments that the game makes much of fill the screen. What they are about is laid over their middle, words over the dark below. */

const MIDDLE = PHONE.width / 2;
/**
 * Both the shade of dark() and the ground of firstCity() end in this colour, so they merge at the
 * bottom.
 */
const NIGHT = '#07090e';

/** Nothing shows below the words. */
export const dark = ({ width }: Frame, from: number): string =>
    rect(0, from, width, PHONE.height - from, { fill: down(faint(NIGHT, 0), [0.3, faint(NIGHT, 0.88)], NIGHT) }) +
    rect(0, 0, width, 340, { fill: down(faint(NIGHT, 0.7), faint(NIGHT, 0)) });

/** A strip that leads to a place in the distance. */
export const way = (
    from: number,
    [near, far]: [near: number, far: number],
    wide: number,
    fill: ReturnType<typeof down>,
) =>
    polygon(
        [
            [MIDDLE - far, from],
            [MIDDLE + far, from],
            [MIDDLE + wide, near],
            [MIDDLE - wide, near],
        ],
        { fill },
    );

/** The gate is open, and the first lamps burn on the way in. */
export function firstCity(frame = PHONE): Drawing {
    const { width } = frame;
    const foot = 930;
    const stone = { color: '#5c524c', edge: '#c9a070' };
    const lamps = [0, 1, 2, 3, 4].flatMap((i) => {
        const near = i / 4;
        // Powers above 1 crowd the far posts together and spread the near ones, as distance does.
        // Halfway, at near 0.5, a post stands 251 from the middle at y 1022 and is 155 high. Far
        // pairs come first, so nearer ones cover them.
        const [x, y, high] = [150 + 250 * near ** 1.3, foot + 20 + 190 * near ** 1.4, 90 + 130 * near];
        return [-1, 1].map((side) => lampPost(MIDDLE + side * x, y, high));
    });
    // The wall comes before the gatehouse that stands in it, and the ground after both, from their
    // foot down. The blurred strip of light lies on the ground, so lamps and people have to follow
    // it.
    return framed(
        frame,
        sky(width, foot - 40, ['#060b18', '#0e1a30', '#1e3450', '#54647a', '#d8905a', '#ffc47a'], 8),
        inMiddle(frame, moon(650, 270, 74), searchlight(80, 820, -14, 640), searchlight(830, 820, 16, 640)),
        clouds(width, 340, 260, '#8090a8', 7),
        skyline({
            width,
            base: foot - 40,
            low: 120,
            high: 360,
            color: '#3a4656',
            lamps: 0.4,
            ruins: 0.2,
            seed: 44,
            house: 80,
        }),
        haze(width, 620, 300, '#ffb870', 0.4),
        longWall(width, foot, 150, stone),
        inMiddle(frame, gatehouse(MIDDLE, foot, stone, 1.16)),
        rect(0, foot, width, PHONE.height - foot, { fill: down('#4a3a30', [0.3, '#241c1a'], NIGHT) }),
        inMiddle(
            frame,
            blur(5, way(foot, [1500, 66], 420, down('#ffe6ac', [0.4, faint('#e0a058', 0.65)], faint('#e0a058', 0)))),
            ...lamps,
            standing('hammer', 372, 1128, 250),
            standing('rifle', 466, 1146, 262),
            standing('tied', 560, 1124, 232),
        ),
        embers(width, [300, 1100], 34, 3),
        dark(frame, 1080),
    );
}

/**
 * y is the foot of the post. Everything scales with the height, including the flat pool of light
 * on the ground, so a distant lamp also shines less far.
 */
function lampPost(x: number, y: number, height: number): string {
    return [
        shine(x, y - height, height * 0.8, '#ffc46a', 0.6),
        ellipse(x, y, height * 0.7, height * 0.13, { fill: around(0.5, 0.5, 0.5, '#ffc46a70', '#ffc46a00') }),
        rect(x - height * 0.015, y - height, height * 0.03, height, { fill: '#14120f' }),
        ellipse(x, y - height, height * 0.07, height * 0.08, { fill: '#fff4d0' }),
    ].join('');
}

/** Somebody opens his eyes, and the dead shrink back from the light. */
export function awakening(frame = PHONE): Drawing {
    const { width } = frame;
    const chance = random(9);
    const light = { x: MIDDLE, y: 690 };
    // Sides are dealt out before the sort, which gives 17 figures to each. Sorting by near paints
    // the distant ones first; place and size are drawn afterwards, in the sorted order. Nobody
    // stands closer to the middle than 230, which keeps the light free.
    const crowd = Array.from({ length: 34 }, (_, i) => ({ side: i % 2 ? 1 : -1, near: chance() }))
        .toSorted((a, b) => a.near - b.near)
        .map(({ side, near }) =>
            dead(light.x + side * (230 + 330 * chance()), 960 + 190 * near, 200 + 190 * near, {
                // They turn away.
                right: side > 0,
                color: mix('#2a1440', '#0a0612', near),
                eyes: '#e08aff',
            }),
        );
    const shards = Array.from({ length: 60 }, () => {
        const [angle, far] = [chance() * 6.3, 240 + chance() * 620];
        const [x, y, size] = [
            light.x + Math.cos(angle) * far,
            light.y + Math.sin(angle) * far,
            10 + far * 0.05 * chance(),
        ];
        // The long tip of a shard points along positive x, so turning it by its own angle from the
        // light makes it fly outwards. An angle of 1.57, straight below the light, becomes 90
        // degrees and the tip points down.
        return group(
            `transform="translate(${num(x)} ${num(y)}) rotate(${num((angle * 180) / Math.PI)})"`,
            polygon(
                [
                    [size * 1.7, 0],
                    [-size * 0.5, -size * 0.45],
                    [-size * 0.2, size * 0.5],
                ],
                { fill: down('#f4e0ff', '#a060e0'), opacity: 0.45 + chance() * 0.45 },
            ),
        );
    });
    // Flattened to 0.24 of their width, so that they seem to lie on the ground beneath the light.
    const rings = [130, 220, 330].map((size) =>
        ellipse(light.x, 1010, size, size * 0.24, { stroke: '#d8a0ff', width: 5, opacity: 0.5 }),
    );
    // The big ellipse ends in the colour of the first rectangle, so its rim does not show on a
    // wide frame. The crowd comes after the light and stands dark against it.
    return framed(
        frame,
        rect(0, 0, width, PHONE.height, { fill: '#0a0614' }),
        inMiddle(
            frame,
            ellipse(light.x, light.y, 1250, 1100, {
                fill: around(
                    0.5,
                    0.5,
                    0.5,
                    '#e8b8ff',
                    [0.22, '#a860e0'],
                    [0.5, '#4a2078'],
                    [0.75, '#1c0e30'],
                    '#0a0614',
                ),
            }),
            rays(light.x, light.y, 26, 1500, '#e8c8ff', 0.2),
        ),
        skyline({ width, base: 930, low: 90, high: 300, color: '#4a2a68', lamps: 0, ruins: 0.8, seed: 13, house: 88 }),
        rect(0, 930, width, 800, { fill: down('#3a1c58', '#0a0614') }),
        inMiddle(frame, shine(light.x, light.y, 520, '#f8e8ff', 0.9), ...rings, ...crowd, ...shards),
        dark(frame, 1000),
    );
}

/** The garrison stands in two rows, and the light falls on whoever walks between them. */
export function parade(frame = PHONE): Drawing {
    const { width } = frame;
    const horizon = 800;
    const kinds = ['smith', 'captain', 'scout', 'captain', 'smith'] as const;
    const rows = kinds.flatMap((kind, i) => {
        // The same kind stands on both sides of a pair. From the farthest to the nearest pair the
        // distance from the middle grows from 116 to 416, the foot from y 900 to 1230 and the size
        // from 180 to 484, so the lane opens towards the viewer.
        const near = i / 4;
        return [-1, 1].map((side) =>
            guard(
                kind,
                MIDDLE + side * (116 + 300 * near ** 1.3),
                900 + 330 * near ** 1.5,
                180 + 304 * near ** 1.4,
                '#ffd27a',
            ),
        );
    });
    const banners = [-1, 1].map((side) => {
        // The pole stands at the left edge of the cloth, which is 88 wide. The two slanted strokes
        // at its end cut a notch 34 deep.
        const x = MIDDLE + side * 300;
        return [
            rect(x - 48, 336, 6, 420, { fill: '#1a1614' }),
            path(`M${x - 42} 350h88v200l-44 -34l-44 34z`, { fill: down('#e0604a', '#a83426') }),
            group(`transform="translate(${x - 24} 396) scale(.1)"`, path(iconPath('round-star'), { fill: '#ffd27a' })),
        ].join('');
    });
    // Dividing by -16 turns the searchlights inwards: the one at -330 leans 20.6 degrees to the
    // right, the one at 150 leans 9.4 to the left. The gold strip is wider than the red one laid
    // over it, so a border of 8 in the distance and 16 up close remains.
    return framed(
        frame,
        sky(width, horizon, ['#0a1020', '#1a2440', '#4a4460', '#b8704a', '#ffc878'], 3),
        inMiddle(
            frame,
            ...[-330, -150, 150, 330].map((x) => searchlight(MIDDLE + x, horizon, x / -16, 760, '#fff0cc')),
        ),
        skyline({
            width,
            base: horizon - 20,
            low: 130,
            high: 400,
            color: '#5a4a50',
            lamps: 0.4,
            ruins: 0,
            seed: 12,
            house: 76,
        }),
        haze(width, 480, 330, '#ffc070', 0.45),
        rect(0, horizon, width, PHONE.height - horizon, { fill: down('#5c4636', '#1a1412') }),
        inMiddle(
            frame,
            way(horizon, [1560, 58], 356, down('#f0c060', '#a87830')),
            way(horizon, [1560, 50], 340, down('#e8604a', '#c03a2c', '#7a2018')),
            shine(MIDDLE, 585, 420, '#ffc45a', 0.9),
            rays(MIDDLE, 585, 22, 620, '#ffe2a0', 0.2),
            ...banners,
            ...rows,
        ),
        embers(width, [300, 1150], 30, 5),
        dark(frame, 1060),
    );
}

/** The last one in the ring, the cup, and a city that shouts. */
export function champion(frame = PHONE): Drawing {
    const { width } = frame;
    const chance = random(7);
    const colors = ['#ffd76e', '#f0705c', '#6fd3e8', '#c08cf0', '#fff0d0'];
    // One piece for each 6 of width, so a wide frame is as full as a narrow one.
    const confetti = Array.from({ length: Math.round(width / 6) }, (_, i) =>
        group(
            `transform="translate(${num(chance() * width)} ${num(chance() * 1050)}) rotate(${num(chance() * 180)})"`,
            rect(0, 0, 6 + 10 * chance(), 4 + 6 * chance(), { fill: colors[i % colors.length]!, opacity: 0.9 }),
        ),
    );
    const [scale, foot] = [1.7, 900];
    // The stands are scaled around the origin, so they are asked for at width / 1.7 to fill the
    // frame again, and shifted until their foot meets the ground at 900. Were HORIZON.foot 300,
    // the shift would be 900 - 510 = 390. The confetti comes after the guard and the cup, so it
    // falls in front of them.
    return framed(
        frame,
        rect(0, 0, width, PHONE.height, { fill: '#0a0814' }),
        group(
            `transform="translate(0 ${foot - HORIZON.foot * scale}) scale(${scale})"`,
            stands(width / scale, [-210, 210]),
        ),
        rect(0, foot, width, PHONE.height - foot, { fill: down('#b8844e', [0.3, '#5c3c2a'], '#1a1214') }),
        inMiddle(
            frame,
            ellipse(MIDDLE, 1040, 400, 110, { stroke: '#fff0c8', width: 8, opacity: 0.5 }),
            shine(MIDDLE, 560, 460, '#ffd27a', 0.9),
            rays(MIDDLE, 560, 24, 760, '#ffe2a0', 0.22),
            group(
                `transform="translate(${MIDDLE - 154} 400) scale(.6)"`,
                embossed(iconPath('trophy-cup'), '#fff6c8', '#d8902a'),
            ),
            guard('captain', MIDDLE, 1080, 330, '#ffe2a0'),
        ),
        ...confetti,
        dark(frame, 1060),
    );
}
