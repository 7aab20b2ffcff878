/*
 * Opens the club like section 10014, but names no tech and no level.
 */
import { act, finger, finish, steps } from './_steps';

export default steps(6900, [[act('openClub', finger), act('learnTech', finger), finish]]);
