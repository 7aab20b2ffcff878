/*
 * Opens the free box, then puts the second hero up, each step saved. There is no finish here,
 * because handIn passes finishGuide itself.
 */
import { FREE_BOX, SECOND_HERO } from './_things';
import { act, finger, handIn, save, steps, talk } from './_steps';

export default steps(1400, [
    [act('openBox', { resId: FREE_BOX, sp: 1, ...finger }), talk(1400, 1), save],
    [act('pveHeroUp', { resId: SECOND_HERO, ...finger }), save],
    handIn(1400),
]);
