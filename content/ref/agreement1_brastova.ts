import { privacy } from './_agreements';

/** The privacy policy for players of the channel brastova. */
export default privacy('brastova');
