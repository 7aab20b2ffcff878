/*
 * Creates the four windows of the campaign hub once, as fields, and offers methods to open two of
 * them. The other two are loaded through their fields, as LayerCorpseInvasion does with
 * selectHeros when a try is left.
 */
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { CorpseInvasion } from './LayerCorpseInvasion';
import { CorpseInvasionSelectHeros } from './LayerCorpseInvasionSelectHeros';
import { Duplicate } from './LayerDuplicate';
import { RankReward } from './LayerRankReward';

/** The hub of all campaigns and contests. */
export class CtrlCampaign extends CtrlBehavior {
    static override readonly __cname = 'CtrlCampaign';
    readonly duplicate = this.createUI(Duplicate);
    readonly corpseInvasion = this.createUI(CorpseInvasion);
    readonly selectHeros = this.createUI(CorpseInvasionSelectHeros);
    readonly rankReward = this.createUI(RankReward);

    openCorpseInvasion(): void {
        this.corpseInvasion.load();
    }

    openLayerDuplicate(): void {
        this.duplicate.load();
    }
}
