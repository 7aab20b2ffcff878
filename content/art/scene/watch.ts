/*
 * Composes a wide scene that adapts to the width of its frame and hands its layers, farthest
 * first, to framed(). Sky, ruins, mist, the horde and the plates of the wall stretch over the
 * whole width, while moon, guards, lights, sacks and fire keep fixed distances from the middle.
 * Heights are fixed, apart from the moon and the ruins, which sit lower in any frame but PHONE.
 * The wall must come after the horde and before the guards, since it hides the one and carries the
 * other.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { random } from '../random';
import { across, around, blur, down, ellipse, group, num, path, rect } from '../svg';
import { type Frame, framed, PHONE } from './frame';
import { guard } from './guards';
import { clouds, moon, searchlight, sky, skyline } from './layers';
import { dead } from './people';

/** Where the plain begins, and the top of the wall. */
const HORIZON = 900;
const WALL = 1140;
/**
 * A distance from the middle, not a place. The brazier and the embers both use it, so the sparks
 * rise where the fire burns.
 */
const FIRE = 268;

/** The wall at night: three who keep watch, and what comes out of the ruins towards them. The first picture that players see. */
export function lastWatch(frame: Frame = PHONE): Drawing {
    const { width } = frame;
    const middle = width / 2;
    // Where there is less sky, the game's name needs it.
    const isLow = frame !== PHONE;
    const ruins = (color: string, low: number, top: number, house: number, seed: number): string => {
        // Only the upper limit shrinks, from 330 to about 205 for the far row. It must stay above
        // the lower limit, which is 90 there. The frame is compared by identity, so even a copy of
        // PHONE counts as low.
        const high = isLow ? top * 0.62 : top;
        return skyline({ width, base: HORIZON, low, high, color, lamps: 0, ruins: 0.92, seed, house });
    };
    // Each mist lies over the ruins before it and under the nearer ones, which is what sets the
    // rows apart. The two last rectangles darken the bottom and the top over everything else, the
    // guards included.
    return framed(
        frame,
        sky(width, HORIZON, ['#050912', '#0d1a2c', '#1d3347', '#5a4a4c', '#b8683a', '#f0a04c'], 4),
        moon(middle, isLow ? 822 : 706, 206, '#ffd9a0'),
        clouds(width, 420, 330, '#0d1826', 5),
        ruins('#8a5a3e', 90, 330, 84, 101),
        mist(width, HORIZON - 70, 190, 0.6),
        ruins('#4a3328', 40, 210, 66, 118),
        rect(0, HORIZON, width, 900, { fill: down('#c07a42', [0.2, '#5a3b2a'], [0.5, '#1d1613'], '#0b0d10') }),
        mist(width, HORIZON, 90, 0.7),
        ...horde(width),
        searchlight(middle - 380, WALL - 20, 24, 560, '#fff0cc'),
        searchlight(middle + 380, WALL - 20, -22, 560, '#fff0cc'),
        parapet(width),
        brazier(middle + FIRE, WALL + 4),
        guard('scout', middle - 186, WALL + 6, 262),
        guard('captain', middle - 16, WALL + 10, 304),
        guard('smith', middle + 150, WALL + 6, 286),
        embers(middle + FIRE),
        rect(0, 1230, width, 470, { fill: down('#07090c00', [0.45, '#07090ce0'], '#07090c') }),
        rect(0, 0, width, 420, { fill: down('#04070cd8', '#04070c00') }),
    );
}

/** Dust that catches the light; it fades to both sides. */
function mist(width: number, y: number, size: number, strength: number): string {
    const color = '#ffb870';
    // The given height is the middle of the band, where it is strongest, and the size is half of
    // its depth.
    return rect(0, y - size, width, 2 * size, { fill: down(faint(color, 0), faint(color, strength), faint(color, 0)) });
}

/** The dead come in waves: the farther, the paler. */
function horde(width: number): string[] {
    // One source serves all waves, with four numbers for each of the dead. A wider frame has more
    // of them in the first wave, so it also changes the look of the later ones.
    const chance = random(64);
    const waves = [
        { y: HORIZON + 10, size: 44, apart: 34, color: '#7a4c33', eyes: '#ffd27a' },
        { y: HORIZON + 44, size: 76, apart: 54, color: '#4a2f24', eyes: '#ffb04a' },
        { y: HORIZON + 106, size: 126, apart: 84, color: '#241a17', eyes: '#ff8a3a' },
    ];
    // Each stays within a stretch as wide as the wave's spacing, so the line is uneven but has no
    // large holes. The mist after a wave veils it and those behind it, but not the nearer ones.
    return waves.flatMap(({ y, size, apart, color, eyes }) => [
        ...Array.from({ length: Math.ceil(width / apart) }, (_, i) =>
            dead(apart * (i + chance()), y + chance() * size * 0.3, size * (0.86 + chance() * 0.3), {
                right: chance() > 0.5,
                color,
                eyes,
            }),
        ),
        mist(width, y, size * 0.6, 0.2),
    ]);
}

