import { SMALL, Slot } from './_slot';

// A skill, or a fragment of one.
export default <Slot w={SMALL} fills />;
