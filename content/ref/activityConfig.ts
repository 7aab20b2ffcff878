import { picture, record, table, text } from '#tools/ref/table';

/** Settings of activities. */
export default table({
    key: ['key'],
    columns: { key: text, value: record({ hero: picture, item: picture, skill: picture, stone: picture }) },
    rows: {
        /** The picture of a single recharge, by what it gives. */
        singleRechargeStatis: {
            value: {
                hero: 'ui://活动_单笔充值/英雄',
                item: 'ui://活动_单笔充值/英雄宝箱',
                skill: 'ui://活动_单笔充值/技能',
                stone: 'ui://活动_单笔充值/强化石',
            },
        },
    },
    plain: true,
});
