import type { Drawing } from '#tools/ui/drawing';
import { around, blur, down, ellipse, line, path, type Point, rect } from '../svg';
import { haze, moon, sky, skyline } from './layers';

const [WIDTH, HEIGHT] = [750, 1000];
const HORIZON = 960;
/** Where the lamps hang, and how far down their lines do. On low phones only the lower half of the picture shows. */
const LINES: [from: Point, to: Point, sag: number][] = [
    [[-20, 210], [430, 150], 70],
    [[-20, 480], [400, 440], 60],
    [[400, 440], [780, 520], 55],
];

/** A roof above the lit city, with lamps on a line: here heroes sit when nobody needs them. It stands behind them, out of focus. */
export function roof(): Drawing {
    const city = (base: number, low: number, high: number, color: string, lamps: number, seed: number): string =>
        skyline({ width: WIDTH, base, low, high, color, lamps, ruins: 0.2, seed, house: 88 });
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            sky(WIDTH, HORIZON, ['#0a111d', '#15263a', '#2f4256', '#7a6152', '#c98448'], 12),
            moon(600, 330, 54),
            blur(3, city(HORIZON, 200, 520, '#3d4757', 0.25, 31), haze(WIDTH, 620, 260, '#d8924e', 0.4)),
            blur(2, city(HORIZON + 40, 130, 330, '#222b38', 0.4, 52), haze(WIDTH, 780, 200, '#e09a52', 0.35)),
            ...LINES.map(([from, to, sag]) => lamps(from, to, sag)),
            rect(0, 0, WIDTH, 220, { fill: down('#05080ed0', '#05080e00') }),
            rect(0, HEIGHT - 300, WIDTH, 300, { fill: down('#1b202500', '#1b2025') }),
        ].join(''),
    };
}

function lamps(from: Point, to: Point, sag: number): string {
    const points = Array.from({ length: 9 }, (_, i): Point => {
        const at = i / 8;
        return [from[0] + (to[0] - from[0]) * at, from[1] + (to[1] - from[1]) * at + sag * 4 * at * (1 - at)];
    });
    const bulbs = points.map(
        ([x, y]) =>
            ellipse(x, y + 9, 26, 26, { fill: around(0.5, 0.5, 0.5, '#ffcf7ab0', [0.4, '#ffb04a40'], '#ffb04a00') }) +
            ellipse(x, y + 9, 5, 6.5, { fill: '#fff0c8' }),
    );
    return path(line(points), { stroke: '#0b0e12', width: 2.5 }) + bulbs.join('');
}
