/*
 * Builds the larger parts of houses from blocks, rods and flat decals. Positions are far corners:
 * x and y grow towards the two walls that show, and the left wall is the one at the greatest y.
 * Decals in a list are painted in order, so grime comes before windows and a sign before its
 * frame. Most parts leave projection to the shared shapes, while the awning projects its own
 * polygons and so has to state its own bounds.
 */
import { lit } from '../color';
import { grime, neon, seams, type Windows, windows } from './decals';
import { box, type Decal, rod } from './shapes';
import type { Solid } from './solid';
import { project, type Vec } from './space';
import { polygon, rect } from '../svg';

/** Storeys with windows on both sides; the same seed lights the same windows. */
export function storeys(at: Vec, size: Vec, color: string, view: Windows & { roof?: string }): Solid {
    // The second wall gets windows in proportion to its length: 6 columns on a width of 30 become
    // 4 on a depth of 20, and never fewer than 1. The shifted seed keeps it from repeating the
    // pattern of the first.
    const side = {
        ...view,
        columns: Math.max(1, Math.round((view.columns * size[1]) / size[0])),
        seed: (view.seed ?? 1) + 5,
    };
    return box({
        at,
        size,
        color,
        roof: view.roof,
        left: [grime((view.seed ?? 1) + 60, 5), windows(view)],
        right: [grime((view.seed ?? 1) + 61, 4), windows(side)],
        top: seams({ rows: 3, columns: 3, strength: 0.16 }),
    });
}

/** The low wall around a flat roof. */
export function parapet([x, y, z]: Vec, width: number, depth: number, color: string): Solid[] {
    // The side walls run between the front and back ones, so no corner is built twice: a depth of
    // 40 leaves them 35. The depth must be more than 5.
    const [thick, high] = [2.5, 4];
    return [
        box({ at: [x, y, z], size: [width, thick, high], color }),
        box({ at: [x, y + thick, z], size: [thick, depth - 2 * thick, high], color }),
        box({ at: [x + width - thick, y + thick, z], size: [thick, depth - 2 * thick, high], color }),
        box({ at: [x, y + depth - thick, z], size: [width, thick, high], color }),
    ];
}

/** A sign on posts that faces the street. */
export function billboard([x, y, z]: Vec, icon: string, color: string, size = 30, post = 12): Solid[] {
    return [
        rod(
            [
                [x + 4, y, z],
                [x + 4, y, z + post],
            ],
            '#5d666e',
            2,
        ),
        rod(
            [
                [x + size - 4, y, z],
                [x + size - 4, y, z + post],
            ],
            '#5d666e',
            2,
        ),
        box({
            at: [x, y, z + post],
            size: [size, 2.5, size * 0.72],
            color: '#262c32',
            left: [neon(icon, color, size * 0.62), frame(color)],
        }),
    ];
}

/** A line of light around a sign. */
const frame =
    (color: string): Decal =>
    (width, height) =>
        rect(2, 2, width - 4, height - 4, { stroke: lit(color, 0.3), width: 0.9 });

/** A striped cloth over a shop front that stands out from the left wall. */
export function awning([x, y, z]: Vec, width: number, colors: readonly [string, string], depth = 9): Solid {
    // Stripes are stretched to fill the width exactly: 23 gives 5 stripes of 4.6. Below 2.5 there
    // are none and the picture is empty.
    const stripes = Math.round(width / 5);
    let svg = '';
    for (let i = 0; i < stripes; i++) {
        const [a, b] = [x + (i * width) / stripes, x + ((i + 1) * width) / stripes];
        const color = colors[i % 2]!;
        svg += polygon(
            [project([a, y, z]), project([b, y, z]), project([b, y + depth, z - 5]), project([a, y + depth, z - 5])],
            { fill: lit(color, 0.08) },
        );
        // The cloth ends in a flap that hangs straight down for 2.5, darker than the slope above
        // it.
        svg += polygon(
            [
                project([a, y + depth, z - 5]),
                project([b, y + depth, z - 5]),
                project([b, y + depth, z - 7.5]),
                project([a, y + depth, z - 7.5]),
            ],
            { fill: lit(color, -0.3) },
        );
    }
    return { min: [x, y, z - 8], max: [x + width, y + depth, z], svg };
}
