/*
 * Makes two separate pictures, the wheel and its hand, so that one can turn against the other. The
 * wheel is laid down from the outside in: the discs of the rim, then the sectors, the lamps and a
 * soft glow. Sectors and lamps get their places from the same helper, which counts in turns from
 * the top.
 */
import type { Drawing } from '#tools/ui/drawing';
import { lit } from '../color';
import { around, blur, down, ellipse, line, path, type Point, polygon, rect } from '../svg';

/**
 * Must stay even: the colours alternate, and with an odd number the last sector would have the
 * colour of the first beside it.
 */
const SLOTS = 8;
const COLORS = ['#5a2c22', '#2a3440'];

/** A wheel of fortune: sectors of two colours in a rim with lamps. */
export function wheel(): Drawing {
    const [size, rim, inner] = [620, 308, 282];
    const middle = size / 2;
    // With sine for x and cosine for y, 0 is the top and turns run clockwise: 0.25 is the right
    // side.
    const at = (turns: number, radius: number): Point => [
        middle + radius * Math.sin(2 * Math.PI * turns),
        middle - radius * Math.cos(2 * Math.PI * turns),
    ];
    const sectors = Array.from({ length: SLOTS }, (_, i) => {
        // Twelve straight steps stand for the arc and miss the true circle by less than 0.2. The
        // last point is also the first of the next sector, so no gap opens.
        const arc = Array.from({ length: 13 }, (__, step) => at((i + step / 12) / SLOTS, inner));
        const color = COLORS[i % 2]!;
        return polygon([[middle, middle], ...arc], {
            fill: down(lit(color, 0.25), color),
            stroke: '#0b0d10',
            width: 3,
        });
    });
    // Three to a sector, at a radius of 295 between rim and sectors; every third one stands on a
    // border.
    const lamps = Array.from({ length: 3 * SLOTS }, (_, i) => {
        const [x, y] = at(i / (3 * SLOTS), (rim + inner) / 2);
        return (
            ellipse(x, y, 11, 11, { fill: around(0.5, 0.5, 0.5, '#fff0b0a0', '#ffb84a00') }) +
            ellipse(x, y, 5, 5, { fill: i % 2 ? '#ffe9a8' : '#ff9a5a' })
        );
    });
    return {
        width: size,
        height: size,
        body: [
            ellipse(middle, middle, rim, rim, { fill: '#0b0d10' }),
            ellipse(middle, middle, rim - 3, rim - 3, { fill: down('#ffe0a0', '#a8742c', '#5a3c18') }),
            ellipse(middle, middle, rim - 8, rim - 8, { fill: down('#4c3820', '#2a2116') }),
            ...sectors,
            ...lamps,
            ellipse(middle, middle, inner, inner, { fill: around(0.5, 0.5, 0.5, '#ffc45a38', '#0b0d1000') }),
        ].join(''),
    };
}

/** Its hand, which points up. */
export function hand(): Drawing {
    const tip: Point[] = [
        [60, 14],
        [80, 130],
        [60, 112],
        [40, 130],
    ];
    // The disc sits at 60, 150, the exact middle of the picture. The transparent dot at the bottom
    // stretches what is drawn to the full height, which would otherwise end far above it.
    return {
        width: 120,
        height: 300,
        body: [
            blur(4, ellipse(60, 158, 48, 48, { fill: '#05070a', opacity: 0.7 })),
            path(`${line(tip)}z`, { fill: down('#fff0c0', '#f0a83a'), stroke: '#0b0d10', width: 3 }),
            ellipse(60, 150, 46, 46, { fill: '#0b0d10' }),
            ellipse(60, 150, 43, 43, { fill: down('#ffe0a0', '#a8742c', '#5a3c18') }),
            ellipse(60, 150, 34, 34, { fill: down('#c8503a', '#6d2418') }),
            rect(0, 299, 1, 1, { fill: '#00000000' }),
        ].join(''),
    };
}
