/*
 * Plays explore with the finger as its only setting, then finishes.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(6500, [[act('explore', finger), finish]]);
