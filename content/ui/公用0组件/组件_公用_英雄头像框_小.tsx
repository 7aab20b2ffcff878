import { SMALL, HeroSlot } from './_slot';

export default <HeroSlot w={SMALL} />;
