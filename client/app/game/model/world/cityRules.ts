/** What `cityType` tells of a city. */
export const CityType = {
    capital: 1,
    main: 2,
    /** Yields diamonds; open to attacks in the evening. */
    diamonds: 3,
    depot: 4,
    fort: 5,
    town: 6,
    stronghold: 7,
    gate: 8,
} as const;
export type CityType = (typeof CityType)[keyof typeof CityType];

/** The city in the middle of the world; its ways lead through its gates. */
export const CAPITAL = 1201;
export const GATES = { east: 1202, north: 1203, west: 1204, south: 1205 } as const;

/** Where the forces 1, 2 and 3 are at home, in this order. Nobody can take these cities. */
export const MAIN_CITIES: readonly number[] = [1003, 1005, 1011];

/** The force of what no player's force holds. */
export const NOBODY = 4;
