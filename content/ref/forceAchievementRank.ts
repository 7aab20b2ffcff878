import { goodsList, int, picture, table } from '#tools/ref/table';
import { diamond, power } from './_goods';

/** First and last place, and what each of them gets. */
const places: [first: number, last: number, diamonds: number, electricity: number][] = [
    [1, 1, 1000, 200_000],
    [2, 2, 600, 120_000],
    [3, 3, 400, 80_000],
    [4, 6, 200, 50_000],
    [7, 10, 100, 30_000],
];

/** What the contest for the lead of a force brings, by place. */
export default table({
    columns: {
        endRank: int,
        point: int,
        startRank: int,
        icon: picture,
        reward: goodsList,
    },
    rows: places.map(([startRank, endRank, diamonds, electricity]) => ({
        startRank,
        endRank,
        /** Places count, nothing else. */
        point: 0,
        icon: 'ui://公用0/图标_钻石',
        reward: [diamond(diamonds), power(electricity)],
    })),
});
