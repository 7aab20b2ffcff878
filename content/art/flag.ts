/*
 * Draws a force's flag as a tall picture with a transparent ground. outline makes the cloth's
 * shape with a ragged hem, and flag uses that one path twice, for the shadow and as the clip for
 * everything painted on the cloth. Layers go from back to front, so their order decides what
 * shades what.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from './color';
import { FORCES } from './emblem';
import { embossed, iconPath } from './icon';
import { random } from './random';
import { across, clip, down, ellipse, group, num, path, rect } from './svg';

const [WIDTH, HEIGHT] = [212, 500];

/** A force's flag as it hangs from a beam: washed out, mended, and frayed below. */
export function flag(force: keyof typeof FORCES): Drawing {
    const { color, sign } = FORCES[force];
    const cloth = outline(force);
    // Soft dark bands 40 wide, centred on their share of the cloth: share 0.4 gives a middle at
    // 87.6.
    const folds = [0.16, 0.4, 0.63, 0.86].map((share) =>
        rect(14 + share * 184 - 20, 20, 40, HEIGHT, { fill: across('#00000000', '#0a0f1470', '#00000000') }),
    );
    // The folds come after the sign and darken it too; the patch lies above them. The beam is
    // drawn last and hides the cloth's straight upper edge at 20.
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            path(cloth, { fill: '#05070a', opacity: 0.55, more: 'transform="translate(7 9)"' }),
            clip(
                cloth,
                rect(0, 0, WIDTH, HEIGHT, { fill: down(lit(color, -0.3), [0.12, lit(color, 0.06)], lit(color, -0.4)) }),
                rect(26, 44, 160, 420, { fill: 'none', stroke: faint('#ffe9c0', 0.45), width: 3 }),
                rect(26, 330, 160, 7, { fill: faint('#ffe9c0', 0.4) }),
                rect(26, 345, 160, 3, { fill: faint('#ffe9c0', 0.4) }),
                group(
                    'transform="translate(38 104) scale(.266)"',
                    embossed(iconPath(sign), '#fff2d6', lit(color, 0.62)),
                ),
                ...folds,
                patch(46, 372, lit(color, -0.5)),
                rect(0, 0, WIDTH, HEIGHT, { fill: down('#00000000', [0.7, '#00000000'], '#05080bb0') }),
            ),
            rect(2, 10, WIDTH - 4, 16, { round: 6, fill: down('#8d9ba8', '#3d4751', '#1b2127') }),
            ...[10, WIDTH - 10].map((x) => ellipse(x, 18, 10, 10, { fill: down('#ffd98c', '#8a561b') })),
        ].join(''),
    };
}

function outline(seed: number): string {
    // Seeded by the force's number, so each force gets its own hem.
    const chance = random(seed + 40);
    const steps = 22;
    // Runs from right to left, because the path has just drawn the top edge to x 198; the other
    // way round the outline would cross itself.
    const hem = Array.from({ length: steps + 1 }, (_, i) => {
        const share = 1 - i / steps;
        // The hem hangs lowest in the middle, at 452, and rises to 406 at both sides.
        const tail = 452 - Math.abs(share - 0.5) * 2 * 46;
        // Odd points go down and even ones up by at least 3, so the teeth never flatten out.
        return `L${num(14 + share * 184)} ${num(tail + (i % 2 ? 1 : -1) * (3 + chance() * 9))}`;
    });
    return `M14 20H198${hem.join('')}z`;
}

/**
 * The stitches reach 3 beyond and 3 into the patch at its top and bottom edges, and turn with it.
 */
function patch(x: number, y: number, color: string): string {
    return group(
        `transform="translate(${x} ${y}) rotate(-7)"`,
        rect(0, 0, 44, 34, { fill: color, stroke: '#00000060', width: 1 }),
        path('M4 -3v6M14 -3v6M24 -3v6M34 -3v6M4 31v6M14 31v6M24 31v6M34 31v6', {
            stroke: '#e8d8b0',
            width: 1.6,
            opacity: 0.7,
        }),
    );
}
