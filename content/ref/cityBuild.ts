import { conditions, int, picture, table, text } from '#tools/ref/table';

const works = ['城墙', '兵站', '发电站', '粮仓', '公路'] as const;
export type Works = (typeof works)[number];

/** What can be built in a city of the world. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        condition: conditions,
        icon: picture,
    },
    standsFor: ['name'],
    rows: works.map((name, i) => ({ resId: i + 1, name, condition: [], icon: `ui://世界城池/建设_${name}` })),
});
