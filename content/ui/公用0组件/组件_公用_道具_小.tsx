import { SMALL, Slot } from './_slot';

// Items, role properties, titles.
export default <Slot w={SMALL} />;
