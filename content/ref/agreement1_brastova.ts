import { notice } from './_notice';

/** The privacy policy for players of the channel brastova. */
export default notice();
