import { notice } from './_notice';

/** The user agreement. */
export default notice();
