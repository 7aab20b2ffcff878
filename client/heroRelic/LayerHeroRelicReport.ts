/*
 * Turns the outcome of a relic fight into the form that the shared result layer draws. Closing it
 * sends an event with the stage's number, on which LayerHeroRelicMain opens that stage again.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdDuplicateReport } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import { type BoutsResult, LayerBoutsResult } from '#app/game/ctrl/lineUp/LayerBoutsResult';
import type { LineUpHero } from '#app/game/ctrl/lineUp/showLineUp';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';
import { relicEnemies } from './relicEnemies';

/** What the replay hands over. */
interface Result {
    /**
     * The cast in `data` checks nothing, so these names must match what LayerHeroRelicSelectHero
     * passes to `showBattle`.
     */
    duplicateReport: CmdDuplicateReport;
    star: number;
    chapter: number;
    /** By place. */
    heroes: readonly (LineUpHero | undefined)[];
}

/** How a fight in the relics went: stars won, and soldiers left. It leads back to the stage. */
export class LayerHeroRelicReport extends LayerBoutsResult {
    static override readonly __cname = 'LayerHeroRelicReport';

    private get data(): Result {
        return this.proxy.initParams.data as unknown as Result;
    }

    protected override readResult(): BoutsResult {
        // In `left` and `heroes` the player's side comes first and the enemy's second; both pairs
        // must keep that order.
        const { duplicateReport, star, chapter, heroes } = this.data;
        return {
            bouts: duplicateReport.tlCmdWinState,
            left: [duplicateReport.percent, duplicateReport.enemyPercent],
            heroes: [heroes, relicEnemies(chapter)],
            rival: DI.Ref.RefMgrduplicateSection.getRef('resId', chapter)!.levelName,
            outcome: StringUtil.format(FW.G_W('第{0}关 获得{1}星'), chapter, star),
        };
    }

    override onClickOk(): void {
        // Read before the base class handles the click, so the event does not depend on what
        // becomes of the layer.
        const { chapter } = this.data;
        super.onClickOk();
        DI.DIEvent.dispatchEvent(DIEventType.openHeroRelicStage, chapter);
    }
}

export const HeroRelicReport = GameLayerProxy.of('HeroRelicReport', LayerHeroRelicReport);
