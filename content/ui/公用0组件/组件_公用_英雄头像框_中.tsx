import { MIDDLE, HeroSlot } from './_slot';

export default <HeroSlot w={MIDDLE} />;
