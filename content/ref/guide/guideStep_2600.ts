/*
 * Here clickGun gets neither times nor a task, unlike in the earlier sections.
 */
import { act, finish, steps } from './_steps';

export default steps(2600, [[act('clickGun'), finish]]);
