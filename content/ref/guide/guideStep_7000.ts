/*
 * Plays guideForge without a talk; section 8750 puts one before it.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(7000, [[act('guideForge', finger), finish]]);
