/*
 * Same shape as section 10004 again, this time for lot 4.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10006, [[act('buildLot', { tlLot: [4], force: 1, ...finger }), finish]]);
