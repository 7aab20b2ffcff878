import { ScriptObject } from '#framework/base/ScriptObject';
import { UIMgr } from '#framework/layer/UIMgr';
import { UIProxyMgr } from '#framework/layer/UIProxyMgr';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { TimeUtil } from '#app/utils/TimeUtil';
import { podsEnd } from '#app/game/model/hero/podRules';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';

type One = RefRows['guideSection']['condition'][number];
type Test<Params = any> = (params: Params) => boolean;

interface ChapterTask {
    taskId?: number;
    chapter?: number;
    finish?: number;
    receive?: boolean;
}

/** Some things were new when roles that are older had long found their way. */
const SINCE = 1_660_784_400_000;
const LOOK_AGAIN = 1000;
const isNewcomer = (): boolean => DI.ModelMgr.ModelLogin.createRoleTime >= SINCE;

/**
 * What sections of the tutorial wait for. Dozens of them ask in each frame, so what many ask for is looked up once a frame,
 * and nothing is made anew.
 */
export class Condition extends ScriptObject {
    static override readonly __cname = 'Condition';
    private static made: Condition | undefined;
    static get instance(): Condition {
        return (this.made ??= new Condition());
    }

    /** The screen on top, '' for none. */
    private screen = '';
    /** Another one may come to lie there. */
    private isChanging = false;
    /** The first task of the chapter whose reward isn't taken; 0 when the chapter's own waits. */
    private task = 0;
    private chapter = 0;
    /** By test: when it was asked last, and what it has said. */
    private readonly known = new Map<() => boolean, { at: number; holds: boolean }>();

    /** At the beginning of each frame. */
    look(): void {
        const { ModelChapterTask } = DI.ModelMgr;
        this.screen = UIMgr.instance.getRunningByNotRedsident()?.className ?? '';
        this.isChanging = UIMgr.instance.isWorking() || !!DI.CtrlMgr.CtrlLoading.loadingViewCom;
        this.task = ModelChapterTask.nextTask;
        this.chapter = ModelChapterTask.curPieceId;
    }

    getIsTrigger(list: readonly One[]): boolean {
        for (const one of list) if (!this.holds(one)) return false;
        return true;
    }
    /** The one that holds. */
    getIsFinishTrigger(list: readonly One[]): One | null {
        for (const one of list) if (this.holds(one)) return one;
        return null;
    }
    getIsFinishOrTrigger(list: readonly One[]): One | null {
        return this.getIsFinishTrigger(list);
    }

    private holds({ type, params }: One): boolean {
        const test = (this as unknown as Record<string, Test | undefined>)[type];
        this.assert(test, `引导条件还没处理: ${type}`);
        return !!test?.call(this, params);
    }

    /** For what takes a longer look. */
    private seldom(test: () => boolean): boolean {
        const now = TimeUtil.LocalNow();
        const known = this.known.get(test);
        if (known && now - known.at < LOOK_AGAIN) return known.holds;
        const holds = test();
        this.known.set(test, { at: now, holds });
        return holds;
    }

    // ---- the tests, by the names that tables use

