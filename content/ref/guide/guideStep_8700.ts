/*
 * Talks, then plays heroEquit for the first hero, and finishes.
 */
import { FIRST_HERO } from './_things';
import { act, finger, finish, steps, talk } from './_steps';

export default steps(8700, [[talk(8700, 1), act('heroEquit', { resId: FIRST_HERO, ...finger }), finish]]);
