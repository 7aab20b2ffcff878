import { picture, record, table, text } from '#tools/ref/table';

/** Settings of activities. */
export default table({
    key: ['key'],
    columns: { key: text, value: record({ hero: picture, item: picture, skill: picture, stone: picture }) },
    rows: {
        /** The picture of a single recharge, by what it gives. */
        singleRechargeStatis: {
            value: {
                hero: '单笔充值_英雄.png',
                item: '单笔充值_道具.png',
                skill: '单笔充值_技能.png',
                stone: '单笔充值_强化石.png',
            },
        },
    },
    plain: true,
});
