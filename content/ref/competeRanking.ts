import { goodsList, int, list, table } from '#tools/ref/table';
import { competeCoin, diamond } from './_goods';

/** What a place of the compete ranking brings every day. */
const rewards: [index: number[], diamonds: number, coins: number][] = [
    [[1], 300, 1000],
    [[2], 250, 900],
    [[3], 200, 800],
    [[4, 10], 150, 700],
    [[11, 50], 100, 600],
    [[51, 100], 80, 500],
    [[101, 200], 60, 400],
    [[201, 500], 40, 300],
    [[501, 1000], 20, 200],
];

/** Compete ranking rewards by rank range. */
export default table({
    columns: {
        /** One rank, or the first and the last of several. */
        index: list(int),
        reward: goodsList,
    },
    rows: rewards.map(([index, diamonds, coins]) => ({ index, reward: [diamond(diamonds), competeCoin(coins)] })),
});
