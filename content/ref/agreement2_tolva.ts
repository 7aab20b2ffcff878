import { agreement } from './_agreements';

/** The user agreement for players of the channel tolva. */
export default agreement('tolva');
