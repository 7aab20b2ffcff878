/*
 * Plays militaryRankUp with the finger and finishes within the same step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10008, [[act('militaryRankUp', finger), finish]]);
