/*
 * Assembles simple homes, from a cabin to a bunker, as lists of solids that fill out with the
 * stage. Many pieces come in pairs: a small prop holds a spot at low stages and gives it up to a
 * larger structure later, so both branches of a ternary should suit the same patch of ground.
 * Repeated structures are built by local helpers, cottage, woodpile, trailer and watchPost, which
 * offset their parts from a given corner. Pieces that rest on others have fixed heights copied
 * from them, so a change in one height has to be carried upward.
 */
import type { Plan } from './plan';
import { band, door, grime, home, seams, shutter, windows } from '../solid/decals';
import { awning, storeys } from '../solid/houses';
import { glow, pool } from '../solid/light';
import { barrel, campfire, car, container, crate, fence, garden, sandbags, stores, tree } from '../solid/props';
import { antenna, chimney, dish, solarPanels, vents, waterTower } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';

/**
 * Wall and gable colour of the main cabin; the later, smaller cabin uses a lighter brown.
 */
const LOG = '#8a6642';

/** The first roofs over survivors' heads. */
export const shelters: Record<number, Plan> = {
    // log cabin
    302001: {
        ground: 'grass',
        // At stage 2 a second, smaller cottage replaces the woodpile on the same side of the yard.
        // From stage 1 the campfire shifts from 22, 22 to 26, 26 and a third tree joins it. Solar
        // panels and a water tower come at stage 3.
        solids: (stage) => [
            cottage(-56, -58, 62, 48, LOG, '#5a4636'),
            stage > 1 ? cottage(-52, 6, 40, 32, '#94704c', '#5a4636') : woodpile(-52, 14),
            chimney([-8, -50, 30], 26, 5, '#7d7468'),
            pool([-26, 6], 34),
            tree([34, -56], 24, '#4f6b45'),
            tree([48, -30], 20, '#587548'),
            stage > 0 ? [tree([50, 6], 22, '#4f6b45'), campfire(26, 26)] : campfire(22, 22),
            stage > 2 ? [solarPanels([10, -66, 0], 2), waterTower([44, -66, 0], 26)] : [],
            fence([-70, 58], 118, 'x', 9),
        ],
    },
    // container home
    302002: {
        ground: 'dirt',
        // Containers are stacked in steps of 18, so the layers start at 0, 18 and 36 and the top
        // ends at 54. The vents stand at 18 until the second upper container covers that spot at
        // stage 1, and the antenna stands at 36 until the third layer arrives at stage 2. The
        // solar panels at 54 need that third layer, which their stage 3 condition guarantees. The
        // thin rod leans from the ground up to the second layer's floor.
        solids: (stage) => [
            container([-64, -62, 0], '#9a4a34', { length: 56, left: home }),
            container([-64, -42, 0], '#3f7486', { length: 56, left: home }),
            container([-4, -62, 0], '#b08a3c', { length: 46, left: home }),
            container([-60, -56, 18], '#5d7a4a', { length: 50, left: home }),
            stage > 0 ? container([-8, -60, 18], '#4d5f80', { length: 44, left: home }) : vents([4, -56, 18], 2),
            stage > 1 ? container([-48, -54, 36], '#a9673a', { length: 50, left: home }) : antenna([-40, -48, 36], 26),
            stage > 2 ? solarPanels([-44, -52, 54], 2) : [],
            rod(
                [
                    [-4, -20, 0],
                    [-18, -36, 18],
                ],
                '#8f9aa4',
                2.4,
            ),
            pool([-34, -8], 32),
            pool([20, -24], 26),
            awning([-58, -22, 17], 34, ['#c9a25a', '#7d5a3a'], 14),
            stores([14, 10], 2, 4),
            barrel([-52, 24], '#4f6f7d'),
            campfire(-20, 32),
            sandbags([-66, 54], 56, 'x'),
        ],
    },
    // trailer camp
    302003: {
        ground: 'dirt',
        // Shows 2, 3, 4 and 4 trailers. Position and colour come from three parallel tables read
        // with the same index, so they must keep equal lengths, and the cap of 2 on the stage
        // stops the index at their last entry. The string of lights hangs from two posts 30 high
        // and dips to 24 between them; its ends must match the posts' tops. Five bulbs cycle
        // through three colours, so the last two repeat the first two. Three stumps stand around
        // the campfire, about 18 to 20 from it.
        solids: (stage) => [
            ...Array.from({ length: 2 + Math.min(2, stage) }, (_, i) =>
                trailer(
                    [-66, -2, -62, 2][i]!,
                    [-60, -54, -12, -8][i]!,
                    ['#d3c9ae', '#8fb0b8', '#c98f5a', '#a9b58a'][i]!,
                ),
            ),
            campfire(-14, 40),
            [
                [-34, 40],
                [-14, 58],
                [6, 42],
            ].map(([x, y]) => tube({ at: [x!, y!, 0], radius: 3, height: 5, color: '#7a5a3c' })),
            rod(
                [
                    [-68, -30, 30],
                    [-10, -30, 24],
                    [54, -30, 30],
                ],
                '#3a444d',
                1,
            ),
            [-50, -30, -10, 12, 34].map((x, i) => glow([x, -30, 25.5], 5, ['#ffd86a', '#ff8a6a', '#8fe0c0'][i % 3])),
            rod(
                [
                    [-68, -30, 0],
                    [-68, -30, 30],
                ],
                '#5d666e',
                1.8,
            ),
            rod(
                [
                    [54, -30, 0],
                    [54, -30, 30],
                ],
                '#5d666e',
                1.8,
            ),
            tree([56, 34], 20, '#6d7a45'),
            stage > 1 ? solarPanels([24, 40, 0], 2) : crate([34, 40, 0]),
        ],
    },
    // brick house
    302004: {
        ground: 'grass',
        // Walls, main roof and chimney all carry stage * 8, so the house rises from 22 to 46 while
        // its porch and garage stay put. Window rows go 1, 2, 3, 3. The chimney starts 16 above
        // the eaves and close to the ridge line, under a roof 24 high, so its foot is hidden
        // inside the roof. The garden appears at stage 2.
        solids: (stage) => [
            storeys([-60, -60, 0], [64, 50, 22 + stage * 8], '#9a5f48', {
                rows: 1 + Math.min(2, stage),
                columns: 4,
                lit: 0.75,
                seed: 21,
                margin: [4, 4, 6],
            }),
            saddle({
                at: [-60, -60, 22 + stage * 8],
                size: [64, 50, 24],
                color: '#54453c',
                gable: '#9a5f48',
                ridge: 'x',
                over: 5,
                slope: [
                    seams({ rows: 8, strength: 0.25 }),
                    windows({ rows: 1, columns: 2, lit: 1, size: [0.24, 0.34] }),
                ],
            }),
            box({
                at: [-42, -10, 0],
                size: [18, 10, 18],
                color: '#b47a5c',
                left: door({ width: 9, height: 14, color: '#3d6a5d' }),
            }),
            saddle({ at: [-42, -10, 18], size: [18, 10, 7], color: '#54453c', gable: '#b47a5c', ridge: 'y', over: 2 }),
            chimney([-4, -34, 38 + stage * 8], 14, 4, '#8a5240'),
            box({
                at: [10, -54, 0],
                size: [34, 32, 16],
                color: '#a3735a',
                left: shutter({ width: 24, height: 13, open: 0.2 }),
                right: windows({ rows: 1, columns: 2, lit: 1 }),
            }),
            saddle({
                at: [10, -54, 16],
                size: [34, 32, 9],
                color: '#54453c',
                gable: '#a3735a',
                ridge: 'y',
                over: 3,
                slope: seams({ rows: 4, strength: 0.25 }),
            }),
            pool([-32, 12], 28),
            car([6, -12], '#5f7d8a'),
            tree([-58, 30], 22),
            tree([50, 24], 18),
            fence([-70, 56], 120, 'x', 9),
            stage > 1 ? garden([-40, 26, 0]) : [],
        ],
    },
    // bunker
    302007: {
        ground: 'dirt',
        // The entrance block starts at y 8 while the mound reaches y 14, so it is partly buried
        // and looks set into the hill. The second mound at stage 1 does the same with its own,
        // smaller entrance. At stage 2 the watch post takes over the crate's spot at 44, 16. The
        // main mound does not change with the stage.
        solids: (stage) => [
            dome({ at: [-28, -30, 0], radius: 44, height: 30, color: '#68704d' }),
            box({
                at: [-48, 8, 0],
                size: [36, 20, 22],
                color: '#8b8f86',
                left: [(w, h) => door({ width: 17, height: 17, color: '#b5803a' })(w, h), grime(6)],
                right: [grime(7), windows({ rows: 1, columns: 1, lit: 1, size: [0.5, 0.24] })],
                top: seams({ rows: 2, columns: 3 }),
            }),
            pool([-30, 42], 32),
            tube({ at: [-44, -44, 26], radius: 4, height: 12, color: '#8f9aa4', roof: '#23201e' }),
            dish([-16, -30, 28], 9),
            stage > 0
                ? [
                      dome({ at: [36, -36, 0], radius: 24, height: 18, color: '#707851' }),
                      box({
                          at: [28, -14, 0],
                          size: [18, 10, 13],
                          color: '#8b8f86',
                          left: door({ width: 9, height: 10, color: '#b5803a' }),
                      }),
                  ]
                : [],
            sandbags([-68, 40], 22, 'x', 3),
            sandbags([-4, 40], 38, 'x', 3),
            stage > 1 ? [watchPost(44, 16)] : crate([44, 16, 0]),
            stage > 2 ? solarPanels([10, 10, 0], 2) : [],
        ],
    },
};

