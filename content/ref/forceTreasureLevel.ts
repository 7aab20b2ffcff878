import { int, table } from '#tools/ref/table';

/** The levels of a force's treasury. */
export default table({
    key: ['level'],
    columns: {
        level: int,
        exp: int,
    },
    rows: [
        { level: 1, exp: 50000 },
        { level: 11, exp: 8000000 },
        { level: 2, exp: 100000 },
        { level: 12, exp: 11000000 },
        { level: 3, exp: 150000 },
        { level: 13, exp: 14000000 },
        { level: 4, exp: 200000 },
        { level: 14, exp: 17000000 },
        { level: 5, exp: 300000 },
        { level: 15, exp: 20000000 },
        { level: 6, exp: 600000 },
        { level: 16, exp: 23000000 },
        { level: 7, exp: 1200000 },
        { level: 17, exp: 26000000 },
        { level: 8, exp: 2000000 },
        { level: 18, exp: 29000000 },
        { level: 9, exp: 3000000 },
        { level: 19, exp: 32000000 },
        { level: 10, exp: 5000000 },
        { level: 20, exp: 35000000 },
    ],
});
