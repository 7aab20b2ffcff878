/*
 * Levels up a building without a buildingId, unlike section 10010, which names one.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10015, [[act('buildingLevelUp', finger), finish]]);
