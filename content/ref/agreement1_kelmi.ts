import { notice } from './_notice';

/** The privacy policy for players of the channel kelmi. */
export default notice();
