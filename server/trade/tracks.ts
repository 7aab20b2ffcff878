import type { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { ALL, type Goods, times } from '#app/ref/goodsRules';
import type { CmdGoods } from '#protobuf/messages';
import { claim } from '../player/claim';
import { grant, summedUp } from '../player/goods';
import { sendRewards } from '../player/mail';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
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

/**
 * Ends the runs that are over at this moment: what is owed comes by mail. Midnight does so for all; a track that turns at
 * another hour has a timer of its own. What was taken is remembered until the next midnight, so that nothing comes twice when
 * the season ends as well.
 */
export function endRuns(turn: Turn, tracks: readonly Track[]): void {
    const before = turn.at(turn.now - 1);
    const over = tracks.filter((track) => listOf(before, track) !== listOf(turn, track));
    for (const { useUp } of over) useUp?.(before, false);
    sendOwed(before, over);
    const names = new Set(tracks.flatMap(({ name, run }) => (run ? name : [])));
    const kept = new Set(tracks.flatMap((track) => [listOf(before, track), listOf(turn, track)]));
    forget(turn, (list) => !kept.has(list) && names.has(list.replace(/\d+$/, '')));
}

/**
 * To be called for each player at the moment at which a season turns, and before it does: what is owed of all runs comes by
 * mail. Nothing comes twice, however often it is called, and whether midnight has ended the same runs or will. What has no run
 * goes on.
 */
export function endSeason(turn: Turn, tracks: readonly Track[]): void {
    const before = turn.at(turn.now - 1);
    const runs = tracks.filter(({ run }) => run);
    for (const { useUp } of runs) useUp?.(before, true);
    sendOwed(before, runs);
}

/** Ends tracks that turn with something else than the time: to be called before they do. */
export function closeRun(before: Turn, ...tracks: readonly Track[]): void {
    sendOwed(before, tracks);
    const lists = tracks.map((track) => listOf(before, track));
    forget(before, (list) => lists.includes(list));
}

/** What was taken of these lists. */
function forget({ role: { claimed } }: Turn, isOver: (list: string) => boolean): void {
    for (const key of Object.keys(claimed)) if (isOver(key.slice(0, key.lastIndexOf(' ')))) delete claimed[key];
}

/** One mail for all that players call by the same name. From then on it counts as taken. */
function sendOwed(turn: Turn, tracks: readonly Track[]): void {
    const { claimed } = turn.role;
    for (const title of new Set(tracks.map((track) => track.title))) {
        const goods = tracks
            .filter((track) => track.title === title)
            .flatMap((track) =>
                waiting(turn, track).flatMap(({ id, earned, rewards, left, isOwed }) => {
                    if (!isOwed) return [];
                    claimed[`${listOf(turn, track)} ${id}`] = Number(earned);
                    return times(rewards, left);
                }),
            );
        sendRewards(turn, goods, title, `${title}里有你没领的奖励，给你送来了。`);
    }
}
