/*
 * Builds the small things that stand around a scene, as single solids or as lists to be merged
 * with others. Blocks, tubes and rods work out their own bounds, while shapes drawn by hand here,
 * such as bags, mesh, cloth and leaves, state theirs beside the picture. The picture is finished
 * as soon as a function returns. Snow therefore shows only on props that are created inside the
 * callback of `inSnow`, not on those made earlier and placed there.
 */
import { lit } from '../color';
import { random } from '../random';
import { grime, seams, windows } from './decals';
import { glow, pool } from './light';
import { box, type Decal, rod, tube, underSky } from './shapes';
import type { Solid, Solids } from './solid';
import { project, type Vec } from './space';
import { around, ellipse, path, polygon, rect } from '../svg';

const RUST = '#8a5636';
const WOOD = '#8d6b47';

export function crate([x, y, z]: Vec, size = 9, color = WOOD): Solid {
    const planks = seams({ rows: 3, strength: 0.4 });
    return box({ at: [x, y, z], size: [size, size, size * 0.86], color, left: planks, right: planks, top: planks });
}

export function barrel([x, y]: readonly [number, number], color = RUST): Solid {
    // Rings are shares of the height, so these sit about 3.6 and 7.3 above the foot.
    return tube({ at: [x, y, 0], radius: 4, height: 11, color, rings: [0.33, 0.66] });
}

/** A heap of crates and barrels that differs with its seed. */
export function stores([x, y]: readonly [number, number], seed = 1, count = 4): Solid[] {
    // The numbers are drawn in a fixed order, item by item, so an extra call anywhere changes all
    // that follows for the same seed.
    const chance = random(seed);
    return Array.from({ length: count }, (_, i) => {
        // Two columns, filled row by row: item 3 stands at x + 11, y + 11. Crates grow to 10 at
        // most, which leaves a gap in the step of 11.
        const at = [x + (i % 2) * 11, y + Math.floor(i / 2) * 11] as const;
        // A crate is placed by its corner but a barrel by its middle, hence the 4, its radius,
        // added to both axes.
        return chance() > 0.45
            ? crate([at[0], at[1], 0], 8 + chance() * 2)
            : barrel([at[0] + 4, at[1] + 4], ['#8a5636', '#4f6f7d', '#9a7a2f'][Math.floor(chance() * 3)]);
    });
}

export function campfire(x: number, y: number): Solids {
    // The two logs cross above the middle of the pool, and the glow hangs a little higher at the
    // same spot.
    return [
        pool([x, y], 34, '#ff8a3a', 0.75),
        rod(
            [
                [x - 5, y - 3, 1],
                [x + 5, y + 3, 2],
            ],
            '#5d4632',
            3,
        ),
        rod(
            [
                [x + 4, y - 5, 1],
                [x - 4, y + 5, 2],
            ],
            '#5d4632',
            3,
        ),
        glow([x, y, 4], 9, '#ff8a2b', 0.9),
    ];
}

/** A row of sandbags along one axis. */
export function sandbags([x, y]: readonly [number, number], length: number, axis: 'x' | 'y', layers = 2): Solid {
    const bag = 7;
    let svg = '';
    for (let layer = 0; layer < layers; layer++) {
        // Odd layers start half a bag in, so their bags lie over the joints below, and they hold
        // only whole bags. Even layers may end with a bag that sticks out by up to half. A length
        // of 28 gives 4 bags at 0, 7, 14 and 21, then 3 at 3.5, 10.5 and 17.5.
        for (let at = layer % 2 ? bag / 2 : 0; at <= length - bag * (layer % 2 ? 1 : 0.5); at += bag) {
            const [px, py] = project(
                axis === 'x' ? [x + at + bag / 2, y, layer * 3.2 + 1.6] : [x, y + at + bag / 2, layer * 3.2 + 1.6],
            );
            // The tilt changes sign with the axis so that the bags follow the line of the row on
            // the screen.
            svg += ellipse(px, py, 5.4, 3.1, {
                fill: around(0.4, 0.25, 0.8, '#c9b58c', '#a08c64', '#5e5138'),
                more: `transform="rotate(${axis === 'x' ? 22 : -22} ${px} ${py})"`,
            });
        }
    }
    return { min: [x, y, 0], max: axis === 'x' ? [x + length, y, layers * 4] : [x, y + length, layers * 4], svg };
}

