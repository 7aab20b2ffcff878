import { int, table } from '#tools/ref/table';

/** In thousands. */
const experience = [
    50, 100, 150, 200, 300, 600, 1200, 2000, 3000, 5000, 8000, 11000, 14000, 17000, 20000, 23000, 26000, 29000, 32000,
    35000,
];

/** The levels of a force's treasury. */
export default table({
    key: ['level'],
    columns: {
        level: int,
        exp: int,
    },
    rows: experience.map((thousands, i) => ({ level: i + 1, exp: 1000 * thousands })),
});
