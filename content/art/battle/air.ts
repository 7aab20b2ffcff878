import type { Drawing } from '#tools/ui/drawing';
import { faint } from '../color';
import { random } from '../random';
import { around, blur, ellipse } from '../svg';

/** A sheet of sparks, shown twice as large; those above it and below it go on where it ends. */
export function sparks(): Drawing {
    const [width, height] = [300, 450];
    const chance = random(26);
    const body = Array.from({ length: 26 }, () => {
        const [x, y, size] = [10 + chance() * (width - 20), 10 + chance() * (height - 20), 0.9 + chance() * 1.3];
        return (
            ellipse(x, y, size * 3.6, size * 3.6, {
                fill: around(0.5, 0.5, 0.5, faint('#ff9a3a', 0.6), faint('#ff9a3a', 0)),
            }) + ellipse(x, y, size, size * 1.25, { fill: chance() > 0.5 ? '#fff0c0' : '#ff9a3a', opacity: 0.9 })
        );
    });
    return { width, height, body: body.join('') };
}

/** A veil that drifts over the ground; shown four times as large. */
export function smoke(): Drawing {
    const [width, height] = [350, 95];
    const chance = random(8);
    const puffs = Array.from({ length: 16 }, () => {
        const x = 65 + chance() * (width - 130);
        return ellipse(x, 48 + (chance() - 0.5) * 25, 30 + chance() * 35, 7 + chance() * 10, {
            fill: '#8a8a90',
            opacity: 0.1 + chance() * 0.12,
        });
    });
    return { width, height, body: blur(8, ...puffs) };
}
