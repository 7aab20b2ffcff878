/*
 * Draws light as soft gradients that fade to nothing, so no rim shows. A pool is flattened to half
 * its width because it lies on the ground, while a glow stays round. The bounds are kept tiny
 * whatever the size of the light, which also keeps these solids from throwing shadows.
 */
import { faint } from '../color';
import { rod } from './shapes';
import type { Solid } from './solid';
import { project, type Vec } from './space';
import { around, down, ellipse, group, path } from '../svg';

const STEEL = '#7b868f';

/** Light on the ground, drawn under everything that stands there. */
export function pool([x, y]: readonly [number, number], radius: number, color = '#ffb04a', strength = 0.5): Solid {
    const [px, py] = project([x, y, 0]);
    const svg = ellipse(px, py, radius * 1.4, radius * 0.7, {
        fill: around(0.5, 0.5, 0.5, faint(color, strength), faint(color, strength * 0.35), faint(color, 0)),
    });
    return { min: [x, y, -1], max: [x, y, 0], svg };
}

/** A glow in the air around a lamp. */
export function glow(at: Vec, radius: number, color = '#ffc46b', strength = 0.7): Solid {
    const [x, y] = project(at);
    return {
        min: at,
        max: at,
        svg: ellipse(x, y, radius, radius, {
            fill: around(0.5, 0.5, 0.5, '#fff4d8', faint(color, strength), faint(color, 0)),
        }),
    };
}

/** A red light on top of something high. */
export function beacon(at: Vec): Solid {
    // The entry repeats the radius of the glow, so the two fives have to change together.
    return { ...glow(at, 5, '#ff4a3a'), moving: { kind: 'beacon', size: 5 } };
}

export function lamp([x, y]: readonly [number, number], height = 34): Solid[] {
    return [
        pool([x + 5, y + 3], 26),
        rod(
            [
                [x, y, 0],
                [x, y, height],
                [x + 6, y, height + 1],
            ],
            STEEL,
            1.8,
        ),
        glow([x + 6.5, y, height - 0.5], 9),
    ];
}

/** A searchlight into the sky, leaning by some degrees. */
export function beam(at: Vec, lean: number, length = 150): Solid {
    const [x, y] = project(at);
    // The beam is 4 wide at the lamp and 34 at its far end. It is drawn upright and then turned
    // about the lamp, so its foot stays in place; a positive lean tips it to the right.
    const light = path(`M${x - 2} ${y}L${x - 17} ${y - length}H${x + 17}L${x + 2} ${y}z`, {
        fill: down(faint('#ffe9b8', 0), faint('#ffe9b8', 0.34)),
    });
    return { min: at, max: [at[0], at[1], at[2] + 1], svg: group(`transform="rotate(${lean} ${x} ${y})"`, light) };
}
