/*
 * Builds a banner as wide as its words: the text is measured first, then a fading band, two thin
 * edges and three chevrons at each end are laid out around it, with the words painted last.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit, mix } from './color';
import { lettering } from './lettering';
import { QUALITIES } from './quality';
import { across, group, path, rect } from './svg';

const HEIGHT = 52;

/** A title on a band in the colour of its quality. */
export function plaque(words: string, quality: number): Drawing {
    const { color } = QUALITIES[quality]!;
    const text = lettering(words, { size: 28, color: lit(color, 0.35) });
    // Leaves 42 on each side of the text. The innermost chevron starts 38 from the edge, so the
    // two stay 4 apart.
    const width = text.width + 84;
    const dark = mix(color, '#0b0d10', 0.72);
    const middle = width / 2;
    const wing = (side: number): string =>
        [0, 1, 2]
            .map((i) => {
                // On the right, the bases lie 38, 29 and 20 from the edge and the tips 26, 19 and
                // 12. Side -1 mirrors both x and reach.
                const [x, reach] = [middle + side * (middle - 38 + i * 9), side * (12 - i * 2)];
                return path(`M${x} ${12 + i * 3}L${x + reach} 26L${x} ${40 - i * 3}z`, {
                    fill: lit(color, 0.2 - i * 0.2),
                });
            })
            .join('');
    return {
        width,
        height: HEIGHT,
        body: [
            rect(8, 7, width - 16, 38, { fill: across(faint(dark, 0), [0.18, dark], [0.82, dark], faint(dark, 0)) }),
            ...[7, 43].map((y) =>
                rect(8, y, width - 16, 2, { fill: across(faint(color, 0), lit(color, 0.5), faint(color, 0)) }),
            ),
            wing(-1) + wing(1),
            group(`transform="translate(${(width - text.width) / 2} ${(HEIGHT - text.height) / 2 - 1})"`, text.body),
        ].join(''),
    };
}
