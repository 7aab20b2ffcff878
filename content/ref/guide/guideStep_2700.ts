import { FIRST_HERO } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(2700, [[act('heroStarUp', { resId: FIRST_HERO, grade: 1, ...finger }), finish]]);
