import { goodsId, goodsList, int, optional, picture, ref, table } from '#tools/ref/table';
import { heroes } from './_heroes';
import { diamond, item } from './_goods';
import { heroFragments } from './_offers';
import { skillNamed } from './_skills';

/** Each has a week, from the second one on, and an id of his own. */
const LEGENDS = [
    [1, '晏归'],
    [2, '霍婆婆'],
    [3, '袁欢'],
    [4, '毕昴'],
    [5, '叶秘书'],
] as const;
const ONE_OF_FOUR = 6;
const WEEK = 7;
/** What lasts for good. */
const NEVER = 9999;

const more = [item('王者宝箱', 1), diamond(100)];

/** Legends, each on stage for a week: 100 yuan bring the rewards once. After them one can choose. */
export default table({
    key: ['id', 'season'],
    columns: {
        id: int,
        season: int,
        /** A hero, or a box in which there are four. */
        heroid: goodsId,
        /** His own skill. */
        skillId: optional(ref('skill')),
        reward: goodsList,
        /** The server's days. */
        startTime: int,
        endTime: int,
        /** The button's picture, and its words. */
        icon: picture,
        name: picture,
    },
    standsFor: ['heroid'],
    rows: [1, 2].flatMap((season) => [
        ...LEGENDS.map(([id, name], i) => ({
            id,
            season,
            heroid: heroes[name].resId,
            skillId: skillNamed(heroes[name].skills[0]).id,
            reward: [heroFragments(name, 20), ...more],
            startTime: WEEK * (i + 1) + 1,
            endTime: WEEK * (i + 2),
            icon: `ui://图标_头像/${heroes[name].look}`,
            name: 'ui://主界面/功能_英雄登场',
        })),
        {
            id: ONE_OF_FOUR,
            season,
            heroid: item('传奇档案', 1).resId,
            reward: [item('传奇档案', 1), heroFragments('叶秘书', 5), ...more],
            startTime: WEEK * (LEGENDS.length + 1) + 1,
            endTime: NEVER,
            icon: 'ui://主界面/功能_英雄登场',
            name: 'ui://主界面/功能_英雄登场',
        },
    ]),
});
