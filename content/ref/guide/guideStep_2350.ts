/*
 * The same script as section 1750, with a section number of its own.
 */
import { act, finish, steps } from './_steps';

export default steps(2350, [[act('reveiveChapter'), finish]]);
