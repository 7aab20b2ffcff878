import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { isSevenDaysOn } from '#app/game/model/bounty/sevenDayRules';
import { editionRows } from '../editions';
import { refuse } from '../Refusal';
import type { Role } from '../state';
import type { Turn } from '../Turn';

type Row = Pick<RefRows['taskDaily_1'], 'id' | 'completeCondition' | 'rewards'> & { day?: number };

export type ListName = 'daily' | 'week' | 'season' | 'sevenDays';

interface TaskList {
    rows: (turn: Turn) => readonly Row[];
    /** Its tasks begin anew whenever this changes; 0: there are none. */
    run: (turn: Turn) => number;
    /** What was done before the run counts, too. */
    countsAll?: boolean;
}

/** What a player has done of a list, in the run that it is from. */
export interface ListState {
    run: number;
    /** What had been counted when the run began. */
    since: Record<string, number>;
    /** Of tasks that are done: whether their rewards were taken. */
    states: Record<number, CmdTaskStatusEnum>;
    points: number;
}

const WEEK = 7;

/** Tasks beside those of the chapters. */
export const lists: Record<ListName, TaskList> = {
    daily: { rows: (turn) => editionRows(turn, 'taskDaily'), run: ({ day }) => day },
    week: { rows: ({ ref }) => ref.RefMgrkSeven.getRefAll(), run: ({ day }) => Math.ceil(day / WEEK) },
    season: { rows: (turn) => editionRows(turn, 'season'), run: ({ state }) => state.season },
    sevenDays: {
        rows: ({ ref }) => ref.RefMgrtaskSevenDay.getRefAll(),
        run: ({ day, state }) => Number(isSevenDaysOn(state.season, day)),
        countsAll: true,
    },
};
export const listNames = Object.keys(lists) as ListName[];

export const newList = (run = 0, since = {}): ListState => ({ run, since, states: {}, points: 0 });

/** The chapter from which on players can do it; all others can be done from the start. */
const FROM: { [Kind in enumCondition]?: number } = {
    [enumCondition.bankTaps]: 4,
    [enumCondition.collections]: 4,
    [enumCondition.recruits]: 5,
    [enumCondition.competes]: 7,
    [enumCondition.trained]: 9,
    [enumCondition.marches]: 9,
    [enumCondition.cityBattles]: 10,
    [enumCondition.merit]: 10,
    [enumCondition.explorations]: 11,
    [enumCondition.researched]: 13,
};

const LAST_FROM = Math.max(...Object.values(FROM));

/** Begins lists anew whose time has come, and says whether there were any. What the turn itself has brought counts for the new run. */
export function renewLists(turn: Turn, known: Role): boolean {
    const old = listNames.filter((name) => known.lists[name].run !== lists[name].run(turn));
    for (const name of old) {
        const { role } = turn;
        const { run, countsAll } = lists[name];
        const { states } = known.lists[name];
        role.doneTasks = role.doneTasks.filter((id) => !states[id]);
        role.lists[name] = newList(run(turn), countsAll ? {} : { ...turn.before.roles[turn.roleId]?.counts });
    }
    return old.length > 0;
}

/** The rows that a player finds in a list. */
export function rowsOf(turn: Turn, name: ListName, { pieceId, lists: own } = turn.roleNow): readonly Row[] {
    if (!own[name].run) return [];
    const rows = lists[name].rows(turn);
    // From the last of these chapters on he can do everything.
    if (name === 'sevenDays' || pieceId >= LAST_FROM) return rows;
    return rows.filter(({ completeCondition: [one] }) => pieceId >= (FROM[one!.type as enumCondition] ?? 0));
}

/** What a task is worth in its list, and for the season's pass. */
export const pointsOf = ({ rewards }: Pick<Row, 'rewards'>): number =>
    rewards.reduce((sum, { resId, number }) => sum + (resId === roleProperty.points ? Number(number) : 0), 0);

/** The list that has a task, with its row. */
export function listWith(turn: Turn, id: number): { name: ListName; row: Row } | undefined {
    for (const name of listNames) {
        const row = lists[name].rows(turn).find((one) => one.id === id);
        if (row) return { name, row };
    }
    return undefined;
}

/** What belongs to a later day can only be read. */
export function checkDay(turn: Turn, { day = 0 }: { day?: number }): void {
    if (day > turn.day) refuse('dayNotCome', day);
}

/** Tasks whose rewards wait. */
export function rowsDone(turn: Turn, name: ListName, role = turn.roleNow): readonly Row[] {
    const { states } = role.lists[name];
    const isDone = ({ id, day = 0 }: Row): boolean =>
        states[id] === CmdTaskStatusEnum.TaskStatus_complete && day <= turn.day;
    return rowsOf(turn, name, role).filter(isDone);
}
