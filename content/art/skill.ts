/*
 * Draws a skill in three layers, from back to front: a dark disc that fades at its edge, a glow in
 * the colour of the quality, and the embossed icon.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from './color';
import { embossed, iconPath } from './icon';
import { QUALITIES } from './quality';
import { around, ellipse, group } from './svg';

/** A skill: a sign that glows in the dark. */
export function skill(icon: string, quality: number): Drawing {
    const { color } = QUALITIES[quality]!;
    const dark = mix(color, '#0b0e11', 0.82);
    // Icons are 512 units wide, so .164 brings them to about 84, and 18 on both sides centres them
    // in 120.
    return {
        width: 120,
        height: 120,
        body: [
            ellipse(60, 60, 60, 60, { fill: around(0.5, 0.5, 0.5, dark, [0.72, faint(dark, 0.85)], faint(dark, 0)) }),
            ellipse(60, 62, 46, 46, { fill: around(0.5, 0.5, 0.5, faint(lit(color, 0.3), 0.8), faint(color, 0)) }),
            group(
                'transform="translate(18 18) scale(.164)"',
                embossed(iconPath(icon), lit(color, 0.9), lit(color, 0.45)),
            ),
        ].join(''),
    };
}
