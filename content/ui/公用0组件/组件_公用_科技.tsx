import { BIG, Slot } from './_slot';

// Something to research.
export default <Slot w={BIG} />;
