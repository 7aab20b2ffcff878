/*
 * Plays mendLack with the finger, then finishes in the same step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10024, [[act('mendLack', finger), finish]]);
