/*
 * Lays out a newcomer's first seven days as rows of tasks, boxes and gifts. Small makers join the
 * text of a task to the condition that `asks` builds and to its reward; `days` sorts the tasks by
 * day and list, and `sevenDayTasks` flattens them into rows with ids. Gifts are flattened in a
 * like way, and `worthOf` values the discounted one. Days come from positions in the arrays, while
 * task numbers are written out. A kind of task that comes back on a later day asks for more than
 * before.
 */
import type { Goods } from '#tools/ref/table';
import { diamond, gold, item, points } from './_goods';
import type { GotoKey } from './_goto';
import { asks } from './_tasks';
import { worthOf } from './_worth';

/* The first seven days: what a newcomer has done by each evening anyway, if he comes often enough. */

interface Task {
    detail: string;
    /**
     * Follows whatever `asks` returns, so there is no second description of conditions to keep in
     * step.
     */
    completeCondition: ReturnType<typeof asks>;
    gotoKey?: GotoKey;
    /**
     * Only what is special to the task: `sevenDayTasks` puts `points(250)` in front of it and
     * hands out both as `rewards`.
     */
    reward: Goods;
}

/**
 * Spreading a missing `gotoKey` adds nothing, so such a row has no `gotoKey` at all rather than
 * one that is undefined. The difference lasts, since `sevenDayTasks` spreads the row into its
 * result.
 */
const task = (
    detail: string,
    completeCondition: Task['completeCondition'],
    reward: Goods,
    gotoKey?: GotoKey,
): Task => ({ detail, completeCondition, reward, ...(gotoKey && { gotoKey }) });

/**
 * Day 1 differs in wording alone; the condition counts logins either way, so day 3 asks for
 * `asks('logins', 3)`.
 */
const login = (day: number, reward: Goods) =>
    task(day > 1 ? `累计登录${day}天` : '登录游戏', asks('logins', day), reward);
const hits = (number: number, reward: Goods) => task(`用机枪累计击中丧尸${number}次`, asks('gunHits', number), reward);
const section = (number: number, reward: Goods) =>
    task(`防线推进到第${number}关`, asks('lineSection', number), reward, 'pve');
const boxes = (number: number, reward: Goods) => task(`累计打开${number}个宝箱`, asks('boxes', number), reward);
/**
 * The count comes first and the level second: `buildings(9, 330, …)` means nine buildings at level
 * 330. Both are plain numbers, so swapping them would still compile.
 */
const buildings = (number: number, level: number, reward: Goods) =>
    task(`${number}座建筑达到${level}级`, asks('buildingsAtLevel', number, level), reward);
/**
 * The star goes into the condition as it is, unlike in `heroStars`.
 */
const stars = (number: number, star: number, reward: Goods) =>
    task(`${number}座建筑达到${star}星`, asks('buildingsAtStar', number, star), reward, 'bulidingCenter');
/**
 * The amount is given twice, as a number to check and as words to show, and nothing compares the
 * two: 1_000_000_000 goes with '1B'. Change them together.
 */
const income = (number: number, inWords: string, reward: Goods) =>
    task(`累计收入达到${inWords}钞票`, asks('goldEarned', number), reward, 'collectMoney');
const collections = (number: number, reward: Goods) =>
    task(`累计收取${number}次建筑收益`, asks('collections', number), reward);
const heroes = (number: number, level: number, reward: Goods) =>
    task(`${number}名英雄达到${level}级`, asks('heroesAtLevel', number, level), reward, 'hero');
const skills = (number: number, reward: Goods) =>
    task(`技能累计提升${number}级`, asks('skillLevels', number), reward, 'levelUpHeroSkill');
/**
 * Players read of one star, but the condition asks for grade 5. Both are fixed here, so a task for
 * another star needs a new text and a new grade.
 */
const heroStars = (number: number, reward: Goods) =>
    task(`${number}名英雄达到1星`, asks('heroesAtGrade', number, 5), reward, 'hero');
const soldiers = (number: number, reward: Goods) =>
    task(`累计训练${number}名士兵`, asks('trained', number), reward, 'armyCamp');
const marches = (number: number, reward: Goods) =>
    task(`累计派英雄出征${number}次`, asks('marches', number), reward, 'gotoWar');
const battles = (number: number, reward: Goods) =>
    task(`累计参加${number}次攻城`, asks('cityBattles', number), reward, 'cityWar');
const merit = (number: number, reward: Goods) =>
    task(`累计获得${number}战功`, asks('merit', number), reward, 'getAchievement');
/**
 * `number` is what is checked and `name` what is shown, as 4 with 少校 and 6 with 上校; the pairs are
 * kept in step by hand.
 */
const rank = (number: number, name: string, reward: Goods) =>
    task(`军衔达到${name}`, asks('militaryRank', number), reward, 'militaryrank');
const research = (number: number, reward: Goods) =>
    task(`科技累计提升${number}级`, asks('researched', number), reward, 'tech2');
