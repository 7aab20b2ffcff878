import { notice } from './_notice';

/** The privacy policy for players of the channel tolvavarrowin. */
export default notice();
