import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from './color';
import { embossed, iconPath } from './icon';
import { QUALITIES } from './quality';
import { around, down, ellipse, group, path } from './svg';
import { cutRect } from './skin/plate';

/** A skill: a sign that glows on a dark plate. */
export function skill(icon: string, quality: number): Drawing {
    const { color } = QUALITIES[quality]!;
    return {
        width: 120,
        height: 120,
        body: [
            path(cutRect(8, 8, 104, 104, [22, 22, 22, 22]), { fill: '#0b0d10' }),
            path(cutRect(10, 10, 100, 100, [21, 21, 21, 21]), { fill: down(lit(color, 0.3), lit(color, -0.35)) }),
            path(cutRect(13, 13, 94, 94, [19, 19, 19, 19]), {
                fill: down(mix(color, '#0e1215', 0.7), mix(color, '#0e1215', 0.86)),
            }),
            ellipse(60, 62, 44, 44, { fill: around(0.5, 0.5, 0.5, faint(lit(color, 0.3), 0.75), faint(color, 0)) }),
            group(
                'transform="translate(25 25) scale(.1367)"',
                embossed(iconPath(icon), lit(color, 0.85), lit(color, 0.35)),
            ),
        ].join(''),
    };
}
