import { type Goods, goodsList, int, picture, table, text } from '#tools/ref/table';
import { diamond, item } from './_goods';
import { heroes } from './_heroes';
import { heroFragments, skillFragments } from './_offers';

interface Theme {
    /** 1 a suit, 2 a hero, 3 equipment, 4 a skill, 5 supplies. */
    type: number;
    name: string;
    picture: string;
    goods: Goods[];
    detail?: number;
}

const KING = 1;

/** A week each. */
const THEMES: Theme[] = [
    {
        type: 2,
        name: '纪时登场',
        picture: '英雄',
        goods: [heroFragments('纪时', 8), item('将军回忆录', 10)],
        detail: heroes.纪时.resId,
    },
    { type: 3, name: '精良装备', picture: '装备', goods: [item('合金锭', 12), item('王者强化石', 4)] },
    // In the first two weeks the suit is an offer of its own.
    { type: 1, name: '帝王套装', picture: '帝王', goods: [item('鎏金门牌', 8), item('招募令', 5)], detail: KING },
    { type: 4, name: '独门技能', picture: '技能', goods: [skillFragments('斩首', 8), skillFragments('致命打击', 8)] },
    { type: 5, name: '粮草先行', picture: '粮食', goods: [item('军粮', 60), item('蓄电池', 60)] },
    {
        type: 2,
        name: '闻笛登场',
        picture: '英雄',
        goods: [heroFragments('闻笛', 12), item('半封遗书', 4)],
        detail: heroes.闻笛.resId,
    },
];
const WEEK = 7;

/** Pictures of `activityIcon`, by the type of the theme. */
const BUTTONS = [
    '20220704-180042.png',
    'img_icon_dwhz_s.png',
    'img_icon_zfzas_s.png',
    '主界面_图标_活动_强化.png',
    '主界面_图标_活动_技能.png',
    'img_icon_ldzhz_s.png',
];

const rowOf = ({ type, name, picture: image, goods, detail = 0 }: Theme, id: number) => ({
    id,
    type,
    detail,
    desc: name,
    btnTitle: name,
    btnIcon: BUTTONS[type]!,
    imgUrl: `ui://活动_累计充值/${image}`,
    goods: [...goods, diamond(100)],
});

/** What is paid in a week brings rewards, and each week they are about something else. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** In large letters. */
        desc: text,
        type: int,
        btnTitle: text,
        /** The suit or the hero; 0 for none. */
        detail: int,
        /** The server's days; 0 for the one that stands in where there is no other. */
        endTime: int,
        startTime: int,
        btnIcon: picture,
        imgUrl: picture,
        /** What 100 yuan bring. */
        goods: goodsList,
    },
    standsFor: 'nothing',
    rows: [
        ...THEMES.map((theme, i) => ({
            ...rowOf(theme, i + 1),
            startTime: WEEK * i + 1,
            endTime: WEEK * (i + 1),
        })),
        {
            ...rowOf(
                {
                    type: 0,
                    name: '钻石满仓',
                    picture: '钻石',
                    goods: [item('黄金宝箱', 2)],
                },
                THEMES.length + 1,
            ),
            startTime: 0,
            endTime: 0,
        },
    ],
});