/**
 * Takes the low corner and the footprint; walls are 20 high whatever the size. The roof's height
 * is a share of the depth, so large and small cabins have the same pitch: a depth of 48 gives
 * 22.08 and a depth of 32 gives 14.72. The ridge runs along x, so swapping width and depth changes
 * the roof's shape too.
 */
function cottage(x: number, y: number, width: number, depth: number, wall: string, roof: string) {
    // One decal is built once and used on both visible walls, which keeps the log courses level
    // around the corner.
    const logs = seams({ rows: 5, strength: 0.45 });
    // The roof starts at the wall height of 20 and takes the wall colour for its gables, so the
    // end walls run up to the ridge without a break. The front window's margin is a share of the
    // width, 19.84 for the large cabin, so it scales with the wall.
    return [
        box({
            at: [x, y, 0],
            size: [width, depth, 20],
            color: wall,
            left: [
                logs,
                door({ at: 0.3, width: 9, height: 14 }),
                windows({ rows: 1, columns: 1, lit: 1, margin: [5, width * 0.32, 6], size: [0.4, 1] }),
            ],
            right: [logs, windows({ rows: 1, columns: 2, lit: 1, margin: [5, 5, 6], size: [0.5, 1] })],
        }),
        saddle({
            at: [x, y, 20],
            size: [width, depth, depth * 0.46],
            color: roof,
            gable: wall,
            ridge: 'x',
            over: 6,
            slope: seams({ rows: 7, strength: 0.35 }),
        }),
    ];
}

