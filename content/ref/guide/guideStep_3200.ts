/*
 * Talks, then unlocks lot 17, saving after each, and hands the task in last.
 */
import { act, finger, handIn, save, steps, talk } from './_steps';

export default steps(3200, [
    [talk(3200, 1), save],
    [act('unlockBuilding', { lot: 17, ...finger }), save],
    handIn(3200),
]);
