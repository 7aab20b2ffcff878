/*
 * Lays out the ranking prizes for rounds 1 to 4, which are the ids of `fabulouslyRich`. Every
 * round repeats the same list, so changing a prize changes it in all four.
 */
import { goodsList, int, list, table } from '#tools/ref/table';
import type { Goods } from '#tools/ref/table';
import { diamond, item } from './_goods';

/**
 * The ranges join without gaps or overlaps from 1 to 50; a rank of 51 or lower down the list has
 * no row.
 */
const PLACES: [index: number[], reward: Goods[]][] = [
    [[1], [item('绝密档案', 3), item('王者宝箱', 5), diamond(3000)]],
    [[2], [item('绝密档案', 2), item('王者宝箱', 4), diamond(2000)]],
    [[3], [item('绝密档案', 1), item('王者宝箱', 3), diamond(1500)]],
    [
        [4, 5],
        [item('王者宝箱', 3), item('特别招募令', 2), diamond(1000)],
    ],
    [
        [6, 10],
        [item('王者宝箱', 2), item('高级招募令', 2), diamond(600)],
    ],
    [
        [11, 20],
        [item('王者宝箱', 1), item('高级招募令', 1), diamond(400)],
    ],
    [
        [21, 50],
        [item('黄金宝箱', 2), item('招募令', 3), diamond(200)],
    ],
];

/** Fabulously-rich ranking rewards by rank range. */
export default table({
    columns: {
        /** One rank, or the first and the last of several. */
        index: list(int),
        round: int,
        reward: goodsList,
    },
    rows: [1, 2, 3, 4].flatMap((round) => PLACES.map(([index, reward]) => ({ index, round, reward }))),
});
