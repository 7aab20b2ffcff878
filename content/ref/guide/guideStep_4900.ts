/*
 * Plays levelGun as section 1100 does, but finishes instead of saving.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(4900, [[act('levelGun', finger), finish]]);
