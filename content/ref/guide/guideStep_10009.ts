/*
 * Plays militaryReward with no setting but the finger, then finishes.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10009, [[act('militaryReward', finger), finish]]);
