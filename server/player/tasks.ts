import { clearedStages } from '#app/game/model/duplicate/relicRules';
import { cityIncome } from '#app/game/model/mainCity/buildingRules';
import { tasksAfter } from '#app/game/model/militaryRank/rankRules';
import { CmdRemindType, CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdHero, CmdTask } from '#protobuf/messages';
import { cityOf } from './city';
import { count, countOf } from './counts';
import { remind } from '../reminders';
import type { Role } from '../state';
import { type ListName, listNames, lists, type ListState, renewLists, rowsOf } from './taskLists';
import type { Turn } from '../Turn';

const { TaskStatus_uncomplete, TaskStatus_complete, TaskStatus_reward } = CmdTaskStatusEnum;

type TaskRow = Pick<RefRows['pieceTask'], 'id' | 'completeCondition'>;

/** What tasks ask for and the player's state says. Everything else is counted as it happens. */
const READ: { [Kind in enumCondition]?: (role: Role, subType: number, turn: Turn) => number } = {
    [enumCondition.gunLevel]: ({ gun }) => gun.level,
    [enumCondition.lineSection]: ({ line }) => line.sectionId,
    [enumCondition.relicStage]: ({ relic }) => clearedStages(relic.stars),

    [enumCondition.heroes]: ({ CmdHero }) => Object.keys(CmdHero).length,
    [enumCondition.heroesAtLevel]: ({ CmdHero }, least) => countIf(CmdHero, ({ level }) => level >= least),
    [enumCondition.heroesAtGrade]: ({ CmdHero }, least) => countIf(CmdHero, ({ grade }) => grade >= least),
    [enumCondition.soldiersAtGrade]: ({ CmdHero }, least) => soldiersAt(Object.values(CmdHero), least),

    [enumCondition.built]: ({ CmdBuilding }, type, { ref }) =>
        countIf(CmdBuilding, ({ resId, lot }) => lot > 0 && ref.RefMgrbuilding.getRef('resId', resId)!.type === type),
    [enumCondition.lotOpen]: ({ lots }, lot) => Number(lots.includes(lot)),
    [enumCondition.goldRate]: (_role, _subType, turn) => Math.floor(cityIncome(cityOf(turn), turn.ref)),
    [enumCondition.buildingsAtStar]: ({ CmdBuilding }, least) => countIf(CmdBuilding, ({ star }) => star >= least),
    [enumCondition.buildingsAtLevel]: ({ CmdBuilding }, least, { ref }) =>
        countIf(
            CmdBuilding,
            ({ resId, level }) => level >= least && ref.RefMgrbuilding.getRef('resId', resId)!.time > 0,
        ),
    [enumCondition.researched]: ({ CmdTech }, tech) =>
        Object.values(CmdTech).reduce((sum, { resId, level }) => sum + (!tech || resId === tech ? level : 0), 0),

    [enumCondition.militaryRank]: ({ CmdRole }) => CmdRole.militaryRank,
    // Everyone has the first.
    [enumCondition.privileges]: ({ privileges }) => privileges.length - 1,
};

const countIf = <T>(records: Record<string, T>, isMeant: (record: T) => boolean): number =>
    Object.values(records).filter(isMeant).length;

/** Kinds of soldiers that some hero leads at this grade. */
const soldiersAt = (heroes: CmdHero[], least: number): number =>
    new Set(
        heroes.flatMap(({ cmdHeroSoldierInfo }) =>
            cmdHeroSoldierInfo.filter(({ grade }) => grade >= least).map(({ resId }) => resId),
        ),
    ).size;

/** `since`: counts that don't matter any more. */
function taskOf(turn: Turn, role: Role, { id, completeCondition }: TaskRow, since?: ListState['since']): CmdTask {
    const { type, subType, number: target = 1 } = completeCondition[0]!;
    const kind = type as enumCondition;
    const counted = countOf(role, kind, subType);
    const reached = since
        ? counted - countOf({ counts: since }, kind, subType)
        : (READ[kind]?.(role, subType, turn) ?? counted);
    const number = role.doneTasks.includes(id) ? target : Math.min(reached, target);
    const cmdTaskStatusEnum = number === target ? TaskStatus_complete : TaskStatus_uncomplete;
    return { id, tlCmdTaskCondition: [{ type, number }], cmdTaskStatusEnum };
}

