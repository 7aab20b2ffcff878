/*
 * Checks which buttons the ring shows, and in what order, for typical cities. Each case names only
 * what differs from a common base, and the buttons are compared as one string of names.
 */
import { expect, test } from 'vitest';
import { CityType } from '#app/game/model/world/cityRules';
import { CityController, type RingCity, ringButtons } from './ringRules';

/**
 * A foreign town at peace. It has a reward and can be built, yet shows neither button, because
 * both need an own city.
 */
const quiet: RingCity = {
    type: CityType.town,
    isOwn: false,
    isAtWar: false,
    hasSecretPaths: false,
    canBeBuilt: true,
    hasReward: true,
    isSigned: false,
    isCapitalWar: false,
    maySign: false,
    mayOrder: false,
    mustAttack: false,
};
/**
 * Turns the numbers of the enum back into their names, so that a failure can be read at once.
 */
const namesOf = (city: Partial<RingCity>): string =>
    ringButtons({ ...quiet, ...city })
        .map((button) => CityController[button])
        .join(' ');

// Everything not named comes from the base: the own town with a reward also shows BUILD, since
// canBeBuilt is true there.
test.each<[string, Partial<RingCity>, string]>([
    ['a foreign town', {}, 'DETAILS ATTACK'],
    ['an own town with a reward', { isOwn: true }, 'DETAILS GOTO BUILD VISIT'],
    ['an own town under attack', { isOwn: true, isAtWar: true, hasReward: false }, 'DETAILS GOTO BATTLE BUILD'],
    ["another force's main city", { type: CityType.main }, 'DETAILS'],
    ['the capital in peace', { type: CityType.capital }, 'DETAILS'],
    ['a gate in the war for the capital', { type: CityType.gate, isCapitalWar: true }, 'DETAILS ATTACK'],
    [
        'the tutorial wants an attack',
        { type: CityType.main, isOwn: true, canBeBuilt: false, hasReward: false, mustAttack: true },
        'DETAILS GOTO ATTACK',
    ],
    ['an officer before a foreign town', { maySign: true, mayOrder: true }, 'DETAILS ATTACK PRESIDENT SIGN'],
    [
        'an officer in a marked own town',
        { isOwn: true, hasReward: false, canBeBuilt: false, maySign: true, isSigned: true, mayOrder: true },
        'DETAILS GOTO PRESIDENT ADMINISTRATION UNSIGN',
    ],
    ['a town with secret paths', { hasSecretPaths: true }, 'DETAILS ATTACK SECRET'],
])('%s', (_what, city, buttons) => {
    // Comparing the joined string checks the order as well as the choice.
    expect(namesOf(city)).toBe(buttons);
});
