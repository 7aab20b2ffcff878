import { SMALL, Slot } from './_slot';

// A kind of soldiers.
export default <Slot w={SMALL} fills />;
