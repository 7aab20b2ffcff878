/*
 * Draws the shield of a force in layers from back to front, with the colour and sign that `FORCES`
 * holds for its number.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from './color';
import { embossed, iconPath } from './icon';
import { down, group, path } from './svg';

/** A shield whose sign stands for a force. */
export const FORCES = {
    1: { color: '#5f9a3c', sign: 'wheat' },
    2: { color: '#3f7fc4', sign: 'lighthouse' },
    3: { color: '#c23f31', sign: 'fire' },
    4: { color: '#8a7a66', sign: 'barbed-wire' },
} as const;

const SHIELD = 'M60 8L104 20V62C104 88 82 104 60 114C38 104 16 88 16 62V20z';

export function emblem(force: keyof typeof FORCES, size = 120): Drawing {
    const { color, sign } = FORCES[force];
    // The coloured field is scaled to .9 and moved by 6, so its middle stays at x 60 and the metal
    // below shows as a border.
    const body = [
        path(SHIELD, { fill: '#0b0d10', stroke: '#0b0d10', width: 6, more: 'stroke-linejoin="round"' }),
        path(SHIELD, { fill: down('#dfe6ec', '#8d9ba8', '#4a555f') }),
        group(
            'transform="translate(6 5.8) scale(.9)"',
            path(SHIELD, { fill: down(lit(color, 0.3), color, lit(color, -0.45)) }),
            path('M60 8L104 20V40C84 52 36 60 16 50V20z', { fill: '#ffffff', opacity: 0.14 }),
        ),
        group('transform="translate(27 23) scale(.129)"', embossed(iconPath(sign), '#fff6e0', lit(color, 0.6))),
    ];
    // Everything above is laid out in a square of 120; a size of 60 scales it all by a half,
    // strokes included.
    return { width: size, height: size, body: group(`transform="scale(${size / 120})"`, ...body) };
}
