/*
 * Paints a low, wide banner from back to front: the crowd, the floor that hides whatever reaches
 * below its back edge, then posts, ropes, the beam and a veil that dims top and bottom. The posts
 * and the back corners of the floor share the same two x positions, so they move together when the
 * inset changes.
 */
import type { Drawing } from '#tools/ui/drawing';
import { faint, mix } from '../color';
import { random } from '../random';
import { blur, down, ellipse, num, path, polygon, rect } from '../svg';

const [WIDTH, HEIGHT] = [702, 220];
/** Where the floor begins at the back, and how far its corners stand from the edges there. */
const [BACK, INSET] = [122, 96];
const ROPES = [58, 78, 98];
const ROWS = 4;

/** A ring of planks and ropes in a beam of light, with all who came to see it. */
export function boxingRing(): Drawing {
    const chance = random(29);
    const crowd = Array.from({ length: ROWS }, (_, row) => {
        // A head is a line only 0.1 long: its round caps turn it into a dot as wide as the stroke.
        // Width and colour belong to the row, so one path holds all 46 heads.
        const heads = Array.from({ length: 46 }, () => {
            const [x, y] = [chance() * WIDTH, 28 + 22 * row + 8 * chance()];
            return `M${num(x)} ${num(y)}h.1`;
        });
        // The share goes 0, 0.25, 0.5, 0.75, so the front row is the warmest but never quite the
        // second colour.
        const color = mix('#241f30', '#7a5a4e', row / ROWS);
        return path(heads.join(''), { stroke: color, width: 17 + 2 * row, more: 'stroke-linecap="round"' });
    });
    const [left, right] = [INSET, WIDTH - INSET];
    const posts = [left, right].flatMap((x) => [
        rect(x - 6, 44, 12, BACK - 40, { fill: down('#c9a063', '#5c4429'), round: 4 }),
        ellipse(x, 44, 9, 9, { fill: '#f0c36a' }),
    ]);
    // Between the posts the control point lies 5 lower, which makes a rope sag 2.5 in its middle.
    // The side pieces drop 44 on their way to the picture's edge, as if they came towards us.
    const ropes = ROPES.flatMap((y, i) => {
        const look = { stroke: i === 1 ? '#d8d2c4' : '#b8473a', width: 4 };
        return [
            path(`M${left} ${y}Q${WIDTH / 2} ${y + 5} ${right} ${y}`, look),
            path(`M${left} ${y}L0 ${y + 44}`, look),
            path(`M${right} ${y}L${WIDTH} ${y + 44}`, look),
        ];
    });
    const floor = [
        [left, BACK],
        [right, BACK],
        [WIDTH + 40, HEIGHT],
        [-40, HEIGHT],
    ] as const;
    const beam = [
        [WIDTH / 2 - 40, 0],
        [WIDTH / 2 + 40, 0],
        [right - 20, HEIGHT],
        [left + 20, HEIGHT],
    ] as const;
    return {
        width: WIDTH,
        height: HEIGHT,
        body: [
            rect(0, 0, WIDTH, HEIGHT, { fill: down('#14111c', '#2a2029') }),
            ...crowd,
            polygon(floor, { fill: down('#7d5d40', '#3c2d26') }),
            ...posts,
            ...ropes,
            blur(10, polygon(beam, { fill: down(faint('#ffe6c0', 0.42), faint('#ffd9a0', 0.06)) })),
            rect(0, 0, WIDTH, HEIGHT, {
                fill: down(faint('#14171b', 0.55), faint('#14171b', 0.15), faint('#14171b', 0.6)),
            }),
        ].join(''),
    };
}
