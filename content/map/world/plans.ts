/*
 * Holds the plans from which countries are built, as plain data, and turns an angle and a distance
 * into a spot. Spots count from the middle of the map at 0, 0 to its edges at -1 and 1, whatever
 * its size in cells; y grows downwards, so 90 degrees point down. Placing cities reads `settled`
 * by position, the first entry being the first area, and needs the capital among them. Cities
 * under `later` are added without moving the others.
 */
import { CAPITAL, MAIN_CITIES } from '#app/game/model/world/cityRules';
import type { Plan, Settled, Spot } from './Plan';

/** A point by the way to it from the middle, turning right from the east. */
export const towards = (degrees: number, far: number): Spot => [
    far * Math.cos((degrees * Math.PI) / 180),
    far * Math.sin((degrees * Math.PI) / 180),
];

/** Where the homeland of each force lies, seen from the capital. */
export const HOMELANDS = { 1: 0, 2: 120, 3: 240 } as const;

/**
 * Both plans share this entry. `keeps` gives two ranges of steps around the middle, both ends
 * included, so -4 to 4 twice makes 9 by 9 cells. Cities added later cannot take land from a
 * settled city.
 */
const capital: Settled = {
    id: CAPITAL,
    at: [0, 0],
    keeps: [
        [-4, 4],
        [-4, 4],
    ],
};
/**
 * Ids are matched to homelands by position, so MAIN_CITIES must follow the order of the keys 1, 2,
 * 3. With `far` at 0.6 the second city lies at 120 degrees, about -0.3, 0.52.
 */
const mainCities = (far: number): Settled[] =>
    Object.values(HOMELANDS).map((degrees, i) => ({ id: MAIN_CITIES[i]!, at: towards(degrees, far) }));

/** The country that players share. */
export const country: Plan = {
    seed: 7,
    width: 88,
    height: 220,
    ids: {
        1: [[1201, 1201]],
        2: [
            [1003, 1003],
            [1005, 1005],
            [1011, 1011],
        ],
        3: [
            [1001, 1002],
            [1004, 1004],
            [1006, 1010],
            [1012, 1012],
        ],
        4: [[1101, 1112]],
        5: [[801, 826]],
        6: [[501, 622]],
        7: [[1, 268]],
        8: [[1202, 1205]],
    },
    unused: [97, 181, 233, 577],
    settled: [
        capital,
        ...mainCities(0.6),
        {
            id: 1,
            at: [-0.66, 0.7647],
            keeps: [
                [-2, 2],
                [-2, 3],
            ],
        },
        {
            id: 504,
            at: [-0.062, 0.837],
            keeps: [
                [-3, 2],
                [-3, 2],
            ],
        },
    ],
    enclave: { city: 503, within: 504, column: 41, row: 204 },
    lakes: [
        [-0.62, 0.4, 5],
        [-0.46, 0.52, 3],
        [0.24, 0.62, 3.4],
        [0.5, -0.3, 3.6],
        [-0.2, -0.5, 2.8],
        [-0.42, -0.02, 3],
        [0.18, 0.24, 2.6],
    ],
    rivers: [
        [
            [0.18, 0.24],
            [0.52, 0.97],
        ],
        [
            [-0.42, -0.02],
            [-0.97, -0.02],
        ],
        [
            [0.26, -0.3],
            [0.54, -0.97],
        ],
        [
            [0.5, -0.3],
            [0.97, -0.2],
        ],
        [
            [-0.46, 0.52],
            [-0.3, 0.97],
        ],
        [
            [-0.2, -0.5],
            [-0.32, -0.97],
        ],
        [
            [-0.42, -0.02],
            [-0.62, 0.4],
        ],
        [
            [0.24, 0.62],
            [0.18, 0.24],
        ],
    ],
    secretPaths: 16,
    later: [],
};

/** A country to test with: small, but with every kind of city that the land depends on. */
export const island: Plan = {
    seed: 3,
    width: 20,
    height: 40,
    ids: {
        1: [[CAPITAL, CAPITAL]],
        2: [
            [1003, 1003],
            [1005, 1005],
            [1011, 1011],
        ],
        3: [[1001, 1001]],
        4: [],
        5: [],
        6: [[501, 502]],
        7: [[1, 1]],
        8: [[1202, 1205]],
    },
    unused: [],
    settled: [capital, ...mainCities(0.66)],
    lakes: [],
    rivers: [],
    secretPaths: 1,
    later: [],
};
