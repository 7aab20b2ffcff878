import { SMALL, Slot } from './_slot';

// A building, or a fragment of one.
export default <Slot w={SMALL} fills />;
