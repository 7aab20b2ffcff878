/*
 * Paints the large night and wasteland scenes, and a strip of the dead without any background. A
 * scene is a list of SVG strings from back to front: sky, moon and clouds, rows of houses with
 * haze between them, then ground, figures and a dark fade at the edges. What spans the picture
 * takes the frame's width; what has a fixed place is given in `PHONE` coordinates and wrapped in
 * `inMiddle`, except in the scene that is always drawn at `PHONE` size. Random details start from
 * fixed numbers, so adding or reordering calls of `chance` shifts the details after them.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { random } from '../random';
import type { PersonName } from '../portrait/people';
import { portrait } from '../portrait/portrait';
import { across, around, down, ellipse, group, path, rect } from '../svg';
import { type Frame, framed, inMiddle, PHONE } from './frame';
import { clouds, deadTree, haze, moon, rubble, searchlight, sky, skyline } from './layers';
import { guard } from './guards';
import { dead, standing } from './people';

/** The way home at night: the lit city behind its wall, and three who look at it from the road. */
export function nightRoad(frame: Frame = PHONE): Drawing {
    const { width } = frame;
    const horizon = 1010;
    // Three rows of houses share one base and become lower, darker and more lit towards the
    // viewer, so the farther roofs stay visible above the nearer ones. `wall` must come before
    // `road`: its stones, towers and gate reach 10 below the horizon, and the opaque ground hides
    // that part.
    return framed(
        frame,
        sky(width, horizon, ['#0a1220', '#16263a', '#34465a', '#8a6a52', '#d98f4a'], 4),
        inMiddle(frame, moon(610, 440, 92)),
        clouds(width, 330, 330, '#0e1824', 5),
        skyline({
            width,
            base: horizon,
            low: 160,
            high: 470,
            color: '#4c5564',
            lamps: 0.05,
            ruins: 0.55,
            seed: 21,
            house: 92,
        }),
        haze(width, 640, 370, '#c98a55', 0.5),
        inMiddle(frame, searchlight(250, 930, -17, 760), searchlight(660, 930, 12, 700)),
        skyline({
            width,
            base: horizon,
            low: 130,
            high: 400,
            color: '#2c3644',
            lamps: 0.34,
            ruins: 0.16,
            seed: 33,
            house: 76,
        }),
        haze(width, 780, 230, '#e09a52', 0.42),
        skyline({
            width,
            base: horizon,
            low: 70,
            high: 210,
            color: '#1a222d',
            lamps: 0.42,
            ruins: 0.1,
            seed: 47,
            house: 58,
        }),
        wall(horizon, frame),
        road(horizon, frame),
        inMiddle(
            frame,
            deadTree(96, 1290, 330, '#0a0d11', 3),
            deadTree(852, 1240, 270, '#0a0d11', 8),
            standing('tied', 388, 1216, 128),
            standing('hammer', 516, 1218, 142),
            standing('rifle', 450, 1234, 146),
        ),
        rubble(width, 1450, 260, 44, '#0b0e12', 6),
        rect(0, 1320, width, 380, { fill: down('#05070a00', '#05070ae0') }),
        rect(0, 0, width, 260, { fill: down('#05080ec0', '#05080e00') }),
    );
}

/** Sparks that the wind carries from the fires of the city. */
function embers(from: number, to: number): string {
    const chance = random(58);
    return Array.from({ length: 70 }, () => {
        // Multiplying two random numbers favours small sparks: sizes run from 1 to 4.4, but two
        // halves give only 1.85. The glow drawn from it has three times that radius. The spread is
        // over `PHONE.width`, so this does not fill a wider frame.
        const [x, y, size] = [chance() * PHONE.width, from + chance() * (to - from), 1 + chance() * chance() * 3.4];
        return ellipse(x, y, size * 3, size * 3, {
            fill: around(0.5, 0.5, 0.5, '#ffe2a0', [0.25, '#ff9a3ab0'], '#ff7a1a00'),
            opacity: 0.5 + chance() * 0.5,
        });
    }).join('');
}

