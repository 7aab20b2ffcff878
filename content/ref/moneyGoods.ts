import { type Goods, table } from '#tools/ref/table';
import { range, through } from './_curves';
import { item, gold } from './_goods';
import { shopColumns } from './_shops';

/** Purchases that each have a price of their own. */
const STEPS = 50;

/** From its first price on, each purchase is dearer by the same factor. */
function dearer(goods: Goods, first: number, last: number) {
    const price = through([1, first], [STEPS, last]);
    return {
        goods: [goods],
        priceType: gold(0).resId,
        priceValue: range(1, STEPS).map((at) => Number(price(at).toPrecision(3))),
    };
}

/** The banknote shop: as much as one likes, and what one has bought is never forgotten. */
export default table({
    key: ['id'],
    columns: shopColumns,
    standsFor: ['goods'],
    rows: [
        { id: 1, ...dearer(item('招募令', 1), 20_000, 1e14) },
        { id: 2, ...dearer(item('战术笔记', 5), 10_000, 1.2e14) },
        { id: 3, ...dearer(item('将军回忆录', 2), 50_000, 1.5e14) },
        { id: 4, ...dearer(item('军粮', 2), 30_000, 2e14) },
        { id: 5, ...dearer(item('蓄电池', 2), 30_000, 2e14) },
        { id: 6, ...dearer(item('30分钟加速', 1), 40_000, 3e14) },
        { id: 7, ...dearer(item('青铜宝箱', 1), 100_000, 4e14) },
        { id: 8, ...dearer(item('突破石', 5), 200_000, 5e14) },
        { id: 9, ...dearer(item('白银宝箱', 1), 500_000, 8e14) },
        { id: 10, ...dearer(item('高级招募令', 1), 1_000_000, 1e15) },
    ],
});
