import { agreement } from './_agreements';

/** The user agreement for players of the channel kelmi. */
export default agreement('kelmi');
