/*
 * Opens a box found by its name, saves, then hands the task in.
 */
import { boxNamed } from './_things';
import { act, finger, handIn, save, steps } from './_steps';

export default steps(1950, [[act('openBox', { resId: boxNamed('破旧宝箱'), ...finger }), save], handIn(1950)]);
