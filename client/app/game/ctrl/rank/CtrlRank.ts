/*
 * Creates the proxies of three ranking windows once and opens them on request. Callers go through
 * these methods, as the proxies are private.
 */
import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { RankCorpseInvasion } from './LayerRankCorpseInvasion';
import { ProxyRankMain } from './LayerRankMain';
import { RankPvpKill } from './LayerRankPvpKill';

/** All rankings. */
export class CtrlRank extends CtrlBehavior {
    static override readonly __cname = 'CtrlRank';
    private readonly rankMain = this.createUI(ProxyRankMain);
    private readonly rankPvpKill = this.createUI(RankPvpKill);
    private readonly rankCorpseInvasion = this.createUI(RankCorpseInvasion);

    /** On the tab of that name, or on the first. */
    openLayerRankMain(tabName?: string): void {
        // Here the main ranking alone depends on the function limit 'rank'; the other two load
        // without this check.
        if (DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('rank', true)) this.rankMain.load(tabName);
    }
    openLayerRankPvpKill(tabName?: string): void {
        this.rankPvpKill.load(tabName);
    }
    openLayerCorpseInvasion(): void {
        this.rankCorpseInvasion.load();
    }
}
