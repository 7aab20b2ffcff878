import { int, picture, ref, table, text } from '#tools/ref/table';

/** Black-gold hero activity windows. */
export default table({
    key: ['id', 'season'],
    columns: {
        id: int,
        season: int,
        name: text,
        heroid: ref('hero'),
        endTime: int,
        /** Days after the server opened. */
        startTime: int,
        icon: picture,
    },
    rows: [],
});
