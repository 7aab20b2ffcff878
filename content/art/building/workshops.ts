/*
 * Builds scenery for research and construction sites, again as a numbered table whose functions
 * turn a stage into placed shapes. A main block sets the roof height of a site, and signs, dishes
 * and antennas repeat that sum to stay on top as the stage rises. Helpers below the table add
 * unfinished floors, an anvil and a row of racks, working purely from the position and count they
 * are given. They are function declarations, so they can be used above the place where they are
 * written.
 */
import { rect } from '../svg';
import type { Plan } from './plan';
import { door, hazard, neon, seams, shutter, windows } from '../solid/decals';
import { billboard, parapet, storeys } from '../solid/houses';
import { glow, lamp, pool } from '../solid/light';
import { car, crane, crate, fence, stores } from '../solid/props';
import { antenna, chimney, dish, smoke, vents } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';

/** Where things are invented and built. */
export const workshops: Record<number, Plan> = {
    // research institute
    320002: {
        ground: 'concrete',
        // The roof height 34 + stage * 10 carries the parapet, dish, billboard and antenna, so all
        // of these must follow any change to it. The dome's radius of 28 on a drum of 30 leaves a
        // ledge of 2, and its base at 18 is the drum's height. Each small tank is mapped together
        // with its own pool of light, so slicing the index list adds both at once: one pair at
        // stage 0, two at stage 1 and three from stage 2 on.
        solids: (stage) => [
            storeys([-68, -68, 0], [60, 70, 34 + stage * 10], '#a9b8bd', {
                rows: 2 + stage,
                columns: 5,
                lit: 0.7,
                seed: 52,
                size: [0.8, 0.5],
                frame: '#44555f',
            }),
            parapet([-68, -68, 34 + stage * 10], 60, 70, '#8d9fa6'),
            tube({ at: [26, -34, 0], radius: 30, height: 18, color: '#8d9fa6', rings: [0.8] }),
            dome({ at: [26, -34, 18], radius: 28, height: 24, color: '#5fc9a8' }),
            glow([20, -28, 34], 26, '#7dffcf', 0.35),
            dish([-52, -50, 34 + stage * 10], 13),
            billboard([-66, 0, 34 + stage * 10], 'biohazard', '#7dffb0', 34, 3),
            box({
                at: [-50, 2, 0],
                size: [34, 14, 18],
                color: '#c4cfd2',
                left: [door({ width: 14, height: 14, color: '#5fa8a0' }), hazard(0, 0.16)],
                right: hazard(0, 0.16),
            }),
            [0, 1, 2]
                .slice(0, 1 + stage)
                .map((i) => [
                    tube({ at: [4 + i * 18, 22, 0], radius: 6, height: 20, color: '#5fe0a8', rings: [0.15, 0.85] }),
                    pool([4 + i * 18, 28], 18, '#7dffb0', 0.5),
                ]),
            pool([-34, 32], 36, '#7dffcf', 0.45),
            antenna([-24, -56, 34 + stage * 10], 34),
            fence([-70, 58], 110, 'x', 11),
        ],
    },
    // building centre
    320004: {
        ground: 'dirt',
        // Rows here grow by half the stage rounded down, so stage 1 is taller at 38 but still has
        // two rows, and the third comes at stage 2. The frame next door stops at four floors, 76
        // high, while the crane's 92 + stage * 14 has no such limit. The brick stacks are 11 wide
        // at a step of 14, leaving gaps of 3, and the four beams lie 4 apart along y.
        solids: (stage) => [
            storeys([-68, -66, 0], [58, 46, 30 + stage * 8], '#b0894e', {
                rows: 2 + Math.floor(stage / 2),
                columns: 5,
                lit: 0.8,
                seed: 54,
            }),
            parapet([-68, -66, 30 + stage * 8], 58, 46, '#8f6d3c'),
            billboard([-64, -24, 30 + stage * 8], 'hammer-nails', '#ffb53d', 34, 3),
            skeleton(2, -62, 2 + Math.min(2, stage)),
            crane([54, -2], 92 + stage * 14, 78),
            box({ at: [-60, -4, 0], size: [30, 12, 3], color: '#9a9c98' }),
            [0, 1, 2].map((i) =>
                box({
                    at: [-62 + i * 14, 14, 0],
                    size: [11, 16, 9],
                    color: '#b06344',
                    left: seams({ rows: 4, columns: 3, strength: 0.5 }),
                    right: seams({ rows: 4, columns: 4, strength: 0.5 }),
                    top: seams({ rows: 4, columns: 3, strength: 0.3 }),
                }),
            ),
            car([-14, 18], '#d9a02e', { length: 38, load: '#7a6a52' }),
            [0, 1, 2, 3].map((i) =>
                rod(
                    [
                        [-60, 42 + i * 4, 2],
                        [-8, 42 + i * 4, 2],
                    ],
                    '#a9673a',
                    2.6,
                ),
            ),
            pool([-40, 0], 34),
            lamp([20, 54]),
        ],
    },
    // forge
    320005: {
        ground: 'concrete',
        // The furnace height 36 + stage * 6 drives two more pieces: the glow sits 1 above its top
        // and the smoke 8 above, so at stage 1 they are at 43 and 50 over a top of 42. The
        // chimneys start at 44, between the eaves at 30 and the ridge at 52, so that they come out
        // of the slope. From stage 2 a tank with its own smoke replaces the stores, since both use
        // nearly the same ground.
        solids: (stage) => [
            box({
                at: [-68, -66, 0],
                size: [78, 58, 30],
                color: '#6d5348',
                left: [
                    shutter({ at: 0.3, width: 30, height: 24, open: 1 }),
                    neon('anvil', '#ffb53d', 22, [0.75, 0.5]),
                    seams({ rows: 6 }),
                ],
                right: [seams({ rows: 6 }), windows({ rows: 1, columns: 3, lit: 1 })],
            }),
            saddle({
                at: [-68, -66, 30],
                size: [78, 58, 22],
                color: '#3d434a',
                gable: '#6d5348',
                ridge: 'x',
                over: 5,
                slope: seams({ columns: 12 }),
            }),
            pool([-42, 16], 44, '#ff7a2b', 0.9),
            glow([-42, -4, 9], 18, '#ff8a2b', 0.6),
            chimney([-50, -52, 44], 34, 7, '#7d5a4c'),
            stage > 0 ? chimney([-12, -52, 44], 26, 6, '#7d5a4c') : [],
            anvil(-26, 24),
            tube({
                at: [34, -40, 0],
                radius: 17,
                upper: 13,
                height: 36 + stage * 6,
                color: '#8a4f38',
                rings: [0.3, 0.6, 0.9],
                roof: '#ffab4a',
            }),
            glow([34, -40, 37 + stage * 6], 17, '#ff9a3a', 0.7),
            smoke([34, -40, 44 + stage * 6], 8),
            stage > 1
                ? [
                      tube({ at: [38, 2, 0], radius: 12, height: 20, color: '#5f7d8a', roof: '#6fc3d8' }),
                      smoke([38, 2, 22], 5, '#dfe4e8'),
                  ]
                : stores([30, 4], 3, 2),
            [0, 1, 2].map((i) =>
                rod(
                    [
                        [4 + i * 6, 44, 0],
                        [8 + i * 6, 36, 20],
                    ],
                    '#a7b2bc',
                    2,
                ),
            ),
            crate([-64, 30, 0], 11),
        ],
    },
    // chip institute
    320006: {
        ground: 'asphalt',
        // Three blocks are stacked, and each base is the sum of the heights below it. The lower
        // one is 28 high and the upper one 24 + stage * 9, so the cap starts at 52 + stage * 9
        // and, being 6 high, ends at 58 + stage * 9. The dish uses the first sum and the antenna
        // the second. At stage 1 these are 61 and 67. The billboard stays at 28 because it stands
        // on the lower roof, which does not grow.
        solids: (stage) => [
            storeys([-66, -66, 0], [82, 66, 28], '#3f4f63', {
                rows: 1,
                columns: 7,
                lit: 1,
                seed: 55,
                size: [0.86, 0.5],
                frame: '#22303f',
            }),
            storeys([-56, -56, 28], [60, 46, 24 + stage * 9], '#4d6078', {
                rows: 2 + Math.ceil(stage / 2),
                columns: 6,
                lit: 0.9,
                seed: 56,
                size: [0.86, 0.5],
                frame: '#22303f',
            }),
            box({
                at: [-46, -46, 52 + stage * 9],
                size: [40, 28, 6],
                color: '#5f7896',
                // Draws an outline set 3 in from each edge, so a face of 40 by 28 gets a frame of
                // 34 by 22. The inset follows the face's size if the box is changed.
                top: (w, h) => rect(3, 3, w - 6, h - 6, { stroke: '#6fe8ff', width: 1.4 }),
            }),
            billboard([-62, 2, 28], 'processor', '#6fe8ff', 42, 3),
            box({
                at: [-20, 0, 0],
                size: [26, 10, 17],
                color: '#5f7896',
                left: door({ width: 13, height: 13, color: '#6fe8ff' }),
            }),
            serverRacks(26, -58, 2 + stage),
            pool([-8, 24], 44, '#6fe8ff', 0.45),
            pool([40, 0], 30, '#6fe8ff', 0.35),
            dish([-14, -48, 52 + stage * 9], 11),
            antenna([-50, -50, 58 + stage * 9], 30),
            vents([-58, 22, 0], 3),
            fence([-70, 58], 110, 'x', 11),
        ],
    },
};

