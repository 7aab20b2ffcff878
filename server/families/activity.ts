import type { Family } from '.';
import { claim } from '../player/claim';
import { giftCodes } from '../player/giftCodes';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { heroComing } from '../trade/earlyOffers';
import { openSupply, supplyInfo } from '../trade/offerShops';
import { consumeInfo, diamondsConsume, rechargeTexts, singleRecharge, sumRecharge } from '../trade/recharging';
import { paidIn } from '../trade/runs';
import { signIn, signInfo } from '../trade/signIn';
import { standOf, take, taken, type Track } from '../trade/tracks';
import type { Turn } from '../Turn';

/** How often each reward was taken, and what waits. */
function counts(turn: Turn, track: Track) {
    const rows = standOf(turn, track);
    return {
        recordReceive: rows.flatMap((row) => (row.taken ? { resId: row.id, times: row.taken } : [])),
        canReceive: rows.flatMap((row) => (row.left ? { resId: row.id, times: row.left } : [])),
    };
}

export const activity: Family = {
    /** Each player can use a code once. */
    CdKey(turn, { code }) {
        const typed = code.trim().toUpperCase();
        const gift = giftCodes.find((one) => one.code === typed) ?? refuse('noSuchGift');
        claim(turn, 'giftCode', gift.id);
        return { tlCmdGoods: grant(turn, gift.goods) };
    },

    /** The rows of an activity, as text. */
    ActivityJson(turn, { activityId, tlJsonName }) {
        const text = Object.hasOwn(rechargeTexts, activityId) ? rechargeTexts[activityId]! : refuse('notFound');
        return { content: JSON.stringify(tlJsonName.includes(text.name) ? { [text.name]: text.rows(turn) } : {}) };
    },

    ActivitySingRechargeInfo: (turn) => counts(turn, singleRecharge),
    ActivitySingRechargeReward(turn, { resId }) {
        const tlCmdGoods = take(turn, singleRecharge, resId);
        return { tlCmdGoods, ...counts(turn, singleRecharge) };
    },

    ActivitySumRechargeInfo: (turn) => ({
        rechargeSum: paidIn(turn, 'sumRecharge').rmb,
        record: taken(turn, sumRecharge),
    }),
    ActivitySumRechargeReward(turn, { resId }) {
        const tlCmdGoods = take(turn, sumRecharge, resId);
        return { tlCmdGoods, record: taken(turn, sumRecharge) };
    },

    ActivitySumDiamondConsumeInfo: (turn) => ({ ...consumeInfo(turn), recordReceive: taken(turn, diamondsConsume) }),
    ActivitySumDiamondConsumeReward(turn, { id }) {
        const tlCmdGoods = take(turn, diamondsConsume, id);
        return { tlCmdGoods, recordReceive: taken(turn, diamondsConsume) };
    },

    ActivitySignInfo: signInfo,
    ActivitySign: (turn) => ({ tlCmdGoods: signIn(turn) }),

    ActivityDiamondSupplyInfo: supplyInfo,
    ActivityDiamondSupplyReward: (turn, { id }) => openSupply(turn, id),

    /** In hundredths of a yuan. */
    HeroComingIndex: (turn) => ({
        rechargeSum: 100 * paidIn(turn, 'heroComing').rmb,
        record: standOf(turn, heroComing)[0]?.taken ?? 0,
    }),
    HeroComingReward: (turn) => ({ tlCmdGoods: take(turn, heroComing, 1) }),
};
