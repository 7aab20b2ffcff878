import { DI } from '#app/controller/DI';
import { RequestGuideSave } from '#app/generated/requestMsg/RequestGuideMsg';
import { TimeUtil } from '#app/utils/TimeUtil';
import { ModelBehavior } from '#app/game/ModelBehavior';
import { FINISHED } from './guideRules';

/** Sections up to this id are never saved. */
const LAST_UNSAVED = 200;
/** The section that plays again and again for everybody who is led. */
const REMINDER = 100_000;

/** Knows how far the player has come in the tutorial, and keeps it on the server. */
export class ModelGuide extends ModelBehavior {
    static override readonly __cname = 'ModelGuide';
    /** The step that was last saved for each section: a finish counts at once, before the server has confirmed it. */
    private readonly tempMap = new Map<number, number>();
    private readonly loopTimes = new Map<string, number>();

    override exit(): void {
        // The next role begins with what the server knows of it.
        this.tempMap.clear();
        this.loopTimes.clear();
    }

    /** Whoever hasn't registered himself has seen all there is and will be. */
    get isLed(): boolean {
        return !this.isSaved(REMINDER);
    }

    getIsFinish(sectionId: number): boolean {
        if (DI.ModelMgr.ModelPublicData.isCanSkipGuide()) return true;
        this.assert(sectionId, 'getIsFinish sectionRefId不能为空');
        const { RefMgrguideSection } = DI.Ref;
        // Nobody waits for a tutorial that there isn't.
        if (!RefMgrguideSection.getRefAll().length) return true;
        return this.isSaved(RefMgrguideSection.getRef('id', sectionId)?.noSaveGuild ? REMINDER : sectionId);
    }
    private isSaved(sectionId: number): boolean {
        const saved = DI.CacheMgr.getCmdGuide(sectionId)?.stepResId;
        return saved === FINISHED || this.tempMap.get(sectionId) === FINISHED;
    }

    setIsFinish(sectionId: number, step = FINISHED): void {
        this.tempMap.set(sectionId, step);
    }

    /** Nobody waits for the server: if it doesn't hear of it, the player sees the section again. */
    saveGuide(sectionId: number, stepId: number): void {
        // Whoever plays a section again doesn't lose it.
        if (stepId !== FINISHED && this.getIsFinish(sectionId)) return;
        if (sectionId > LAST_UNSAVED) {
            const tlCmdGuide = [{ sectionResId: sectionId, stepResId: stepId }];
            void this.ask(RequestGuideSave, { tlCmdGuide }, 'quietly');
        }
        this.setIsFinish(sectionId, stepId);
        this.log(`保存引导:${sectionId} stepRefId:${stepId}`);
    }

    /** Begins to count the time for a reminder anew; without a key for all of them, since the player is busy. */
    saveLoopGuideTimeByKey(loopKey: string): void {
        if (loopKey) this.loopTimes.set(loopKey, TimeUtil.LocalNow());
        else for (const key of this.loopTimes.keys()) this.loopTimes.set(key, TimeUtil.LocalNow());
    }

    /** Milliseconds that have counted for a reminder. */
    getLoopGuideTimeByKey(loopKey: string): number {
        return TimeUtil.LocalNow() - (this.loopTimes.get(loopKey) ?? 0);
    }

    getTextByKey(key: string): string {
        return DI.Ref.find('guideConfig')?.getRef('key', key)?.text ?? '';
    }
}
