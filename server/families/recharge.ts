/*
 * Answers the requests about cards, packs, funds and recharge rewards, and leaves the rules of
 * each offer to the trade modules. Requests for information put the offer's present state into the
 * reply. Requests for a reward take it first and read the state afterwards, so that a reply with
 * both already counts the reward. Offers with steps share `take` and `taken`, which are told the
 * track and, for taking, the step.
 */
import { forgetReceipts } from '../player/news';
import { paidToday, dailyGift } from '../trade/dailyGift';
import {
    activatePermanentCard,
    monthCard,
    monthCardInfo,
    permanentCardInfo,
    takePermanentCard,
    weekCardInfo,
} from '../trade/cards';
import { firstRechargeInfo, kingSuit, kingSuitTiers, takeFirstDiamonds, takeFirstTier } from '../trade/earlyOffers';
import { paid } from '../trade/ledger';
import { continuityDays, continuityFinish, continuityGift, continuityInfo } from '../trade/recharging';
import { needRun, paidIn } from '../trade/runs';
import { buyFund, superFund } from '../trade/superFund';
import { take, taken } from '../trade/tracks';
import { takeTriggerGift, triggerGifts } from '../trade/triggerGifts';
import { valueGifts } from '../trade/valueGifts';
import type { Family } from '.';

/** What money brings beside the purchase itself. */
export const recharge: Family = {
    /** Products that were bought before: the first time brings more. */
    RechargePayInfo: ({ role }) => ({
        tlIds: [...new Set(role.payments.flatMap(({ fromType, id }) => (fromType === 'common' ? id : [])))],
    }),

    // ---- cards

    RechargeMonthCardInfo: (turn) => ({ cmdMonthCardInfo: monthCardInfo(turn) }),

    RechargeMonthCardReward(turn) {
        // The request names no step, so the card's track is always asked for step 1.
        const tlCmdGoods = take(turn, monthCard, 1);
        return { cmdMonthCardInfo: monthCardInfo(turn), tlCmdGoods };
    },

    RechargePermanentCardInfo: (turn) => ({ cmdPermanentCardInfo: permanentCardInfo(turn) }),

    RechargePermanentCardActive(turn) {
        // Activating the card brings goods of its own, apart from those of
        // `RechargePermanentCardReward`. Both read the card's state after the change.
        const tlCmdGoods = activatePermanentCard(turn);
        return { cmdPermanentCardInfo: permanentCardInfo(turn), tlCmdGoods };
    },

    RechargePermanentCardReward(turn) {
        const tlCmdGoods = takePermanentCard(turn);
        return { cmdPermanentCardInfo: permanentCardInfo(turn), tlCmdGoods };
    },

    RechargeWeekCardInfo: (turn) => ({ cmdWeekCardInfo: weekCardInfo(turn) }),

    // ---- packs

    RechargeValueGiftInfo: (turn) => ({ tlCmdValueGiftInfo: valueGifts(turn) }),

    RechargeTriggerGiftInfo: (turn) => ({ tlCmdTriggerGiftInfo: triggerGifts(turn) }),

    RechargeTriggerGiftReceive: (turn, { resId }) => ({ tlCmdGoods: takeTriggerGift(turn, resId) }),

    // ---- the daily gift and the super fund

    RechargeDailyInfo: (turn) => ({ accumulMoney: paidToday(turn), recordReceive: taken(turn, dailyGift) }),

    RechargeDailyReward(turn, { refId }) {
        // Has to stay ahead of the reply: `taken` would otherwise be read before this step is on
        // record.
        const tlCmdGoods = take(turn, dailyGift, refId);
        return { recordReceive: taken(turn, dailyGift), tlCmdGoods };
    },

    /** Follows each purchase, and says which ones the player has seen. */
    RechargeFundInfo(turn, { receipts }) {
        // This request is no mere reading: the receipts the client lists as seen are forgotten
        // before the reply is built.
        forgetReceipts(turn, receipts);
        return {
            buy: turn.role.hasFund,
            accumulateNum: paid(turn.role).rmb,
            receiveRecord: taken(turn, superFund),
            pveSectionId: turn.role.line.sectionId,
        };
    },

    RechargeFundBuy(turn) {
        // The reply's `buy: true` is fixed, so it is right only because a refusal thrown in here
        // ends the request before the reply.
        buyFund(turn);
        return { buy: true };
    },

    RechargeFundReward(turn, { refId }) {
        const tlCmdGoods = take(turn, superFund, refId);
        return { receiveRecord: taken(turn, superFund), tlCmdGoods };
    },

    // ---- for the first yuan, for every day, for large sums

    RechargeFirstInfo: (turn) => ({ cmdRechargeFirstInfo: firstRechargeInfo(turn) }),

    RechargeFirstReward(turn, { resId }) {
        // The tiers are taken one by one by `resId`, while the diamonds of the same offer have
        // their own request below. Both answer with the same state, so the client can redraw the
        // whole offer from either.
        const tlCmdGoods = takeFirstTier(turn, resId);
        return { cmdRechargeFirstInfo: firstRechargeInfo(turn), tlCmdGoods };
    },

    RechargeFirstFinishReward(turn) {
        const tlCmdGoods = takeFirstDiamonds(turn);
        return { cmdRechargeFirstInfo: firstRechargeInfo(turn), tlCmdGoods };
    },

    RechargeContinuityGiftInfo: continuityInfo,

    RechargeContinuityGiftReward(turn, { days }) {
        // `days` is the step of the track `continuityGift`. The finishing reward also goes by
        // `days`, but on the track `continuityFinish`, so the same number means another reward
        // there.
        const tlCmdGoods = take(turn, continuityGift, days);
        return { tlCmdContinuityGiftInfo: continuityDays(turn), tlCmdGoods };
    },

    RechargeContinuityGiftFinishReward: (turn, { days }) => ({ tlCmdGoods: take(turn, continuityFinish, days) }),

    // The sum is asked for this run by name, where the super fund reads `paid` for the role as a
    // whole, so the two figures may differ for one player.
    RechargeEmperorEquipInfo: (turn) => ({
        accumulMoney: paidIn(turn, 'kingSuit').rmb,
        endTime: needRun(turn, 'kingSuit').endTime,
        tlCmdEmperorEquipAwardInfo: kingSuitTiers(turn),
    }),

    RechargeEmperorEquipReceiveAward(turn, { resId }) {
        // Taken before the tiers are read, so the list in the reply shows the tier as it is after
        // the reward.
        const tlCmdGoods = take(turn, kingSuit, resId);
        return { tlCmdGoods, tlCmdEmperorEquipAwardInfo: kingSuitTiers(turn) };
    },
};
