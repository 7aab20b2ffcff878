/*
 * Offers that reward paying or spending are described here as tracks: `run` tells which run is on,
 * and `steps` works out from the role's payments or spent diamonds what has been earned in it.
 * Nothing is written to the role here; progress is reckoned anew from its records each time. The
 * rows of the two recharge offers also serve the activity texts, so that text and reward come from
 * the same numbers. The info functions at the end of their sections put the state of a track into
 * the form the client gets.
 */
import { CmdActivityTypeEnum as Type, CmdRemindType } from '#app/generated/netProto/CmdInterface';
import { inTurnOf, themeOf } from '#app/game/model/activity/offerRules';
import type { RechargeRow } from '#app/game/model/activity/rechargeRow';
import type { Goods } from '#app/ref/goodsRules';
import type { CmdContinuityGiftInfo } from '#protobuf/messages';
import type { Turn } from '../Turn';
import { paidIn, runOf, serialNow, spentIn } from './runs';
import { standOf, type Step, type Track } from './tracks';

/* Rewards for what was paid and spent in the run of an offer. */

interface Theme {
    startTime: number;
    endTime: number;
    /**
     * Amounts are for 100 yuan; `rewardsOf` scales them to the sum in question.
     */
    goods: readonly Goods[];
}

/** What so many yuan bring, when the run is about that; the last row stands in for missing themes. */
function rewardsOf({ seasonDay, season }: Turn, themes: readonly Theme[], yuan: number): Goods[] {
    // The table needs at least one row, since its last one is the fallback.
    const { goods } = themeOf(themes, seasonDay, season) ?? themes.at(-1)!;
    // An amount of 250 brings 15 for 6 yuan. An amount of 5 would come to 0.3 and be rounded to 0,
    // so it is raised to 1: no reward vanishes at a small price.
    return goods.map(({ resId, number }) => ({
        resId,
        number: Math.max(Math.round((Number(number) * yuan) / 100), 1),
    }));
}

/** Each turn asks how far the player is, but hardly one for the goods: they are reckoned when somebody looks. */
const row = (fields: Omit<RechargeRow, 'rewards'>, getRewards: () => Goods[]): RechargeRow => ({
    ...fields,
    // The goods are worked out at each reading and not kept. Spreading a finished row into another
    // object would run this getter at once and lose the delay.
    get rewards() {
        return getRewards();
    },
});
const stepOf = (one: RechargeRow, earned: number | boolean): Step => ({
    id: one.id,
    earned,
    isOwed: true,
    // Passed on as a getter too; a plain `rewards: one.rewards` would reckon the goods of all rows
    // in each turn.
    get rewards() {
        return one.rewards;
    },
});

/** For a purchase of each price. */
function singleRows(turn: Turn): RechargeRow[] {
    // A row has the id of its pay channel, and one setting limits how often any price is rewarded.
    const { ref } = turn;
    const { value: times } = ref.RefMgrshopConfig.getRef('key', 'singleRechargeTimes');
    return ref.RefMgrpayChannel.getTlRef('common', 1)!.map(({ id, rmb }) =>
        row({ id, name: `单笔充值${rmb}元`, goal: rmb, times }, () =>
            rewardsOf(turn, ref.RefMgrsignalRechargeAct.getRefAll(), rmb),
        ),
    );
}

/** For all that was paid: each row brings what it takes more than the one before. */
function sumRows(turn: Turn): RechargeRow[] {
    // With goals of 30 and 100 yuan the second row brings the goods for 70, so that both together
    // are worth about 100 yuan, apart from rounding. The goals have to rise, and each is also the
    // id of its row.
    const { ref } = turn;
    const { value: goals } = ref.RefMgrshopConfig.getRef('key', 'sumRechargeGoals');
    return goals.map((goal, i) =>
        row({ id: goal, name: `累计充值${goal}元`, goal, times: 1 }, () =>
            rewardsOf(turn, ref.RefMgrsumRechargeAct.getRefAll(), goal - (goals[i - 1] ?? 0)),
        ),
    );
}

export const singleRecharge: Track = {
    name: 'singleRecharge',
    title: '单笔充值',
    run: serialNow('singleRecharge'),
    isForPayers: true,
    steps(turn) {
        // `steps` relies on a run being on, which is the case when `run` gives something other
        // than 0.
        const { startTime, endTime } = runOf(turn, 'singleRecharge')!;
        // The start belongs to the run and the end doesn't, so a payment at the very moment of the
        // end isn't counted.
        const payments = turn.role.payments.filter(({ at }) => at >= startTime && at < endTime);
        return singleRows(turn).map((one) => {
            // Only the exact price counts: 30 yuan don't serve the row for 6. Five purchases with
            // `times` at 3 earn 3, which is why `earned` is a number here and not a yes or no.
            const bought = payments.filter(({ rmb }) => rmb === one.goal).length;
            return stepOf(one, Math.min(bought, one.times));
        });
    },
    badge: CmdRemindType.single_recharge,
};

