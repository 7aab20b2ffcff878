/*
 * Saves a loop time under its own key in place of finish, as section 100000 does.
 */
import { act, finger, steps } from './_steps';

export default steps(9001, [[act('addSoldiersGuide', finger), act('saveLoopTime', { loopKey: 'guideStep_9001' })]]);
