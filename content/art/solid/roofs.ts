/*
 * Builds what stands on roofs, from shared shapes and a few paths drawn by hand. Heights are added
 * to the z that is passed in, so the caller gives the height of the roof itself. Some parts use
 * the rules of the shapes for snow: it covers tops and steep cones but not the sides of a tube
 * that narrows only a little. Smoke and beacons carry a `moving` entry beside their still picture.
 */
import { seams } from './decals';
import { beacon } from './light';
import { box, rod, saddle, tube } from './shapes';
import type { Solid } from './solid';
import { project, type Vec } from './space';
import { around, blur, ellipse, group, path } from '../svg';

export function antenna(at: Vec, height = 36, color = '#a7b2bc'): Solid[] {
    const [x, y, z] = at;
    // Each higher rung is shorter by 1 at both ends and runs diagonally across x and y. On a mast
    // of 36 they sit at 18, 25.2 and about 31.
    const rungs = [0.5, 0.7, 0.86].map((share, i) =>
        rod(
            [
                [x - 5 + i, y + 5 - i, z + height * share],
                [x + 5 - i, y - 5 + i, z + height * share],
            ],
            color,
            1,
        ),
    );
    return [rod([at, [x, y, z + height]], color, 1.6), ...rungs, beacon([x, y, z + height])];
}

export function dish([x, y, z]: Vec, size = 10): Solid {
    const [px, py] = project([x, y, z + size]);
    // The stand is kept out of the turned group, so it stays upright while the bowl and its arm
    // tilt about their common centre.
    const svg =
        path(`M${px} ${py + size}V${py}`, { stroke: '#6d7780', width: 2 }) +
        group(
            `transform="rotate(-32 ${px} ${py})"`,
            ellipse(px, py, size * 0.6, size, { fill: around(0.6, 0.5, 0.6, '#dfe5ea', '#9aa6b0', '#5c6872') }),
            path(`M${px} ${py}h${-size * 0.8}`, { stroke: '#5c6872', width: 1.2 }),
        );
    return { min: [x, y, z], max: [x + 4, y + 4, z + 2 * size], svg };
}

/** Air conditioning and other boxes on roofs. */
export function vents([x, y, z]: Vec, count = 2, axis: 'x' | 'y' = 'x'): Solid[] {
    // A step of 13 leaves 4 between boxes that are 9 wide. A count of 0 gives an empty list.
    return Array.from({ length: count }, (_, i) =>
        box({
            at: axis === 'x' ? [x + i * 13, y, z] : [x, y + i * 13, z],
            size: [9, 9, 6],
            color: '#97a2ab',
            left: seams({ rows: 4, strength: 0.5 }),
            top: (w, h) => ellipse(w / 2, h / 2, 3.4, 3.4, { fill: '#3a444d' }),
        }),
    );
}

export function chimney([x, y, z]: Vec, height: number, radius = 6, color = '#8d6a58'): Solid[] {
    // The top is 0.8 of the foot, well above the half at which a tube counts as a cone, so the
    // sides stay free of snow.
    return [
        tube({ at: [x, y, z], radius, upper: radius * 0.8, height, color, roof: '#23201e', rings: [0.8, 0.9] }),
        smoke([x, y, z + height + 2], radius * 1.6),
    ];
}

/** Smoke that drifts away with the wind. */
export function smoke(at: Vec, size: number, color = '#b6bcc2'): Solid {
    const [x, y] = project(at);
    // Height grows evenly but drift with the square of the step, which bends the trail. At size 10
    // the last puff is 42 up and 51.2 to the side, about three times as wide as the first, with an
    // opacity of 0.12.
    const puffs = [0, 1, 2, 3, 4].map((i) =>
        ellipse(x + i * i * size * 0.32, y - i * size * 1.05, size * (0.55 + i * 0.27), size * (0.5 + i * 0.2), {
            fill: color,
            opacity: 0.42 - i * 0.075,
        }),
    );
    return {
        min: at,
        max: [at[0], at[1], at[2] + size * 4],
        svg: blur(size * 0.22, ...puffs),
        moving: { kind: 'smoke', size },
    };
}

/** A water tank on legs. */
export function waterTower([x, y, z]: Vec, height = 34, color = '#8f7355'): Solid[] {
    const leg = (dx: number, dy: number): Solid =>
        rod(
            [
                [x + dx * 9, y + dy * 9, z],
                [x + dx * 6, y + dy * 6, z + height],
            ],
            '#5d666e',
            1.8,
        );
    // The legs lean in from 9 to 6 and end under a tank of radius 11. The roof stands out by 1 and
    // narrows to 0.5, which makes it a cone that takes snow.
    return [
        leg(-1, -1),
        leg(1, -1),
        leg(-1, 1),
        leg(1, 1),
        tube({ at: [x, y, z + height], radius: 11, height: 18, color, rings: [0.2, 0.5, 0.8] }),
        tube({ at: [x, y, z + height + 18], radius: 12, upper: 0.5, height: 7, color: '#5d666e' }),
    ];
}

export function solarPanels([x, y, z]: Vec, count = 3): Solid[] {
    // Each panel is a small roof without overhang: half its depth is 8 and its height 6, so a
    // slope measures 10. Panels 14 wide at a step of 17 leave gaps of 3.
    return Array.from({ length: count }, (_, i) =>
        saddle({
            at: [x + i * 17, y, z],
            size: [14, 16, 6],
            color: '#2c5482',
            ridge: 'x',
            over: 0,
            slope: seams({ rows: 2, columns: 3, strength: 0.5 }),
        }),
    );
}
