import { flag, int, list, picture, table, text } from '#tools/ref/table';

/** A product is named after its price in yuan: what costs the same has one name. */
const product = (id: number, rmb: number, diamond: number, common = 1) => ({
    key: `goods_${rmb}`,
    id,
    common,
    diamond,
    rmb,
    path: common ? `ui://充值/钻石_${id}` : 'ui://公用0/图标_钻石',
    redPacketNum: [Math.round(diamond / 20), Math.round(diamond / 5)],
});

/** What can be bought for money. */
export default table({
    key: ['id'],
    columns: {
        key: text,
        id: int,
        /** 1: diamonds, listed in the recharge store. 0: the week card. */
        common: flag,
        diamond: int,
        /** The price in yuan. */
        rmb: int,
        path: picture,
        /** The least and the highest bonus. */
        redPacketNum: list(int),
    },
    standsFor: ['key'],
    rows: [
        product(1, 6, 60),
        product(2, 30, 300),
        product(3, 68, 680),
        product(4, 128, 1280),
        product(5, 328, 3280),
        product(6, 648, 6480),
        product(7, 30, 300, 0),
    ],
});
