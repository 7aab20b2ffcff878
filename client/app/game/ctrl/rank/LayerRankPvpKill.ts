import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ProxyTabRankBuild } from './TabRankBuild';
import { ProxyTabRankKillNum } from './TabRankKillNum';

/** What players have done in the world: whom they have beaten, and what they have built. */
export class LayerRankPvpKill extends GameLayer.of('ui://排行榜/组件_排行榜_主界面')<string | undefined> {
    static override readonly __cname = 'LayerRankPvpKill';

    override init(tabName?: string): void {
        this.setTabRows(
            this.com.tm('分页列表'),
            [
                { title: '杀敌', Tab: ProxyTabRankKillNum },
                { title: '建设', Tab: ProxyTabRankBuild },
            ],
            tabName,
        );
    }
}

export const RankPvpKill = GameLayerProxy.of('RankPvpKill', LayerRankPvpKill);
