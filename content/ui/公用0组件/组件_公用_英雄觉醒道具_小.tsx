import { SMALL, Slot } from './_slot';

// What awakens a hero.
export default <Slot w={SMALL} />;
