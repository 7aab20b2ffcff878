import type { Drawing } from '#tools/ui/drawing';
import { lettering } from './lettering';
import { moon, skyline } from './scene/layers';
import { clip, group, rect } from './svg';

/** The game's name before the moon over its city. */
export function logo(): Drawing {
    const [width, height] = [560, 300];
    const name = lettering('长夜之城', { size: 132, color: '#e0a040' });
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
