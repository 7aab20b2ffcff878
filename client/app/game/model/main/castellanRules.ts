import { CityType } from '#app/game/model/world/cityRules';

/** Whether a city can have a castellan: small ones can't, and the capital not while it is fought for. */
export const takesCastellan = (cityType: number, isCapitalAtPeace: boolean): boolean =>
    cityType !== CityType.stronghold &&
    cityType !== CityType.gate &&
    (cityType !== CityType.capital || isCapitalAtPeace);
