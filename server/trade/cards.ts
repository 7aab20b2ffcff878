import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { times } from '#app/ref/goodsRules';
import type { CmdGoods, CmdMonthCardInfo, CmdPermanentCardInfo, CmdWeekCardInfo } from '#protobuf/messages';
import { grant } from '../player/goods';
import { sendRewards } from '../player/mail';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import { paid, purchases } from './ledger';
import { countWaiting, type Track } from './tracks';

/* Cards that bring something each day: for a week, for a month, or for good. */

// ---- the month card: each one adds its days, and a day that isn't taken lapses, but for that of the purchase

/** For how many days it still brings something, today included. */
function monthDaysLeft(turn: Turn): number {
    const { value: days } = turn.ref.RefMgrrechargeConfig.getRef('key', 'monthCardDays');
    let end = 0;
    for (const { fromType, at } of turn.role.payments) {
        if (fromType === 'monthCard') end = Math.max(end, turn.dayOf(at)) + days;
    }
    return Math.max(end - turn.day, 0);
}

export const monthCard: Track = {
    name: 'monthCard',
    title: '超值月卡',
    run: ({ day }) => day,
    steps: (turn) => [
        {
            id: 1,
            earned: monthDaysLeft(turn) > 0,
            rewards: turn.ref.RefMgrrechargeConfig.getRef('key', 'monthCardDailyReward').value,
            isOwed: turn.role.payments.some(
                ({ fromType, at }) => fromType === 'monthCard' && turn.dayOf(at) === turn.day,
            ),
        },
    ],
    badge: CmdRemindType.recharge_month_card,
};

export function monthCardInfo(turn: Turn): CmdMonthCardInfo {
    const days = monthDaysLeft(turn);
    return { effect: days > 0, canReceive: countWaiting(turn, monthCard) > 0, days };
}

// ---- the week card: its rewards come by themselves

/** Its row among the products. */
export const WEEK_CARD = 7;

/** When the card was bought that runs now, and how many of its days have begun. */
export function weekCardOf(turn: Turn): { buyTime: number; days: number } | undefined {
    const { at: buyTime } = purchases(turn.role, 'common', WEEK_CARD).at(-1) ?? {};
    if (!buyTime) return undefined;
    const days = turn.day - turn.dayOf(buyTime) + 1;
    return days <= turn.ref.RefMgrrechargeWeekCard.getRefAll().length ? { buyTime, days } : undefined;
}

export function weekCardInfo(turn: Turn): CmdWeekCardInfo {
    const { buyTime = 0, days = 0 } = weekCardOf(turn) ?? {};
    return { buyTime, receiveRecord: Array.from({ length: days }, (_, i) => i + 1), effect: days > 0 };
}

/** At midnight; the first day's reward came with the purchase. */
export function payWeekCard(turn: Turn): void {
    const card = weekCardOf(turn);
    if (!card) return;
    sendRewards(
        turn,
        turn.ref.RefMgrrechargeWeekCard.getRef('day', card.days)!.reward,
        '周卡奖励',
        `周卡第${card.days}天的那份，夜里送到了。`,
    );
}

// ---- the permanent card: activated by whoever has paid enough, it keeps the last days

/** Its states. */
const [COLLECTING, READY, ACTIVE] = [0, 1, 2];

export function permanentCardInfo({ role, ref, day }: Turn): CmdPermanentCardInfo {
    const { rmb: accumulMoney } = paid(role);
    const isReady = accumulMoney >= ref.RefMgrrechargeConfig.getRef('key', 'permanentCardRecharge').value;
    const most = ref.RefMgrrechargeConfig.getRef('key', 'permanentCardPreMaxDay').value;
    const status = role.permanentCardDay >= 0 ? ACTIVE : isReady ? READY : COLLECTING;
    const canReceiveDays = status === ACTIVE ? Math.min(day - role.permanentCardDay, most) : 0;
    return { status, dailyReward: Number(canReceiveDays > 0), accumulMoney, canReceiveDays };
}

export function activatePermanentCard(turn: Turn): CmdGoods[] {
    const { status } = permanentCardInfo(turn);
    if (status === ACTIVE) refuse('cardIsActive');
    if (status === COLLECTING) refuse('cardNeedsRecharge');
    turn.role.permanentCardDay = turn.day - 1;
    return grant(turn, turn.ref.RefMgrrechargeConfig.getRef('key', 'permanentCardReward').value);
}

/** All days that wait, at once. */
export function takePermanentCard(turn: Turn): CmdGoods[] {
    const { status, canReceiveDays } = permanentCardInfo(turn);
    if (status !== ACTIVE) refuse('cardNotActive');
    if (!canReceiveDays) refuse('alreadyTaken');
    turn.role.permanentCardDay = turn.day;
    const { value: reward } = turn.ref.RefMgrrechargeConfig.getRef('key', 'permanentCardDailyReward');
    return grant(turn, times(reward, canReceiveDays));
}

export function remindOfPermanentCard(turn: Turn): void {
    const { status, canReceiveDays } = permanentCardInfo(turn);
    remind(turn, CmdRemindType.recharge_permanent_card, status === READY ? 1 : canReceiveDays);
}
