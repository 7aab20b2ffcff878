/*
 * A single step that ends by saving a loop time under its own key, without finish.
 */
import { act, steps } from './_steps';

export default steps(100000, [[act('guideChapterTask'), act('saveLoopTime', { loopKey: 'guideStep_100000' })]]);