/** A house that isn't finished: floors on posts. */
function skeleton(x: number, y: number, floors: number) {
    // Each floor takes 19 of height, 16 for the posts and 3 for the slab, so a slab's top is
    // exactly the base of the next posts: floor 0 ends at 19, where floor 1 begins. Six posts
    // stand in two lines of three. The slab starts 2 before them and runs 3 past their far sides,
    // which is why it measures 48 by 42. With a count of 0 the result is an empty list.
    return Array.from({ length: floors }, (_, i) => [
        ...[0, 20, 40].flatMap((dx) =>
            [0, 34].map((dy) => box({ at: [x + dx, y + dy, i * 19], size: [3, 3, 16], color: '#a5a69f' })),
        ),
        box({ at: [x - 2, y - 2, i * 19 + 16], size: [48, 42, 3], color: '#b3b4ac' }),
    ]);
}

/**
 * The point is the centre of the round block on the ground, and the other parts are offset from
 * it.
 */
function anvil(x: number, y: number) {
    // The block is 8 high and the anvil rests on it, ending at 13, with the glow 1 above that. The
    // body is 15 long from x - 7, so it reaches one further on one side than on the other.
    return [
        tube({ at: [x, y, 0], radius: 5, height: 8, color: '#7a5a3c' }),
        box({ at: [x - 7, y - 3, 8], size: [15, 6, 5], color: '#4a545e' }),
        glow([x, y, 14], 7, '#ff9a3a'),
    ];
}

/**
 * Racks run along y from the given corner, one every 20 and each 12 deep, which leaves 8 between
 * neighbours. The caller passes 2 + stage with no upper limit, so the row gets longer with every
 * stage.
 */
function serverRacks(x: number, y: number, count: number) {
    // Returns six bars as one string of markup, spaced by the face's height: on a face 26 high
    // they are about 3.7 apart and the last ends near 22.7, inside the face. Three colours repeat
    // twice. The bars are 4 narrower than the face, so the width has to stay above 4.
    const lights = (width: number, height: number): string =>
        [...Array(6).keys()]
            .map((i) =>
                rect(2, 3 + (i * (height - 4)) / 6, width - 4, 1.4, { fill: ['#6fe8ff', '#7dffb0', '#ffb53d'][i % 3] }),
            )
            .join('');
    // One drawing function serves both visible sides because it gets each face's own size: bars
    // are 22 long on a side 26 wide and 8 long on one 12 wide.
    return Array.from({ length: count }, (_, i) =>
        box({
            at: [x, y + i * 20, 0],
            size: [26, 12, 26],
            color: '#2f3b4a',
            left: lights,
            right: lights,
            top: seams({ columns: 2 }),
        }),
    );
}
