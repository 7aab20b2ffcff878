/*
 * Registers the windows of the ladder and opens them for other code. The ladder leads to the
 * line-up, from there to the change of a hero or to the fight, and the fight's report leads to the
 * result.
 */
import type { BattleReport } from '#battle/battleParams';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import type { ChallengeParams } from './challengeParams';
import { DuplicateArenaBattleRecord } from './LayerDuplicateArenaBattleRecord';
import { DuplicateArenaChangeHero } from './LayerDuplicateArenaChangeHero';
import { DuplicateArenaMain } from './LayerDuplicateArenaMain';
import { DuplicateArenaRecord } from './LayerDuplicateArenaRecord';
import { DuplicateArenaSelectHero } from './LayerDuplicateArenaSelectHero';

/** The compete ranking: a ladder of a thousand places. */
export class CtrlDuplicateArena extends CtrlBehavior {
    static override readonly __cname = 'CtrlDuplicateArena';
    /**
     * The proxies are public because the layers reach them through this controller: the line-up
     * loads the hero change and refreshes the ladder, and the ladder loads the records.
     */
    readonly duplicateArenaMain = this.createUI(DuplicateArenaMain);
    readonly duplicateArenaSelectHero = this.createUI(DuplicateArenaSelectHero);
    readonly duplicateArenaChangeHero = this.createUI(DuplicateArenaChangeHero);
    readonly duplicateArenaBattleRecord = this.createUI(DuplicateArenaBattleRecord);
    readonly duplicateArenaRecord = this.createUI(DuplicateArenaRecord);

    openLayerArenaMain(): void {
        this.duplicateArenaMain.load();
    }

    openLayerSelectHero(params: ChallengeParams): void {
        this.duplicateArenaSelectHero.load(params);
    }

    openLayerDuplicateArenaBattleRecord(report: BattleReport): void {
        // The report's data must be a ChallengeResult, since the result layer reads it as one.
        this.duplicateArenaBattleRecord.load(report);
    }
}
