import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Goods } from '#app/ref/goodsRules';
import { isOpenHere } from '../editions';
import type { Leftover } from '../settling';
import type { Turn } from '../Turn';
import { WEEK_CARD, weekCardOf } from './cards';
import { purchases } from './ledger';
import { passOffer } from './seasonPass';
import { giftOffer } from './taskBoxes';
import { triggerGiftOffer } from './triggerGifts';
import { valueGiftOffer } from './valueGifts';

/** What a row of a selling screen gives, and the product that it asks for. */
export interface Offer {
    payKey: string;
    goods: readonly Goods[];
    /** What comes beside it. */
    mail?: Leftover;
}

/**
 * What a purchase brings, by the screen that sells: each says what one of its rows is for this player, and nothing when he
 * can't have it now. What somebody has bought he keeps by the ledger, which `purchases` reads.
 */
export const offers: Record<string, (turn: Turn, id: number) => Offer | undefined> = {
    /** Diamonds, twice as many for the first time; and the week card. */
    common(turn, id) {
        const product = turn.ref.RefMgrpayChannel.getRef('id', id);
        if (!product) return undefined;
        const { key: payKey, diamond } = product;
        if (id === WEEK_CARD) return weekCardOf(turn) ? undefined : { payKey, goods: weekCardReward(turn) };
        const isFirst = isOpenHere(turn, 'firstRechargeDouble') && !purchases(turn.role, 'common', id).length;
        return { payKey, goods: [{ resId: roleProperty.diamond, number: isFirst ? 2 * diamond : diamond }] };
    },

    monthCard: ({ ref: { RefMgrrechargeConfig } }) => ({
        payKey: RefMgrrechargeConfig.getRef('key', 'monthCardPayKey').value,
        goods: RefMgrrechargeConfig.getRef('key', 'monthCardReward').value,
    }),

    valueGift: valueGiftOffer,
    triggerGift: triggerGiftOffer,
    bounty: passOffer,
    sevenDayTaskGift: giftOffer,
};

const weekCardReward = ({ ref }: Turn): readonly Goods[] => ref.RefMgrrechargeWeekCard.getRef('day', 1)!.reward;
