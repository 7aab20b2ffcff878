import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { random } from '../random';
import { around, blur, ellipse } from '../svg';

/** A sheet of sparks; those above it and below it go on where it ends. */
export function sparks(): Drawing {
    const [width, height] = [600, 900];
    const chance = random(26);
    const body = Array.from({ length: 26 }, () => {
        const [x, y, size] = [20 + chance() * (width - 40), 20 + chance() * (height - 40), 1.6 + chance() * 2.6];
        return (
            ellipse(x, y, size * 3.6, size * 3.6, {
                fill: around(0.5, 0.5, 0.5, faint('#ff9a3a', 0.6), faint('#ff9a3a', 0)),
            }) + ellipse(x, y, size, size * 1.25, { fill: chance() > 0.5 ? '#fff0c0' : '#ff9a3a', opacity: 0.9 })
        );
    });
    return { width, height, body: body.join('') };
}

/** A veil that drifts over the ground; shown twice as large. */
export function smoke(): Drawing {
    const [width, height] = [700, 190];
    const chance = random(8);
    const puffs = Array.from({ length: 16 }, () => {
        const x = 130 + chance() * (width - 260);
        return ellipse(x, 95 + (chance() - 0.5) * 50, 60 + chance() * 70, 14 + chance() * 20, {
            fill: '#8a8a90',
            opacity: 0.1 + chance() * 0.12,
        });
    });
    return { width, height, body: blur(16, ...puffs) };
}
