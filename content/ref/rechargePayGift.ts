import { int, payKey, table } from '#tools/ref/table';

/** Season-pass paid gifts. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        payChannelKey: payKey,
    },
    standsFor: ['payChannelKey'],
    rows: [{ id: 1, payChannelKey: 'goods_68' }],
});
