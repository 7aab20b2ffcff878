import { int, picture, table, text } from '#tools/ref/table';

/** Fabulously-rich ranking activity rounds. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        continueTime: int,
        season: int,
        startTime: int,
        icon: picture,
    },
    rows: [],
});
