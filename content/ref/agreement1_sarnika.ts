import { privacy } from './_agreements';

/** The privacy policy for players of the channel sarnika. */
export default privacy('sarnika');
