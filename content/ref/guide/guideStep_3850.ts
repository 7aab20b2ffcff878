/*
 * Plays guideLuckHero without settings and finishes in the same step.
 */
import { act, finish, steps } from './_steps';

export default steps(3850, [[act('guideLuckHero'), finish]]);
