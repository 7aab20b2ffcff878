/*
 * Plays relic with the finger, then finishes in the same step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(6800, [[act('relic', finger), finish]]);
