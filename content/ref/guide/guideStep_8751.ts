/*
 * Talks before equipStrength, which is given lot 19, then finishes.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(8751, [[talk(8751, 1), act('equipStrength', { lot: 19, ...finger }), finish]]);