const equips = (number: number, reward: Goods) =>
    task(`累计打造${number}件装备`, asks('equipsMade', number), reward, 'equipList');
const relic = (number: number, reward: Goods) =>
    task(`通过英雄遗迹第${number}关`, asks('relicStage', number), reward, 'duplicate');

/**
 * Tasks that come once are written out whole, so their goal stands both in the text and in the
 * condition, here 15, and has to change in both.
 */
const BANK = task('累计在银行取款15次', asks('bankTaps', 15), item('零钱袋', 3));
/**
 * The condition names no number and leaves it to `asks`, while the text says once.
 */
const EXPLORATION = task('完成1次荒野探险', asks('explorations'), item('将军回忆录', 5), 'exploration');
const GUN = task('机枪达到5级', asks('gunLevel', 5), item('伺服炮架', 1), 'levelGun');
/**
 * Three kinds of soldiers, each at grade 5: the count goes before the grade, as in the makers
 * above.
 */
const DRILL = task('3种士兵达到5级兵阶', asks('soldiersAtGrade', 3, 5), item('射手徽章', 10), 'hero');
const COMPETES = task('累计在竞技场挑战5次', asks('competes', 5), item('战术笔记', 20), 'compete');
const HEROES = task('拥有6名英雄', asks('heroes', 6), item('招募令', 5), 'getHero');
const PRIVILEGES = task('累计解锁12项军衔特权', asks('privileges', 12), diamond(80), 'militaryrank_special');

/** Each task has its own number among those of all days. */
type List = [name: string, tasks: Record<number, Task>];

/**
 * The tuple type holds each day to exactly two lists. Numbers run from 1 to 56, eight a day. The
 * same number twice in one list doesn't compile, but in two different lists it does, and two rows
 * would then share an id.
 */
const days: [List, List][] = [
    [
        [
            '守夜任务',
            {
                1: login(1, diamond(50)),
                2: hits(50, item('青铜宝箱', 2)),
                3: section(20, item('招募令', 1)),
                4: boxes(20, item('战术笔记', 10)),
            },
        ],
        [
            '安家任务',
            {
                5: BANK,
                6: buildings(5, 100, item('青铜宝箱', 2)),
                7: collections(50, item('零钱袋', 5)),
                8: income(1_000_000, '1M', diamond(50)),
            },
        ],
    ],
    [
        [
            '招贤任务',
            {
                9: login(2, diamond(50)),
                10: heroes(3, 25, item('招募令', 2)),
                11: skills(8, item('战术笔记', 20)),
                12: heroStars(1, item('招募令', 2)),
            },
        ],
        [
            '防线任务',
            {
                13: GUN,
                14: section(60, item('白银宝箱', 1)),
                15: hits(300, item('青铜宝箱', 3)),
                16: boxes(60, diamond(50)),
            },
        ],
    ],
    [
        [
            '城建任务',
            {
                17: login(3, diamond(80)),
                18: buildings(9, 330, item('现金箱', 5)),
                19: stars(1, 1, item('白银宝箱', 1)),
                20: collections(300, item('现金箱', 3)),
            },
        ],
        [
            '从军任务',
            {
                21: PRIVILEGES,
                22: rank(4, '少校', item('运钞箱', 1)),
                23: soldiers(20_000, item('1小时加速', 2)),
                24: marches(8, item('骑兵徽章', 10)),
            },
        ],
    ],
    [
        [
            '攻城任务',
            {
                25: login(4, diamond(80)),
                26: battles(6, item('战车徽章', 10)),
                27: merit(5000, item('白银宝箱', 2)),
                28: marches(15, item('1小时加速', 2)),
            },
        ],
        [
            '探索任务',
            {
                29: EXPLORATION,
                30: research(10, item('8小时加速', 1)),
                31: equips(1, item('突破石', 10)),
                32: relic(2, item('高级招募令', 1)),
            },
        ],
    ],
    [
        [
            '练兵任务',
            {
                33: login(5, diamond(100)),
                34: DRILL,
                35: heroes(4, 30, item('将军回忆录', 5)),
                36: soldiers(40_000, item('8小时加速', 1)),
            },
        ],
        [
            '经营任务',
            {
                37: COMPETES,
                38: buildings(9, 400, item('运钞箱', 2)),
                39: stars(2, 1, item('白银宝箱', 2)),
                40: income(1_000_000_000, '1B', diamond(100)),
            },
        ],
    ],
    [
        [
            '死守任务',
            {
                41: login(6, diamond(100)),
                42: section(100, item('白银宝箱', 2)),
                43: hits(500, item('青铜宝箱', 5)),
                44: boxes(120, item('将军回忆录', 5)),
            },
        ],
        [
            '群英任务',
            {
                45: HEROES,
                46: heroStars(3, item('高级招募令', 1)),
                47: skills(20, item('战术笔记', 30)),
                48: relic(4, diamond(100)),
            },
        ],
    ],
    [
        [
            '建功任务',
            {
                49: login(7, diamond(200)),
                50: rank(6, '上校', item('运钞箱', 3)),
                51: battles(12, item('黄金宝箱', 1)),
                52: merit(20_000, item('黄金宝箱', 1)),
            },
        ],
        [
            '成城任务',
            {
                53: buildings(9, 450, item('运钞箱', 3)),
                54: research(20, item('8小时加速', 2)),
                55: equips(4, item('精制强化石', 10)),
                56: stars(2, 2, item('黄金宝箱', 1)),
            },
        ],
    ],
];

