import { privacy } from './_agreements';

/** The privacy policy for players of the channel kelmi. */
export default privacy('kelmi');
