/*
 * Two heroes stand beside two levels, both 10, so the lists must stay equally long. Here nextTask
 * is 0, not the usual 1.
 */
import { FIRST_HERO, SECOND_HERO } from './_things';
import { act, finger, handIn, save, steps } from './_steps';

export default steps(2300, [
    [act('heroLevelUp', { tlResId: [FIRST_HERO, SECOND_HERO], tlLevel: [10, 10], ...finger }), save],
    handIn(2300, 0),
]);
