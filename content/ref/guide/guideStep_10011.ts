/*
 * Leads to a hero's skill upgrade without naming a hero, then finishes.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(10011, [[act('heroSkillUp', finger), finish]]);
