/*
 * Builds walls and a lit gate out of rectangles and paths, all from one stone colour and one edge
 * colour. Both the long wall and the gate use the same battlements and the same scattered stones,
 * so they match when they are given the same stone. Towers and gate are drawn about a foot at
 * height 0 and rise into negative y; only the group around them puts them in their place.
 */
import { faint, lit } from '../color';
import { random } from '../random';
import { across, around, down, ellipse, group, num, path, rect } from '../svg';

/** What the gate of a city is built of, and what shines in it. */
interface Stone {
    color: string;
    /** The light on its edges. */
    edge: string;
}

/** Stones of uneven colour. */
function stones(x: number, y: number, width: number, height: number, seed: number): string {
    const chance = random(seed);
    // Pale stones and dark ones are gathered apart, so a wall of any size adds just two paths.
    const shades: [string, string] = ['', ''];
    for (let row = 0; row * 18 < height - 10; row++)
        for (let at = (row % 2) * 20; at < width - 12; at += 40)
            if (chance() > 0.6) {
                // A stone at the right end is cut to fit: in a width of 110 the one at 80 becomes
                // 28 wide instead of 36.
                const wide = num(Math.min(36, width - at - 2));
                shades[chance() > 0.5 ? 0 : 1] += `M${num(x + at)} ${num(y + row * 18)}h${wide}v15h-${wide}z`;
            }
    return path(shades[0], { fill: '#fff0d0', opacity: 0.07 }) + path(shades[1], { fill: '#0a0608', opacity: 0.14 });
}

const battlements = (x: number, y: number, width: number, count: number, { color, edge }: Stone): string =>
    Array.from({ length: count }, (_, i) => {
        // Each tooth fills 62 percent of its share. On a tower, 120 / 4 = 30 gives teeth of 18.6
        // and gaps of 11.4.
        const [left, wide] = [x + (i * width) / count, (0.62 * width) / count];
        return rect(left, y - 20, wide, 22, { fill: lit(color, 0.1) }) + rect(left, y - 20, wide, 3, { fill: edge });
    }).join('');

/** A wall that runs along the whole picture; its foot is at `y`. */
export function longWall(width: number, y: number, height: number, stone: Stone): string {
    // The count follows the width, so teeth stay alike in all frames: 900 gives 20 of them, 2400
    // gives 52.
    return [
        battlements(0, y - height, width, Math.round(width / 46), stone),
        rect(0, y - height, width, height, { fill: down(lit(stone.color, 0.08), lit(stone.color, -0.35)) }),
        stones(0, y - height + 14, width, height - 14, 5),
        rect(0, y - height, width, 3, { fill: stone.edge, opacity: 0.7 }),
    ].join('');
}

function tower(x: number, stone: Stone): string {
    const { color } = stone;
    return [
        battlements(x - 60, -356, 120, 4, stone),
        rect(x - 60, -358, 120, 22, { fill: lit(color, 0.1) }),
        rect(x - 55, -338, 110, 338, { fill: across(lit(color, 0.16), color, lit(color, -0.32)) }),
        stones(x - 55, -330, 110, 320, Math.round(x + 900)),
        ellipse(x, -270, 74, 74, { fill: around(0.5, 0.5, 0.5, faint('#ffc46a', 0.75), faint('#ffb04a', 0)) }),
        rect(x - 15, -298, 30, 54, { round: 15, fill: down('#fff4c8', '#ffc45a') }),
    ].join('');
}

/** The gate of a taken city, open, with light behind it; 356 high, its foot in the middle. */
export function gatehouse(x: number, y: number, stone: Stone, scale = 1): string {
    const { color } = stone;
    const arch = 'M-58 0V-130Q-54 -196 0 -200Q54 -196 58 -130V0z';
    // The middle part is painted after the towers and covers their inner edges. The dark frame
    // must precede the bright arch, which leaves only its rim. The glow comes last and lies over
    // stone and doors alike.
    return group(
        `transform="translate(${x} ${y}) scale(${scale})"`,
        tower(-118, stone),
        tower(118, stone),
        battlements(-64, -252, 128, 4, stone),
        rect(-64, -252, 128, 252, { fill: down(lit(color, 0.12), color, lit(color, -0.2)) }),
        stones(-64, -244, 128, 240, 77),
        path('M-70 0V-132Q-64 -208 0 -212Q64 -208 70 -132V0z', { fill: lit(color, -0.35) }),
        path(arch, { fill: down('#fffae0', '#ffe09a', '#ffc060') }),
        // The doors stand open.
        path('M-58 0V-130L-82 -112V8z', { fill: lit(color, -0.55) }),
        path('M58 0V-130L82 -112V8z', { fill: lit(color, -0.55) }),
        ellipse(0, -90, 190, 190, {
            fill: around(0.5, 0.5, 0.5, faint('#ffe09a', 0.6), [0.4, faint('#ffc45a', 0.24)], faint('#ffc45a', 0)),
        }),
    );
}
