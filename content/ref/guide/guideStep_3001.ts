/*
 * Opens a box found by its name, and finishes instead of handing in a task.
 */
import { boxNamed } from './_things';
import { act, finger, finish, steps } from './_steps';

export default steps(3001, [[act('openBox', { resId: boxNamed('青铜宝箱'), ...finger }), finish]]);
