/*
 * Finishes before the reward is shown, so the hero's picture comes after the section's end.
 */
import { heroes } from '../_heroes';
import { act, finish, steps, talk } from './_steps';

export default steps(8600, [[talk(8600, 1), finish, act('showGetReward', [{ id: heroes.秦溪.resId, number: '1' }])]]);
