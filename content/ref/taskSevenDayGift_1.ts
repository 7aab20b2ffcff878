import { goodsList, int, payKey, table } from '#tools/ref/table';

export const columns = {
    id: int,
    day: int,
    originalPrice: int,
    payChannelKey: payKey,
    consume: goodsList,
    rewards: goodsList,
};

/** Seven-day gift packs, edition 1. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
