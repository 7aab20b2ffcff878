import { goodsList, int, list, table } from '#tools/ref/table';
import { item, power } from './_goods';

const BADGES = ['步兵徽章', '骑兵徽章', '射手徽章', '战车徽章'];

const rewards: [index: number[], electricity: number, badges: number][] = [
    [[1], 200_000, 100],
    [[2], 180_000, 80],
    [[3], 150_000, 70],
    [[4, 10], 100_000, 50],
    [[11, 20], 50_000, 30],
    [[21, 5000], 50_000, 20],
];

/** Corpse invasion ranking rewards by rank range. */
export default table({
    columns: {
        /** One rank, or the first and the last of several. */
        index: list(int),
        reward: goodsList,
    },
    rows: rewards.map(([index, electricity, badges]) => ({
        index,
        reward: [power(electricity), ...BADGES.map((badge) => item(badge, badges))],
    })),
});
