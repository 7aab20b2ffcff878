import { notice } from './_notice';

/** The privacy policy for players of the channel tolva. */
export default notice();
