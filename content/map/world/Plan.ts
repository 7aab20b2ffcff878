import type { CityType } from '#app/game/model/world/cityRules';

/** A point of the country: from its middle, in halves of its width and height; y grows downwards. */
export type Spot = readonly [x: number, y: number];

/** A city that is there before the others find their places. */
export interface Settled {
    id: number;
    at: Spot;
    /** Its land is a whole diamond: from so many steps behind it to so many before it, along both ways of the ground. */
    keeps?: readonly [u: readonly [number, number], v: readonly [number, number]];
}

/** A city that was added after players had settled in the country. */
export interface Later {
    id: number;
    type: CityType;
    name: string;
    /** It stands near there, where it finds the most room. */
    at: Spot;
}

/** What a country is made of, before chance fills it in. */
export interface Plan {
    seed: number;
    /** Columns and rows of cells. */
    width: number;
    height: number;
    /** From the first id to the last, by kind: all that were there from the beginning. */
    ids: Readonly<Record<CityType, readonly (readonly [first: number, last: number])[]>>;
    /** Ids within these spans that nobody has. */
    unused: readonly number[];
    /** The capital first, then the main cities. */
    settled: readonly Settled[];
    /** A cell that belongs to one city and lies in the land of another. */
    enclave?: { city: number; within: number; column: number; row: number };
    /** Lakes, with their radius in cells. */
    lakes: readonly (readonly [...Spot, radius: number])[];
    /** Rivers by their sources and mouths; the land decides how they wind. */
    rivers: readonly (readonly [from: Spot, to: Spot])[];
    secretPaths: number;
    /** The oldest first. Whoever was there before keeps his place, his name and his roads. */
    later: readonly Later[];
}

/** The ids of a kind that cities have. */
export const idsOf = ({ ids, unused }: Plan, type: CityType): number[] =>
    ids[type]
        .flatMap(([first, last]) => Array.from({ length: last - first + 1 }, (_, i) => first + i))
        .filter((id) => !unused.includes(id));
