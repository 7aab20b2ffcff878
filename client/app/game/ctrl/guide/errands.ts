import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { CmdRemindType, CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { canMend, type Condition, type Lack, lackFor } from './lacks';
import { battlefield } from './ScriptBase';

/** What the player was sent to do: a task of his chapter, or one that leads to the next rank. */
export type Errand = Pick<RefRows['pieceTask'], 'id' | 'completeCondition'> &
    Partial<Pick<RefRows['pieceTask'], 'gotoParam'> & Pick<RefRows['militaryTask'], 'gotoKey'>>;

const earning = () => DI.ModelMgr.ModelBuilding.subBuildingProduce.getAllLotCmdBuilding();
const atLevel = (all: readonly { level: number }[], least: number): number =>
    all.filter(({ level }) => level >= least).length;

/** What ranks ask for and the device can tell. Of the chapters' tasks it knows how far they are. */
const READ: { readonly [Kind in enumCondition]?: (subType: number) => number } = {
    [enumCondition.heroesAtLevel]: (least) => atLevel(DI.CacheMgr.getTlCmdHero(), least),
    [enumCondition.buildingsAtLevel]: (least) => atLevel(earning(), least),
    [enumCondition.heroes]: () => DI.CacheMgr.getTlCmdHero().length,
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
        // The quickest first.
        ...triggers.toReversed().map(({ id }) => ['trigger', id] as const),
    ];
}

export function canOpen(lot: number): boolean {
    const { ModelBuilding, ModelRole } = DI.ModelMgr;
    const { consume } = DI.Ref.RefMgrbuildingLot.getRef('id', lot)!;
    return ModelBuilding.checkLotIsUnlock(lot) || ModelRole.isItemOKByTlRef(consume);
}

/** Of several errands one that can be done at once, or else one for which he can get what he lacks. */
export function nextOf<One extends Errand>(errands: readonly One[]): One | undefined {
    const open = errands.filter((one) => !DI.CtrlMgr.CtrlGuide.isInVain(one));
    const lackOf = ({ completeCondition }: One) => lackFor(completeCondition);
    // A privilege is bought on the way; for another rank he has more to do.
    const isReady = (lack?: Lack): boolean =>
        !lack || (!!lack.limit && !!DI.CtrlMgr.CtrlMilitaryRank.privilegeFor(lack.limit.field));
    return open.find((one) => isReady(lackOf(one))) ?? open.find((one) => canMend(lackOf(one)!));
}

const tasksOfChapter = () =>
    DI.ModelMgr.ModelChapterTask.getChapterTaskInfo().map((id) => DI.Ref.RefMgrpieceTask.getRef('id', id)!);

/** The first task of the chapter that can't go on, with what the player reads of it. */
export function taskThatWaits(): { id: number; words: string } | undefined {
    for (const task of tasksOfChapter()) {
        const lack = isDone(task) ? undefined : lackFor(task.completeCondition);
        if (lack) return { id: task.id, words: lack.words };
    }
    return undefined;
}

/** The next task of the chapter for which the player can do something: he takes a reward, or goes to work. */
export function taskToDo(): Errand | undefined {
    const tasks = tasksOfChapter();
    const [first] = tasks;
    const status = first && DI.ModelMgr.ModelChapterTask.getCmdTask(first.id)?.cmdTaskStatusEnum;
    if (status === CmdTaskStatusEnum.TaskStatus_complete) return first;
    return nextOf(tasks.filter((task) => !isDone(task)));
}

/** A task that asks for something of the kind, as the chapters have it. */
export function taskFor(asked: Condition): Errand {
    const rows = DI.Ref.RefMgrpieceTask.getRefAll().filter(({ completeCondition: [one] }) => one!.type === asked.type);
    const row = rows.find(({ completeCondition: [one] }) => one!.subType === asked.subType) ?? rows[0]!;
    return { ...row, id: 0, completeCondition: [asked] };
}
