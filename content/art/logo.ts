/*
 * Draws the title as SVG, once over a night city and once without a backdrop. Lettering comes
 * first in both, because its measured width decides where the text starts and, in wordmark, how
 * wide the picture is.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint } from './color';
import { lettering } from './lettering';
import { moon, skyline } from './scene/layers';
import { across, clip, group, rect } from './svg';

/** The game's name before the moon over its city. */
export function logo(): Drawing {
    const [width, height] = [560, 300];
    const name = lettering('长夜之城', { size: 132, color: '#e0a040' });
    // A half circle of radius 130 around 280, 130 with straight sides down to 176. The skyline has
    // the same base, so the houses stand on the flat lower edge.
    const disc = 'M150 130A130 130 0 0 1 410 130V176H150z';
    return {
        width,
        height,
        body: [
            clip(
                disc,
                rect(0, 0, width, height, { fill: '#1b2a3c' }),
                moon(280, 118, 84),
                skyline({
                    width,
                    base: 176,
                    low: 30,
                    high: 118,
                    color: '#1a2430',
                    lamps: 0.4,
                    ruins: 0.2,
                    seed: 12,
                    house: 34,
                }),
            ),
            group(`transform="translate(${(width - name.width) / 2} 126)"`, name.body),
        ].join(''),
    };
}

/** The name alone, for pictures that have a moon of their own. Publishers have it in their colours. */
export function wordmark(color = '#e8a648'): Drawing {
    const name = lettering('长夜之城', { size: 150, color, lean: 0.06 });
    const motto = lettering('守到天亮', { size: 34, color: '#cfd6dc' });
    const [width, height] = [name.width + 20, 246];
    // Both rules are this shape. The left one runs from 290 to 100 left of the centre; the right
    // one is mirrored, gradient included, so each strong end faces the motto in the gap of 200.
    const line = (x: number, from: string, to: string): string =>
        rect(x, 216, 190, 2.5, { fill: across(faint(color, 0), from, to) });
    return {
        width,
        height,
        body: [
            group('transform="translate(10 0)"', name.body),
            line(width / 2 - 290, faint(color, 0.5), color),
            group(`transform="translate(${width / 2} 0) scale(-1 1)"`, line(-290, faint(color, 0.5), color)),
            group(`transform="translate(${(width - motto.width) / 2} 196)"`, motto.body),
        ].join(''),
    };
}
