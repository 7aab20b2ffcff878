/*
 * Lists the heroes by name, each with looks, trade, kinds of soldiers, skills and talents, as
 * plain data without any calculation. The literal `people` is checked against `Hero` by
 * `satisfies`, which keeps its keys exact; `HeroName` is taken from those keys, and `heroes` hands
 * the same object out under the wider type. Other modules refer to heroes by name: leaders borrow
 * from them through `like`, and offers and the season pass add an offset to `resId` to get the id
 * of a hero's fragments or awakening item. So names and ids both have to stay unique and stable.
 */
import type { people as looks } from '#content/art/portrait/people';
import type { Attribute, Only } from './_bonus';
import { BLACK_GOLD, BLUE, GREEN, ORANGE, PURPLE, RED } from './_quality';

/** The bonuses of a talent; how much follows from the hero's quality. */
interface Talent {
    name: string;
    /**
     * What is raised, and optionally for whom alone. The second part narrows a bonus to a kind of
     * soldier such as 战车 or to a row such as 前军; without it the bonus isn't narrowed. 贺通 has
     * `['attackRate', '战车'], ['harm']`: attack for 战车 only, harm without a limit. No amounts
     * belong here. Talents in the table carry two entries each, though the type allows any number.
     */
    raises: [Attribute, Only?][];
}

/**
 * Some rules hold across the table that the compiler can't check. The four `tenths` add up to 10,
 * as in 2 + 2 + 4 + 2 for 贺通. Heroes from PURPLE to RED have `awakened`, those of BLACK_GOLD have
 * `legend` instead, and GREEN and BLUE have neither. A new hero needs a `resId` of his own, since
 * ids of other goods are derived from it by adding an offset.
 */
export interface Hero {
    /** 600,000 and up for staff, 610,000 soldiers, 620,000 all-rounders, 640,000 legends. */
    resId: number;
    /**
     * Free text, and no guide to `job`: the fire captain 秦溪 counts as 军事, the dentist 祝拔萃 as 参谋.
     */
    trade: string;
    /**
     * Its pronoun has to agree with `isWoman`: 顾微 is 她 and has the flag, 岳满山 is 他 and goes
     * without.
     */
    story: string;
    /**
     * A key of the portrait table, so a misspelt one doesn't compile. Only the type is imported,
     * which means that the portraits themselves aren't loaded along with the heroes. No two heroes
     * share a look.
     */
    look: keyof typeof looks;
    /**
     * Left out for men; the type `true` rejects an explicit `false`.
     */
    isWoman?: true;
    /**
     * One of the constants of `_quality`, though the type takes any number. It can't be told from
     * `resId` below the legends: 620001 is GREEN and 620004 is ORANGE.
     */
    quality: number;
    /**
     * Goes with the range of `resId` for all but legends, of whom 晏归 is 全能 and 叶秘书 is 参谋. It also
     * shows in the numbers: a 参谋 has his largest share in wits, a 军事 in command or might, and no
     * 军事 has a fourth skill.
     */
    job: '参谋' | '军事' | '全能';
    /** In front, and behind. */
    soldiers: [front: '步兵' | '骑兵', rear: '射手' | '战车'];
    /** How what he has in him is shared out, in tenths: command, might, wits and charm. */
    tenths: [number, number, number, number];
    /** One of his own, and drills for the front, the rear and those beside him. */
    skills: [own: string, front: string, rear: string, assist?: string];
    /**
     * Everybody has one from the start. `awakened` may name the same attribute again, as `harm`
     * does for 桑柚.
     */
    talent: Talent;
    /** Comes with the awakening. */
    awakened?: Talent;
    /** What a legend brings to all of the player's heroes. */
    legend?: { raises: Attribute; only?: Only; first: number; perStar: number };
}

