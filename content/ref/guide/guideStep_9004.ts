/*
 * The arena script of section 5000 with a talk in front.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(9004, [[talk(9004, 1), act('arena', finger), finish]]);
