import { notice } from './_notice';

/** The privacy policy. */
export default notice();
