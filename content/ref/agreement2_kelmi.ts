import { notice } from './_notice';

/** The user agreement for players of the channel kelmi. */
export default notice();
