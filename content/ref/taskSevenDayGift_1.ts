import { goodsList, int, optional, payKey, table } from '#tools/ref/table';
import { sevenDayGifts } from './_sevenDays';

export const columns = {
    id: int,
    day: int,
    originalPrice: int,
    /** Of a gift for money. */
    payChannelKey: optional(payKey),
    consume: goodsList,
    rewards: goodsList,
};

/** Seven-day gift packs, edition 1. */
export default table({
    key: ['id'],
    columns,
    standsFor: ['day', 'rewards'],
    rows: sevenDayGifts,
});
