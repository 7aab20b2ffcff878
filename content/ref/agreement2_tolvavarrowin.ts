import { agreement } from './_agreements';

/** The user agreement for players of the channel tolvavarrowin. */
export default agreement('tolva与varrowin');