    noPanel({ except }: { except?: string }): boolean {
        return !this.isChanging && (!this.screen || this.screen === except);
    }
    checkUIProxy({ cname }: { cname: string }): boolean {
        return !!UIProxyMgr.instance.getUIProxyByName(cname)?.ui?.enterFinsh;
    }
    checkChapterTask({ taskId = 0, chapter = 0, finish, receive }: ChapterTask): boolean {
        if (taskId) return finish ? isTaken(taskId) : this.task === taskId;
        if (finish) return this.chapter > chapter;
        return receive ? this.chapter === chapter && !this.task : this.chapter === chapter + 1;
    }
    checkChapterPieceId({ pieceId }: { pieceId: number }): boolean {
        return this.chapter >= pieceId;
    }
    checkGuide({ sectionId }: { sectionId: number }): boolean {
        return DI.ModelMgr.ModelGuide.getIsFinish(sectionId);
    }
    checkIsChapterTask(): boolean {
        return !!DI.Ref.RefMgrpieceChapter.getRef('id', this.chapter);
    }
    /** The next cure is the one of that number, and its dose is there. */
    checkCureSecretary({ times }: { times: number }): boolean {
        const { cureTimes } = DI.ModelMgr.ModelChapterTask;
        const { consume } = DI.Ref.RefMgrcureAida.getRef('id', times) ?? {};
        return cureTimes === times - 1 && !!consume && DI.ModelMgr.ModelRole.isItemOKByRef(consume);
    }
    /** The player has one of them. */
    checkItem({ tlResId }: { tlResId: readonly number[] }): boolean {
        for (const id of tlResId) if (DI.ModelMgr.ModelBag.getBagItemNum(id) > 0) return true;
        return false;
    }
    checkEquip({ tlResId, isNo }: { tlResId: readonly number[]; isNo?: number }): boolean {
        for (const { resId } of DI.CacheMgr.getTlCmdEquip()) if (tlResId.includes(resId)) return !isNo;
        return !!isNo;
    }
    checkCityReward(): boolean {
        return this.seldom(hasCityReward);
    }
    checkIntegral(): boolean {
        return DI.CtrlMgr.CtrlPve.pveBox.guidePoint();
    }
    checkSoldiersGuide(): boolean {
        return this.seldom(needsSoldiers);
    }
    checkPve({ sectionId }: { sectionId: number }): boolean {
        return DI.ModelMgr.ModelPve.sectionId_PveHangReward >= sectionId;
    }
    /** The sleep pods have lost their power. */
    checkLuckFinish(): boolean {
        return podsEnd(DI.ModelMgr.ModelRole.registerTime) <= TimeUtil.now();
    }
    checkLoopTime({ loopKey, time }: { loopKey: string; time: number }): boolean {
        return DI.ModelMgr.ModelGuide.getLoopGuideTimeByKey(loopKey) >= time;
    }
    checkProperty({ condition }: { condition: { id: number; number: number } }): boolean {
        return !!DI.CacheMgr.getCmdRole() && DI.ModelMgr.ModelRole.isPropertyOKByRef(condition, false);
    }
    checkTactics(): boolean {
        return isNewcomer() && DI.CtrlMgr.CtrlMilitaryRank.strategy === 1;
    }
    checkStrength(): boolean {
        return isNewcomer() && !!DI.CtrlMgr.CtrlMilitaryRank.strength;
    }
    checkSoldierTech(): boolean {
        return isNewcomer() && !!DI.CtrlMgr.CtrlMilitaryRank.isSoldierTechActivity;
    }
}

const hasCityReward = (): boolean => DI.ModelMgr.ModelMainWorldCity.findReadyReward() > 0;

/** A team could be stronger, and soldiers for it wait in the barracks. */
export function needsSoldiers(): boolean {
    const { ModelBuilding, ModelHero } = DI.ModelMgr;
    const { subBuildingTrain } = ModelBuilding;
    if (subBuildingTrain.getFrontSoldierNum() + subBuildingTrain.getBehindSoldierNum() < 1) return false;
    for (const hero of ModelHero.getFormationHero()) if (ModelHero.checkIsNeedAddSoldier(hero)) return true;
    return false;
}

/** The reward of a task has been taken, or its chapter is over. */
function isTaken(taskId: number): boolean {
    const { ModelChapterTask } = DI.ModelMgr;
    const chapter = DI.Ref.RefMgrpieceTask.getRef('id', taskId)?.chapterId ?? 0;
    const status = ModelChapterTask.getCmdTask(taskId)?.cmdTaskStatusEnum;
    return chapter < ModelChapterTask.curPieceId || status === CmdTaskStatusEnum.TaskStatus_reward;
}
