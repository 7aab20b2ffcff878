import { HeroStars } from './_stars';

export default <HeroStars size={18} />;
