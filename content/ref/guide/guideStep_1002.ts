/*
 * Shows the guide chapter and finishes at once; neither act takes settings.
 */
import { act, finish, steps } from './_steps';

export default steps(1002, [[act('showGuideChapter'), finish]]);
