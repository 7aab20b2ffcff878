import { Level } from './_level';

// The older pass shows more of them at once.
export default <Level h={96} />;
