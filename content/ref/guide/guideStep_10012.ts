import { FIRST_HERO } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(10012, [[act('heroSoldiersUp', { resId: FIRST_HERO, tlLevel: [5, 5], ...finger }), finish]]);
