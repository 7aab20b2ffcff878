/*
 * Opens a window around a single ranking, without the row of tabs that the larger windows have.
 */
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ProxyTabRankCorpseInvasion } from './TabRankCorpseInvasion';

/** The ranking of the corpse invasion. */
export class LayerRankCorpseInvasion extends GameLayer.of('ui://排行榜/组件_排行榜_单榜') {
    static override readonly __cname = 'LayerRankCorpseInvasion';

    override init(): void {
        // The tab has to be added before the switch, which would otherwise find none to show.
        this.proxy.addTab(ProxyTabRankCorpseInvasion);
        this.proxy.switchDefaultTab();
    }
}

export const RankCorpseInvasion = GameLayerProxy.of('RankCorpseInvasion', LayerRankCorpseInvasion);
