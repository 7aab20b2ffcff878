/*
 * Gives the colours and signs by which a portrait shows quality. figure() in the portrait picks a
 * rim from RIMS by index, and card() lays signOfRank() between place and person. The sign is drawn
 * around its own zero point and then moved, while sparks use the units of the whole picture.
 */
import { BLACK_GOLD, PURPLE, RED } from '#content/ref/_quality';
import { random } from '../random';
import { between, ellipse, group, num, path, polygon } from '../svg';

/** The light that runs around somebody of each quality. */
export const RIMS = ['#9ab8d0', '#a8f0b0', '#8fd0ff', '#d0a4ff', '#7ad8ff', '#ff8a6a', '#ffd67a'];

const gold = between([-200, -200], [200, 200], '#fff0b0', '#f0c050', '#b87a20', '#ffe08a');

/** What stands behind the rare: sparks, an eclipse in red, a golden dial for legends. */
export function signOfRank(quality: number): string {
    // A quality that equals neither constant leaves the group empty; its sparks are decided
    // separately.
    const sign = quality === BLACK_GOLD ? dial() : quality === RED ? eclipse : '';
    return group('transform="translate(301 268) scale(1.2)"', sign) + sparks(quality);
}

/**
 * Two circles with even-odd filling leave a ring. The inner one has its centre 5.5 lower, so the
 * ring is 13 thick at the top and 2 at the bottom.
 */
const eclipse = path(
    'M0 -207A207 207 0 1 1 0 207A207 207 0 1 1 0 -207zM0 -194A199.5 199.5 0 1 0 0 205A199.5 199.5 0 1 0 0 -194z',
    {
        fill: between([-170, -150], [170, 170], '#ffb09a', '#e8503c', '#7a1418', '#ff7a5a'),
        more: 'fill-rule="evenodd"',
    },
);

function dial(): string {
    // Turns copy i by i * 360 / count degrees around zero: with 12 copies, number 3 stands at 90.
    const around = (count: number, draw: (i: number) => string): string =>
        Array.from({ length: count }, (_, i) => group(`transform="rotate(${num((i * 360) / count)})"`, draw(i))).join(
            '',
        );
    return [
        ellipse(0, 0, 180, 180, { stroke: gold, width: 15 }),
        ellipse(2, 2, 166, 166, { stroke: gold, width: 2.4 }),
        around(24, (i) =>
            polygon(
                [
                    [0, -232],
                    [5, -210],
                    [0, -200],
                    [-5, -210],
                ],
                { fill: i % 2 ? '#d8982e' : '#ffe9a0' },
            ),
        ),
        around(12, (i) =>
            i % 3
                ? polygon(
                      [
                          [-2.4, -164],
                          [2.4, -164],
                          [2.4, -150],
                          [-2.4, -150],
                      ],
                      { fill: '#ffe9a0' },
                  )
                : polygon(
                      [
                          [0, -172],
                          [8, -150],
                          [0, -132],
                          [-8, -150],
                      ],
                      { fill: '#fff0b8' },
                  ),
        ),
    ].join('');
}

/** Sparks in the air, more of them the rarer somebody is. */
function sparks(quality: number): string {
    // Each spark takes five numbers in a fixed order, so one more call changes all that follow.
    const chance = random(quality + 40);
    return Array.from({ length: quality < PURPLE ? 0 : 4 * quality }, () =>
        ellipse(chance() * 600, chance() * 470, 1 + chance() * 2, 1.4 + chance() * 2.6, {
            fill: quality === PURPLE ? '#f0c8ff' : '#ffd08a',
            opacity: 0.5 + chance() * 0.5,
            more: 'transform="rotate(12 300 250)"',
        }),
    ).join('');
}
