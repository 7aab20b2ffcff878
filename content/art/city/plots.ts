import { board } from '../solid/decals';
import { hedgehog } from '../solid/defence';
import { slab } from '../solid/ground';
import { lamp, pool } from '../solid/light';
import { crate, fence, stores } from '../solid/props';
import { box, rod, saddle } from '../solid/shapes';
import type { Solids } from '../solid/solid';
import { flat } from '../solid/street';
import { rect } from '../svg';
import type { Piece } from './piece';
import { deadTree, rubble, rustyCar } from './wild';

/** As large as the slabs that buildings bring along. */
const [FROM, TO] = [-78, 70];

/** Lots on which nothing stands yet, by what may be built there. */
export const plots = {
    plot_工业: () => plot('concrete', 'factory', '#ffb53d'),
    plot_商业: () => plot('asphalt', 'shop', '#8fd0ff'),
    plot_住宅: () => plot('grass', 'house', '#8fe06a'),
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

function plot(ground: Parameters<typeof slab>[2], icon: string, color: string): Solids {
    const marks = rect(0, 0, 100, 92, { stroke: color, width: 2.4, opacity: 0.75, more: 'stroke-dasharray="11 7"' });
    return [
        slab(FROM, TO, ground),
        { ...flat([-58, -56], 100, 92, marks), min: [-58, -56, 0], max: [42, 36, 0.01] },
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
        sign(-20, 52, icon, color),
        pool([-8, 58], 30, color, 0.4),
        stores([44, 40], 5, 2),
        crate([-70, -66, 0], 11),
        lamp([58, 58], 36),
    ];
}

function sign(x: number, y: number, icon: string, color: string): Solids {
    return [
        [x + 3, x + 29].map((at) =>
            rod(
                [
                    [at, y, 0],
                    [at, y, 12],
                ],
                '#5d666e',
                2,
            ),
        ),
        box({ at: [x, y, 11], size: [32, 2, 22], color: '#262c32', left: board(icon, '#2f3a42', color) }),
    ];
}

/** What is left of a house. */
function wreckage(x: number, y: number): Solids {
    return [
        box({ at: [x, y, 0], size: [40, 5, 26], color: '#5b5852' }),
        box({ at: [x, y + 5, 0], size: [5, 26, 17], color: '#5b5852' }),
        saddle({ at: [x + 10, y + 12, 0], size: [30, 22, 9], color: '#4a4038', ridge: 'x', over: 0 }),
    ];
}
