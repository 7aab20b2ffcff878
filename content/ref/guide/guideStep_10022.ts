/*
 * Repeats the script of section 10015 under a section number of its own.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10022, [[act('buildingLevelUp', finger), finish]]);
