import { agreement } from './_agreements';

/** The user agreement. */
export default agreement();
