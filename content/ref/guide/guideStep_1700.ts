/*
 * The lists tlResId and tlLevel pair up by place: the first hero with level 5.
 */
import { FIRST_HERO } from './_things';
import { act, finger, handIn, save, steps, talk } from './_steps';

export default steps(1700, [
    [talk(1700, 1), act('heroLevelUp', { tlResId: [FIRST_HERO], tlLevel: [5], ...finger }), save],
    handIn(1700),
]);
