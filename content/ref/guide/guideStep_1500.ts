/*
 * Talks before the shooting for this section's task, saves, and hands the task in.
 */
import { act, handIn, save, steps, talk, taskOf } from './_steps';

export default steps(1500, [[talk(1500, 1), act('clickGun', { taskId: taskOf(1500) }), save], handIn(1500)]);
