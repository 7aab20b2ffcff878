import { notice } from './_notice';

/** The privacy policy for players of the channel sarnika. */
export default notice();
