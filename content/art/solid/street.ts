/*
 * Draws the ground of a scene as solids below height 0. Streets and crossings are composed in
 * plain coordinates and laid down by one shared transform, whereas fields project their corners
 * first and are drawn in the picture's own coordinates. Heights tell `arrange` what lies
 * underneath: fields at -4 to -3, streets at -2 to -1, then what stands at 0 or above.
 */
import { lit } from '../color';
import { random } from '../random';
import { blur, clip, ellipse, group, num, path, rect } from '../svg';
import { ontoPlane, project, type Vec } from './space';
import type { Solid } from './solid';

const ASPHALT = '#3f454b';
const PAVEMENT = '#6a6f72';
const KERB = 5;

type Axis = 'x' | 'y';

/** Something flat on the ground: drawn before all that stands on it. */
export function flat([x, y]: readonly [number, number], width: number, depth: number, content: string): Solid {
    const transform = ontoPlane({ origin: [x, y, 0], u: [1, 0, 0], v: [0, 1, 0] });
    // The transform can't be undefined here: its slant is 1 0.5 -1 0.5 at every place, with a
    // determinant of 1.
    return { min: [x, y, -2], max: [x + width, y + depth, -1], svg: group(`transform="${transform}"`, content) };
}

/** A street with a pavement on both sides, worn by years without repair. */
export function road(at: readonly [number, number], length: number, axis: Axis, width = 60): Solid {
    // Place and length alone make the seed: 10, 20 with length 100 gives 430. Dashes, patches and
    // puddles share this one sequence, so an extra call in one changes all that follow.
    const chance = random(Math.round(at[0] * 7 + at[1] * 13 + length));
    const lane = width - 2 * KERB - 12;
    // One place per 26 units, so a length of 100 has three, at 8, 34 and 60. A low first draw
    // leaves its dash out.
    const dashes = Array.from({ length: Math.floor(length / 26) }, (_, i) =>
        chance() > 0.15
            ? rect(i * 26 + 8, width / 2 - 1, 13, 2, { fill: '#c9b98a', opacity: 0.35 + chance() * 0.35 })
            : '',
    );
    const patches = Array.from({ length: Math.ceil(length / 40) }, () =>
        rect(chance() * (length - 24), 12 + chance() * lane, 10 + chance() * 20, 5 + chance() * 12, {
            fill: '#23282d',
            opacity: 0.35,
            round: 3,
        }),
    );
    // Roads shorter than 150 get none.
    const puddles = Array.from({ length: Math.floor(length / 150) }, () =>
        ellipse(20 + chance() * (length - 40), 16 + chance() * lane, 7 + chance() * 12, 3 + chance() * 5, {
            fill: '#8fa6b5',
            opacity: 0.32,
        }),
    );
    const slabs = path(
        Array.from(
            { length: Math.floor(length / 12) },
            (_, i) => `M${(i + 1) * 12} 0v6M${(i + 1) * 12} ${width - 6}v6`,
        ).join(''),
        { stroke: '#0a1018', width: 0.7, opacity: 0.35 },
    );
    const side = (top: number): string => rect(0, top, length, 6, { fill: PAVEMENT });
    const content = [
        rect(0, 0, length, width, { fill: ASPHALT }),
        side(0),
        side(width - 6),
        rect(0, 6, length, 1.2, { fill: lit(PAVEMENT, 0.35) }),
        rect(0, width - 7.2, length, 1.2, { fill: lit(PAVEMENT, -0.5) }),
        slabs,
        ...patches,
        ...dashes,
        ...puddles,
    ].join('');
    // The matrix swaps x and y: a point 30 along and 5 across lands at 5, 30. Width and length
    // trade places to match.
    return axis === 'x'
        ? flat(at, length, width, content)
        : flat(at, width, length, group(`transform="matrix(0 1 1 0 0 0)"`, content));
}

/** Where two streets meet, with stripes for those who walk. */
export function crossing([x, y]: readonly [number, number], width = 60): Solid {
    // At width 60 the five stripes start at 10, 18, 26, 34 and 42, each 4.44 thick; the four turns
    // repeat them along each edge.
    const stripes = (turn: string): string =>
        group(
            `transform="${turn}"`,
            ...[0, 1, 2, 3, 4].map((i) =>
                rect(2, 10 + i * ((width - 20) / 5), 8, (width - 20) / 9, { fill: '#d5cba8', opacity: 0.5 }),
            ),
        );
    return flat(
        [x, y],
        width,
        width,
        rect(0, 0, width, width, { fill: ASPHALT }) +
            stripes('') +
            stripes(`translate(${width - 12} 0)`) +
            stripes('matrix(0 1 1 0 0 0)') +
            stripes(`matrix(0 1 1 0 0 ${width - 12})`),
    );
}

/** Open ground of one kind, with soft edges, from a list of corners. */
export function field(corners: readonly (readonly [number, number])[], color: string, seed = 1): Solid {
    const chance = random(seed);
    const points = corners.map(([x, y]) => project([x, y, 0]));
    const [left, right] = [Math.min(...points.map(([x]) => x)), Math.max(...points.map(([x]) => x))];
    const [top, bottom] = [Math.min(...points.map(([, y]) => y)), Math.max(...points.map(([, y]) => y))];
    // One spot per 9000 square units of the box around the projected corners, rounded up: 300 by
    // 150 gives five.
    const spots = Array.from({ length: Math.ceil(((right - left) * (bottom - top)) / 9000) }, () => {
        const size = 10 + chance() * 40;
        // Half as high as wide, as this projection shows a circle on the ground.
        return ellipse(left + chance() * (right - left), top + chance() * (bottom - top), size, size / 2, {
            fill: chance() > 0.5 ? lit(color, 0.2) : lit(color, -0.35),
            opacity: 0.2,
        });
    });
    const outline = `M${points.map(([x, y]) => `${num(x)} ${num(y)}`).join('L')}z`;
    const min: Vec = [Math.min(...corners.map(([x]) => x)), Math.min(...corners.map(([, y]) => y)), -4];
    const max: Vec = [Math.max(...corners.map(([x]) => x)), Math.max(...corners.map(([, y]) => y)), -3];
    // Only the base is blurred; spots end at the sharp outline.
    return { min, max, svg: blur(3, path(outline, { fill: color })) + clip(outline, ...spots) };
}
