import { BIG, Slot } from './_slot';

// A building, or a fragment of one.
export default <Slot w={BIG} fills />;
