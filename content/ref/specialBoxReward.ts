import { goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';

/** Rewards for opening them. */
export default table({
    key: ['point'],
    columns: {
        point: int,
        rewards: goodsList,
    },
    standsFor: 'nothing',
    rows: [
        { point: 20, rewards: [item('青铜宝箱', 1)] },
        { point: 30, rewards: [item('青铜宝箱', 1)] },
        { point: 40, rewards: [item('青铜宝箱', 1)] },
        { point: 50, rewards: [item('白银宝箱', 1)] },
        { point: 70, rewards: [item('黄金宝箱', 1)] },
        { point: 100, rewards: [item('王者宝箱', 1)] },
    ],
});
