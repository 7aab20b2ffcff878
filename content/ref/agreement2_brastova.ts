import { notice } from './_notice';

/** The user agreement for players of the channel brastova. */
export default notice();
