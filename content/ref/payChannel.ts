import { flag, int, list, picture, table, text } from '#tools/ref/table';

/** What can be bought for money. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        id: int,
        /** 1: listed in the recharge shop. */
        common: flag,
        diamond: int,
        /** The price in yuan. */
        rmb: int,
        path: picture,
        /** The least and the highest bonus. */
        redPacketNum: list(int),
    },
    rows: {},
});
