/*
 * Plays pveAutoAttack with the finger and finishes in one step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(9000, [[act('pveAutoAttack', finger), finish]]);
