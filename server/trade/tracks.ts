import type { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { ALL, type Goods, times } from '#app/ref/goodsRules';
import type { CmdGoods } from '#protobuf/messages';
import { claim } from '../player/claim';
import { grant, summedUp } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import { type Earning, sendLeft } from '../settling';
import type { Turn } from '../Turn';

/** One reward of a track. */
export interface Step {
    id: number;
    /** How often the player has earned it by now. */
    earned: number | boolean;
    rewards: readonly Goods[];
    /** It was paid or fought for: if he hasn't taken it by the end, a mail brings it. Others lapse. */
    isOwed?: boolean;
}

/**
 * Rewards that a player earns one by one and takes when he likes. Each room lists its own in its `index.ts`; from that follow
 * the badge, and what happens when a run ends.
 */
export interface Track {
    /** Under which the rewards taken are remembered. */
    name: string;
    /** What players call it: the mail says so that brings what they have left. */
    title: string;
    /** Which of its runs it is, 0 for none; left out, there is only one. What was taken in one says nothing about the next. */
    run?: (turn: Turn) => number;
    steps: (turn: Turn) => readonly Step[];
    /** Nobody earns anything before his first purchase: his steps needn't be asked for at each turn. */
    isForPayers?: true;
    /** Counts the rewards that wait, with those of other tracks that have the same. */
    badge?: CmdRemindType;
    /** Before a run ends, or the season: makes something of what was paid for and couldn't be used any more. */
    useUp?: (turn: Turn, isSeasonOver: boolean) => void;
}

const listOf = (turn: Turn, { name, run }: Track): string => (run ? name + run(turn) : name);
const timesTaken = ({ role }: Turn, list: string, id: number): number => role.claimed[`${list} ${id}`] ?? 0;

/** Gives a reward once, and with `ALL` whatever waits; refuses when nothing does. */
export function take(turn: Turn, track: Track, id: number): CmdGoods[] {
    if (id === ALL) return takeWaiting(turn, [track], ALL);
    const step = track.steps(turn).find((one) => one.id === id) ?? refuse('notFound');
    if (!step.earned) refuse('notReached');
    claim(turn, listOf(turn, track), id, Number(step.earned));
    return grant(turn, step.rewards);
}

/** Takes all that waits for the player at a step, whichever of the tracks it belongs to; with `ALL`, at every one. */
export function takeWaiting(turn: Turn, tracks: readonly Track[], id: number): CmdGoods[] {
    const due = tracks.flatMap((track) => {
        const list = listOf(turn, track);
        const steps = waiting(turn, track).filter((step) => id === ALL || step.id === id);
        return steps.flatMap((step) => Array.from({ length: step.left }, () => ({ ...step, list })));
    });
    const isTaken = tracks.some((track) => taken(turn, track).includes(id));
    if (!due.length) refuse(isTaken ? 'alreadyTaken' : id === ALL ? 'noRewardYet' : 'notReached');
    const given = due.flatMap((step) => {
        claim(turn, step.list, step.id, Number(step.earned));
        return grant(turn, step.rewards);
    });
    return summedUp(given);
}

/** The ids of the rewards that were taken. */
export function taken(turn: Turn, track: Track): number[] {
    const list = listOf(turn, track);
    return track.steps(turn).flatMap(({ id }) => (timesTaken(turn, list, id) ? id : []));
}

/** As messages tell of a reward: not earned yet, waiting, or taken. */
export enum StepStatus {
    no,
    waits,
    taken,
}

/** How each reward stands: how often it was taken, and how often it still can be. */
export function standOf(turn: Turn, track: Track): { id: number; taken: number; left: number; status: StepStatus }[] {
    const list = listOf(turn, track);
    return track.steps(turn).map(({ id, earned }) => {
        const times = timesTaken(turn, list, id);
        const left = Math.max(Number(earned) - times, 0);
        return { id, taken: times, left, status: left ? StepStatus.waits : times ? StepStatus.taken : StepStatus.no };
    });
}

/** As treasures tell of them: 1 once taken. */
export const statesOf = (turn: Turn, track: Track): { resId: number; status: number }[] =>
    standOf(turn, track).map((row) => ({ resId: row.id, status: Number(row.taken > 0) }));

/** The rewards that can be taken, each with how often. */
function waiting(turn: Turn, track: Track): (Step & { left: number })[] {
    if (track.isForPayers && !turn.role.payments.length) return [];
    const list = listOf(turn, track);
    return track.steps(turn).flatMap((step) => {
        if (!step.earned) return [];
        const left = Number(step.earned) - timesTaken(turn, list, step.id);
        return left > 0 ? { ...step, left } : [];
    });
}

export const countWaiting = (turn: Turn, track: Track): number =>
    waiting(turn, track).reduce((sum, { left }) => sum + left, 0);

export function remindOfTracks(turn: Turn, tracks: readonly Track[]): void {
    const numbers = new Map<CmdRemindType, number>();
    for (const track of tracks) {
        const { badge } = track;
        if (badge) numbers.set(badge, (numbers.get(badge) ?? 0) + countWaiting(turn, track));
    }
    for (const [badge, number] of numbers) remind(turn, badge, number);
}

/** What is owed of a run comes at its end, and when the season is over. */
export const earningOf = (track: Track): Earning => ({
    title: track.title,
    collect(turn, isSeasonOver) {
        const next = turn.at(turn.now + 1);
        const isOver = isSeasonOver ? !!track.run : listOf(next, track) !== listOf(turn, track);
        if (!isOver) return [];
        track.useUp?.(turn, isSeasonOver);
        return takeOwed(turn, track);
    },
});

/**
 * To be called for each player at midnight, when what he is owed has come. What was taken of the runs that have ended is
 * remembered until the next one, so that nothing comes twice when the season ends as well.
 */
export function forgetRuns(turn: Turn, tracks: readonly Track[]): void {
    const before = turn.at(turn.now - 1);
    const names = new Set(tracks.flatMap(({ name, run }) => (run ? name : [])));
    const kept = new Set(tracks.flatMap((track) => [listOf(before, track), listOf(turn, track)]));
    forget(turn, (list) => !kept.has(list) && names.has(list.replace(/\d+$/, '')));
}

/** Ends tracks that turn with something else than the time: to be called before they do. */
export function closeRun(before: Turn, ...tracks: readonly Track[]): void {
    sendLeft(
        before,
        tracks.map((track) => ({ title: track.title, goods: takeOwed(before, track) })),
    );
    const lists = tracks.map((track) => listOf(before, track));
    forget(before, (list) => lists.includes(list));
}

/** What was taken of these lists. */
function forget({ role: { claimed } }: Turn, isOver: (list: string) => boolean): void {
    for (const key of Object.keys(claimed)) if (isOver(key.slice(0, key.lastIndexOf(' ')))) delete claimed[key];
}

/** From then on it counts as taken. */
function takeOwed(turn: Turn, track: Track): Goods[] {
    const list = listOf(turn, track);
    return waiting(turn, track).flatMap(({ id, earned, rewards, left, isOwed }) => {
        if (!isOwed) return [];
        turn.role.claimed[`${list} ${id}`] = Number(earned);
        return times(rewards, left);
    });
}
