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
    standsFor: 'nothing',
    rows: [3, 7, 11, 15].map((startTime, i) => ({
        id: i + 1,
        name: '富可敌国',
        season: 2,
        startTime,
        continueTime: 1,
        icon: 'ui://主界面/功能_富可敌国',
    })),
});