/** Steel plates with loopholes, wire and sacks on top. */
function parapet(width: number): string {
    const chance = random(23);
    // The first plate starts 22 outside the picture, which is why one more is needed: at a width
    // of 1040, ten plates would end at 1017.
    const plates = Array.from({ length: Math.ceil(width / 104) + 1 }, (_, i) => {
        // Every other plate sits 8 lower, which makes the top uneven. At 103 wide and a step of
        // 104, a gap of 1 remains between them.
        const [x, top] = [i * 104 - 22, WALL + (i % 2 ? 0 : 8)];
        const rivets = [12, 92].flatMap((dx) => [16, 96, 176].map((dy) => `M${x + dx} ${top + dy}h.1`)).join('');
        return [
            rect(x, top, 103, 560, { fill: across('#3a434c', '#2a3138', '#1b2025') }),
            rect(x, top, 103, 4, { fill: '#e0a05a' }),
            rect(x + 34, top + 36, 34, 9, { fill: '#0b0d10' }),
            path(rivets, { stroke: '#5a6672', width: 6, more: 'stroke-linecap="round"' }),
            path(`M${num(x + 20 + chance() * 50)} ${top + 60}v${num(60 + chance() * 90)}`, {
                stroke: '#6a4028',
                width: 5 + chance() * 8,
                opacity: 0.35,
            }),
        ].join('');
    });
    // An arc that ends where it starts isn't drawn, so each ring stops 0.1 beside its start. Rings
    // 26 wide at a step of 23 overlap like coiled wire.
    const rings = Array.from({ length: Math.ceil(width / 23) }, (_, i) => `M${i * 23} ${WALL - 6}a13 13 0 1 0 .1 0`);
    // Two piles of three: the third sack of each lies 22 higher and midway between the others, and
    // comes after them so that it covers them. The index also sets the tilt.
    const sacks = [-426, -358, -392, 358, 426, 392].map((dx, i) =>
        sack(width / 2 + dx, WALL + (i % 3 === 2 ? -18 : 4), i),
    );
    return [
        path(rings.join(''), { stroke: '#14181c', width: 2.4 }),
        ...plates,
        rect(0, WALL + 4, width, 90, { fill: down('#e08a4040', '#e08a4000') }),
        ...sacks,
    ].join('');
}

function sack(x: number, y: number, seed: number): string {
    // Tilts by -3, 0 or 3 degrees, in turn.
    return group(
        `transform="translate(${x} ${y}) rotate(${((seed % 3) - 1) * 3})"`,
        path('M-36 0C-42 -18 -30 -25 0 -25C30 -25 42 -18 36 0C32 5 -32 5 -36 0z', {
            fill: down('#b08050', '#5c4431', '#2a211b'),
            stroke: '#14100d',
            width: 1.6,
        }),
        path('M-24 -14C-8 -18 10 -18 26 -13', { stroke: '#e8b878', width: 1.4, opacity: 0.5 }),
    );
}

/** Fire in an old barrel. */
function brazier(x: number, y: number): string {
    // The origin is the middle of the flame's foot, so smaller flames shrink towards it and stay
    // inside the larger: they are 84, about 59 and about 32 high.
    const flame = (size: number, color: string): string =>
        group(
            `transform="scale(${size})"`,
            path('M-24 0C-31 -34 -7 -42 -5 -84C5 -59 12 -67 13 -52C31 -34 26 -17 24 0z', { fill: color }),
        );
    // The glow lies behind the barrel. The flames start 2 below its rim and are drawn after it,
    // the largest and blurred one first.
    return [
        ellipse(x, y - 70, 250, 190, { fill: around(0.5, 0.5, 0.5, '#ffb04a90', [0.4, '#ff8a3040'], '#ff7a2000') }),
        group(
            `transform="translate(${x} ${y})"`,
            rect(-26, -58, 52, 58, { fill: across('#2a211c', '#5c4030', '#1a1512') }),
            path('M-26 -40H26M-26 -18H26', { stroke: '#0d0b0a', width: 3 }),
            ...[-14, 0, 14].map((dx) => rect(dx - 4, -32, 8, 8, { fill: '#ff9a3a' })),
            group(
                'transform="translate(0 -56)"',
                blur(3, flame(1, '#ff7a24')),
                flame(0.7, '#ffb648'),
                flame(0.38, '#fff0bc'),
            ),
        ),
    ].join('');
}

/** Sparks that the wind carries from the fire. */
function embers(x: number): string {
    const chance = random(58);
    return Array.from({ length: 60 }, () => {
        // Sets both the rise and the drift: a spark at 0.5 hangs at 750 and may have blown up to
        // 210 to the left, give or take 30.
        const height = chance();
        // The product of two random numbers is mostly small, so large sparks are rare. The radius
        // is three times this, from 3 to 12, as it includes the halo.
        const size = 1 + chance() * chance() * 3;
        return ellipse(
            x - height * 420 * chance() + 60 * (chance() - 0.5),
            WALL - 70 - height * 640,
            size * 3,
            size * 3,
            { fill: around(0.5, 0.5, 0.5, '#ffe2a0', [0.25, '#ff9a3ab0'], '#ff7a1a00'), opacity: 0.5 + chance() * 0.5 },
        );
    }).join('');
}
