import type { Drawing } from '#tools/ui/drawing';
import { faint, lit } from '../color';
import { random } from '../random';
import { resized } from '../resized';
import { project } from '../solid/space';
import { around, blur, down, ellipse, group, line, path, type Point, polygon } from '../svg';
import { UNIT } from './piece';

/** The slab of a lot, with air around it for its light. */
const [FROM, TO] = [-80, 72];
const [WIDTH, HEIGHT] = [500, 280];
const CORNERS: Point[] = [
    [FROM, FROM],
    [TO, FROM],
    [TO, TO],
    [FROM, TO],
].map(([x, y]) => {
    const [right, down] = project([x!, y!, 0]);
    return [WIDTH / 2 + right * UNIT, HEIGHT / 2 + down * UNIT];
});

/** Light around a lot: brackets at its corners, or a whole line. Nearly white, so that layouts can tint it. */
function outline(isWhole: boolean): Drawing {
    const d = isWhole
        ? `${line(CORNERS)}z`
        : CORNERS.map((corner, i) => {
              const [before, after] = [CORNERS[(i + 3) % 4]!, CORNERS[(i + 1) % 4]!];
              const towards = ([x, y]: Point): Point => [
                  corner[0] + (x - corner[0]) * 0.24,
                  corner[1] + (y - corner[1]) * 0.24,
              ];
              return line([towards(before), corner, towards(after)]);
          }).join('');
    const stroke = { more: 'stroke-linejoin="round" stroke-linecap="round"' };
    return {
        width: WIDTH,
        height: HEIGHT,
        body:
            blur(6, path(d, { stroke: '#d8d8d8', width: 13, opacity: 0.8, ...stroke })) +
            path(d, { stroke: '#ffffff', width: 5, ...stroke }),
    };
}

/** Rays that stand on a lot. */
function rays(): Drawing {
    const beams = [-130, -84, -40, 0, 44, 90, 134].map((x, i) => {
        const [foot, top] = [230 + 34 * Math.cos((x / 150) * 1.57), 30 + (i % 3) * 34];
        return polygon(
            [
                [250 + x - 15, foot],
                [250 + x + 15, foot],
                [250 + x * 1.15 + 22, top],
                [250 + x * 1.15 - 22, top],
            ],
            { fill: down('#ffffff00', '#ffffff60') },
        );
    });
    return { width: 500, height: 290, body: blur(7, ...beams) };
}

function stone(seed: number): Drawing {
    const chance = random(seed);
    const points = Array.from({ length: 7 }, (_, i): Point => {
        const [angle, far] = [(i / 7) * 2 * Math.PI, 10 + chance() * 6];
        return [18 + Math.cos(angle) * far, 18 + Math.sin(angle) * far * 0.8];
    });
    const color = ['#77756c', '#8a6a48', '#5d666e'][seed % 3]!;
    return { width: 36, height: 36, body: polygon(points, { fill: color, stroke: lit(color, -0.5), width: 2 }) };
}

const dust: Drawing = {
    width: 120,
    height: 90,
    body: group(
        '',
        ...[
            [40, 56, 30],
            [76, 52, 34],
            [58, 34, 26],
        ].map(([x, y, r]) =>
            ellipse(x!, y!, r!, r! * 0.8, {
                fill: around(0.5, 0.45, 0.5, faint('#cfc2a4', 0.75), faint('#a8987a', 0.4), faint('#8f8166', 0)),
            }),
        ),
    ),
};

/** Glints on the river. */
const ripple: Drawing = {
    width: 64,
    height: 8,
    body: path('M2 4q14 -5 30 0t30 0', { stroke: '#cfe6e8', width: 1.8, more: 'stroke-linecap="round"' }),
};

/** The light of a lamp or a fire that isn't steady. */
const flicker: Drawing = {
    width: 120,
    height: 60,
    body: ellipse(60, 30, 58, 29, { fill: around(0.5, 0.5, 0.5, '#ffb04a90', '#ff8a3a40', '#ff8a3a00') }),
};

/** A searchlight's beam and where it meets the ground, from its lamp at the upper middle. */
const cone: Drawing = {
    width: 200,
    height: 330,
    body:
        blur(
            4,
            polygon(
                [
                    [97, 4],
                    [103, 4],
                    [164, 280],
                    [36, 280],
                ],
                { fill: down('#fff3d090', [0.3, '#ffe9b84c'], '#ffe9b81c') },
            ),
        ) + ellipse(100, 282, 74, 34, { fill: around(0.5, 0.5, 0.5, '#ffe9b860', '#ffe9b830', '#ffe9b800') }),
};

/** Soft things lose nothing when they are drawn small and shown large. */
const soft = (drawing: Drawing): Drawing => resized(drawing, drawing.width / 2);

export const effects: Record<string, Drawing> = {
    选中: soft(outline(false)),
    圈: soft(outline(true)),
    光柱: soft(rays()),
    碎石_1: stone(3),
    碎石_2: stone(7),
    碎石_3: stone(11),
    尘土: soft(dust),
    水光: ripple,
    火光: flicker,
    探照灯: soft(cone),
};