/**
 * Task 5 is in the second list of the first day, so it becomes id 1_201_005 with day 1 and type 2.
 * `Object.entries` gives keys as strings; without `Number` the sum would be the text '12010005'.
 * `reward` is taken out of the row so that it doesn't stay beside `rewards`. A day put in between
 * moves the `day` of later tasks but leaves their ids alone.
 */
export const sevenDayTasks = days.flatMap((lists, i) =>
    lists.flatMap(([typeNanme, tasks], type) =>
        Object.entries(tasks).map(([number, { reward, ...row }]) => ({
            id: 1_201_000 + Number(number),
            preTaskId: 0,
            ...row,
            day: i + 1,
            type: type + 1,
            typeNanme,
            rewards: [points(250), reward],
        })),
    ),
);

/**
 * Measured against the 250 points of a task, 1000 is four tasks and 13,000 is 52. All 56 tasks
 * come to 14,000, so the last box leaves room for four that are missed.
 */
export const sevenDayBoxes = [
    { id: 1, completeNumber: 1000, rewards: [diamond(100), item('招募令', 3)] },
    { id: 2, completeNumber: 3000, rewards: [item('高级招募令', 1), item('白银宝箱', 2)] },
    { id: 3, completeNumber: 7000, rewards: [diamond(300), item('黄金宝箱', 1)] },
    { id: 4, completeNumber: 10_000, rewards: [item('高级招募令', 3), item('运钞箱', 5)] },
    { id: 5, completeNumber: 13_000, rewards: [{ resId: 1_110_070, number: 1 }] },
];

/** Of each day: one for gold, one for fewer diamonds than it is worth, and one for money. */
const gifts = [
    {
        price: 100_000,
        diamonds: 60,
        rmb: 6,
        things: [item('青铜宝箱', 3), item('招募令', 3), item('招募令', 5)],
    },
    {
        price: 5_000_000,
        diamonds: 98,
        rmb: 30,
        things: [item('战术笔记', 20), item('白银宝箱', 2), item('高级招募令', 2)],
    },
    {
        price: 50_000_000,
        diamonds: 188,
        rmb: 30,
        things: [item('1小时加速', 5), item('现金箱', 30), item('运钞箱', 10)],
    },
    {
        price: 100_000_000,
        diamonds: 288,
        rmb: 68,
        things: [item('步兵徽章', 20), item('将军回忆录', 30), item('黄金宝箱', 2)],
    },
    {
        price: 200_000_000,
        diamonds: 388,
        rmb: 68,
        things: [item('突破石', 20), item('高级招募令', 3), item('特别招募令', 2)],
    },
    {
        price: 300_000_000,
        diamonds: 688,
        rmb: 128,
        things: [item('精制强化石', 10), item('黄金宝箱', 7), item('特别招募令', 4)],
    },
    {
        price: 500_000_000,
        diamonds: 1688,
        rmb: 328,
        things: [item('8小时加速', 3), item('王者宝箱', 5), item('王者宝箱', 2)],
    },
] as const;

/**
 * Makes three rows a day, with ids that run on from the position: 1 to 3 on the first day, 19 to
 * 21 on the seventh. A day put in between would therefore renumber the gifts after it. The row for
 * money consumes nothing and names a payment channel instead: `rmb` 6 gives `goods_6` and 60
 * diamonds. Days 2 and 3 share `goods_30`, and days 4 and 5 `goods_68`, so the channel alone
 * doesn't tell which gift was bought.
 */
export const sevenDayGifts = gifts.flatMap(({ price, diamonds, rmb, things }, i) => {
    const day = i + 1;
    // The place in `things` decides the way of paying: gold, then diamonds, then money. Reordering
    // them changes what is sold for what.
    const [first, second, third] = things;
    // One array is both valued and handed out, so `originalPrice` can't drift from the goods, the
    // added speed-ups included.
    const discounted = [second, item('1小时加速', 3)];
    return [
        { id: 3 * i + 1, day, originalPrice: 0, consume: [gold(price)], rewards: [first, item('30分钟加速', 3)] },
        {
            id: 3 * i + 2,
            day,
            originalPrice: worthOf(discounted),
            consume: [diamond(diamonds)],
            rewards: discounted,
        },
        {
            id: 3 * i + 3,
            day,
            originalPrice: 0,
            consume: [],
            payChannelKey: `goods_${rmb}` as const,
            rewards: [diamond(10 * rmb), third, item('8小时加速', day)],
        },
    ];
});
