import { int, picture, table } from '#tools/ref/table';

/** What stands behind the calendar on a day of each season. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        icon: picture,
    },
    standsFor: 'nothing',
    rows: ['春', '夏', '秋', '冬'].map((season, i) => ({ id: i + 1, icon: `ui://日历/背景_${season}` })),
});
