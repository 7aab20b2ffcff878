/*
 * Has a box opened, naming none by resId, and finishes in the same step.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10001, [[act('openBox', finger), finish]]);
