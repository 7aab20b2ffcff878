/*
 * Passes points to openBox where other sections pass the resId of a box.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(2650, [[act('openBox', { points: 1, ...finger }), finish]]);
