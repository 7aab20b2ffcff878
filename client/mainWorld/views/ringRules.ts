import { canBeAttacked } from '#app/game/model/world/cityRules';

/** What can be done with a city, by its place among the buttons of the ring. */
export enum CityController {
    DETAILS,
    BUILD,
    GOTO,
    VISIT,
    ADMINISTRATION,
    PRESIDENT,
    ATTACK,
    SECRET,
    BATTLE,
    SIGN,
    UNSIGN,
}

/** All that decides what a player can do with a city. */
export interface RingCity {
    type: number;
    isOwn: boolean;
    isAtWar: boolean;
    hasSecretPaths: boolean;
    canBeBuilt: boolean;
    hasReward: boolean;
    /** An order to attack or defend it is written over it. */
    isSigned: boolean;
    isCapitalWar: boolean;
    /** The player's post allows him to mark cities, and to give orders. */
    maySign: boolean;
    mayOrder: boolean;
    /** The tutorial wants an attack here, whatever else holds. */
    mustAttack: boolean;
}

/** The buttons around a city, in the order in which they stand. */
export function ringButtons(city: RingCity): CityController[] {
    const { isOwn } = city;
    const shown: [CityController, boolean][] = [
        [CityController.DETAILS, true],
        [CityController.GOTO, isOwn],
        [CityController.ATTACK, city.mustAttack || (!isOwn && canBeAttacked(city.type, city.isCapitalWar))],
        [CityController.BATTLE, city.isAtWar],
        [CityController.BUILD, isOwn && city.canBeBuilt],
        [CityController.VISIT, isOwn && city.hasReward],
        [CityController.SECRET, city.hasSecretPaths],
        [CityController.PRESIDENT, city.mayOrder],
        [CityController.ADMINISTRATION, isOwn && city.mayOrder],
        [CityController.SIGN, city.maySign && !city.isSigned],
        [CityController.UNSIGN, city.maySign && city.isSigned],
    ];
    return shown.flatMap(([button, isShown]) => (isShown ? button : []));
}
