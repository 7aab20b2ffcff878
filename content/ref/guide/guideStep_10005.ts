/*
 * Same shape as section 10004, but for lot 7.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10005, [[act('buildLot', { tlLot: [7], force: 1, ...finger }), finish]]);
