import { BIG, HeroSlot } from './_slot';

export default <HeroSlot w={BIG} />;
