/*
 * Sets up a team of the first two heroes, adds soldiers, sends them to war and speeds up the
 * march. Three steps save and the last finishes.
 */
import { FIRST_HERO, SECOND_HERO, NEIGHBOURS } from './_things';
import { act, finger, finish, save, steps, talk } from './_steps';

/**
 * The team, the war and the march must name the same two heroes, and the last two the same cities.
 * Note that warScript takes the heroes as tlHero, the others as tlHeroId.
 */
export default steps(6100, [
    [act('teamScript', { tlIndex: [1, 2], tlHeroId: [FIRST_HERO, SECOND_HERO] }), save],
    [act('addSoldiersGuide', finger), talk(6100, 1), save],
    [act('warScript', { tlCityId: NEIGHBOURS, tlHero: [FIRST_HERO, SECOND_HERO], ...finger }), save],
    [
        talk(6100, 2),
        act('speedMarch', {
            tlCityId: NEIGHBOURS,
            tlHeroId: [FIRST_HERO, SECOND_HERO],
            resId: FIRST_HERO,
            times: 2,
            ...finger,
        }),
        finish,
    ],
]);
