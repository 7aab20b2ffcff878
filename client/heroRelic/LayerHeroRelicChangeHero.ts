import { LayerChangeHero } from '#app/game/ctrl/lineUp/LayerChangeHero';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Who shall fight on a place of the line-up for the relics. */
export class LayerHeroRelicChangeHero extends LayerChangeHero {
    static override readonly __cname = 'LayerHeroRelicChangeHero';
}

export const HeroRelicChangeHero = GameLayerProxy.of('HeroRelicChangeHero', LayerHeroRelicChangeHero);
