/*
 * Answers the requests of gift codes, recharge and spending rewards, signing in, treasures and the
 * richest players. The handlers are thin: which rewards were taken or still wait is kept by
 * tracks, `take` hands one out, and `taken`, `standOf` and `statesOf` read a track in the form
 * that a response wants. Where a handler both changes and reports, the change comes first, so that
 * the client sees the state after it.
 */
import type { Family } from '.';
import { claim } from '../player/claim';
import { giftCodes } from '../player/giftCodes';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';
import { heroComing } from '../trade/earlyOffers';
import { richRewards } from '../trade/fabulouslyRich';
import { openSupply, supplyInfo } from '../trade/offerShops';
import { consumeInfo, diamondsConsume, rechargeTexts, singleRecharge, sumRecharge } from '../trade/recharging';
import { paidIn } from '../trade/runs';
import { signIn, signInfo } from '../trade/signIn';
import { standOf, statesOf, take, taken, type Track } from '../trade/tracks';
import {
    buyAtWorldEnd,
    buyCast,
    cast,
    castInfo,
    choosePrizes,
    drawAtWorldEnd,
    endTreasureRewards,
    turnWheel,
    wheelInfo,
    worldEndInfo,
    worldEndRewards,
} from '../trade/treasures';
import type { Turn } from '../Turn';

/**
 * The status only says whether a reward was taken at all: 0 stays 0, and 1 or 3 times both become
 * 1.
 */
const awardsOf = (turn: Turn) =>
    standOf(turn, worldEndRewards).map((row) => ({ awardId: row.id, status: Number(row.taken > 0) }));

/** How often each reward was taken, and what waits. */
function counts(turn: Turn, track: Track) {
    // One reading of the track serves both lists. A row taken twice with one more waiting appears
    // in both, with times 2 and 1, and a row with neither appears in none.
    const rows = standOf(turn, track);
    return {
        recordReceive: rows.flatMap((row) => (row.taken ? { resId: row.id, times: row.taken } : [])),
        canReceive: rows.flatMap((row) => (row.left ? { resId: row.id, times: row.left } : [])),
    };
}

export const activity: Family = {
    /** Each player can use a code once. */
    CdKey(turn, { code }) {
        // Blanks around the code and small letters don't matter: " abc " finds "ABC". A code in
        // the list must therefore be in capitals itself, or nobody can match it.
        const typed = code.trim().toUpperCase();
        const gift = giftCodes.find((one) => one.code === typed) ?? refuse('noSuchGift');
        // The claim is kept under the gift's id and not under the text, so codes that shared an id
        // would count as one.
        claim(turn, 'giftCode', gift.id);
        return { tlCmdGoods: grant(turn, gift.goods) };
    },

    /** The rows of an activity, as text. */
    ActivityJson(turn, { activityId, tlJsonName }) {
        // Only the table's own keys count. A plain lookup would also find what each object
        // inherits, such as `toString`.
        const text = Object.hasOwn(rechargeTexts, activityId) ? rechargeTexts[activityId]! : refuse('notFound');
        // A client that doesn't ask for this activity's name gets an empty object as text, not a
        // refusal, and the rows aren't built.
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
        // Taken first, so that the record already includes this reward.
        const tlCmdGoods = take(turn, sumRecharge, resId);
        return { tlCmdGoods, record: taken(turn, sumRecharge) };
    },

    ActivitySumDiamondConsumeInfo: (turn) => ({ ...consumeInfo(turn), recordReceive: taken(turn, diamondsConsume) }),
    ActivitySumDiamondConsumeReward(turn, { id }) {
        const tlCmdGoods = take(turn, diamondsConsume, id);
        // Only the record is sent back here; the figures of `consumeInfo` come with the info
        // request alone.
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
    // The reward has no choice, so the request carries no id and the row is fixed to 1.
    HeroComingReward: (turn) => ({ tlCmdGoods: take(turn, heroComing, 1) }),

    // ---- treasures

    EndTreasureIndex: (turn) => ({ ...wheelInfo(turn), tlCmdEndTreasureState: statesOf(turn, endTreasureRewards) }),
    EndTreasureChoice: (turn, { id }) => choosePrizes(turn, id),
    EndTreasureDraw: turnWheel,
    EndTreasureReward(turn, { id }) {
        const tlCmdGoods = take(turn, endTreasureRewards, id);
        return { tlCmdGoods, tlCmdEndTreasureState: statesOf(turn, endTreasureRewards) };
    },
    EndTreasureRecord: ({ role }) => ({ tlCmdDrawState: role.treasures.wheelRecord }),

    ActivityWorldEndsTreasureInfo: (turn) => ({
        ...worldEndInfo(turn),
        tlCmdWorldEndsTreasureAwardStatus: awardsOf(turn),
    }),
    ActivityWorldEndsTreasureBuy(turn, { count }) {
        // The draw must come before `awardsOf`, so that the statuses belong to the state it leaves
        // behind.
        const drawn = drawAtWorldEnd(turn, count);
        return { ...drawn, tlCmdWorldEndsTreasureAwardStatus: awardsOf(turn) };
    },
    ActivityWorldEndsTreasureAcceptAward(turn, { awardId }) {
        const tlCmdGoods = take(turn, worldEndRewards, awardId);
        return { tlCmdGoods, tlCmdWorldEndsTreasureAwardStatus: awardsOf(turn) };
    },
    ActivityWorldEndsTreasureExchange: (turn, { id }) => buyAtWorldEnd(turn, id),

    ActivityCastTreasureInfo: castInfo,
    ActivityCastTreasureBuy: (turn, { count }) => cast(turn, count),
    ActivityCastTreasureExchange: (turn, { id }) => buyCast(turn, id),

    // ---- who is the richest

    FabulouslyRichReward(turn, { id }) {
        // `take` changes the track that `statesOf` reads in the next line, so the two can't change
        // places.
        const tlCmdGoods = take(turn, richRewards, id);
        return { tlCmdGoods, tlCmdFabulouslyRichState: statesOf(turn, richRewards) };
    },
};
