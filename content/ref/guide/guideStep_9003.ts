/*
 * Talks first, then plays tactics with the finger, and finishes.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(9003, [[talk(9003, 1), act('tactics', finger), finish]]);
