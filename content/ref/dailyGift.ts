import { goodsList, int, table, text } from '#tools/ref/table';
import { diamond, item } from './_goods';

/** Gifts for what is paid within a day. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** In yuan. */
        money: int,
        rewards: goodsList,
    },
    standsFor: ['money'],
    rows: [
        {
            id: 1,
            name: '6元每日礼包',
            money: 6,
            rewards: [diamond(60), item('招募令', 2), item('战术笔记', 10), item('1小时加速', 2)],
        },
        {
            id: 2,
            name: '30元每日礼包',
            money: 30,
            rewards: [diamond(200), item('高级招募令', 1), item('将军回忆录', 10), item('白银宝箱', 2)],
        },
        {
            id: 3,
            name: '每日免费礼包',
            money: 0,
            rewards: [diamond(20), item('招募令', 1), item('零钱袋', 2), item('30分钟加速', 1)],
        },
    ],
});
