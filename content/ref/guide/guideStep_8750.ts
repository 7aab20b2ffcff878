/*
 * The script of section 7000 with a talk of its own in front.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(8750, [[talk(8750, 1), act('guideForge', finger), finish]]);
