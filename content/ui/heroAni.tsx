import { heroFigures } from '#content/art/figure/heroes';
import { animation } from './soldierAni';

/** The packages "heroAni_<look>_正面" and "heroAni_<look>_背面": heroes, leaders of the dead and beasts in motion. */
export default Object.entries(heroFigures).flatMap(([look, fighter]) => [
    animation(`heroAni_${look}`, fighter, '正面'),
    animation(`heroAni_${look}`, fighter, '背面'),
]);
