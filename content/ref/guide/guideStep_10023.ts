import { FIRST_HERO } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(10023, [[act('heroStarUp', { resId: FIRST_HERO, grade: 5, ...finger }), finish]]);
