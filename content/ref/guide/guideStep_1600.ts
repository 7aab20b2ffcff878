/*
 * The second step is an object instead of a list, because it names the rewards it shows.
 */
import { act, finger, handIn, save, steps, talk } from './_steps';

export default steps(1600, [
    [talk(1600, 1), save],
    { script: [act('pveProfit', finger), save], rewards: 'giveItem' },
    handIn(1600),
]);
