/*
 * Shooting gets the same task whose reward handIn then takes; taskOf throws if no task leads here.
 */
import { act, handIn, save, steps, taskOf } from './_steps';

export default steps(1300, [[act('clickGun', { taskId: taskOf(1300) }), save], handIn(1300)]);
