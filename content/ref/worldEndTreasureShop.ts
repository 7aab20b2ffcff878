/*
 * Fills the shop for two rounds by joining a name in GOODS with the entry of PLACES at the same
 * index: worth, price and limit belong to the position, not to the goods.
 */
import { goodsList, int, table } from '#tools/ref/table';
import { forDiamonds, type Known } from './_worth';

/** Worth in diamonds, price in points, and how often. A draw brings 10 points. */
const PLACES = [
    [2000, 400, 1],
    [800, 160, 2],
    [800, 160, 2],
    [400, 80, 3],
    [200, 40, 5],
    [120, 25, 10],
    [60, 12, 20],
    [60, 12, 20],
] as const;

const GOODS: Known[][] = [
    ['绝密档案', '王者宝箱', '特别招募令', '人事档案', '黄金宝箱', '战术沙盘', '合金锭', '突破石'],
    ['绝密档案', '王者宝箱', '半封遗书', '高级招募令', '王者强化石', '图纸筒', '卡车电瓶', '招募令'],
];

/** World-end treasure shop. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        priceValue: int,
        round: int,
        times: int,
        goods: goodsList,
    },
    standsFor: ['goods'],
    rows: GOODS.flatMap((names, i) =>
        names.map((name, place) => {
            const [worth, priceValue, times] = PLACES[place]!;
            // Round 2, place 3 gets id 23; an eleventh place would run into the next round's ids.
            return { id: 10 * (i + 1) + place, round: i + 1, priceValue, times, goods: [forDiamonds(name, worth)] };
        }),
    ),
});
