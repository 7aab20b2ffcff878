/*
 * Has lot 1 built on, with force and the finger, then finishes.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10004, [[act('buildLot', { tlLot: [1], force: 1, ...finger }), finish]]);
