/*
 * Builds the lots without a house: a staked-out one, three that carry a sign, and one under ruins.
 * The entries return nested lists of solids, which drawPiece flattens before it measures them.
 * They have to stay functions, because the plain plot reads a constant that is set further down in
 * the module.
 */
import { board } from '../solid/decals';
import { hedgehog } from '../solid/defence';
import { slab } from '../solid/ground';
import { lamp, pool } from '../solid/light';
import { crate, fence, stores } from '../solid/props';
import { box, rod, saddle } from '../solid/shapes';
import type { Solid, Solids } from '../solid/solid';
import { flat } from '../solid/street';
import { rect } from '../svg';
import type { Piece } from './piece';
import { deadTree, rubble, rustyCar } from './wild';

/** As large as the slabs that buildings bring along. */
const [FROM, TO] = [-78, 70];

/** Lots on which nothing stands yet. */
export const plots = {
    // The four stakes stand on the corners of the dashed outline: it starts at -58, -56 and
    // measures 100 by 92, so it ends at 42, 36. Move one and the other must follow.
    plot: () => [
        slab(FROM, TO, 'concrete'),
        marks,
        [
            [-58, -56],
            [42, -56],
            [-58, 36],
            [42, 36],
        ].map(([x, y]) =>
            rod(
                [
                    [x!, y!, 0],
                    [x!, y!, 11],
                ],
                '#d9902e',
                2.4,
            ),
        ),
        stores([44, 40], 5, 2),
        crate([-70, -66, 0], 11),
        lamp([58, 58], 36),
    ],
    /** What may be built there. */
    plot_工业: () => sign('factory', '#ffb53d'),
    // Holds just the sign and its light, with no slab of its own.
    plot_商业: () => sign('shop', '#8fd0ff'),
    plot_住宅: () => sign('house', '#8fe06a'),
    /** Nobody has cleared it yet. */
    plot_locked: () => [
        slab(FROM, TO, 'dirt'),
        rubble(-30, -36, 46, 3),
        rubble(28, -10, 40, 5),
        rubble(-34, 30, 34, 8),
        rustyCar(-20, 6),
        wreckage(-56, -58),
        deadTree(46, -46, 30, 4),
        deadTree(-62, 8, 24, 9),
        hedgehog([34, 36]),
        fence([-72, 62], 60, 'x', 10),
        fence([62, -30], 88, 'y', 10),
    ],
} satisfies Record<string, Piece>;

/** Where the house will be. */
const marks: Solid = {
    ...flat(
        [-58, -56],
        100,
        92,
        rect(0, 0, 100, 92, { stroke: '#e6dcc4', width: 2.4, opacity: 0.75, more: 'stroke-dasharray="11 7"' }),
    ),
    min: [-58, -56, 0],
    max: [42, 36, 0.01],
};

/**
 * The posts end at 12 while the board starts at 11, so they reach one unit into it and leave no
 * gap. At 3 and 29 they keep the same distance from both ends of the 32 wide board.
 */
function sign(icon: string, color: string): Solids {
    return [
        [3, 29].map((x) =>
            rod(
                [
                    [x, 0, 0],
                    [x, 0, 12],
                ],
                '#5d666e',
                2,
            ),
        ),
        box({ at: [0, 0, 11], size: [32, 2, 22], color: '#262c32', left: board(icon, '#2f3a42', color) }),
        pool([12, 6], 30, color, 0.4),
    ];
}

/** What is left of a house. */
function wreckage(x: number, y: number): Solids {
    // The two walls form an L: the second starts at y + 5, where the first one's thickness ends,
    // so they touch without overlapping. The fallen roof keeps 5 units from one and 7 from the
    // other.
    return [
        box({ at: [x, y, 0], size: [40, 5, 26], color: '#5b5852' }),
        box({ at: [x, y + 5, 0], size: [5, 26, 17], color: '#5b5852' }),
        saddle({ at: [x + 10, y + 12, 0], size: [30, 22, 9], color: '#4a4038', ridge: 'x', over: 0 }),
    ];
}
