/*
 * Sells each of the goods for six tenths of its worth: 王者强化石, worth 600, costs 360. The same worth
 * sets the amount through `forDiamonds`. It should be a multiple of 5, or the price isn't a whole
 * number.
 */
import { goodsList, int, ref, table } from '#tools/ref/table';
import { forDiamonds, type Known } from './_worth';

/**
 * The `roleProperty` row in which prices are paid.
 */
const DIAMOND = 6;

/** Worth in diamonds, and how often it is for sale. */
const GOODS: [name: Known, worth: number, times: number][] = [
    ['王者强化石', 600, 5],
    ['合金锭', 500, 5],
    ['完美强化石', 200, 10],
    ['突破石', 80, 20],
    ['王者宝箱', 800, 2],
    ['特别招募令', 800, 2],
    ['黄金宝箱', 200, 5],
    ['战术沙盘', 300, 5],
    ['半封遗书', 350, 5],
];

/** Cast-treasure activity shop. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        priceType: ref('roleProperty'),
        priceValue: int,
        times: int,
        goods: goodsList,
    },
    standsFor: ['goods'],
    rows: GOODS.map(([name, worth, times], i) => ({
        id: i + 1,
        priceType: DIAMOND,
        priceValue: 0.6 * worth,
        times,
        goods: [forDiamonds(name, worth)],
    })),
});
