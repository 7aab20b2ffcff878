import { LayerChangeHero } from '#app/game/ctrl/lineUp/LayerChangeHero';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** Who shall fight on a place of the line-up for the ladder. */
export class LayerDuplicateArenaChangeHero extends LayerChangeHero {
    static override readonly __cname = 'LayerDuplicateArenaChangeHero';
}

export const DuplicateArenaChangeHero = GameLayerProxy.of('DuplicateArenaChangeHero', LayerDuplicateArenaChangeHero);
