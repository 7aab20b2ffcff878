/*
 * Asks for star 1 of a building; section 10017 goes on to star 2.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10016, [[act('buildingStarUp', { star: 1, ...finger }), finish]]);