/** Who they were, and what became of it. */
const people = {
    贺通: {
        resId: 600001,
        trade: '物业电工',
        story: '小区欠他三个月工资，他还是天天去合闸。黑着灯，连欠条都看不清。',
        look: 'engineer',
        quality: GREEN,
        job: '参谋',
        soldiers: ['步兵', '战车'],
        tenths: [2, 2, 4, 2],
        skills: ['合闸', '突击', '弹雨'],
        talent: { name: '带电作业', raises: [['attackRate', '战车'], ['harm']] },
    },
    葛净: {
        resId: 600002,
        trade: '消杀员',
        story: '名片上印着三行：除虫、灭鼠、去异味。遇上丧尸，三样算一单，不另收费。',
        look: 'chemist',
        quality: BLUE,
        job: '参谋',
        soldiers: ['步兵', '战车'],
        tenths: [2, 1, 5, 2],
        skills: ['上门消杀', '装甲部队', '弹雨'],
        talent: { name: '包年服务', raises: [['harm'], ['defenceRate', '步兵']] },
    },
    祝拔萃: {
        resId: 600003,
        trade: '牙医',
        story: '看一眼牙印，他就知道人还有没有救。至于咬人的那位，他坚持先拔牙，再谈别的。',
        look: 'doctor',
        quality: BLUE,
        job: '参谋',
        soldiers: ['步兵', '射手'],
        tenths: [2, 1, 4, 3],
        skills: ['拔牙', '突击', '弹雨'],
        talent: { name: '不疼的', raises: [['healing'], ['defenceRate', '前军']] },
    },
    唐扣: {
        resId: 600004,
        trade: '开锁匠',
        story: '全城的锁她都打过招呼，超市那把最熟。每次只拿要用的，走时照样把门锁好。',
        look: 'mechanic',
        isWoman: true,
        quality: PURPLE,
        job: '参谋',
        soldiers: ['骑兵', '战车'],
        tenths: [2, 2, 4, 2],
        skills: ['万能钥匙', '奇袭', '穿甲弹', '干扰'],
        talent: { name: '手感', raises: [['crit'], ['attackRate', '骑兵']] },
        awakened: { name: '没有锁的门', raises: [['critHarm'], ['attackRate', '后军']] },
    },
    闻笛: {
        resId: 600005,
        trade: '急诊外科医生',
        story: '司机跑了，她就自己开救护车：一手方向盘，一手止血钳。路上闯过的红灯，全记在丧尸账上。',
        look: 'nurse',
        isWoman: true,
        quality: ORANGE,
        job: '参谋',
        soldiers: ['步兵', '射手'],
        tenths: [2, 1, 4, 3],
        skills: ['一路绿灯', '装甲部队', '火力压制', '鼓舞'],
        talent: { name: '先救活的', raises: [['healing'], ['armyRate', '前军']] },
        awakened: { name: '四十小时没睡', raises: [['resistance'], ['armyRate', '后军']] },
    },
    纪时: {
        resId: 600006,
        trade: '铁路调度长',
        story: '三十年里，没让两列火车碰过头。给尸潮他另排了一张时刻表，上面全是碰头。',
        look: 'commander',
        quality: RED,
        job: '参谋',
        soldiers: ['步兵', '战车'],
        tenths: [3, 1, 5, 1],
        skills: ['对向来车', '闪电战', '迫击炮', '战场掌控'],
        talent: { name: '时刻表', raises: [['speed'], ['attackRate', '战车']] },
        awakened: { name: '全线停运', raises: [['harm'], ['resistance']] },
    },
    石守桥: {
        resId: 610001,
        trade: '桥头班长',
        story: '命令说守到天亮，换班的人一直没来。他守了三年，桥那头的丧尸都认得他了。',
        look: 'sergeant',
        quality: PURPLE,
        job: '军事',
        soldiers: ['步兵', '射手'],
        tenths: [4, 3, 1, 2],
        skills: ['天亮之前', '装甲部队', '弹雨'],
        talent: { name: '没人换班', raises: [['defenceRate', '前军'], ['block']] },
        awakened: { name: '天亮了', raises: [['attackRate', '步兵'], ['resistance']] },
    },
    阿准: {
        resId: 610002,
        trade: '外卖骑手',
        story: '从前超时扣钱，现在超时扣命。他还是提前两分钟到，顺便问你要个好评。',
        look: 'biker',
        quality: GREEN,
        job: '军事',
        soldiers: ['骑兵', '射手'],
        tenths: [2, 4, 1, 3],
        skills: ['提前两分钟', '突击', '弹雨'],
        talent: { name: '抄近道', raises: [['speed'], ['attackRate', '骑兵']] },
    },
    岳满山: {
        resId: 610003,
        trade: '护林员',
        story: '山里的狼听见他的脚步就绕道。丧尸没这个记性，他就一个套子一个套子地教。',
        look: 'hunter',
        quality: BLUE,
        job: '军事',
        soldiers: ['步兵', '射手'],
        tenths: [3, 4, 2, 1],
        skills: ['连环套', '突击', '穿甲弹'],
        talent: { name: '一个人过冬', raises: [['attackRate', '射手'], ['dodge']] },
    },
    顾微: {
        resId: 610004,
        trade: '气象观测员',
        story: '她报了八年风向，没错过一次。开枪前她照例先报一遍，说给子弹听。',
        look: 'sniper',
        isWoman: true,
        quality: ORANGE,
        job: '军事',
        soldiers: ['骑兵', '射手'],
        tenths: [2, 4, 3, 1],
        skills: ['听风', '奇袭', '致命打击'],
        talent: { name: '能见度良好', raises: [['attackRate', '射手'], ['crit']] },
        awakened: { name: '台风眼', raises: [['critHarm'], ['harm']] },
    },
    秦溪: {
        resId: 610014,
        trade: '消防队长',
        story: '别人往外跑的时候，她往里走。火灭了没人道谢，她就当他们还在跑。',
        look: 'valkyrie',
        isWoman: true,
        quality: ORANGE,
        job: '军事',
        soldiers: ['步兵', '战车'],
        tenths: [3, 4, 1, 2],
        skills: ['逆行', '斩首', '燃烧弹'],
        talent: { name: '耐高温', raises: [['resistance'], ['attackRate', '前军']] },
        awakened: { name: '最后一个出来', raises: [['defenceRate', '前军'], ['harm']] },
    },
    段一刀: {
        resId: 610016,
        trade: '鱼市刀工',
        story: '在鱼市站了十五年，没人见他出过第二刀。他说丧尸比鱼好切，就是不新鲜。',
        look: 'blademaster',
        quality: RED,
        job: '军事',
        soldiers: ['骑兵', '战车'],
        tenths: [2, 6, 1, 1],
        skills: ['不出第二刀', '斩首', '致命打击'],
        talent: { name: '顺着骨缝', raises: [['attackRate', '骑兵'], ['critHarm']] },
        awakened: { name: '不用刀', raises: [['crit'], ['attackRate', '前军']] },
    },
    雷不动: {
        resId: 610019,
        trade: '运钞车押运员',
        story: '都说押运员跑了。其实他是去找钥匙，回来把车也开走了，箱子一个没少。',
        look: 'guardian',
        quality: RED,
        job: '军事',
        soldiers: ['步兵', '战车'],
        tenths: [5, 3, 1, 1],
        skills: ['货在人在', '装甲部队', '火力压制'],
        talent: {
            name: '签收为止',
            raises: [
                ['defenceRate', '前军'],
                ['armyRate', '步兵'],
            ],
        },
        awakened: { name: '车就是墙', raises: [['resistance'], ['defenceRate', '战车']] },
    },
    崔进站: {
        resId: 620001,
        trade: '公交司机',
        story: '末班车开了十一年，没落下过一个乘客。追着车跑的那些不算，他们没买票。',
        look: 'driver',
        quality: GREEN,
        job: '全能',
        soldiers: ['骑兵', '战车'],
        tenths: [3, 3, 2, 2],
        skills: ['末班车', '突击', '弹雨'],
        talent: {
            name: '坐稳扶好',
            raises: [
                ['armyRate', '骑兵'],
                ['defenceRate', '战车'],
            ],
        },
    },
    阿朵: {
        resId: 620002,
        trade: '徒步领队',
        story: '她带的团从来没人掉队。后头那三百个不是团员，跟得倒也很紧。',
        look: 'scout',
        isWoman: true,
        quality: BLUE,
        job: '全能',
        soldiers: ['骑兵', '射手'],
        tenths: [3, 2, 2, 3],
        skills: ['跟紧我', '突击', '弹雨'],
        talent: { name: '认得路', raises: [['marchSpeed'], ['dodge']] },
    },
    柳一手: {
        resId: 620003,
        trade: '牌桌庄家',
        story: '他拿左眼押过一注，赢了半条街。问他还剩什么底牌，他让你先猜。',
        look: 'gambler',
        quality: PURPLE,
        job: '全能',
        soldiers: ['骑兵', '战车'],
        tenths: [2, 2, 3, 3],
        skills: ['留一手', '奇袭', '迫击炮', '干扰'],
        talent: { name: '手气', raises: [['crit'], ['dodge']] },
        awakened: { name: '底牌', raises: [['critHarm'], ['harm']] },
    },
    桑柚: {
        resId: 620004,
        trade: '深夜电台主播',
        story: '活人打进电话点歌，死人跟着歌声走。她选歌很讲究：唱到副歌，队伍正好走到悬崖边。',
        look: 'hacker',
        isWoman: true,
        quality: ORANGE,
        job: '全能',
        soldiers: ['骑兵', '战车'],
        tenths: [1, 1, 4, 4],
        skills: ['午夜点歌', '奇袭', '火力压制', '干扰'],
        talent: { name: '直播中', raises: [['harm'], ['attackRate', '后军']] },
        awakened: { name: '没有听众', raises: [['harm'], ['dodge']] },
    },
    雪莉: {
        resId: 620011,
        trade: '酒馆老板娘',
        story: '酒馆没了，酒还剩半窖。度数低的留给客人，度数高的塞块布，点着了扔出去。',
        look: 'duchess',
        isWoman: true,
        quality: PURPLE,
        job: '全能',
        soldiers: ['骑兵', '射手'],
        tenths: [2, 3, 1, 4],
        skills: ['最后一轮', '突击', '燃烧弹'],
        talent: { name: '千杯不倒', raises: [['harm'], ['attackRate', '后军']] },
        awakened: { name: '打烊', raises: [['harm'], ['attackRate', '前军']] },
    },
    晏归: {
        resId: 640001,
        trade: '墓园守夜人',
        story: '医院丢了病人，顶多赔钱。他的客人半夜自己走了，他得一个一个请回去。',
        look: 'nightlord',
        quality: BLACK_GOLD,
        job: '全能',
        soldiers: ['骑兵', '射手'],
        tenths: [3, 4, 2, 1],
        skills: ['请回', '斩首', '致命打击', '战场掌控'],
        talent: { name: '不收陪葬', raises: [['harm'], ['attackRate']] },
        legend: { raises: 'attack', first: 30, perStar: 12 },
    },
    叶秘书: {
        resId: 640005,
        trade: '市长秘书',
        story: '被咬过，也好了，全城只此一例。丧尸见了她会绕路，她管这叫预约。',
        look: 'secretary',
        isWoman: true,
        quality: BLACK_GOLD,
        job: '参谋',
        soldiers: ['步兵', '射手'],
        tenths: [2, 1, 4, 3],
        skills: ['今日日程', '闪电战', '致命打击', '战场掌控'],
        talent: { name: '已经排好了', raises: [['speed'], ['attackRate']] },
        legend: { raises: 'armyNumber', only: '前军', first: 40, perStar: 15 },
    },
} satisfies Record<string, Hero>;

/**
 * Taken from `people`, whose keys survive because of `satisfies`; an annotation as `Record<string,
 * Hero>` would turn this into plain `string`, and a misspelt hero elsewhere would compile.
 * Renaming a hero therefore shows up as a type error wherever the old name is still used.
 */
export type HeroName = keyof typeof people;
/**
 * Widened to `Hero` so that `awakened`, `legend` and `isWoman` can be read for any name, being
 * undefined where a hero lacks them. It is the same object as `people`, not a copy. `Readonly`
 * keeps entries from being replaced at compile time, but doesn't reach the fields inside them.
 */
export const heroes: Readonly<Record<HeroName, Hero>> = people;
