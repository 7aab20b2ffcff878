import { type Goods, goodsList, int, picture, table, text } from '#tools/ref/table';
import { diamond, item } from './_goods';
import { heroes } from './_heroes';
import { heroFragments, skillFragments } from './_offers';
import { suits } from './_equips';

/** What each kind of themes is about: 0 to 4. */
type Theme = [desc: string, type: 0 | 1 | 2 | 3 | 4, picture: string, goods: Goods, detail?: number];

const suit = (name: string): number => suits.findIndex((one) => one.name === name) + 1;

/** They take turns. */
const THEMES: Theme[] = [
    ['档案柜开了，点谁谁来', 0, '英雄宝箱', item('人事档案', 2)],
    ['斩首 学会了就收不住刀', 1, '技能', skillFragments('斩首', 15)],
    ['纪时 三十年没误过点', 2, '英雄', heroFragments('纪时', 12), heroes.纪时.resId],
    ['王者强化石 先裂的是锤子', 3, '强化石', item('王者强化石', 14)],
    ['帝王套装 走到哪，铺到哪', 4, '帝王', item('鎏金门牌', 12), suit('帝王')],
    ['致命打击 一下就够', 1, '技能', skillFragments('致命打击', 15)],
    ['陨铁套装 天上掉下来的', 4, '陨铁', item('陨铁', 12), suit('陨铁')],
];
const [DAYS, COUNT] = [2, 21];

/** A purchase of each price brings something. What it is about changes every second day. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** 1: none. */
        desc: text,
        /** 0 a box with heroes, 1 a skill, 2 a hero, 3 stones, 4 a suit. */
        type: int,
        /** The suit or the hero; 0 for none. */
        detail: int,
        /** The server's days; 0 for the one that stands in where there is no other. */
        endTime: int,
        startTime: int,
        imgUrl: picture,
        /** What 100 yuan bring. */
        goods: goodsList,
    },
    standsFor: 'nothing',
    rows: [
        ...Array.from({ length: COUNT }, (_, i) => {
            const [desc, type, name, main, detail = 0] = THEMES[i % THEMES.length]!;
            return {
                id: i + 1,
                desc,
                type,
                detail,
                startTime: DAYS * i + 1,
                endTime: DAYS * (i + 1),
                imgUrl: `ui://活动_单笔充值/${name}`,
                goods: [main, diamond(200), item('突破石', 30)],
            };
        }),
        {
            id: COUNT + 1,
            desc: '1',
            type: 0,
            detail: 0,
            startTime: 0,
            endTime: 0,
            imgUrl: 'ui://活动_单笔充值/英雄宝箱',
            goods: [item('黄金宝箱', 4), diamond(200), item('突破石', 30)],
        },
    ],
});