export const sumRecharge: Track = {
    name: 'sumRecharge',
    title: '累计充值',
    run: serialNow('sumRecharge'),
    isForPayers: true,
    steps(turn) {
        // Off its run this gives 0 yuan instead of failing, so no goal above 0 is reached.
        const { rmb } = paidIn(turn, 'sumRecharge');
        return sumRows(turn).map((one) => stepOf(one, rmb >= one.goal));
    },
    badge: CmdRemindType.sum_recharge,
};

/** The rows of a recharge activity, as its text has them. */
export const rechargeTexts: Record<number, { name: string; rows: (turn: Turn) => RechargeRow[] }> = {
    [Type.single_recharge_statis]: { name: 'singleRechargeStatis', rows: singleRows },
    [Type.sum_recharge_statis]: { name: 'sumRechargeStatis', rows: sumRows },
};

// ---- days with a purchase

/** The days of the run on which something was paid for. */
function paidDays(turn: Turn): Set<number> {
    const { startTime, endTime } = runOf(turn, 'continuityGift')!;
    const here = turn.role.payments.filter(({ at }) => at >= startTime && at < endTime);
    // Several payments on one day leave one entry in the set.
    return new Set(here.map(({ at }) => turn.dayOf(at)));
}

/**
 * Runs take turns between two sets of rows, round 1 and round 2.
 */
const roundOf = (turn: Turn): number => inTurnOf(runOf(turn, 'continuityGift')!.run, 2);
const daysOf = (turn: Turn) => turn.ref.RefMgrrechargeContinuityGift.getTlRef('round', roundOf(turn))!;

export const continuityGift: Track = {
    name: 'continuityGift',
    title: '连续充值',
    run: serialNow('continuityGift'),
    isForPayers: true,
    steps(turn) {
        // The number of paid days counts, not whether they follow each other: payments on days 1,
        // 3 and 6 reach the row for three days.
        const { size } = paidDays(turn);
        return daysOf(turn).map(({ days, rewards }) => ({ id: days, earned: size >= days, rewards, isOwed: true }));
    },
    badge: CmdRemindType.recharge_continuity_gift,
};

/** What comes beside it for several such days. */
export const continuityFinish: Track = {
    name: 'continuityFinish',
    title: '连续充值',
    run: serialNow('continuityGift'),
    isForPayers: true,
    // It shares run and days with `continuityGift` but has a name of its own. Rows without
    // `finishRewards` are left out, so there are usually fewer steps than days.
    steps(turn) {
        const { size } = paidDays(turn);
        return daysOf(turn)
            .filter(({ finishRewards }) => finishRewards.length)
            .map(({ days, finishRewards }) => ({
                id: days,
                earned: size >= days,
                rewards: finishRewards,
                isOwed: true,
            }));
    },
    badge: CmdRemindType.recharge_continuity_accumulation_gift,
};

export function continuityDays(turn: Turn): CmdContinuityGiftInfo[] {
    const round = roundOf(turn);
    return standOf(turn, continuityGift).map(({ id: days, status }) => ({ round, days, status }));
}

export function continuityInfo(turn: Turn) {
    const round = roundOf(turn);
    // In round 1 the first of these steps gives the status, so that round needs at least one row
    // with `finishRewards`.
    const finish = standOf(turn, continuityFinish);
    return {
        tlCmdContinuityGiftInfo: continuityDays(turn),
        endTime: runOf(turn, 'continuityGift')!.endTime,
        // The second round says whether today is paid.
        finishRewardStatus: round === 1 ? finish[0]!.status : Number(paidDays(turn).has(turn.day)),
        round,
        accumulativeAward: finish.flatMap(({ id, taken }) => (taken ? id : [])),
    };
}

// ---- diamonds spent

const periodOf = (turn: Turn): number => inTurnOf(runOf(turn, 'sumDiamondsConsume')!.run, 2);

export const diamondsConsume: Track = {
    name: 'sumDiamondsConsume',
    title: '累计消费',
    run: serialNow('sumDiamondsConsume'),
    steps(turn) {
        // Spending is summed by whole days, from the day the run starts to the day of its last
        // moment, while payments are compared by their exact time.
        const diamonds = spentIn(turn, 'sumDiamondsConsume');
        return turn.ref.RefMgrsumDiamondsConsume.getTlRef('period', periodOf(turn))!.map(({ id, number, rewards }) => ({
            id,
            earned: diamonds >= number,
            rewards,
            isOwed: true,
        }));
    },
    badge: CmdRemindType.sum_diamond_consume,
};

/**
 * To be asked for during a run only: period and end are read from it without a check.
 */
export const consumeInfo = (turn: Turn) => ({
    period: periodOf(turn),
    diamond: spentIn(turn, 'sumDiamondsConsume'),
    endTime: runOf(turn, 'sumDiamondsConsume')!.endTime,
});
