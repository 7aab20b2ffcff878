/*
 * Levels up without naming heroes or levels, unlike sections 1700, 2000 and 2300.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(4700, [[act('heroLevelUp', finger), finish]]);
