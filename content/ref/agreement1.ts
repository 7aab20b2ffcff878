import { privacy } from './_agreements';

/** The privacy policy. */
export default privacy();
