/*
 * Same pattern as section 1300: shoot for the task, save, then hand it in.
 */
import { act, handIn, save, steps, taskOf } from './_steps';

export default steps(1900, [[act('clickGun', { taskId: taskOf(1900) }), save], handIn(1900)]);
