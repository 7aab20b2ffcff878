import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition, itemType } from '#app/generated/refGen/RefEnum';
import { CmdRemindType, CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { canBuildingStarUp, canHeroStarUp } from '#app/game/redDot/canGrow';
import { battlefield } from './ScriptBase';
import { idleBarracks, openBarracks, ownsClock } from './steps/barracks';

const BARRACKS = [10, 11, 12, 13];

/** What the player was sent to do: a task of his chapter, or one that leads to the next rank. */
export type Errand = Pick<RefRows['pieceTask'], 'id' | 'completeCondition'>;
type Condition = Errand['completeCondition'][number];

const earning = () => DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllLotCmdBuilding();
const atLevel = (all: readonly { level: number }[], least: number): number =>
    all.filter(({ level }) => level >= least).length;

/** What ranks ask for and the device can tell. Of the chapters' tasks it knows how far they are. */
const READ: { readonly [Kind in enumCondition]?: (subType: number) => number } = {
    [enumCondition.heroesAtLevel]: (least) => atLevel(DI.CacheMgr.getTlCmdHero(), least),
    [enumCondition.buildingsAtLevel]: (least) => atLevel(earning(), least),
    [enumCondition.lineSection]: () => battlefield()?.battleDataPlay?.sectionId ?? 0,
};

const wantOf = ({ completeCondition }: Errand): Condition => completeCondition[0]!;
const kindOf = (errand: Errand): enumCondition => wantOf(errand).type;

export function isDone(errand: Errand): boolean {
    if (DI.Ref.RefMgrpieceTask.getRef('id', errand.id)) return DI.ModelMgr.ModelChapterTask.isFinished(errand.id);
    const { type, subType, number = 1 } = wantOf(errand);
    return (READ[type as enumCondition]?.(subType) ?? 0) >= number;
}

/** What the player is after: what he was sent for, or else the first task of his chapter that asks for something of the kind. */
export function errandFor(...kinds: readonly enumCondition[]): Errand | undefined {
    const { errand } = DI.CtrlMgr.CtrlGuide;
    if (errand && kinds.includes(kindOf(errand)) && !isDone(errand)) return errand;
    for (const kind of kinds) {
        const task = DI.ModelMgr.ModelChapterTask.findAskingFor(kind);
        if (task) return task;
    }
    return undefined;
}

/** Tells when the player has done what he is after; nothing when he is after something else. */
export function goalOf(...kinds: readonly enumCondition[]): (() => boolean) | undefined {
    const errand = errandFor(...kinds);
    return errand && (() => isDone(errand));
}

const isMarching = (): boolean => DI.ModelMgr.ModelMarch.getSelfTlCmdMarch().length > 0;
/** Some errands go on without the player. */
const UNDER_WAY: { readonly [Kind in enumCondition]?: () => boolean } = {
    // They count when the heroes arrive, or have fought.
    [enumCondition.marches]: isMarching,
    [enumCondition.cityBattles]: isMarching,
    [enumCondition.merit]: isMarching,
    [enumCondition.researched]: () => !!DI.ModelMgr.ModelTech.getLevelingCmdTech() && !ownsClock(),
    [enumCondition.trained]: () => openBarracks(BARRACKS).length > 0 && !idleBarracks(BARRACKS) && !ownsClock(),
};

/** For some he has to save: whatever else he can do comes first. */
const TOO_DEAR: { readonly [Kind in enumCondition]?: (condition: Condition) => boolean } = {
    [enumCondition.lotOpen]: ({ subType }) => !canOpen(subType),
    [enumCondition.built]: ({ subType }) => {
        const { ModelBuilding } = DI.ModelMgr;
        const free = (DI.Ref.RefMgrbuildingLot.getTlRef('type', subType) ?? []).filter(
            ({ id }) => !ModelBuilding.getBuildingIdFromLot(id),
        );
        return !free.some(({ id }) => canOpen(id));
    },
    // The others have yet to be built.
    [enumCondition.buildingsAtLevel]: ({ number = 1 }) => earning().length < number,
    [enumCondition.heroesAtLevel]: () => {
        const books = DI.Ref.RefMgritem.getTlRef('type', itemType.heroExp) ?? [];
        return !books.some(({ resId }) => DI.ModelMgr.ModelBag.getBagItemNum(resId));
    },
    [enumCondition.buildingsAtStar]: () =>
        !DI.CacheMgr.getTlCmdBuilding().some(({ resId }) => canBuildingStarUp(resId)),
    [enumCondition.heroesAtGrade]: () => !DI.CacheMgr.getTlCmdHero().some(({ resId }) => canHeroStarUp(resId)),
    [enumCondition.decomposed]: () => !DI.CacheMgr.getTlCmdFragment().length,
};

/** What only waits to be used at the defence line, and ends a section sooner: the gun's next level, a hero, an item. */
export type Arm = readonly [kind: 'gun' | 'hero' | 'trigger', id: number];

/** Those that the player has, while he is there. */
export function idleArms(): Arm[] {
    const field = battlefield();
    if (!field) return [];
    const { ModelBag, ModelFunctionLimit, ModelHero } = DI.ModelMgr;
    const { level } = field.getCmdPveWeaponInfo();
    const canRise = !!DI.CacheMgr.getCmdRemind(CmdRemindType.pve_weapon)?.number;
    const team = field.getTlCmdPveHeroInfo().map(({ heroResId }) => heroResId);
    const free = team.filter((heroResId) => !heroResId).length;
    const idle = ModelHero.getTlCmdHeroByType().filter(({ resId }) => !team.includes(resId));
    const canFire = ModelFunctionLimit.checkFunctionLimit('autoGun') && !field.hud.guide_isAutoGun();
    const triggers = DI.Ref.RefMgrpveItem.getRefAll().filter(({ id }) => canFire && ModelBag.getBagItemNum(id));
    return [
        ...(canRise ? [['gun', level + 1] as const] : []),
        ...idle.slice(0, free).map(({ resId }) => ['hero', resId] as const),
        ...triggers.map(({ id }) => ['trigger', id] as const),
    ];
}

export function canOpen(lot: number): boolean {
    const { ModelBuilding, ModelRole } = DI.ModelMgr;
    const { consume } = DI.Ref.RefMgrbuildingLot.getRef('id', lot)!;
    return ModelBuilding.checkLotIsUnlock(lot) || ModelRole.isItemOKByTlRef(consume);
}

/** The next task of the chapter for which the player can do something: he takes a reward, or goes to work. */
export function taskToDo(): Errand | undefined {
    const { ModelChapterTask } = DI.ModelMgr;
    const statusOf = ({ id }: Errand) => ModelChapterTask.getCmdTask(id)?.cmdTaskStatusEnum;
    const tasks = ModelChapterTask.getChapterTaskInfo().map((id) => DI.Ref.RefMgrpieceTask.getRef('id', id)!);
    const [first] = tasks;
    if (!first || statusOf(first) === CmdTaskStatusEnum.TaskStatus_complete) return first;
    const open = tasks.filter((task) => !isDone(task) && !UNDER_WAY[kindOf(task)]?.());
    return open.find((task) => !TOO_DEAR[kindOf(task)]?.(wantOf(task))) ?? open[0];
}
