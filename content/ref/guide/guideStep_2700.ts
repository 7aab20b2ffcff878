/*
 * Asks for grade 1 in heroStarUp, then finishes in the same step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(2700, [[act('heroStarUp', { grade: 1, ...finger }), finish]]);
