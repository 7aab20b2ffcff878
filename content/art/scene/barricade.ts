/*
 * Builds one still picture, 750 by 640, as a string of SVG parts. It scatters 34 figures over a
 * field, then joins them with the sky, the lights and the wall. Parts are painted in list order,
 * so later ones cover earlier ones, and all depth rests on that order.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { random } from '../random';
import { around, down, ellipse, group, num, path, rect } from '../svg';
import { clouds, deadTree, haze, moon, searchlight, sky, skyline } from './layers';
import { dead } from './people';

const [WIDTH, HEIGHT] = [750, 640];
const HORIZON = 400;
const PAGE = '#1b2025';

/** The field before the barricades, full of the dead: here a force meets them together. */
export function barricade(): Drawing {
    const chance = random(17);
    // The index runs from the farthest figure to the nearest, so near ones are painted over far
    // ones. Figure 0 stands at 430 and is 64 high, figure 33 at 550 and 174 high. The first 14 get
    // the paler colour, as 13 / 33 is still below 0.4.
    const horde = Array.from({ length: 34 }, (_, i) => {
        const near = i / 33;
        const side = i % 2 ? 1 : -1;
        // The middle is left to their leader.
        const x = WIDTH / 2 + side * (90 + chance() * 330);
        return dead(x, HORIZON + 30 + near * 120, 64 + near * 110, {
            right: side < 0,
            color: near < 0.4 ? '#26331f' : '#12190f',
            eyes: '#c8ff6a',
        });
    });
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            sky(WIDTH, HORIZON, ['#070c0a', '#12231a', '#2c4a2c', '#6f8a3e', '#b9c46a'], 23),
            moon(375, 190, 96, '#dcecaa'),
            clouds(WIDTH, 110, 200, '#0f1c12', 31),
            skyline({
                width: WIDTH,
                base: HORIZON,
                low: 60,
                high: 200,
                color: '#22331f',
                lamps: 0,
                ruins: 0.95,
                seed: 47,
                house: 70,
            }),
            haze(WIDTH, 240, 170, '#b9d070', 0.4),
            rect(0, HORIZON, WIDTH, HEIGHT - HORIZON, { fill: down('#56683a', '#1f2a19', '#10150f') }),
            searchlight(40, 560, 26, 620, '#f4ffd0'),
            searchlight(710, 560, -26, 620, '#f4ffd0'),
            deadTree(690, 470, 260, '#0f1710', 4),
            ...horde,
            ellipse(WIDTH / 2, 430, 300, 130, {
                fill: around(0.5, 0.5, 0.5, faint('#d8f08a', 0.4), faint('#d8f08a', 0)),
            }),
            wall(),
            rect(0, 0, WIDTH, 130, { fill: down(faint('#05080e', 0.75), faint('#05080e', 0)) }),
            rect(0, HEIGHT - 110, WIDTH, 110, { fill: down(faint(PAGE, 0), [0.85, PAGE], PAGE) }),
        ].join(''),
    };
}

/** Sandbags and wire between us and them. */
function wall(): string {
    // Odd rows shift by 32, half the step of 64, so the joints do not line up. Starting at -40
    // keeps the left edge covered even then: row 1 begins at -8.
    const bags = [0, 1, 2].flatMap((row) =>
        Array.from({ length: 13 }, (_, i) => {
            const color = ['#6a6244', '#7a7050', '#5c563c'][(i + row) % 3]!;
            return group(
                `transform="translate(${num(i * 64 - 40 + (row % 2) * 32)} ${592 - row * 26})"`,
                path('M6 0Q0 -16 8 -28Q34 -36 60 -28Q68 -14 60 0Q34 6 6 0z', {
                    fill: down(lit(color, 0.25), color, lit(color, -0.5)),
                    stroke: '#14170f',
                    width: 2,
                }),
            );
        }),
    );
    const coils = Array.from({ length: 22 }, (_, i) =>
        ellipse(i * 36 - 6, 502, 22, 20, { stroke: '#9aa58a', width: 1.6, opacity: 0.7 }),
    );
    // Row 0 is the lowest. Reversed, it is painted last and overlaps the foot of the row above;
    // the wire goes first, so the bags hide its lower part.
    return coils.join('') + bags.toReversed().join('');
}
