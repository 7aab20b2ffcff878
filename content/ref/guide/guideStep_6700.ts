/*
 * The same script as section 10012, kept under its own section number.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(6700, [[act('heroSoldiersUp', finger), finish]]);
