import { privacy } from './_agreements';

/** The privacy policy for players of the channel tolvavarrowin. */
export default privacy('tolva与varrowin');
