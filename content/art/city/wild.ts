/*
 * Draws ruined plots and the single trees, rocks and wrecks of dead land, built anew whenever an
 * entry is called. A ruin is a list of solids on one ground: some come from the shared solid
 * helpers, while rubble, rocks and trees are made here as finished SVG with a bounding box. What
 * looks accidental comes from `random` with a fixed seed, so the order of the draws is part of the
 * picture: one draw more or less reshapes all that follows from the same generator.
 */
import { lit } from '../color';
import { random } from '../random';
import { grime, seams, windows } from '../solid/decals';
import { lamp } from '../solid/light';
import { car, crate, tree } from '../solid/props';
import { box, rod, tube } from '../solid/shapes';
import type { Solid, Solids } from '../solid/solid';
import { project } from '../solid/space';
import { around, down, ellipse, path, polygon, type Point } from '../svg';
import { ground } from './homes';
import type { Piece } from './piece';

/** What nobody keeps up: the dark districts, and the land around the city. */
export const wild = {
    // The houses end at y -18 and -20 and the loose things lie before them, because larger x and y
    // are nearer to the viewer.
    ruin_tower: () => [
        ground('#33373a', 41),
        wreckedHouse([-62, -62], [44, 44], 92, '#4f565b', 1),
        wreckedHouse([-8, -60], [48, 40], 54, '#565550', 2),
        rubble(-30, 10, 40, 3),
        rubble(34, 10, 26, 4),
        rustyCar(-52, 36),
        deadTree(48, 44, 26, 5),
    ],
    ruin_row: () => [
        ground('#35352f', 43),
        wreckedHouse([-66, -64], [38, 40], 38, '#5a524a', 5),
        wreckedHouse([-24, -64], [42, 36], 62, '#4c5357', 6),
        wreckedHouse([24, -62], [36, 42], 30, '#57504a', 7),
        rubble(-44, 0, 34, 8),
        rubble(30, 6, 30, 9),
        wreckedHouse([-66, 22], [40, 34], 26, '#50555a', 10),
        deadTree(8, 38, 24, 11),
        rustyCar(20, 30),
    ],
    // The hall ends at x 30 (-66 + 96); the chimney stands beyond that end and is twice as high,
    // 64 against 32.
    ruin_hall: () => [
        ground('#37332c', 45),
        wreckedHouse([-66, -62], [96, 52], 32, '#55524c', 12),
        tube({
            at: [48, -44, 0],
            radius: 9,
            upper: 7,
            height: 64,
            color: '#5b4a42',
            rings: [0.3, 0.7],
            roof: '#15181b',
        }),
        rubble(-34, 14, 44, 13),
        rubble(20, 26, 30, 14),
        crate([48, 14, 0], 9, '#5b5245'),
        deadTree(-56, 46, 28, 15),
    ],
    lamp: () => lamp([0, 0], 30),
    tree: () => tree([0, 0], 22, '#4f6b45'),
    tree_dead: () => deadTree(0, 0, 30, 2),
    pine: () => pine(34, '#39533f'),
    pine_small: () => pine(24, '#43604a'),
    rocks: () => rocks(3),
    rubble: () => rubble(0, 0, 22, 6),
    wreck: () => rustyCar(-14, -6),
} satisfies Record<string, Piece>;

/** A house without lamps, broken off at the top. */
function wreckedHouse(
    [x, y]: readonly [number, number],
    [w, d]: readonly [number, number],
    height: number,
    color: string,
    seed: number,
): Solids {
    // One row for each 15 of height, but at least one: a height of 92 gives 6 rows, 26 gives 2.
    // `more` shifts the seed so that the two walls don't get the same windows.
    const dark = (columns: number, more: number) =>
        windows({ rows: Math.max(1, Math.round(height / 15)), columns, lit: 0, seed: seed + more, size: [0.56, 0.56] });
    const chance = random(seed);
    // Both walls and the hole in the roof draw from the same `chance`, so the order in which they
    // are drawn decides the shape of each.
    const left = (width: number, depth: number): string => bite(width, depth, chance, color);
    return [
        box({
            at: [x, y, 0],
            size: [w, d, height],
            color,
            left: [dark(Math.round(w / 11), 0), grime(seed, 7), left],
            right: [dark(Math.round(d / 11), 3), grime(seed + 3, 6), left],
            top: [seams({ rows: 2, columns: 3 }), hole(chance)],
        }),
        [0.2, 0.55, 0.85].map((share, i) =>
            rod(
                [
                    [x + w * share, y + d - 3, height],
                    [x + w * share + 2, y + d - 2, height + 6 + i * 3],
                ],
                '#6d5342',
                1.4,
            ),
        ),
    ];
}

/** Where the upper edge of a wall has fallen out. */
function bite(width: number, _height: number, chance: () => number, color: string): string {
    // The gap starts in the first half and is at most half the width, so it can't run past the
    // wall. With a width of 44 and two draws of 0.5 it goes from 11 to 26.4.
    const from = chance() * width * 0.5;
    const size = width * (0.2 + chance() * 0.3);
    return polygon(
        [
            [from, -0.5],
            [from + size * 0.2, 5 + chance() * 6],
            [from + size * 0.55, 8 + chance() * 9],
            [from + size * 0.8, 4 + chance() * 5],
            [from + size, -0.5],
        ],
        { fill: lit(color, -0.72) },
    );
}