function wall(y: number, frame: Frame): string {
    // The row starts at -30, so rounding up alone can leave a gap at the right. A width of 888
    // needs 12 segments by division, which would end at 856; the thirteenth reaches 930.
    const segments = Array.from({ length: Math.ceil(frame.width / 74) + 1 }, (_, i) => {
        const x = i * 74 - 30;
        return (
            rect(x, y - 64, 72, 74, { fill: down('#39424c', '#1b2127') }) +
            rect(x, y - 64, 72, 3, { fill: '#8a7a62' }) +
            rect(x + 8, y - 50, 56, 3, { fill: '#12171c' }) +
            rect(x + 2, y - 74, 12, 12, { fill: '#2b333c' }) +
            rect(x + 38, y - 74, 12, 12, { fill: '#2b333c' })
        );
    });
    // Each tower is centred on its x. The last ellipse is the light around its window, painted
    // after the stone so that it falls on it.
    const towers = [150, 360, 540, 750].map(
        (x) =>
            rect(x - 26, y - 128, 52, 138, { fill: across('#3f4954', '#1d242b') }) +
            rect(x - 32, y - 138, 64, 14, { fill: '#4a545f' }) +
            rect(x - 16, y - 116, 32, 12, { fill: '#ffcf7a' }) +
            ellipse(x, y - 110, 56, 34, { fill: around(0.5, 0.5, 0.5, '#ffb04a90', '#ffb04a00') }),
    );
    const gate =
        rect(388, y - 96, 124, 106, { fill: '#161b20' }) +
        rect(398, y - 84, 104, 94, { fill: down('#ffe2a0', '#ff9a3a') }) +
        path(`M398 ${y - 84}h104M432 ${y - 84}v94M468 ${y - 84}v94`, { stroke: '#2a1c10', width: 5 });
    const glow = around(0.5, 0.5, 0.5, '#ffb45ac0', [0.4, '#ffa84a60'], '#ffa84a00');
    // The segments repeat across the whole frame, while towers, gate and glow keep their places
    // around x 450. The glow comes last so that it lights the wall as well.
    return segments.join('') + inMiddle(frame, ...towers, gate, ellipse(450, y - 34, 300, 170, { fill: glow }));
}

function road(y: number, frame: Frame): string {
    const { width } = frame;
    const chance = random(12);
    const ground = rect(0, y, width, PHONE.height - y, { fill: down('#3b3129', '#1a1a1c', '#0c0e11') });
    // Narrows from 820 at the bottom to 92 at the horizon, which fits within the 104 wide opening
    // of the gate, centred on the same x 450.
    const lane = path(`M404 ${y}H496L860 ${PHONE.height}H40z`, {
        fill: down('#d98a3f', '#5c4431', '#22211f', '#0e1013'),
    });
    // Each share sets place, size and opacity together, so marks grow and fade towards the viewer.
    // At 0.3 a mark starts 207 below the horizon, is 33 long and has an opacity of 0.32. Its lower
    // end is wider than its upper one, 0.3 against 0.16 of the length, to follow the perspective.
    const marks = [0.04, 0.1, 0.18, 0.3, 0.48].map((share) => {
        const [top, size] = [y + share * 690, 6 + share * 90];
        return path(`M${450 - size * 0.08} ${top}h${size * 0.16}l${size * 0.07} ${size}h${-size * 0.3}z`, {
            fill: '#e8c48a',
            opacity: 0.5 - share * 0.6,
        });
    });
    // A fractional length is cut off by `Array.from`: a width of 910 gives 60 stones. `far` grows
    // towards the viewer, and its square crowds the stones near the horizon: 0.5 lands 117 below
    // it with radii of 11 and 4.5.
    const stones = Array.from({ length: width / 15 }, () => {
        const far = chance();
        return ellipse(chance() * width, y + 12 + far * far * 420, 3 + far * 16, 1.5 + far * 6, {
            fill: '#0e1114',
            opacity: 0.7,
        });
    });
    const wrecks = [wreck(196, y + 120, 1.25, '#3a2a24'), wreck(640, y + 82, -0.9, '#232b33')];
    return ground + inMiddle(frame, lane, ...marks) + stones.join('') + inMiddle(frame, ...wrecks);
}

