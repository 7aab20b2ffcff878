/*
 * Opens the main ranking window with a row of tabs, each backed by its own proxy. The optional
 * name travels from CtrlRank through load to init and picks the tab.
 */
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { ProxyTabRankAchievement } from './TabRankAchievement';
import { ProxyTabRankHero } from './TabRankHero';
import { ProxyTabRankPlanC } from './TabRankPlanC';
import { ProxyTabRankPlayer } from './TabRankPlayer';
import { ProxyTabRankPve } from './TabRankPve';

/**
 * The order here is the order on screen. A tab is asked for by its proxy's name, such as
 * 'ProxyTabRankAchievement', and not by its title.
 */
const TABS = [
    { title: '主角', Tab: ProxyTabRankPlayer },
    { title: '英雄', Tab: ProxyTabRankHero },
    { title: '防线', Tab: ProxyTabRankPve },
    { title: '战功', Tab: ProxyTabRankAchievement },
    { title: '战令', Tab: ProxyTabRankPlanC },
];

/** The server's rankings. Loaded with the name of a tab, it opens there. */
export class LayerRankMain extends GameLayer.of('ui://排行榜/组件_排行榜_主界面')<string | undefined> {
    static override readonly __cname = 'LayerRankMain';

    override init(tabName?: string): void {
        this.setTabRows(this.com.tm('分页列表'), TABS, tabName);
    }
}

export const ProxyRankMain = GameLayerProxy.of('ProxyRankMain', LayerRankMain);
