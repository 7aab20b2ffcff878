import { goodsList, int, payKey, picture, table } from '#tools/ref/table';

export const columns = {
    id: int,
    earning: int,
    payChannelKey: payKey,
    recharegeDiamond: int,
    time: int,
    icon: picture,
    rewards: goodsList,
};

/** Limited-time trigger gifts, edition 1. */
export default table({
    key: ['id'],
    columns,
    rows: [],
});
