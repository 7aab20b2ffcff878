import { BIG, Slot } from './_slot';

// What awakens a hero.
export default <Slot w={BIG} />;
