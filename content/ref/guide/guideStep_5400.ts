/*
 * Talks before decomposeHero, which is given lot 14, then finishes.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(5400, [[talk(5400, 1), act('decomposeHero', { lot: 14, ...finger }), finish]]);
