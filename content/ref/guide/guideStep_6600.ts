/*
 * Lets talk 1 come before the sentiment act, and finishes after both.
 */
import { act, finger, finish, steps, talk } from './_steps';

export default steps(6600, [[talk(6600, 1), act('sentiment', finger), finish]]);
