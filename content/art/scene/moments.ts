import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { embossed, iconPath } from '../icon';
import { random } from '../random';
import { around, clip, down, ellipse, group, num, path, type Point, polygon, rect } from '../svg';
import { guard } from './guards';
import { clouds, haze, moon, searchlight, sky, skyline } from './layers';
import { dead, standing } from './people';

/* Pictures for moments that the game makes much of. What a moment is about is laid over their middle. */

const [WIDTH, HEIGHT] = [702, 420];
const MIDDLE = WIDTH / 2;
const ROUND = 18;
const EDGE = `M${ROUND} 0H${WIDTH - ROUND}Q${WIDTH} 0 ${WIDTH} ${ROUND}V${HEIGHT - ROUND}Q${WIDTH} ${HEIGHT} ${WIDTH - ROUND} ${HEIGHT}H${ROUND}Q0 ${HEIGHT} 0 ${HEIGHT - ROUND}V${ROUND}Q0 0 ${ROUND} 0z`;

/** In a golden frame. */
const hung = (...body: string[]): Drawing => ({
    width: WIDTH,
    height: HEIGHT,
    body: [
        clip(EDGE, ...body, rect(0, HEIGHT - 90, WIDTH, 90, { fill: down('#07090c00', '#07090ca0') })),
        path(EDGE, { stroke: down('#ffe2a0', '#a8702a', '#5a3a18'), width: 7 }),
        path(EDGE, { stroke: '#2a1c10', width: 1.5 }),
    ].join(''),
});

const glow = (x: number, y: number, radius: number, color: string): string =>
    ellipse(x, y, radius, radius, { fill: around(0.5, 0.5, 0.5, faint(color, 0.85), faint(color, 0)) });

/** Light from one point to all sides. */
function rays(x: number, y: number, color: string): string {
    const chance = random(5);
    const end = (angle: number): Point => [x + Math.cos(angle) * 480, y + Math.sin(angle) * 480];
    return Array.from({ length: 22 }, (_, i) => {
        const [angle, wide] = [(i / 22) * 2 * Math.PI, 0.03 + chance() * 0.06];
        return polygon([[x, y], end(angle - wide), end(angle + wide)], {
            fill: color,
            opacity: 0.08 + chance() * 0.14,
        });
    }).join('');
}

/** Paper that falls from all windows. */
function confetti(colors: readonly string[], seed: number): string {
    const chance = random(seed);
    return Array.from({ length: 120 }, (_, i) => {
        const [x, y, turn] = [chance() * WIDTH, chance() * HEIGHT * 0.9, chance() * 180];
        return group(
            `transform="translate(${num(x)} ${num(y)}) rotate(${num(turn)})"`,
            rect(0, 0, 4 + 7 * chance(), 3 + 4 * chance(), { fill: colors[i % colors.length]!, opacity: 0.9 }),
        );
    }).join('');
}

/** Morning over the city: those who kept watch see the sun. */
export function newDay(): Drawing {
    const city = (base: number, high: number, color: string, lamps: number, seed: number): string =>
        skyline({ width: WIDTH, base, low: 40, high, color, lamps, ruins: 0.15, seed, house: 56 });
    return hung(
        sky(WIDTH, 330, ['#24385a', '#5a6488', '#c98a78', '#ffc070', '#ffe6a8'], 6),
        moon(MIDDLE, 168, 74, '#fff0b8'),
        rays(MIDDLE, 168, '#ffe2a0'),
        clouds(WIDTH, 70, 110, '#ffd0a0', 12),
        city(330, 170, '#a8786a', 0.08, 21),
        haze(WIDTH, 190, 140, '#ffd08a', 0.5),
        city(352, 130, '#5c4a52', 0.3, 34),
        rect(0, 346, WIDTH, 80, { fill: down('#3a3034', '#14161a') }),
        rect(0, 344, WIDTH, 4, { fill: '#ffcf8a' }),
        guard('scout', 196, 392, 122, '#ffd08a'),
        guard('captain', 262, 396, 136, '#ffd08a'),
        guard('smith', 506, 394, 128, '#ffd08a'),
    );
}

/** The garrison stands in two rows, and the light falls on whoever walks between them. */
export function parade(): Drawing {
    const rows = [0, 1, 2, 3].flatMap((i) =>
        [-1, 1].map((side) =>
            guard(i % 2 ? 'captain' : 'smith', MIDDLE + side * (150 + 58 * i), 352 + 18 * i, 112 + 26 * i, '#ffd27a'),
        ),
    );
    const carpet: Point[] = [
        [MIDDLE - 46, 300],
        [MIDDLE + 46, 300],
        [MIDDLE + 190, HEIGHT],
        [MIDDLE - 190, HEIGHT],
    ];
    return hung(
        sky(WIDTH, 310, ['#0c1422', '#1d2c40', '#4a4a50', '#a8763e'], 3),
        skyline({ width: WIDTH, base: 310, low: 60, high: 190, color: '#2a3440', lamps: 0.4, ruins: 0, seed: 12 }),
        ...[-1, 1].map((side) => searchlight(MIDDLE + side * 300, 330, side * -24, 420, '#fff0cc')),
        rect(0, 306, WIDTH, 120, { fill: down('#5c4630', '#1a1612') }),
        polygon(carpet, { fill: down('#d8503a', '#7a2018') }),
        glow(MIDDLE, 190, 250, '#ffc45a'),
        rays(MIDDLE, 190, '#ffd27a'),
        group(
            `transform="translate(${MIDDLE - 166} 26) scale(.65)"`,
            embossed(iconPath('laurels'), '#fff0b8', '#c8862a'),
        ),
        ...rows,
    );
}

