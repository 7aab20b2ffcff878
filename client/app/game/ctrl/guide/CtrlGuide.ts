import { DI } from '#app/controller/DI';
import { CtrlBehavior } from '#app/game/CtrlBehavior';

/** The tutorial. */
export class CtrlGuide extends CtrlBehavior {
    static override readonly __cname = 'CtrlGuide';
    /** Sections start and go on only while it is true. */
    isEnable = false;

    /** The section that plays: others hold back their pop-ups then. There are none yet. */
    getRunningGuideSectionMgr(): { stop(): void; getRefGuideSection(): { id: number } } | undefined {
        return undefined;
    }

    /** The secretary's sickbed. */
    showLayerCureSecretary(): void {
        DI.CtrlMgr.CtrlTip.showNotOpen();
    }

    /** Starts a section; false when it can't. There are none yet. */
    excuteGuideByRefId(_sectionId: number): boolean {
        return false;
    }
}
