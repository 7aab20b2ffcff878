import type { BattleReport } from '#battle/battleParams';
import type { CmdDuplicateChapter, CmdDuplicateInfoRspMsg } from '#protobuf/messages';
import { RequestDuplicateInfo } from '#app/generated/requestMsg/RequestDuplicateMsg';
import { RewardStatus } from '#app/game/model/duplicate/relicRules';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { HeroRelicChangeHero } from './LayerHeroRelicChangeHero';
import { HeroRelicMain } from './LayerHeroRelicMain';
import { HeroRelicReport } from './LayerHeroRelicReport';
import { HeroRelicSelectHero } from './LayerHeroRelicSelectHero';
import { HeroRelicStage } from './LayerHeroRelicStage';

/** The hero relics: stages with the traces of others, fought for with five heroes. */
export class CtrlHeroRelic extends CtrlBehavior {
    static override readonly __cname = 'CtrlHeroRelic';
    readonly heroRelicMain = this.createUI(HeroRelicMain);
    readonly heroRelicStage = this.createUI(HeroRelicStage);
    readonly heroRelicSelectHero = this.createUI(HeroRelicSelectHero);
    readonly heroRelicChangeHero = this.createUI(HeroRelicChangeHero);
    readonly heroRelicReport = this.createUI(HeroRelicReport);

    /** As the server has told it last. */
    info: CmdDuplicateInfoRspMsg | undefined;

    override exit(): void {
        this.info = undefined;
    }

    openLayerHeroRelicMain(): void {
        this.heroRelicMain.load();
    }

    openLayerHeroRelicReport(report: BattleReport): void {
        this.heroRelicReport.load(report);
    }

    /** Asks anew how far the player is, and what waits for him. Without an answer, what was told before holds. */
    async fetch(how?: 'quietly'): Promise<boolean> {
        const info = await this.ask(RequestDuplicateInfo, {}, how);
        if (!info) return !!this.info;
        this.info = info;
        this.heroRelicMain.ui?.updateView();
        this.heroRelicStage.ui?.updateView();
        return true;
    }

    /** A stage that the player may enter; nothing while it is locked. */
    stageOf(resId: number): CmdDuplicateChapter | undefined {
        return this.info?.tlCmdDuplicateChapter.find((stage) => stage.resId === resId);
    }

    boxOf(resId: number): RewardStatus {
        return this.info?.tlCmdRewardState.find((box) => box.resId === resId)?.status ?? RewardStatus.no;
    }
}
