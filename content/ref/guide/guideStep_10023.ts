/*
 * Asks for grade 5 in heroStarUp, where section 2700 asks for grade 1.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10023, [[act('heroStarUp', { grade: 5, ...finger }), finish]]);
