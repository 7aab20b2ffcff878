import { ScriptObject } from '#framework/base/ScriptObject';
import { FW } from '#framework/FW';
import { UIMgr } from '#framework/layer/UIMgr';
import { Coroutine, type Steps } from '#framework/task/Coroutine';
import { YieldUntil } from '#framework/task/YieldUntil';
import { DI } from '#app/controller/DI';
import { DIEventType } from '#app/controller/event/DIEventType';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { TimeUtil } from '#app/utils/TimeUtil';
import { FINISHED } from '#app/game/model/guide/guideRules';
import { Condition } from './Condition';
import type { GuideCom } from './GuideCom';
import { Script } from './Script';
import { type GuideStep, GuideStuck } from './ScriptBase';

type Section = RefRows['guideSection'];

/** How often a step is tried before the section goes on without it, and the pause between. */
const ATTEMPTS = 3;
const PAUSE = 1000;
/** Milliseconds for which a screen on top takes no touch while nothing is pointed at. */
const GRACE = 1000;
/** The same for all else: longer than any scene that nobody may disturb. */
const LONGEST_SCENE = 8000;

/** Roles from before that day never see the arena presented. */
const ARENA = { section: 9004, from: 1_660_784_400_000 };

/** One section of the tutorial: begins when its conditions hold, and plays from the step that was saved last. */
export class GuideSectionMgr extends ScriptObject {
    static override readonly __cname = 'GuideSectionMgr';

    /** The section plays no further step. */
    isQuickGuide = false;
    /** The settings of its last "click". */
    clickParam: object | undefined;
    gcom_guide: GuideCom | undefined;
    private cor: Coroutine | undefined;
    /** It rests until then. */
    private nextTime = 0;
    /** Since when the player sees nothing that he is to tap. */
    private idleSince = 0;

    constructor(
        private readonly refGuideSection: Section,
        readonly tlRefGuideStep: readonly GuideStep[],
    ) {
        super();
    }

    getRefId(): number {
        return this.refGuideSection.id;
    }
    getRefGuideSection(): Section {
        return this.refGuideSection;
    }
    getIsRunning(): boolean {
        return !!this.cor;
    }

    // ---- when it plays

    /** On each frame. */
    update(): void {
        if (this.cor) this.play(this.cor);
        else if (this.refGuideSection.triggerType === 0 && this.checkIsTrigger()) this.startPlayGuide();
    }

    checkIsTrigger(): boolean {
        return !DI.CtrlMgr.CtrlGuide.getRunningGuideSectionMgr() && this.isDue();
    }

    /** Whether it begins as soon as nothing else plays. */
    isDue(): boolean {
        const { id, condition, finishCondition, finishOrCondition } = this.refGuideSection;
        const { ModelGuide, ModelLogin } = DI.ModelMgr;
        if (!this.tlRefGuideStep.length) return false;
        if (ModelGuide.getIsFinish(id) || TimeUtil.LocalNow() < this.nextTime) return false;
        const tests = Condition.instance;
        const over = tests.getIsFinishTrigger(finishCondition) ?? tests.getIsFinishOrTrigger(finishOrCondition);
        if (over) {
            if ((over.params as { beFinish?: number }).beFinish) ModelGuide.saveGuide(id, FINISHED);
            return false;
        }
        if (!tests.getIsTrigger(condition)) return false;
        return id !== ARENA.section || ModelLogin.createRoleTime >= ARENA.from;
    }

    startPlayGuide(): void {
        this.isQuickGuide = false;
        this.idleSince = TimeUtil.LocalNow();
        this.cor = Coroutine.getOrCreate(this.play_cor(), this).start();
        DI.DIEvent.dispatchEvent(DIEventType.guideSection);
    }

    /** Begins at once, whatever its conditions say. */
    triggerGuideSection(): void {
        this.stop();
        this.startPlayGuide();
    }

