/*
 * Collects from the bank, passing its id from the shared things, and finishes.
 */
import { BANK } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(10002, [[act('collectBank', { buildingId: BANK, ...finger }), finish]]);
