/*
 * Plays heroSoldiersUp without naming a hero; section 6700 has the same script.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10012, [[act('heroSoldiersUp', finger), finish]]);
