/*
 * Shoots for this section's own task and saves before the reward is taken.
 */
import { act, handIn, save, steps, taskOf } from './_steps';

export default steps(2100, [[act('clickGun', { taskId: taskOf(2100) }), save], handIn(2100)]);
