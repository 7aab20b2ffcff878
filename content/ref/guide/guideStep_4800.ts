/*
 * Plays recruit with only the finger set, then finishes.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(4800, [[act('recruit', finger), finish]]);
