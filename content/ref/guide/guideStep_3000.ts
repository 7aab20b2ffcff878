/*
 * Plays fire without any settings, not even the finger, and finishes.
 */
import { act, finish, steps } from './_steps';

export default steps(3000, [[act('fire'), finish]]);