/**
 * The centre lies between 0.3 and 0.7 of each side and the radii are 0.24 and 0.2, so the hole
 * keeps clear of the roof's edges.
 */
const hole =
    (chance: () => number) =>
    (width: number, height: number): string =>
        ellipse(width * (0.3 + chance() * 0.4), height * (0.3 + chance() * 0.4), width * 0.24, height * 0.2, {
            fill: '#0d1013',
        });

export function rubble(x: number, y: number, size: number, seed: number): Solid {
    const chance = random(seed);
    const stones = Array.from({ length: 16 }, () => {
        // The square root spreads the stones evenly over the area; a plain draw would crowd them
        // in the middle.
        const [angle, far] = [chance() * 6.3, Math.sqrt(chance())];
        const [px, py] = project([x + Math.cos(angle) * far * size * 0.7, y + Math.sin(angle) * far * size * 0.5, 0]);
        // Stones are largest in the middle, up to 9.4, and shrink to between 2.4 and 4.4 at the
        // rim.
        return { py, svg: stone(px, py, 2.4 + (1 - far) * 5 + chance() * 2, chance) };
    });
    // Sorted by their height on the screen, so that lower and thus nearer stones cover those
    // behind them.
    return {
        min: [x - size * 0.6, y - size * 0.5, 0],
        max: [x + size * 0.6, y + size * 0.5, 2.9],
        svg: stones
            .toSorted((a, b) => a.py - b.py)
            .map(({ svg }) => svg)
            .join(''),
    };
}

function stone(x: number, y: number, size: number, chance: () => number): string {
    const color = ['#5b5d5b', '#635a50', '#4d5255', '#6a6257'][Math.floor(chance() * 4)]!;
    // Six corners at steps of 60 degrees, each 0.8 to 1.2 of the size away. As the angle only
    // grows, the outline never crosses itself.
    const points = Array.from({ length: 6 }, (_, i): Point => {
        const [angle, far] = [(i / 6) * 2 * Math.PI, size * (0.8 + chance() * 0.4)];
        return [x + Math.cos(angle) * far, y - size * 0.3 + Math.sin(angle) * far * 0.62];
    });
    return polygon(points, { fill: down(lit(color, 0.2), color, lit(color, -0.5)) });
}

function rocks(seed: number): Solid {
    const chance = random(seed);
    // Screen positions and sizes, not places on the ground. Nothing sorts them later, so they have
    // to stay in order of y for the front stones to cover the others.
    const at = [
        [-12, -2, 9],
        [6, 1, 13],
        [16, 5, 7],
        [-4, 8, 6],
    ];
    return {
        min: [-14, -14, 0],
        max: [14, 14, 12],
        svg: at.map(([x, y, size]) => stone(x!, y!, size!, chance)).join(''),
    };
}

export const rustyCar = (x: number, y: number): Solids => car([x, y], '#5d463a', { length: 28 });

export function deadTree(x: number, y: number, size: number, seed: number): Solid {
    const chance = random(seed);
    const [footX, footY] = project([x, y, 0]);
    let d = '';
    // Angles are measured from straight up, hence sine for x and minus cosine for y. Each branch
    // is added before its children, which are therefore drawn over it.
    const grow = (fromX: number, fromY: number, angle: number, length: number, depth: number): void => {
        const [toX, toY] = [fromX + Math.sin(angle) * length, fromY - Math.cos(angle) * length];
        d += path(`M${fromX} ${fromY}L${toX} ${toY}`, {
            stroke: depth > 2 ? '#4a3f35' : '#5a4c3f',
            width: depth * 0.9,
            more: 'stroke-linecap="round"',
        });
        // Depth runs from 4 down to 1, which makes 1 + 2 + 4 + 8 = 15 strokes. Without this stop
        // the recursion would not end.
        if (depth < 2) return;
        for (const side of [-1, 1])
            grow(toX, toY, angle + side * (0.3 + chance() * 0.5), length * (0.6 + chance() * 0.2), depth - 1);
    };
    grow(footX, footY, 0.05, size * 0.5, 4);
    return { min: [x - 1, y - 1, 0], max: [x + 1, y + 1, size], svg: d };
}

function pine(height: number, color: string): Solid {
    // From the lowest tier to the tip, each covering the point of the one below. At a height of 34
    // the lowest begins 4.1 above the ground and is 11.6 wide to each side.
    const tiers = [0, 1, 2, 3].map((i) => {
        const [bottom, half] = [-height * (0.12 + i * 0.23), height * (0.34 - i * 0.075)];
        const top = bottom - height * 0.42;
        return path(`M0 ${top}L${half} ${bottom}Q0 ${bottom + half * 0.42} ${-half} ${bottom}z`, {
            fill: around(0.3, 0.3, 0.8, lit(color, 0.16 + i * 0.04), color, lit(color, -0.5)),
        });
    });
    // The trunk comes first and reaches 0.2 of the height, so the lowest tier, which starts at
    // 0.12, hides its upper end.
    return {
        min: [-6, -6, 0],
        max: [6, 6, height],
        svg: path(`M0 0V${-height * 0.2}`, { stroke: '#4a3828', width: 3 }) + tiers.join(''),
    };
}
