import { faint } from '../color';
import { random } from '../random';
import { around, blur, ellipse, group, num, path } from '../svg';

/** Colour, width and height of each layer, in sizes of the fire, and how many tongues it has. */
const LAYERS = [
    { color: '#e8501ae6', wide: 1.7, high: 1.9, tongues: 8 },
    { color: '#ff9a2a', wide: 1.3, high: 1.4, tongues: 6 },
    { color: '#ffe08a', wide: 0.9, high: 0.95, tongues: 5 },
] as const;

/** Tongues of uneven height over a round foot, from the middle of which they all lean outwards a little. */
function tongues({ color, wide, high, tongues: count }: (typeof LAYERS)[number], chance: () => number): string {
    const step = wide / count;
    const parts = Array.from({ length: count }, (_, i) => {
        const [from, to] = [-wide / 2 + i * step, -wide / 2 + (i + 1) * step];
        const share = (2 * (i + 0.5)) / count - 1;
        const top = -high * (1 - 0.62 * share * share) * (0.62 + 0.38 * chance());
        const tip = (from + to) / 2 + step * (chance() - 0.5 + 0.5 * share);
        const valley = i === count - 1 ? 0 : top * 0.42;
        return `C${num(100 * (from - step * 0.3))} ${num(60 * top)} ${num(100 * tip)} ${num(72 * top)} ${num(100 * tip)} ${num(100 * top)}C${num(100 * (tip + step * 0.2))} ${num(70 * top)} ${num(100 * (to + step * 0.3))} ${num(100 * (valley + top * 0.1))} ${num(100 * to)} ${num(100 * valley)}`;
    });
    const foot = 50 * wide;
    return path(`M${-foot} 0${parts.join('')}A${foot} ${foot * 0.3} 0 0 1 ${-foot} 0z`, { fill: color });
}

/** An open fire with its glow and sparks; its foot is at the point. */
export function flame(x: number, y: number, size: number, seed = Math.round(x + y)): string {
    const chance = random(seed);
    const sparks = Array.from({ length: 9 }, () =>
        ellipse((chance() - 0.5) * 150, -90 - chance() * 190, 2.5 + chance() * 3, 2.5 + chance() * 3, {
            fill: '#ffd27a',
            opacity: 0.5 + chance() * 0.5,
        }),
    );
    return group(
        `transform="translate(${num(x)} ${num(y)}) scale(${num(size / 100)})"`,
        ellipse(0, -60, 210, 190, {
            fill: around(0.5, 0.5, 0.5, faint('#ffa040', 0.75), [0.4, faint('#ff8a34', 0.28)], faint('#ff8a34', 0)),
        }),
        blur(3, ...LAYERS.map((layer) => tongues(layer, chance))),
        ellipse(0, -6, 40, 22, { fill: around(0.5, 0.6, 0.5, '#fffdf0', [0.5, '#fff0b8'], faint('#ffe08a', 0)) }),
        ...sparks,
    );
}

/** Smoke of a fire far away, that the wind bends to the right. */
export function smokeColumn(x: number, y: number, height: number, color: string, strength = 0.5): string {
    const puffs = Array.from({ length: 14 }, (_, i) => {
        const at = i / 13;
        return ellipse(x + height * 0.34 * at * at, y - height * at, 7 + 42 * at, 16 + 26 * at, {
            fill: color,
            opacity: strength * (1 - 0.75 * at),
        });
    });
    return blur(9, ...puffs);
}
