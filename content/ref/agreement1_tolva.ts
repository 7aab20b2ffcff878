import { privacy } from './_agreements';

/** The privacy policy for players of the channel tolva. */
export default privacy('tolva');
