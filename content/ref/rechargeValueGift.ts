import { goodsList, int, payKey, picture, table, text } from '#tools/ref/table';

/** Value gift packs. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        type: int,
        infos: text,
        number: int,
        payChannelKey: payKey,
        preId: int,
        ratio: int,
        sortIndex: int,
        icon: picture,
        reward: goodsList,
    },
    rows: [],
});
