import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';
import { GuideDialog, type Talk } from './LayerGuideDialog';
import { CureSecretary } from './LayerCureSecretary';

/** The tutorial. */
export class CtrlGuide extends CtrlBehavior {
    static override readonly __cname = 'CtrlGuide';
    /** Sections start and go on only while it is true. */
    isEnable = false;
    readonly cureSecretary = this.createUI(CureSecretary);
    readonly guideDialog = this.createUI(GuideDialog);

    /** The section that plays: others hold back their pop-ups then. There are none yet. */
    getRunningGuideSectionMgr(): { stop(): void; getRefGuideSection(): { id: number } } | undefined {
        return undefined;
    }

    isFinishAll(): boolean {
        const { ModelGuide } = DI.ModelMgr;
        return DI.Ref.RefMgrguideSection.getRefAll().every(
            ({ id, noSaveGuild }) => noSaveGuild || ModelGuide.getIsFinish(id),
        );
    }

    /** Somebody speaks to the player. */
    showPanelDialog(talk: Talk): void {
        this.guideDialog.load(talk);
    }
    closePanelDialog(): void {
        this.guideDialog.unload();
    }

    /** The secretary's sickbed. */
    showLayerCureSecretary(): void {
        this.cureSecretary.load();
    }

    /** Starts a section; false when it can't. There are none yet. */
    excuteGuideByRefId(_sectionId: number): boolean {
        return false;
    }
}