/**
 * A single box passes for a stack of split logs: dense seams cut its long side into 4 rows by 8
 * columns and its short side into 4 by 3, so the rows meet at the corner.
 */
function woodpile(x: number, y: number) {
    return box({
        at: [x, y, 0],
        size: [30, 9, 10],
        color: '#a57c4e',
        left: seams({ rows: 4, columns: 8, strength: 0.5 }),
        right: seams({ rows: 4, columns: 3, strength: 0.5 }),
    });
}

/**
 * Builds one trailer with its awning and light from the low corner x, y. The body covers 54 by 24,
 * and the awning and light extend past its front edge at y + 24, so keep the ground ahead of it
 * clear.
 */
function trailer(x: number, y: number, color: string) {
    // Centred on the front edge, so half of the wheel sticks out from under the body. Its height
    // of 4 equals the body's starting level.
    const wheel = tube({ at: [x + 10, y + 24, 0], radius: 2.6, height: 4, color: '#24282c' });
    // The body runs from z 4 to 21, and the awning is fixed at that upper edge. The brown stripe
    // uses the same shares on both faces, which lets it continue around the corner.
    return [
        wheel,
        box({
            at: [x, y, 4],
            size: [54, 24, 17],
            color,
            left: [home, band(0.72, 0.84, '#8a5a3a')],
            right: [windows({ rows: 1, columns: 1, lit: 1, size: [0.6, 0.5] }), band(0.72, 0.84, '#8a5a3a')],
            top: seams({ columns: 5, strength: 0.15 }),
        }),
        awning([x + 4, y + 24, 21], 28, ['#d9902e', '#e6dcc4'], 11),
        pool([x + 16, y + 34], 20),
    ];
}

/**
 * The point x, y is the first leg, not the outer corner: the platform begins 2 before it and the
 * roof 4 before it.
 */
function watchPost(x: number, y: number) {
    // Legs stand 12 apart and end at 28, where the platform starts. Platform and roof, 16 and 20
    // wide, are offset so that both share the legs' centre at x + 6, y + 6. The railing ends at 35
    // and the roof begins at 42, which leaves an opening of 7 where the glow at 38 can be seen.
    return [
        ...[
            [0, 0],
            [12, 0],
            [0, 12],
            [12, 12],
        ].map(([dx, dy]) =>
            rod(
                [
                    [x + dx!, y + dy!, 0],
                    [x + dx!, y + dy!, 28],
                ],
                '#7d6348',
                2,
            ),
        ),
        box({
            at: [x - 2, y - 2, 28],
            size: [16, 16, 7],
            color: '#7d6348',
            left: seams({ rows: 3 }),
            right: seams({ rows: 3 }),
        }),
        saddle({ at: [x - 4, y - 4, 42], size: [20, 20, 7], color: '#5d666e', ridge: 'x', over: 1 }),
        glow([x + 7, y + 7, 38], 7),
    ];
}
