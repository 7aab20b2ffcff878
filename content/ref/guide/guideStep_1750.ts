/*
 * Plays the chapter act and finishes; the type has to be spelled as in section 2350.
 */
import { act, finish, steps } from './_steps';

export default steps(1750, [[act('reveiveChapter'), finish]]);
