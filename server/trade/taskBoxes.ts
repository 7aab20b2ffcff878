/*
 * Turns finished tasks into goods and points, and lets those points open boxes. takeTasks marks
 * the tasks as rewarded and books their points; the two box tracks then compare the list's points
 * with each row's completeNumber. When a list's run ends, doneTasks sends what is still done
 * through takeTasks as well. The gifts of the first seven days stand apart: some are bought for
 * goods and some offered for payment, and isBought looks at both ways.
 */
import { CmdRemindType, CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import type { CmdGoods, CmdTaskRoleDaily } from '#protobuf/messages';
import { editionRows } from '../editions';
import { claim } from '../player/claim';
import { grant, spend } from '../player/goods';
import { checkDay, type ListName, listNames, lists, pointsOf, rowsDone } from '../player/taskLists';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Earning } from '../settling';
import type { Turn } from '../Turn';
import { purchases } from './ledger';
import type { Offer } from './offers';
import { raisePass } from './seasonPass';
import { countWaiting, taken, type Track } from './tracks';

/* What tasks bring, what their points open, and the gifts of the first seven days. */

/** Their points raise the season's pass. */
export const PASS_LISTS: readonly ListName[] = ['daily', 'season', 'week'];

/** Points go to the tasks' list, and those of some raise the season's pass. Gives the goods. */
export function takeTasks(turn: Turn, name: ListName, rows: ReturnType<typeof rowsDone>): Goods[] {
    const list = turn.role.lists[name];
    for (const { id } of rows) list.states[id] = CmdTaskStatusEnum.TaskStatus_reward;
    const rewards = rows.flatMap((row) => row.rewards);
    const points = pointsOf({ rewards });
    list.points += points;
    if (PASS_LISTS.includes(name)) raisePass(turn, points);
    // The points were booked above, so they are taken out here; otherwise whoever grants these
    // goods would count them twice.
    return rewards.filter(({ resId }) => resId !== roleProperty.points);
}

const TITLES: Record<ListName, string> = {
    daily: '每日任务',
    week: '每周任务',
    season: '赛季任务',
    sevenDays: '七日任务',
};

/** Tasks that are done count when their list ends, taken or not. Only the goods of a day lapse. */
export const doneTasks = listNames.map((name): Earning => ({
    title: TITLES[name],
    collect(turn, isSeasonOver) {
        const { run } = lists[name];
        // A moment later is still the same run unless the list ends now, so nothing is collected
        // in the middle of one. The end of the season closes a list whatever its run.
        if (!isSeasonOver && run(turn.at(turn.now + 1)) === run(turn)) return [];
        const goods = takeTasks(turn, name, rowsDone(turn, name));
        // takeTasks has already run, so a day's points still reach the pass although its goods are
        // dropped.
        return name === 'daily' ? [] : goods;
    },
}));

/** Boxes for the points of the day. */
export const dayBoxes: Track = {
    name: 'dayBoxes',
    title: '每日任务',
    // Day 12 keeps its boxes under `dayBoxes12`, so the next day starts with none taken.
    run: ({ day }) => day,
    steps(turn) {
        const { points } = turn.role.lists.daily;
        return editionRows(turn, 'taskRoleDaily').map(({ id, completeNumber, rewards }) => ({
            id,
            earned: points >= completeNumber,
            rewards,
        }));
    },
};

/** Boxes for the points of the first seven days. */
export const sevenDayBoxes: Track = {
    name: 'sevenDayBoxes',
    title: '七日任务',
    run: lists.sevenDays.run,
    steps({ role, ref }) {
        const { points } = role.lists.sevenDays;
        return ref.RefMgrtaskSevenDayReward.getRefAll().map(({ id, completeNumber, rewards }) => ({
            id,
            earned: points >= completeNumber,
            rewards,
            isOwed: true,
        }));
    },
};

/**
 * The state is 1 for a box that was taken and 0 for any other, so one that is reached but still
 * shut looks like one out of reach.
 */
export function boxStates(turn: Turn, track: Track): CmdTaskRoleDaily[] {
    const gone = taken(turn, track);
    return track.steps(turn).map(({ id }) => ({ id, state: Number(gone.includes(id)) }));
}

/** Tasks that are done, and boxes that can be opened. */
export function remindOfLists(turn: Turn): void {
    const role = turn.roleNow;
    const isOn = role.lists.sevenDays.run > 0;
    const countDone = (name: ListName): number => rowsDone(turn, name, role).length;
    remind(turn, CmdRemindType.bounty_task_daily, countDone('daily') + countWaiting(turn, dayBoxes));
    remind(turn, CmdRemindType.bounty_task_kseven, countDone('week'));
    remind(turn, CmdRemindType.bounty_task_season, countDone('season'));
    const boxes = isOn ? countWaiting(turn, sevenDayBoxes) : 0;
    remind(turn, CmdRemindType.bounty_task_seven, countDone('sevenDays') + boxes);
}

// ---- the gifts of the first seven days

const giftsOf = (turn: Turn) => (lists.sevenDays.run(turn) ? editionRows(turn, 'taskSevenDayGift') : []);

const GIFT = 'sevenDayTaskGift';
/**
 * A gift bought for goods is found in role.claimed, under `sevenDayTaskGift 3` for id 3; one paid
 * with money is found among the purchases. Either makes it bought.
 */
const isBought = ({ role }: Turn, id: number): boolean =>
    !!role.claimed[`${GIFT} ${id}`] || purchases(role, GIFT, id).length > 0;

export const boughtGifts = (turn: Turn): number[] => giftsOf(turn).flatMap(({ id }) => (isBought(turn, id) ? id : []));

export function buyGift(turn: Turn, id: number): CmdGoods[] {
    const gift = giftsOf(turn).find((one) => one.id === id) ?? refuse('notFound');
    // Gifts with a payChannelKey are sold through giftOffer, so they can't be had here for their
    // `consume`.
    if (gift.payChannelKey) refuse('notForSale');
    checkDay(turn, gift);
    if (isBought(turn, id)) refuse('isBought');
    spend(turn, gift.consume);
    claim(turn, GIFT, id);
    return grant(turn, gift.rewards);
}

/**
 * Gives undefined instead of refusing when the gift is unknown, has no payChannelKey, belongs to a
 * later day or is bought already.
 */
export function giftOffer(turn: Turn, id: number): Offer | undefined {
    const gift = giftsOf(turn).find((one) => one.id === id);
    if (!gift?.payChannelKey || gift.day > turn.day || isBought(turn, id)) return undefined;
    return { payKey: gift.payChannelKey, goods: gift.rewards };
}