/** The tasks that lead from a military rank to the next one. Their rewards are paid with the promotion. */
export function militaryTasks(turn: Turn, rank: number): CmdTask[] {
    const role = turn.roleNow;
    const tasks = tasksAfter(rank, turn.ref).map((row) => taskOf(turn, role, row));
    if (rank >= role.CmdRole.militaryRank) return tasks;
    return tasks.map((task) => ({ ...task, cmdTaskStatusEnum: TaskStatus_reward }));
}

/** A list as it stands. What is done stays done. */
export function tasksIn(turn: Turn, name: ListName, role = turn.roleNow): CmdTask[] {
    const { states, since } = role.lists[name];
    return rowsOf(turn, name, role).map((row) => {
        const task = taskOf(turn, role, row, lists[name].countsAll ? undefined : since);
        const cmdTaskStatusEnum = states[row.id];
        if (!cmdTaskStatusEnum) return task;
        const { type, number = 1 } = row.completeCondition[0]!;
        return { ...task, cmdTaskStatusEnum, tlCmdTaskCondition: [{ type, number }] };
    });
}

/** Lists that only count go on when one of these does. */
const CAUSES = ['counts', 'doneTasks', 'pieceId', 'lists'] as const;

/** Notes what has been done since the last turn. How far the others are the client hears when it asks. */
function updateLists(turn: Turn, role: Role): CmdTask[] {
    const before = turn.before.roles[turn.roleId];
    const isSame = !!before && CAUSES.every((key) => role[key] === before[key]);
    return listNames.flatMap((name) => {
        if (isSame && !lists[name].countsAll) return [];
        const { states, since } = role.lists[name];
        const counted = lists[name].countsAll ? undefined : since;
        const done = rowsOf(turn, name, role).flatMap((row) => {
            if (states[row.id]) return [];
            const task = taskOf(turn, role, row, counted);
            return task.cmdTaskStatusEnum ? task : [];
        });
        for (const { id, cmdTaskStatusEnum } of done) turn.role.lists[name].states[id] = cmdTaskStatusEnum;
        return done;
    });
}

/** Whoever is in the game has logged in on that day, also when it has only begun. Says whether that is new. */
function noteVisit(turn: Turn, { lastDay }: Role): boolean {
    const { roleId, day, session, present } = turn;
    if (lastDay === day || !(session?.roleId === roleId || present.has(roleId))) return false;
    turn.role.lastDay = day;
    count(turn, enumCondition.logins);
    return true;
}

/** Runs after every turn, so that no handler has to think of tasks. What is done stays done. */
export function updateTasks(turn: Turn): void {
    let role = turn.roleNow;
    if (role === turn.before.roles[turn.roleId]) return;
    const isNewRun = renewLists(turn, role);
    if (noteVisit(turn, role) || isNewRun) role = turn.roleNow;
    const rows = turn.ref.RefMgrpieceTask.getTlRef('chapterId', role.pieceId) ?? [];
    const changed = rows.flatMap((row) => {
        const old = role.tasks[row.id];
        if (old?.cmdTaskStatusEnum) return [];
        const task = taskOf(turn, role, row);
        // A new version may ask for less: then it is done without another step.
        const isSame = old?.tlCmdTaskCondition[0]!.number === task.tlCmdTaskCondition[0]!.number;
        return isSame && !task.cmdTaskStatusEnum ? [] : task;
    });
    for (const task of changed) turn.role.tasks[task.id] = task;
    changed.push(...updateLists(turn, role));
    if (changed.length) turn.push('CmdTaskBroMsg', { tlCmdTask: changed });

    const toRise = militaryTasks(turn, role.CmdRole.militaryRank);
    const canRise = toRise.length > 0 && toRise.every(({ cmdTaskStatusEnum }) => cmdTaskStatusEnum);
    remind(turn, CmdRemindType.military, Number(canRise));
}