/** Somebody opens his eyes, and the dead shrink back from the light. */
export function awakening(): Drawing {
    const chance = random(9);
    const crowd = Array.from({ length: 18 }, (_, i) => {
        const side = i % 2 ? 1 : -1;
        return dead(MIDDLE + side * (190 + chance() * 170), 400 + chance() * 30, 130 + chance() * 90, {
            // They turn away.
            right: side > 0,
            color: '#120c18',
            eyes: '#e08aff',
        });
    });
    const shards = Array.from({ length: 26 }, () => {
        const [angle, far, size] = [chance() * 6.3, 130 + chance() * 200, 8 + chance() * 20];
        const [x, y] = [MIDDLE + Math.cos(angle) * far, 200 + Math.sin(angle) * far * 0.75];
        const points: Point[] = [
            [x, y - size],
            [x + size * 0.5, y + size * 0.2],
            [x - size * 0.3, y + size * 0.7],
        ];
        return polygon(points, { fill: down('#fff0ff', '#b06ae0'), opacity: 0.75 });
    });
    return hung(
        rect(0, 0, WIDTH, HEIGHT, { fill: around(0.5, 0.48, 0.7, '#b878e8', [0.35, '#5c2c88'], '#120a1c') }),
        rays(MIDDLE, 200, '#f0c8ff'),
        glow(MIDDLE, 200, 230, '#fff0ff'),
        ...crowd,
        ...shards,
    );
}

/** The gate is open, a flag in the colour of no force goes up, and the first lamps burn behind the walls. */
export function firstCity(): Drawing {
    const wall = Array.from({ length: 13 }, (_, i) =>
        rect(i * 56 - 10, 236 + (i % 2) * 12, 57, 130, { fill: down('#6a5a4a', '#2a241f') }),
    );
    const tower = (x: number): string =>
        rect(x - 44, 176, 88, 190, { fill: down('#8a7258', '#2f2822') }) +
        [-44, -14, 16].map((dx) => rect(x + dx, 160, 28, 20, { fill: '#8a7258' })).join('') +
        rect(x - 9, 214, 18, 30, { fill: '#ffd27a' }) +
        glow(x, 228, 60, '#ffb04a');
    return hung(
        sky(WIDTH, 330, ['#0c1828', '#20405a', '#5a6a70', '#e0904a', '#ffc878'], 8),
        skyline({ width: WIDTH, base: 300, low: 60, high: 190, color: '#3c4450', lamps: 0.5, ruins: 0.2, seed: 44 }),
        haze(WIDTH, 150, 130, '#ffb870', 0.45),
        ...[90, 612].map((x, i) => searchlight(x, 250, i ? -18 : 18, 320)),
        ...wall,
        tower(MIDDLE - 120),
        tower(MIDDLE + 120),
        rect(MIDDLE - 78, 206, 156, 160, { fill: '#4a3c30' }),
        path(`M${MIDDLE - 58} 366V280Q${MIDDLE} 218 ${MIDDLE + 58} 280V366z`, { fill: down('#fff0b8', '#ff9a3a') }),
        glow(MIDDLE, 330, 150, '#ffc45a'),
        rect(MIDDLE - 3, 40, 6, 168, { fill: '#e8d8b0' }),
        path(
            `M${MIDDLE + 3} 46C${MIDDLE + 50} 24 ${MIDDLE + 90} 70 ${MIDDLE + 158} 44L${MIDDLE + 132} 88L${MIDDLE + 158} 132C${MIDDLE + 96} 156 ${MIDDLE + 50} 112 ${MIDDLE + 3} 134z`,
            { fill: down('#fff0b8', '#f0b63c', '#9a6a1a'), stroke: '#4a3008', width: 2 },
        ),
        rect(0, 360, WIDTH, 70, { fill: down('#6a4a30', '#1a1410') }),
        standing('rifle', 150, 404, 118),
        standing('tied', 230, 410, 108),
        standing('hammer', 470, 408, 120),
        standing('rifle', 556, 404, 112),
    );
}

/** The last one in the ring, the cup, and a city that shouts. */
export function champion(): Drawing {
    const chance = random(31);
    const crowd = [0, 1, 2, 3, 4].flatMap((row) =>
        Array.from({ length: 30 }, (_, i) => {
            const [x, y] = [i * 25 + (row % 2) * 12 + chance() * 6, 236 + row * 26];
            const color = ['#3a2a48', '#4a3450', '#5c4058'][Math.floor(chance() * 3)]!;
            const arms =
                chance() > 0.45
                    ? path(`M${x - 8} ${y + 16}L${x - 12} ${y - 14}M${x + 8} ${y + 16}L${x + 12} ${y - 14}`, {
                          stroke: color,
                          width: 5,
                      })
                    : '';
            return arms + ellipse(x, y, 8, 9, { fill: lit(color, 0.2) }) + ellipse(x, y + 24, 14, 17, { fill: color });
        }),
    );
    return hung(
        sky(WIDTH, 300, ['#140c22', '#33204c', '#7a4a78', '#d88a7a'], 17),
        ...[60, 220, 482, 642].map((x, i) =>
            searchlight(x, 280, (MIDDLE - x) / 14, 340, i % 2 ? '#ffe0ff' : '#fff0cc'),
        ),
        ...crowd,
        rect(0, 352, WIDTH, 70, { fill: down('#c08a52', '#3a2418') }),
        glow(MIDDLE, 200, 260, '#ffd27a'),
        rays(MIDDLE, 200, '#ffe2a0'),
        group(
            `transform="translate(${MIDDLE - 154} 42) scale(.6)"`,
            embossed(iconPath('trophy-cup'), '#fff6c8', '#d8902a'),
        ),
        confetti(['#ffd76e', '#f0705c', '#6fd3e8', '#c08cf0', '#fff0d0'], 7),
    );
}