/** Posts and wire mesh with barbed wire on top. */
export function fence([x, y]: readonly [number, number], length: number, axis: 'x' | 'y', height = 14): Solid {
    // Takes a distance along the fence and a height, so the rest of the drawing needn't know the
    // axis.
    const point = (at: number, z: number) => project(axis === 'x' ? [x + at, y, z] : [x, y + at, z]);
    // This counts the gaps; there is one post more. A length of 48 gives 3 gaps and 4 posts, 16
    // apart, and a short fence still gets 3 posts.
    const posts = Math.max(2, Math.round(length / 16));
    const draw = (from: readonly [number, number], to: readonly [number, number]): string =>
        `M${from[0]} ${from[1]}L${to[0]} ${to[1]}`;
    // The wires hang at quarters of the height: 3.5, 7, 10.5 and 14 by default.
    const mesh = [0.25, 0.5, 0.75, 1]
        .map((share) => draw(point(0, height * share), point(length, height * share)))
        .join('');
    const upright = Array.from({ length: posts + 1 }, (_, i) =>
        draw(point((i * length) / posts, 0), point((i * length) / posts, height + 3)),
    ).join('');
    return {
        min: [x, y, 0],
        max: axis === 'x' ? [x + length, y, height] : [x, y + length, height],
        svg:
            polygon([point(0, 0), point(length, 0), point(length, height), point(0, height)], {
                fill: '#9fb0bd',
                opacity: 0.13,
            }) +
            path(mesh, { stroke: '#8c99a5', width: 0.7, opacity: 0.8 }) +
            path(upright, { stroke: '#6d7780', width: 1.6 }),
    };
}

/** A shipping container; the door is at its right end. */
export function container([x, y, z]: Vec, color: string, options: { length?: number; left?: Decal } = {}): Solid {
    const { length = 46, left } = options;
    // Side and top use the same number of columns, 14 for the default length, so the ribs meet at
    // the edge. Grime is seeded from the position, which makes stacked containers differ. A decal
    // from the caller comes last and covers both.
    return box({
        at: [x, y, z],
        size: [length, 19, 18],
        color,
        left: [
            seams({ columns: Math.round(length / 3.4), strength: 0.3 }),
            grime(x + z + 90, 5),
            ...(left ? [left] : []),
        ],
        right: [seams({ columns: 2, strength: 0.5 }), grime(y + 3, 3)],
        top: seams({ columns: Math.round(length / 3.4), strength: 0.22 }),
    });
}

export function flag([x, y, z]: Vec, height: number, color: string): Solid[] {
    const [px, py] = project([x, y, z + height]);
    // The cloth is 26 wide and 13 high in drawing units, whatever the height of the mast. The
    // second path repeats the same wave 4 lower, so the light band follows the folds; change both
    // curves together.
    const cloth =
        path(`M${px} ${py}q7 -4 13 0t13 -1v13q-7 4 -13 0t-13 1z`, { fill: lit(color, 0.05) }) +
        path(`M${px} ${py + 4}q7 -4 13 0t13 -1v3q-7 4 -13 0t-13 1z`, { fill: lit(color, 0.4), opacity: 0.5 });
    return [
        rod(
            [
                [x, y, z],
                [x, y, z + height + 2],
            ],
            '#a7b2bc',
            1.8,
        ),
        { min: [x, y, z + height - 8], max: [x, y, z + height], svg: cloth },
    ];
}

/** A planted tree, or what is left of one. */
export function tree([x, y]: readonly [number, number], size = 16, color = '#5d7a45'): Solid[] {
    const [px, py] = project([x, y, size * 0.9]);
    // Snow whitens the lit part of a leaf ball most and the middle by half, and leaves the dark
    // rim its own colour, so the crown still looks round in winter.
    const leaf = (dx: number, dy: number, r: number): string =>
        ellipse(px + dx, py + dy, r, r * 0.9, {
            fill: around(0.35, 0.25, 0.75, underSky(lit(color, 0.28)), underSky(color, 0.5), lit(color, -0.5)),
        });
    return [
        rod(
            [
                [x, y, 0],
                [x, y, size * 0.8],
            ],
            '#5d4632',
            2.6,
        ),
        {
            min: [x - 4, y - 4, size * 0.6],
            max: [x + 4, y + 4, size * 1.5],
            svg:
                leaf(-size * 0.3, size * 0.08, size * 0.42) +
                leaf(size * 0.32, size * 0.05, size * 0.42) +
                leaf(0, -size * 0.22, size * 0.5),
        },
    ];
}

/** A box with a hedge. */
export function planter([x, y]: readonly [number, number], axis: 'x' | 'y', length = 26): Solid[] {
    const size: Vec = axis === 'x' ? [length, 6, 4] : [6, length, 4];
    // The hedge is inset by 1 on each side and starts at height 4, right on top of the box.
    const hedge: Vec = axis === 'x' ? [length - 2, 4, 6] : [4, length - 2, 6];
    return [
        box({ at: [x, y, 0], size, color: '#8a8577' }),
        box({ at: [x + 1, y + 1, 4], size: hedge, color: '#5f8048', roof: '#7d9f58' }),
    ];
}

