/*
 * Repeats the level-up of section 1700 with level 10 instead of 5, and without a talk.
 */
import { FIRST_HERO } from './_things';
import { act, finger, handIn, save, steps } from './_steps';

export default steps(2000, [
    [act('heroLevelUp', { tlResId: [FIRST_HERO], tlLevel: [10], ...finger }), save],
    handIn(2000),
]);
