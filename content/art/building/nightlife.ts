/*
 * Lays out the entertainment and shopping buildings, with much of their look coming from neon, lit
 * windows and coloured pools of light on the ground. Each plan maps the stage to nested lists of
 * solids: some walls grow by a multiple of the stage, and smaller pieces are added or swapped by
 * ternaries. Signs, parapets and roof gear repeat the height expression of the wall beneath them,
 * so the copies must be edited together. The bulbs helper is itself a decal, so plans pass it by
 * name and it is called with the face's size.
 */
import { ellipse } from '../svg';
import type { Plan } from './plan';
import { band, board, door, neon, seams, shopFront, windows } from '../solid/decals';
import { awning, billboard, parapet, storeys } from '../solid/houses';
import { glow, lamp, pool } from '../solid/light';
import { barrel, car, flag, stores, table, tree } from '../solid/props';
import { antenna, dish, vents, waterTower } from '../solid/roofs';
import { box, dome, rod, saddle, tube } from '../solid/shapes';

/** Where people go when the lamps are lit. */
export const nightlife: Record<number, Plan> = {
    // bar
    301005: {
        ground: 'asphalt',
        // The ground floor ends at 34. From stage 1 an upper floor 22 high stands there, ending at
        // 56, and it replaces the roof vents that would otherwise be inside it. The antenna starts
        // at 56, so it depends on that floor; its condition of stage 3 guarantees the floor
        // exists. Tables come out at stage 2. The pink and blue pools pick up the colours of the
        // two neon signs.
        solids: (stage) => [
            box({
                at: [-64, -64, 0],
                size: [78, 56, 34],
                color: '#4f4458',
                left: [
                    door({ at: 0.2, width: 11, height: 18, color: '#7a2f4a' }),
                    neon('martini', '#ff4f9a', 24, [0.55, 0.36]),
                    windows({ rows: 1, columns: 2, lit: 1, margin: [16, 44, 8] }),
                    seams({ rows: 6 }),
                ],
                right: [neon('musical-notes', '#4fd8ff', 20, [0.5, 0.42]), seams({ rows: 6 })],
            }),
            parapet([-64, -64, 34], 78, 56, '#41384a'),
            stage > 0
                ? [
                      storeys([-56, -56, 34], [44, 38, 22], '#5d5068', { rows: 1, columns: 4, lit: 1, seed: 12 }),
                      parapet([-56, -56, 56], 44, 38, '#41384a'),
                  ]
                : vents([-50, -50, 34], 3),
            billboard([-62, -12, 36], 'beer-stein', '#ffb53d', 38, 3),
            pool([-46, 16], 34, '#ff5fa5', 0.55),
            pool([36, -30], 26, '#4fd8ff', 0.4),
            [0, 1].map((i) => barrel([-6 + i * 10, 6], '#7a5a3c')),
            stage > 1 ? [table([-4, 26]), table([20, 26])] : [],
            car([26, 2], '#3a3f46', { length: 30 }),
            stage > 2 ? antenna([-20, -40, 56], 24) : [],
        ],
    },
    // inn
    301008: {
        ground: 'asphalt',
        // Two wings grow at different speeds. The taller one is 48 + stage * 14 high with 3 +
        // stage rows of windows, so each row keeps about 15 to 16 of height: 48 over 3 rows at
        // stage 0, 90 over 6 at stage 3. The side wing gains half as much, and a row only every
        // second stage, giving 3, 3, 4, 4. The billboard follows the first wing's roof and the
        // water tower the second's, so they carry different stage factors. The stars on the
        // upright sign are joined into one string because a decal returns a single piece of
        // markup.
        solids: (stage) => [
            storeys([-66, -66, 0], [50, 66, 48 + stage * 14], '#a5694a', {
                rows: 3 + stage,
                columns: 3,
                lit: 0.65,
                seed: 9,
                margin: [5, 4, 10],
            }),
            storeys([-16, -66, 0], [56, 42, 48 + stage * 7], '#b47a55', {
                rows: 3 + Math.floor(stage / 2),
                columns: 4,
                lit: 0.65,
                seed: 10,
                margin: [5, 4, 10],
            }),
            parapet([-66, -66, 48 + stage * 14], 50, 66, '#8a5238'),
            parapet([-16, -66, 48 + stage * 7], 56, 42, '#8a5238'),
            awning([-60, 0, 18], 34, ['#8a2f3c', '#c9a25a'], 12),
            box({
                at: [-12, -24, 14],
                size: [4, 5, 46],
                color: '#2a2330',
                left: neon('bed', '#ffcf5a', 4),
                right: [
                    (w, h) =>
                        [0.12, 0.38, 0.64]
                            .map((share) => neon('flat-star', '#ff7ab0', 6, [0.5, share + 0.1])(w, h))
                            .join(''),
                ],
            }),
            billboard([-60, -30, 48 + stage * 14], 'person-in-bed', '#ffcf5a', 36, 4),
            pool([-42, 22], 34),
            car([2, 4], '#5c6b7a'),
            stage > 0 ? waterTower([20, -50, 48 + stage * 7], 14) : [],
            tree([52, 10]),
            lamp([-66, 54]),
        ],
    },
    // cinema
    301009: {
        ground: 'asphalt',
        // The hall's front is at y -14, and the lobby, the canopy and the upright sign all start
        // from that line. The canopy spans z 24 to 35 and reaches 8 further out than the lobby
        // below it. Both the sign and the flags stand on it at z 35, so its height sets theirs.
        // Hall and sign each grow by 4 per stage and keep their difference. Flags arrive at stage
        // 1, and at stage 2 a second car replaces the tree.
        solids: (stage) => [
            box({
                at: [-68, -70, 0],
                size: [92, 56, 46 + stage * 4],
                color: '#6b3d3a',
                left: seams({ columns: 10, strength: 0.3 }),
                right: [
                    seams({ columns: 6, strength: 0.3 }),
                    board('clapperboard', '#d8b46a', '#3a1f1d', [0.2, 0.2, 0.6, 0.5]),
                ],
                top: seams({ rows: 3, columns: 4 }),
            }),
            vents([-20, -60, 46 + stage * 4], 3),
            box({
                at: [-60, -14, 0],
                size: [74, 12, 22],
                color: '#8a4f44',
                left: [
                    door({ at: 0.3, width: 14, height: 17, color: '#c9953f' }),
                    door({ at: 0.55, width: 14, height: 17, color: '#c9953f' }),
                    shopFront({ at: 0.87, width: 12, height: 14 }),
                ],
                right: shopFront({ width: 7, height: 14 }),
            }),
            box({
                at: [-66, -14, 24],
                size: [86, 20, 11],
                color: '#e8dcc0',
                left: [bulbs, band(0.3, 0.36, '#a83b2c'), band(0.58, 0.64, '#2a2330')],
                right: bulbs,
                top: [],
            }),
            box({
                at: [-30, -14, 35],
                size: [18, 5, 42 + stage * 4],
                color: '#a83b2c',
                left: [
                    neon('film-projector', '#ffd86a', 15, [0.5, 0.24]),
                    neon('flat-star', '#ff8a7a', 11, [0.5, 0.56]),
                    neon('flat-star', '#ff8a7a', 9, [0.5, 0.8]),
                ],
            }),
            pool([-22, 26], 52, '#ffc46b', 0.65),
            stage > 0 ? [flag([-64, 0, 35], 22, '#c23b2c'), flag([16, 0, 35], 22, '#c23b2c')] : [],
            car([36, -60], '#8a7a45'),
            stage > 1 ? car([36, -32], '#4f6b74') : tree([48, -26]),
        ],
    },
    // auction house
    301010: {
        ground: 'concrete',
        // The columns end at 44, where the beam carrying the gavel sign lies, and the beam ends at
        // 50. The roof covers both the hall and the porch, so it has to clear that beam. The walls
        // end at 46 + stage * 6, which is only 46 at stage 0, so the minimum of 4 lifts the roof
        // to 50 there. From stage 1 on the minimum has no effect and the roof meets the walls at
        // 52, 58 and 64.
        solids: (stage) => [
            box({ at: [-66, -66, 0], size: [90, 62, 6], color: '#a39a86' }),
            storeys([-60, -60, 6], [76, 44, 40 + stage * 6], '#b5a98c', {
                rows: 2,
                columns: 5,
                lit: 0.8,
                seed: 11,
                size: [0.42, 0.66],
            }),
            ...Array.from({ length: 6 }, (_, i) =>
                tube({ at: [-54 + i * 13, -10, 6], radius: 2.8, height: 38, color: '#d6ccb2' }),
            ),
            box({ at: [-60, -16, 44], size: [76, 12, 6], color: '#c6bb9d', left: neon('gavel', '#ffcf5a', 5) }),
            saddle({
                at: [-62, -62, 46 + Math.max(4, stage * 6)],
                size: [80, 58, 17],
                color: '#3f6b62',
                gable: '#c6bb9d',
                ridge: 'x',
                over: 3,
                slope: seams({ columns: 12 }),
            }),
            pool([-20, 16], 44),
            box({ at: [-44, -4, 0], size: [44, 8, 4], color: '#b5a98c' }),
            flag([34, -58, 0], 46, '#d9902e'),
            flag([34, -24, 0], 46, '#d9902e'),
            billboard([30, 4, 0], 'gavel', '#ffcf5a', 26, 14),
            stage > 1 ? [lamp([-60, 30]), lamp([0, 30])] : tree([-58, 40]),
        ],
    },
    // casino
    301011: {
        ground: 'asphalt',
        // The dome is 8 smaller in radius than the drum, which leaves a ledge around it, and the
        // mast and top light continue from the dome's peak at 52. The entrance block starts at y
        // 10 while the drum reaches y 14, so the two overlap and no gap shows against the curve.
        // The building itself keeps its size; the stage raises the upright sign from 66 to 84,
        // adds trees at stage 1 and a car at stage 2.
        solids: (stage) => [
            tube({ at: [-26, -26, 0], radius: 40, height: 30, color: '#5a3a6b', rings: [0.85] }),
            ...Array.from({ length: 9 }, (_, i) => {
                // Spreads nine lights in steps of about 32 degrees, from about -47 to 212. That
                // covers the sides facing positive x and positive y and leaves a gap of roughly
                // 100 degrees at the back.
                const angle = (-0.42 + i * 0.29) * Math.PI * 0.62;
                // The centre and the 40 must match the drum's position and radius, or the lights
                // leave its wall. They hang at z 26, 4 below the rim, and the first lands near 1,
                // -55. Even indexes are gold and odd ones pink.
                return glow(
                    [-26 + Math.cos(angle) * 40, -26 + Math.sin(angle) * 40, 26],
                    6,
                    i % 2 ? '#ff5fa5' : '#ffd86a',
                );
            }),
            dome({ at: [-26, -26, 30], radius: 32, height: 22, color: '#c9953f' }),
            rod(
                [
                    [-26, -26, 52],
                    [-26, -26, 68],
                ],
                '#ffd86a',
                2,
            ),
            glow([-26, -26, 70], 12, '#ffd86a'),
            box({
                at: [-44, 10, 0],
                size: [34, 20, 24],
                color: '#6b4480',
                left: [door({ width: 17, height: 17, color: '#d9a02e' }), bulbs],
                right: shopFront({ width: 14, height: 15, color: '#ff9ac4' }),
            }),
            box({
                at: [24, -20, 0],
                size: [5, 34, 66 + stage * 6],
                color: '#33203f',
                right: [
                    neon('perspective-dice-six-faces-random', '#ff5fa5', 23, [0.5, 0.22]),
                    neon('diamonds', '#ffd86a', 17, [0.5, 0.54]),
                    neon('clubs', '#4fd8ff', 15, [0.5, 0.82]),
                    bulbs,
                ],
            }),
            pool([-26, 44], 44, '#ff7ab8', 0.6),
            pool([46, 0], 30, '#ffd86a', 0.5),
            stage > 0 ? [tree([-62, 34], 18, '#4a7a55'), tree([12, 44], 18, '#4a7a55')] : [],
            stage > 1 ? car([24, 28], '#c23b5c', { length: 32 }) : [],
        ],
    },
    // shopping centre
    301012: {
        ground: 'concrete',
        // The two wings and the glass hall share the edge x 0, and the hall fills the inner corner
        // between them, starting where the second wing ends at y -20. The large wing adds a row
        // for each 12 of height, so its rows stay 13 to 14 high. The lower wing keeps 3 rows, and
        // those stretch as it grows from 36 to 54. The billboard rides on the first roof and the
        // vents and dish on the second. The hall stays 28 high and is glazed on top as well.
        solids: (stage) => [
            storeys([-70, -70, 0], [70, 92, 42 + stage * 12], '#8fa2ad', {
                rows: 3 + stage,
                columns: 6,
                lit: 0.85,
                seed: 13,
                size: [0.84, 0.66],
                frame: '#4a5a64',
            }),
            storeys([0, -70, 0], [62, 50, 36 + stage * 6], '#a3b2ba', {
                rows: 3,
                columns: 6,
                lit: 0.85,
                seed: 14,
                size: [0.84, 0.66],
                frame: '#4a5a64',
            }),
            box({
                at: [0, -20, 0],
                size: [40, 34, 28],
                color: '#5f97a8',
                left: windows({ rows: 3, columns: 5, lit: 1, size: [0.86, 0.84], margin: [2, 1, 1], frame: '#d5dcdd' }),
                right: windows({
                    rows: 3,
                    columns: 5,
                    lit: 1,
                    size: [0.86, 0.84],
                    margin: [2, 1, 1],
                    frame: '#d5dcdd',
                }),
                top: windows({
                    rows: 3,
                    columns: 4,
                    lit: 0.7,
                    size: [0.86, 0.84],
                    margin: [1, 1, 1],
                    frame: '#d5dcdd',
                }),
            }),
            billboard([-66, 18, 42 + stage * 12], 'shopping-cart', '#ffb53d', 46, 3),
            vents([10, -60, 36 + stage * 6], 3),
            dish([44, -40, 36 + stage * 6], 8),
            pool([24, 36], 44),
            pool([-40, 44], 34),
            tree([52, 4]),
            stage > 0 ? car([-34, 40], '#a3552f') : stores([-30, 44], 6, 2),
            lamp([60, 48]),
        ],
    },
};

/** A row of bulbs around a board. */
function bulbs(width: number, height: number): string {
    // Places a pair of bulbs every 4 units, one near the top edge and one near the bottom; the
    // short sides get none of their own. The first pair is at x 2. A face 86 wide gives 21 pairs,
    // the last at 82, and any width left over stays empty at the far end. A face narrower than 4
    // gets no bulbs.
    const dots = [...Array(Math.floor(width / 4)).keys()].flatMap((i) => [
        [i * 4 + 2, 1.6],
        [i * 4 + 2, height - 1.6],
    ]);
    // With a radius of 1.1 and centres 1.6 from the edge, each bulb stays 0.5 inside the face. An
    // empty list joins to an empty string, which draws nothing.
    return dots.map(([x, y]) => ellipse(x!, y!, 1.1, 1.1, { fill: '#fff0b8' })).join('');
}
