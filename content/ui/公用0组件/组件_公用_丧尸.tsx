import { BIG, Slot } from './_slot';

// One of the dead.
export default <Slot w={BIG} fills />;
