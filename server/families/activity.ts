import type { Family } from '.';
import { claim } from '../player/claim';
import { giftCodes } from '../player/giftCodes';
import { grant } from '../player/goods';
import { refuse } from '../Refusal';

export const activity: Family = {
    /** Each player can use a code once. */
    CdKey(turn, { code }) {
        const typed = code.trim().toUpperCase();
        const gift = giftCodes.find((one) => one.code === typed) ?? refuse('noSuchGift');
        claim(turn, 'giftCode', gift.id);
        return { tlCmdGoods: grant(turn, gift.goods) };
    },
};
