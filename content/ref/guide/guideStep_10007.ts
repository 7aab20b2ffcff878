/*
 * Asks for one collection from a building, since times is 1, then finishes.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10007, [[act('collectBuilding', { times: 1, ...finger }), finish]]);
