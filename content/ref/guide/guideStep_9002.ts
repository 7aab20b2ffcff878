/*
 * Plays awakenLuckHero without settings, then finishes in the same step.
 */
import { act, finish, steps } from './_steps';

export default steps(9002, [[act('awakenLuckHero'), finish]]);
