import { goodsList, int, list, ref, table } from '#tools/ref/table';

/** Ways to recruit heroes. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        type: int,
        /** The heroes shown beside the draw. */
        heroList: list(ref('hero')),
        /** The ticket, and how many one draw takes. */
        itemConsume: goodsList,
        /** A `poolId` of `drawcardPool`. */
        poolRefId: int,
        priceType: ref('roleProperty'),
        /** The price when tickets are short. */
        priceValue: int,
        /** What every draw gives besides. */
        rewardGoods: goodsList,
        /** After so many draws a hero of the best quality is sure. */
        round: int,
        /** Free draws a day. */
        times: int,
    },
    rows: [],
});
