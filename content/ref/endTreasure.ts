import { goodsList, int, table } from '#tools/ref/table';
import { eachFor } from './_treasures';
import type { Known } from './_worth';

/** By quality. */
const PRIZES: { weight: number; worth: number; names: Known[] }[] = [
    {
        weight: 1800,
        worth: 80,
        names: [
            ...(['招募令', '突破石', '将军回忆录', '精制强化石', '蓄电池'] as const),
            ...(['军粮', '步兵徽章', '骑兵徽章', '射手徽章', '战车徽章'] as const),
        ],
    },
    {
        weight: 1000,
        worth: 180,
        names: [
            ...(['白银宝箱', '合金锭', '1小时加速', '完美强化石', '战术沙盘'] as const),
            ...(['图纸筒', '运钞箱', '卡车电瓶', '火控电脑'] as const),
        ],
    },
    {
        weight: 400,
        worth: 800,
        names: ['黄金宝箱', '半封遗书', '特别招募令', '王者宝箱', '人事档案', '王者强化石', '高级招募令', '8小时加速'],
    },
];

/** End-of-day treasure pool. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        quality: int,
        season: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    standsFor: ['goods'],
    rows: [1, 2].flatMap((season) =>
        PRIZES.flatMap(({ weight, worth, names }, i) =>
            eachFor(worth * (1 + 0.2 * (season - 1)), names).map((goods, place) => ({
                id: 1e3 * season + 100 * (i + 1) + place,
                quality: i + 1,
                season,
                weight,
                goods: [goods],
            })),
        ),
    ),
});
