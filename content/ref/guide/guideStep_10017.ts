/*
 * The same script as section 10016, with star 2 instead of 1.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10017, [[act('buildingStarUp', { star: 2, ...finger }), finish]]);
