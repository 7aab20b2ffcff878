import { notice } from './_notice';

/** The age-rating notice for players of the channel sarnika. */
export default notice();
