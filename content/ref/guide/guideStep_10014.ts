/*
 * Opens the club before learning the first tech at level 1, then finishes.
 */
import { FIRST_TECH } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(10014, [
    [act('openClub', finger), act('learnTech', { resId: FIRST_TECH, lv: 1, ...finger }), finish],
]);
