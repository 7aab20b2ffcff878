import { agreement } from './_agreements';

/** The user agreement for players of the channel brastova. */
export default agreement('brastova');
