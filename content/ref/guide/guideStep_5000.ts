/*
 * Goes to the arena without a talk; section 9004 has one before it.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(5000, [[act('arena', finger), finish]]);