function wreck(x: number, y: number, scale: number, color: string): string {
    // The sign of `scale` chooses the direction: -0.9 becomes scale(-0.9 0.9), which mirrors the
    // wreck about `x`. Without the absolute value for the vertical part it would also stand on its
    // roof. The origin lies between the wheels, at the height of their centres.
    return group(
        `transform="translate(${x} ${y}) scale(${scale} ${Math.abs(scale)})"`,
        ellipse(0, 4, 74, 9, { fill: '#05070a', opacity: 0.7 }),
        path('M-66 0V-20Q-64 -28 -50 -29L-34 -32Q-24 -50 -14 -50H18Q28 -50 38 -32L60 -27Q68 -24 68 -16V0z', {
            fill: down(lit(color, 0.22), color, '#0d0f12'),
        }),
        path('M-26 -33L-14 -45H0V-33zM6 -33V-45H18L28 -33z', { fill: '#07090c' }),
        ellipse(-40, 0, 12, 12, { fill: '#07090c' }),
        ellipse(42, 0, 12, 12, { fill: '#07090c' }),
        path('M-66 -20L-50 -29L-34 -32', { stroke: '#e09a52', width: 2, opacity: 0.6 }),
    );
}

/** Three heroes before their city: what a player sees first. */
export function heroesAtNight(): Drawing {
    const { width } = PHONE;
    const horizon = 1090;
    // Shifting by 300 times the scale puts the portrait's own x 300 on `x` at any size: the boxer
    // at 450 and 1.02 starts at 144. `y` is where the portrait's top begins, not its feet.
    const hero = (name: PersonName, x: number, y: number, scale: number): string =>
        group(`transform="translate(${x - 300 * scale} ${y}) scale(${scale})"`, portrait(name).body);
    // Sparks come before the heroes and so fly behind them. The boxer is drawn last of the three
    // and stands in front where they overlap; the dark fade from 1210 down then covers the lower
    // part of the portraits.
    return framed(
        PHONE,
        sky(width, horizon, ['#0a1220', '#16263a', '#34465a', '#8a6a52', '#d98f4a'], 4),
        moon(610, 470, 118),
        clouds(width, 400, 330, '#0e1824', 5),
        skyline({
            width,
            base: horizon,
            low: 200,
            high: 520,
            color: '#4c5564',
            lamps: 0.06,
            ruins: 0.5,
            seed: 21,
            house: 92,
        }),
        haze(width, 680, 410, '#c98a55', 0.5),
        searchlight(150, 1000, -16, 800),
        searchlight(750, 1000, 15, 800),
        skyline({
            width,
            base: horizon,
            low: 130,
            high: 380,
            color: '#2c3644',
            lamps: 0.36,
            ruins: 0.12,
            seed: 33,
            house: 76,
        }),
        haze(width, 800, 290, '#e09a52', 0.55),
        rect(0, horizon, width, PHONE.height - horizon, { fill: down('#a86f3f', '#2a211c', '#0b0d10') }),
        embers(480, 1300),
        hero('hunter', 236, 690, 0.86),
        hero('valkyrie', 662, 700, 0.84),
        hero('boxer', 450, 690, 1.02),
        rect(0, 1210, width, 490, { fill: down('#07090c00', [0.34, '#07090cf0'], '#07090c') }),
        rect(0, 0, width, 320, { fill: down('#05080ed0', '#05080e00') }),
    );
}

/** The city from one of its roofs at night, or in the night in which its lights went out. */
export function nightCity(isLit = true, frame: Frame = PHONE): Drawing {
    const { width } = frame;
    const horizon = 1210;
    // In the dark city all three rows get a share of 0. The searchlight and the warm haze become
    // empty strings there, which add nothing and leave the order of the other layers alone.
    const lamps = (share: number): number => (isLit ? share : 0);
    // Here nearer rows also stand lower, 60 and 180 below the horizon, as they are seen from
    // above. The roof's edge and railing cover what reaches below them. Posts stand 50 apart and
    // end at multiples of 50, so at a width of 900 the extra one closes the right edge. The
    // captain is drawn after the railing and stands before it.
    return framed(
        frame,
        sky(width, horizon, ['#0b1424', '#1b2c42', '#3c5268', '#76706a'], 7),
        rect(0, horizon, width, 240, { fill: '#1a222c' }),
        inMiddle(frame, moon(250, 372, 70, '#dfe6ee')),
        clouds(width, 260, 380, '#111c2a', 15),
        skyline({
            width,
            base: horizon,
            low: 260,
            high: 640,
            color: '#4a5a6c',
            lamps: lamps(0.12),
            ruins: 0.3,
            seed: 61,
            house: 104,
        }),
        haze(width, 730, 480, '#8a97a0', 0.42),
        isLit ? inMiddle(frame, searchlight(690, 1110, 16, 800)) : '',
        skyline({
            width,
            base: horizon + 60,
            low: 240,
            high: 560,
            color: '#2b3848',
            lamps: lamps(0.4),
            ruins: 0.05,
            seed: 73,
            house: 92,
        }),
        isLit ? haze(width, 950, 340, '#c98f5a', 0.34) : '',
        skyline({
            width,
            base: horizon + 180,
            low: 150,
            high: 360,
            color: '#182029',
            lamps: lamps(0.46),
            ruins: 0,
            seed: 88,
            house: 130,
        }),
        rect(0, 1400, width, 300, { fill: down('#12171c', '#07090c') }),
        rect(0, 1392, width, 10, { fill: '#5a5348' }),
        Array.from({ length: width / 50 + 1 }, (_, i) => rect(i * 50 - 4, 1344, 4, 50, { fill: '#20262c' })).join(''),
        rect(0, 1342, width, 4, { fill: '#7a6a52' }),
        inMiddle(frame, guard('captain', 640, 1420, 300, '#9fc0d8')),
        rect(0, 1360, width, 340, { fill: down('#05070a00', '#05070ad0') }),
    );
}

