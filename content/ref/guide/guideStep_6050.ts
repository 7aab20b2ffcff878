/*
 * Moves the camera to the neighbouring cities before suggestWorld, then finishes.
 */
import { NEIGHBOURS } from './_things';
import { act, finish, steps } from './_steps';

export default steps(6050, [[act('camerAtWorld', { tlCityId: NEIGHBOURS }), act('suggestWorld'), finish]]);