    stop(): void {
        const { cor } = this;
        this.cor = undefined;
        if (!cor) return;
        cor.recover();
        DI.DIEvent.dispatchEvent(DIEventType.guideSection);
    }

    private play(cor: Coroutine): void {
        cor.update();
        if (this.cor !== cor) return;
        if (this.isQuickGuide || !cor.running) {
            this.nextTime = TimeUtil.LocalNow() + (this.isQuickGuide ? PAUSE : 0);
            this.stop();
        } else this.keepOpen();
    }

    // ---- its steps

    /** The first row after the saved one. When there is none, the last one plays again. */
    private getStart(): number {
        const { id } = this.refGuideSection;
        if (DI.ModelMgr.ModelGuide.getIsFinish(id)) return 0;
        const saved = DI.CacheMgr.getCmdGuide(id)?.stepResId ?? 0;
        const next = this.tlRefGuideStep.findIndex((step) => step.id > saved);
        return next < 0 ? this.tlRefGuideStep.length - 1 : next;
    }

    private *play_cor(): Steps {
        const { id, force, name } = this.refGuideSection;
        this.log('开始引导:', name);
        try {
            if (force !== 2) this.showGuideCom(true);
            for (const step of this.tlRefGuideStep.slice(this.getStart())) {
                if (yield* this.playGuideStep_cor(step)) continue;
                // Nobody gets stuck at the end of a section.
                if (step === this.tlRefGuideStep.at(-1)) DI.ModelMgr.ModelGuide.saveGuide(id, FINISHED);
            }
            DI.CtrlMgr.CtrlGuide.noteEnd(this.getRefId());
        } finally {
            this.removeGuideCom();
        }
    }

    /** False when it can't be played. */
    private *playGuideStep_cor(step: GuideStep): Generator<Coroutine | YieldUntil, boolean, void> {
        for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
            try {
                yield* Script.instance.run_cor(step, this);
                return true;
            } catch (error) {
                if (error instanceof GuideStuck) this.warn(`引导受阻[${this.getRefId()}]: ${step.id}`, error.message);
                else this.error(`引导出错[${this.getRefId()}]: ${step.id}`, error);
            }
            DI.CtrlMgr.CtrlGuide.noteEnd(this.getRefId());
            // The player can ask for it again.
            if (this.refGuideSection.triggerType) this.isQuickGuide = true;
            this.removeGuideCom();
            const end = TimeUtil.LocalNow() + PAUSE;
            yield YieldUntil.getOrCreate(this, () => TimeUtil.LocalNow() >= end);
        }
        return false;
    }

    // ---- what points

    showGuideCom(isForce: boolean): GuideCom {
        const com = (this.gcom_guide ??= FW.FairyMgr.createCom('ui://新手引导/组件_新手引导') as unknown as GuideCom);
        com.name = 'guide';
        com.isForce = isForce;
        com.onMiss = ({ showTips, tips = '' }) => {
            this.playFingerOutside();
            if (showTips) DI.showTip(DI.ModelMgr.ModelGuide.getTextByKey(tips));
        };
        return com.toParent(DI.guideRoot).fit();
    }

    private removeGuideCom(): void {
        FW.FairyMgr.deleteObject(this.gcom_guide);
        this.gcom_guide = undefined;
    }

    /** A tap beside the target: the finger shows where it stands. */
    playFingerOutside(): void {
        this.gcom_guide?.playOutside();
    }

    /** Nothing stays without a touch while the player sees nothing that he is to tap. */
    private keepOpen(): void {
        const com = this.gcom_guide;
        if (!com) return;
        com.fit();
        // While somebody speaks, he reads.
        if (com.isInSight || com.isAway) this.idleSince = TimeUtil.LocalNow();
        const hasScreen = !!UIMgr.instance.getRunningByNotRedsident();
        com.isOpen = TimeUtil.LocalNow() - this.idleSince > (hasScreen ? GRACE : LONGEST_SCENE);
    }
}
