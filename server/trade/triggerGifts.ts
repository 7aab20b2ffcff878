import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { CmdGoods, CmdTriggerGiftInfo } from '#protobuf/messages';
import { editionRows, isOpenHere } from '../editions';
import { claim } from '../player/claim';
import { grant } from '../player/goods';
import { sendRewards } from '../player/mail';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';
import { paid, purchases } from './ledger';
import type { Offer } from './offers';
import type { TriggeredGift } from './state';

type Gift = RefRows['rechargeTriggerGift_1'];

/* Gifts that follow what has just happened to the player, each once and for a short time. */

const HOUR = 3_600_000;
/** The chapter from which on they come. */
const FIRST_CHAPTER = 4;
/** So many in a row call for help. */
const DEFEATS = 3;

const rowsOf = (turn: Turn): readonly Gift[] => editionRows(turn, 'rechargeTriggerGift');
const rowOf = (turn: Turn, id: number): Gift | undefined => rowsOf(turn).find((row) => row.id === id);

/** Offers what goes with an occasion, unless there was something within the hour. */
export function triggerGift(turn: Turn, occasion: Gift['occasion'], at = 0): void {
    const { role, now } = turn;
    const last = role.triggerGifts.at(-1);
    if (role.pieceId < FIRST_CHAPTER || (last && now < last.at + HOUR)) return;
    const isNew = ({ id }: Gift): boolean => !role.triggerGifts.some((one) => one.id === id);
    const gift = rowsOf(turn).find((row) => row.occasion === occasion && row.at === at && isNew(row));
    if (!gift) return;
    const one = { id: gift.id, at: now, endTime: now + 1000 * gift.time };
    role.triggerGifts.push(one);
    turn.later('triggerGiftEnds', one.endTime, one.id);
    turn.push('CmdRechargeTriggerGiftActiveBroMsg', { cmdTriggerGiftInfo: infoOf(turn, one) });
}

/** A fight at the defence line has ended. */
export function noteFight(turn: Turn, sectionId: number, isWon: boolean): void {
    const { role } = turn;
    role.defeats = isWon ? 0 : role.defeats + 1;
    if (isWon) triggerGift(turn, 'section', sectionId);
    else if (role.defeats >= DEFEATS) {
        role.defeats = 0;
        triggerGift(turn, 'defeats');
    }
}

const infoOf = ({ role }: Turn, { id, at, endTime }: TriggeredGift): CmdTriggerGiftInfo => ({
    id,
    endTime,
    activityDiamond: paid(role, at, endTime).diamond,
});

/** Bought, or taken. */
const isGone = ({ role }: Turn, id: number): boolean =>
    purchases(role, 'triggerGift', id).length > 0 || !!role.claimed[`triggerGift ${id}`];

/** Those on offer now. */
const onOffer = (turn: Turn): TriggeredGift[] =>
    turn.role.triggerGifts.filter(({ id, endTime }) => turn.now < endTime && !isGone(turn, id));

export const triggerGifts = (turn: Turn): CmdTriggerGiftInfo[] => onOffer(turn).map((one) => infoOf(turn, one));

export function triggerGiftOffer(turn: Turn, id: number): Offer | undefined {
    const gift = rowOf(turn, id);
    const isSold = isOpenHere(turn, 'rechargeTriggerGift_1') && onOffer(turn).some((one) => one.id === id);
    return gift && isSold ? { payKey: gift.payChannelKey, goods: gift.rewards } : undefined;
}

/** Whether enough was paid for a gift that nobody buys. */
const isEarned = (turn: Turn, one: TriggeredGift, { recharegeDiamond }: Gift): boolean =>
    recharegeDiamond > 0 && infoOf(turn, one).activityDiamond! >= recharegeDiamond;

export function takeTriggerGift(turn: Turn, id: number): CmdGoods[] {
    const one = onOffer(turn).find((gift) => gift.id === id) ?? refuse('giftExpired');
    const gift = rowOf(turn, id)!;
    if (!isEarned(turn, one, gift)) refuse('notReached');
    claim(turn, 'triggerGift', id);
    return grant(turn, gift.rewards);
}

export const triggerGiftTimers = {
    /** What was paid for and nobody has taken comes by itself. */
    triggerGiftEnds(turn: Turn, id: number): void {
        const one = turn.role.triggerGifts.find((gift) => gift.id === id);
        const gift = rowOf(turn, id);
        if (!one || !gift || isGone(turn, id) || !isEarned(turn, one, gift)) return;
        claim(turn, 'triggerGift', id);
        sendRewards(turn, gift.rewards, '限时礼包', '礼包到点收摊了。\n你已经付够了，却忘了来拿，东西给你留着。');
    },
};

export const remindOfTriggerGifts = (turn: Turn): void =>
    remind(turn, CmdRemindType.recharge_trigger_gift, onOffer(turn).length);
