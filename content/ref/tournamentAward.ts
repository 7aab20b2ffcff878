import { goodsList, int, table } from '#tools/ref/table';
import { diamond, item } from './_goods';
import title from './title';

/** The round of the finals: whoever reaches it has a place of his own. Before it, a place in a group. */
const FINALS = 7;

type Award = [round: number, place: number, diamonds: number, chest: string, chests: number];

/** The best first. */
const awards: Award[] = [
    [FINALS, 1, 1000, '王者宝箱', 5],
    [FINALS, 2, 800, '王者宝箱', 4],
    [FINALS, 3, 700, '王者宝箱', 3],
    [FINALS, 4, 600, '王者宝箱', 2],
    [FINALS, 5, 500, '王者宝箱', 1],
    [FINALS, 6, 480, '王者宝箱', 1],
    [FINALS, 7, 460, '王者宝箱', 1],
    [FINALS, 8, 440, '王者宝箱', 1],
    [6, 3, 400, '黄金宝箱', 3],
    [6, 4, 380, '黄金宝箱', 3],
    [5, 3, 340, '黄金宝箱', 2],
    [5, 4, 320, '黄金宝箱', 2],
    [4, 3, 280, '黄金宝箱', 1],
    [4, 4, 260, '黄金宝箱', 1],
    [3, 3, 220, '白银宝箱', 3],
    [3, 4, 200, '白银宝箱', 3],
    [2, 3, 160, '白银宝箱', 2],
    [2, 4, 150, '白银宝箱', 2],
    [1, 2, 120, '白银宝箱', 1],
    [1, 3, 110, '白银宝箱', 1],
    [1, 4, 100, '白银宝箱', 1],
];

/** What players are paid for the round in which they went out, and their place there. */
export default table({
    key: ['level', 'ranking'],
    columns: {
        /** The last round. */
        level: int,
        ranking: int,
        /** The place of this row among all. */
        rewardRank: int,
        rewards: goodsList,
    },
    standsFor: 'nothing',
    rows: awards.map(([level, ranking, diamonds, chest, chests], i) => ({
        level,
        ranking,
        rewardRank: i + 1,
        rewards: [
            // The first titles are for the first three.
            ...(i < 3 ? [{ resId: title.rows[i]!.resId, number: 1 }] : []),
            diamond(diamonds),
            item(chest, chests),
        ],
    })),
});
