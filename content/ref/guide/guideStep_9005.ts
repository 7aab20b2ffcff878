/*
 * Talks before soldierTech, which is given lot 10, then finishes.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(9005, [[talk(9005, 1), act('soldierTech', { lot: 10, ...finger }), finish]]);
