/*
 * Plays siege with the finger and finishes, all in one step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(6300, [[act('siege', finger), finish]]);
