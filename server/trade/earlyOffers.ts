import { YUAN_PER_LEGEND } from '#app/game/model/activity/offerRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { DAY, dayStart, seasonOfRows } from '#app/utils/dayRules';
import type { CmdEmperorEquipAwardInfo, CmdGoods, CmdRechargeFirstInfo } from '#protobuf/messages';
import { claim } from '../player/claim';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import { paid } from './ledger';
import { paidIn, runOf, serialNow } from './runs';
import { standOf, StepStatus, type Track } from './tracks';

/* Offers for the first yuan, and for large sums. */

// ---- the king's suit

export const kingSuit: Track = {
    name: 'kingSuit',
    title: '帝王套餐',
    run: serialNow('kingSuit'),
    isForPayers: true,
    steps(turn) {
        if (!runOf(turn, 'kingSuit')) return [];
        const { rmb } = paidIn(turn, 'kingSuit');
        return turn.ref.RefMgrrechargeEmperorEquip.getRefAll().map(({ id, price, rewards }) => ({
            id,
            earned: rmb >= price,
            rewards,
            isOwed: true,
        }));
    },
    badge: CmdRemindType.recharge_emperor_equip,
};

export const kingSuitTiers = (turn: Turn): CmdEmperorEquipAwardInfo[] =>
    standOf(turn, kingSuit).map(({ id: grade, status }) => ({ grade, status }));

// ---- legends on stage

export const heroComing: Track = {
    name: 'heroComing',
    title: '英雄登场',
    run: serialNow('heroComing'),
    isForPayers: true,
    steps(turn) {
        const { ref, season } = turn;
        const id = runOf(turn, 'heroComing')?.run;
        if (!id) return [];
        const { reward } = ref.RefMgrheroComingActivity.getRef(['id', 'season'], id, seasonOfRows(season))!;
        const earned = Math.floor(paidIn(turn, 'heroComing').rmb / YUAN_PER_LEGEND);
        return [{ id: 1, earned, rewards: reward, isOwed: true }];
    },
    badge: CmdRemindType.hero_coming,
};

// ---- the first recharge

/** The tiers' goods are taken one by one. */
const firstTiers: Track = {
    name: 'firstRecharge',
    title: '首充',
    steps({ role, ref }) {
        const { rmb } = paid(role);
        return ref.RefMgrrechargeFirst.getRefAll().map(({ id, recharegeNumber, rewards }) => ({
            id,
            earned: rmb >= recharegeNumber,
            rewards,
        }));
    },
};

/** The highest tier that was reached, and when the first one was whose diamonds haven't come yet; 0 for none. */
function reachedTier({ role, ref }: Turn): { id: number; since: number } {
    let sum = 0;
    let [id, since] = [0, 0];
    for (const { rmb, at } of role.payments) {
        sum += rmb;
        id = ref.RefMgrrechargeFirst.getRefAll().findLast((row) => row.recharegeNumber <= sum)?.id ?? 0;
        if (id > role.firstRechargeGrade) since ||= at;
    }
    return { id, since };
}

const diamondsOf = ({ ref }: Turn, tier: number): number =>
    Number(ref.RefMgrrechargeFirst.getRef('id', tier)?.rewardDiamond[0]!.number ?? 0);

/**
 * The diamonds of a tier are due at the midnight after it was reached, and those of tiers reached since come along: whoever
 * pays more never waits longer. Who has nothing to wait for sees the next midnight.
 */
export function firstRechargeInfo(turn: Turn): CmdRechargeFirstInfo {
    const { role, now, state } = turn;
    const { id: reached, since } = reachedTier(turn);
    const endTime = dayStart(since || now, state.timeZone) + DAY;
    const grade = role.firstRechargeGrade;
    const due = turn.hasCome(endTime) ? StepStatus.waits : StepStatus.no;
    return {
        id: standOf(turn, firstTiers).find(({ left }) => left)?.id ?? 0,
        accumulMoney: paid(role).rmb,
        finishRewardStatus: reached > grade ? due : grade ? StepStatus.taken : StepStatus.no,
        endTime,
        grade,
    };
}

/** One tier after the other, the lowest first. */
export function takeFirstTier(turn: Turn, tier: number): CmdGoods[] {
    if (!tier || firstRechargeInfo(turn).id !== tier) refuse('notReached');
    claim(turn, firstTiers.name, tier);
    return grant(turn, turn.ref.RefMgrrechargeFirst.getRef('id', tier)!.rewards);
}

/** What the highest tier brings, less what came for an earlier one. */
export function takeFirstDiamonds(turn: Turn): CmdGoods[] {
    const { finishRewardStatus, grade } = firstRechargeInfo(turn);
    if (finishRewardStatus === StepStatus.taken) refuse('alreadyTaken');
    if (finishRewardStatus === StepStatus.no) refuse('notReached');
    const { id } = reachedTier(turn);
    turn.role.firstRechargeGrade = id;
    return grant(turn, [{ resId: roleProperty.diamond, number: diamondsOf(turn, id) - diamondsOf(turn, grade) }]);
}

export function remindOfFirstRecharge(turn: Turn): void {
    const { id, finishRewardStatus } = firstRechargeInfo(turn);
    const isDue = finishRewardStatus === StepStatus.waits;
    remind(turn, CmdRemindType.recharge_first, Number(id > 0) + Number(isDue));
}
