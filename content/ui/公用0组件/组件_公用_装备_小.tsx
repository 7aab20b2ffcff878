import { SMALL, Slot } from './_slot';

// A piece of equipment.
export default <Slot w={SMALL} />;
