import { Members } from './_members';

export default <Members />;
