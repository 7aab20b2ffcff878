import { notice } from './_notice';

/** The age-rating notice for players of the channel kelmi. */
export default notice();
