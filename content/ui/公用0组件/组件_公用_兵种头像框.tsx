import { BIG, Slot } from './_slot';

// A kind of soldiers.
export default <Slot w={BIG} fills />;
