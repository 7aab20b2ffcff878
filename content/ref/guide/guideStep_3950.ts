/*
 * Talks first, then plays earnMissing for the bank and finishes.
 */
import { BANK } from './_things';
import { act, finger, finish, steps, talk } from './_steps';

export default steps(3950, [[talk(3950, 1), act('earnMissing', { buildingId: BANK, ...finger }), finish]]);
