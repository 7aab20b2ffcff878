import { goodsList, int, list, table } from '#tools/ref/table';
import { diamond, power } from './_goods';
import titles from './title';

/** First and last place, and what each of them gets. */
const places: [first: number, last: number, diamonds: number, electricity: number, title?: string][] = [
    [1, 1, 1000, 300_000, '一人成军'],
    [2, 2, 800, 250_000, '人形路障'],
    [3, 3, 600, 200_000, '拆迁办'],
    [4, 4, 500, 150_000, '夜班标兵'],
    [5, 5, 400, 120_000, '还活着'],
    [6, 10, 300, 100_000],
    [11, 50, 200, 60_000],
    [51, 10_000, 100, 30_000],
];

/** What a place in the merit ranking brings when the year ends. */
export default table({
    columns: {
        /** One rank, or the first and the last of several. */
        index: list(int),
        reward: goodsList,
    },
    rows: places.map(([first, last, diamonds, electricity, title]) => ({
        index: first === last ? [first] : [first, last],
        reward: [
            ...titles.rows.filter(({ name }) => name === title).map(({ resId }) => ({ resId, number: 1 })),
            diamond(diamonds),
            power(electricity),
        ],
    })),
});