/** A car or small truck that stands along the x axis. */
export function car(
    [x, y]: readonly [number, number],
    color: string,
    options: { length?: number; cab?: number; load?: string } = {},
): Solid[] {
    const { length = 28, cab = 14, load } = options;
    // Only the two wheels on the near side are made. Their bounds begin at y + 12, where the body
    // ends, which puts them in front of it.
    const wheel = (at: number): Solid => {
        const [px, py] = project([x + at, y + 12, 2.6]);
        return {
            min: [x + at - 1, y + 12, 0],
            max: [x + at + 1, y + 12.5, 5],
            svg: ellipse(px, py, 3, 3.8, { fill: '#15181b' }) + ellipse(px, py, 1.3, 1.7, { fill: '#7b868f' }),
        };
    };
    // The cab ends 4 short of the front, and a load fills the space behind it with a gap of 1.
    // With the defaults the cab spans 10 to 24 and the load 0 to 9. The length must exceed the cab
    // by more than 5 for a load to fit. Lamps are on the right face, so the car looks along x.
    return [
        box({
            at: [x, y, 2],
            size: [length, 12, 5.5],
            color,
            left: [grime(x + 7, 3)],
            right: [
                (w, h) =>
                    rect(1, 1.2, 2.4, 2, { fill: '#ffe3a0' }) +
                    rect(w - 3.4, 1.2, 2.4, 2, { fill: '#ffe3a0' }) +
                    rect(0, h - 1.4, w, 1.4, { fill: '#23292e' }),
            ],
        }),
        box({
            at: [x + length - cab - 4, y + 1, 7.5],
            size: [cab, 10, 5],
            color,
            left: windows({ rows: 1, columns: 2, lit: 0, margin: [0.8, 0.6, 0.6], size: [0.84, 0.9] }),
            right: windows({ rows: 1, columns: 1, lit: 0, margin: [0.8, 0.6, 0.6], size: [0.86, 0.9] }),
        }),
        wheel(5),
        wheel(length - 5),
        ...(load
            ? [
                  box({
                      at: [x, y + 0.5, 7.5],
                      size: [length - cab - 5, 11, 8],
                      color: load,
                      left: seams({ columns: 4 }),
                  }),
              ]
            : []),
    ];
}

/** A round table with two stools. */
export function table([x, y]: readonly [number, number]): Solids {
    // Stools reach to 6.4 from the middle and the table top to 6, so they stand just clear of it.
    return [
        tube({ at: [x, y, 0], radius: 1.2, height: 7, color: '#5d4632' }),
        tube({ at: [x, y, 7], radius: 6, height: 1.4, color: '#9a7650' }),
        ...[
            [-9, 0],
            [9, 0],
        ].map(([dx, dy]) => tube({ at: [x + dx!, y + dy!, 0], radius: 2.6, height: 5, color: '#b5482f' })),
    ];
}

/** A bed of vegetables. */
export function garden([x, y, z]: Vec, width = 30): Solid {
    // Plants stand 5 apart in three rows, so a width of 30 holds 6 in each. Adding the row to the
    // index shifts the colours, so neighbours differ along and across. As a top decal, the plants
    // vanish in snow when the bed rises above the ground.
    const plants = (w: number, h: number): string =>
        [...Array(3).keys()]
            .map((row) =>
                [...Array(Math.floor(w / 5)).keys()]
                    .map((i) =>
                        ellipse(i * 5 + 3, (row + 0.5) * (h / 3), 2.1, 2.1, {
                            fill: ['#7fa04a', '#5f8a45', '#93b35a'][(i + row) % 3],
                        }),
                    )
                    .join(''),
            )
            .join('');
    return box({ at: [x, y, z], size: [width, 16, 3], color: '#6d5138', top: plants });
}

/** A crane on a mast, its load hanging from the far end. */
export function crane([x, y]: readonly [number, number], height: number, reach = 44): Solids {
    const yellow = '#dd9e2e';
    // The cable and the load both hang from this x, and the load is 12 wide, so the 6 taken off
    // centres it. Its top meets the cable's end at height - 34. A height above 41 keeps the load
    // off the ground.
    const hook = x - reach * 0.8;
    return [
        rod(
            [
                [x, y, 0],
                [x, y, height],
            ],
            yellow,
            4,
        ),
        rod(
            [
                [x + reach * 0.24, y, height - 8],
                [x - reach, y, height - 8],
            ],
            yellow,
            3.2,
        ),
        rod(
            [
                [x, y, height + 8],
                [x - reach * 0.8, y, height - 8],
            ],
            '#5d666e',
            1,
        ),
        rod(
            [
                [x, y, height + 8],
                [x + reach * 0.2, y, height - 8],
            ],
            '#5d666e',
            1,
        ),
        rod(
            [
                [hook, y, height - 8],
                [hook, y, height - 34],
            ],
            '#5d666e',
            1,
        ),
        box({ at: [hook - 6, y - 4, height - 41], size: [12, 9, 7], color: '#9a7a5c' }),
        box({ at: [x + reach * 0.12, y - 4, height - 16], size: [9, 8, 8], color: '#8b8f8e' }),
    ];
}