/** Beyond the wall: dust, wrecks and the dead. */
export function wasteland(frame: Frame = PHONE): Drawing {
    const { width } = frame;
    const horizon = 960;
    const chance = random(31);
    const count = Math.round(width / 26);
    // `near` rises from 0 to 1 with the index, so the dead are painted from far to near and closer
    // ones cover those behind. The frame has to be wide enough for at least two of them, because a
    // count of 1 would divide 0 by 0.
    const horde = Array.from({ length: count }, (_, i) => {
        const near = i / (count - 1);
        // The square keeps many of them small and close to the horizon: halfway, at 0.5, one
        // stands 101 below it and is 97.5 high, while the last stands 326 below and is 240 high.
        // The colours darken in thirds, and `Math.min` catches the last figure, whose index would
        // be 3.
        return dead(chance() * width, horizon + 26 + near * near * 300, 50 + near * near * 190, {
            right: chance() > 0.5,
            color: ['#3a2f28', '#2a2420', '#181614'][Math.min(2, Math.floor(near * 3))],
        });
    });
    return framed(
        frame,
        sky(width, horizon, ['#2a2420', '#5a4232', '#a0683a', '#e0a258', '#f2c987'], 11),
        inMiddle(frame, moon(450, 690, 120, '#ffe2ae')),
        clouds(width, 380, 420, '#3a261a', 25),
        skyline({
            width,
            base: horizon,
            low: 120,
            high: 420,
            color: '#9a6a44',
            lamps: 0,
            ruins: 0.9,
            seed: 101,
            house: 88,
        }),
        haze(width, 660, 300, '#f0b874', 0.6),
        skyline({
            width,
            base: horizon,
            low: 60,
            high: 250,
            color: '#5c4030',
            lamps: 0,
            ruins: 0.95,
            seed: 113,
            house: 74,
        }),
        rect(0, horizon, width, PHONE.height - horizon, { fill: down('#c98a52', '#6b4a33', '#2a1f19', '#120f0e') }),
        haze(width, horizon - 120, 190, '#f2c080', 0.5),
        inMiddle(frame, wreck(170, horizon + 92, 1, '#5a3a2a'), wreck(720, horizon + 150, -1.4, '#3d332c')),
        ...horde,
        inMiddle(frame, deadTree(820, 1330, 420, '#15100d', 4), deadTree(60, 1280, 300, '#15100d', 14)),
        rubble(width, 1450, 260, 50, '#120f0e', 16),
        ellipse(width / 2, 900, 620, 260, { fill: around(0.5, 0.5, 0.5, faint('#ffd08a', 0.35), faint('#ffd08a', 0)) }),
        rect(0, 1320, width, 380, { fill: down('#0a080700', '#0a0807d8') }),
    );
}

/** The dead from close by, to pass before other pictures. */
export function horde(): Drawing {
    const [width, height] = [1760, 900];
    const chance = random(12);
    // Places step by 136 from 200 to 1560, which leaves 200 free at either end of the 1760. Feet
    // vary from 30 above the lower edge to 30 below it. `right` is left out, so the whole row
    // walks to the left.
    const bodies = Array.from({ length: 11 }, (_, i) =>
        dead(200 + i * 136, height + 30 - chance() * 60, 560 + chance() * 190, { color: '#0d0b0b', eyes: '#ff7a3a' }),
    );
    // No ground or sky is added, so that whatever lies behind shows between the bodies.
    return { width, height, body: bodies.join('') };
}
