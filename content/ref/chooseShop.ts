import { type Goods, goodsList, int, table } from '#tools/ref/table';
import { item } from './_goods';
import { heroFragments } from './_offers';

type Choice = [id: number, goods: Goods, day?: number, laterDay?: number];

const FIRST = 9;

/** The coins come with their shops. */
const CHOICES: Choice[] = [
    [1, heroFragments('纪时', 10)],
    [2, heroFragments('闻笛', 15)],
    [3, heroFragments('唐扣', 25)],
    [4, heroFragments('石守桥', 25)],
    [5, item('绝密档案', 1), 15],
    [6, item('人事档案', 1)],
    [7, item('特别招募令', 1)],
    [8, item('高级招募令', 2)],
    [9, item('王者宝箱', 1)],
    [10, item('黄金宝箱', 4)],
    [11, item('合金锭', 16)],
    [12, item('战术沙盘', 14)],
    [13, item('王者强化石', 14)],
    [101, item('紫铜币', 10)],
    [102, item('黄铜币', 10), 13, 11],
    [103, item('白银币', 10), 17, 13],
    [104, item('赤金币', 10), 27, 17],
    [105, item('黑金币', 10), 39, 21],
];

/** What a choice of the self-select gift can bring. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** The first of the server's days on which it is there, and the same from season 2 on. */
        days: int,
        days_season_2: int,
        goods: goodsList,
    },
    standsFor: ['goods'],
    rows: CHOICES.map(([id, goods, days = FIRST, days_season_2 = days]) => ({
        id,
        days,
        days_season_2,
        goods: [goods],
    })),
});
