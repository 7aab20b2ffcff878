/*
 * Like section 1600, but without the talk and without rewards to show.
 */
import { act, finger, handIn, save, steps } from './_steps';

export default steps(2200, [[act('pveProfit', finger), save], handIn(2200)]);
