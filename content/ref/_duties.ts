import type { Goods } from '#tools/ref/table';
import { bounty, diamond, item, points } from './_goods';
import type { GotoKey } from './_goto';
import { asks } from './_tasks';

type Condition = Parameters<typeof asks>[0];

interface Way {
    name: string;
    text: (number: number) => string;
    /** Where its button leads; left out, it finds the place by itself. */
    gotoKey?: GotoKey;
}

/** What players can do every day. */
const duties = {
    logins: { name: '点名', text: (n: number) => (n > 1 ? `累计登录${n}天` : '登录游戏') },
    gunHits: { name: '守夜', text: (n) => `用机枪击中丧尸${n}次` },
    lineIncome: { name: '清点', text: (n) => `领取${n}次挂机收益` },
    boxes: { name: '开箱', text: (n) => `打开${n}个宝箱` },
    collections: { name: '收租', text: (n) => `收取${n}次建筑收益` },
    bankTaps: { name: '取款', text: (n) => `在银行取款${n}次` },
    recruits: { name: '招人', text: (n) => `招募${n}次`, gotoKey: 'zhaomu' },
    competes: { name: '切磋', text: (n) => `在竞技场挑战${n}次`, gotoKey: 'compete' },
    trained: { name: '操练', text: (n) => `训练${n}名士兵`, gotoKey: 'armyCamp' },
    marches: { name: '出征', text: (n) => `派英雄出征${n}次`, gotoKey: 'gotoWar' },
    cityBattles: { name: '攻城', text: (n) => `参加${n}次攻城`, gotoKey: 'cityWar' },
    merit: { name: '立功', text: (n) => `获得${n}战功`, gotoKey: 'getAchievement' },
    explorations: { name: '探险', text: (n) => `完成${n}次荒野探险`, gotoKey: 'exploration' },
    researched: { name: '钻研', text: (n) => `完成${n}次科技研究`, gotoKey: 'tech2' },
} satisfies { [Kind in Condition]?: Way };

type Duty = keyof typeof duties;

/**
 * One duty in steps of growing size, each with its own number in the list: a list shows the first whose reward wasn't taken.
 */
const steps = (kind: Duty, ...sizes: [own: number, number: number, ...rewards: Goods[]][]) =>
    sizes.map(([own, number, ...rewards], i) => {
        const { name, text, gotoKey }: Way = duties[kind];
        return {
            own,
            after: sizes[i - 1]?.[0],
            name,
            detail: text(number),
            completeCondition: asks(kind, number),
            ...(gotoKey && { gotoKey }),
            rewards,
        };
    });

/** The ids of a list lie above `base`. */
const listed = (base: number, rows: ReturnType<typeof steps>) =>
    rows.map(({ own, after, ...row }) => ({ id: base + own, preTaskId: after ? base + after : 0, ...row }));

/** 310 points for who has just found his way, 50 more for who has an army. */
export const dailyTasks = listed(1_200_000, [
    ...steps('logins', [1, 1, points(30), diamond(10)]),
    ...steps(
        'bankTaps',
        [2, 3, points(10)],
        [3, 6, points(20), item('零钱袋', 1)],
        [4, 10, points(25), item('现金箱', 1)],
    ),
    ...steps(
        'collections',
        [5, 3, points(10)],
        [6, 10, points(15), item('零钱袋', 1)],
        [7, 20, points(20), item('零钱袋', 2)],
    ),
    ...steps(
        'gunHits',
        [8, 10, points(10)],
        [9, 30, points(20), item('青铜宝箱', 1)],
        [10, 60, points(25), item('青铜宝箱', 1)],
    ),
    ...steps('lineIncome', [11, 1, points(10)], [12, 3, points(20), item('军粮', 1)]),
    ...steps(
        'boxes',
        [13, 1, points(10)],
        [14, 3, points(20), item('战术笔记', 2)],
        [15, 6, points(25), item('战术笔记', 3)],
    ),
    ...steps('recruits', [16, 1, points(15)], [17, 3, points(25), diamond(10)]),
    ...steps('competes', [18, 1, points(10), item('战术笔记', 3)]),
    ...steps('trained', [19, 500, points(10), item('5分钟加速', 2)]),
    ...steps('marches', [20, 1, points(10), item('军粮', 1)]),
    ...steps('explorations', [21, 1, points(10), item('将军回忆录', 1)]),
    ...steps('researched', [22, 1, points(10), item('30分钟加速', 1)]),
]);

/** What each step of a season's duty brings. */
const SEASON = [
    [points(300), bounty(60), diamond(20)],
    [points(600), bounty(100), diamond(30)],
    [points(900), bounty(160), diamond(50)],
    [points(1200), bounty(280), diamond(100)],
] as const;

/** `first`: the number of the first of its four steps in the list. */
const season = (first: number, kind: Duty, ...numbers: [number, number, number, number]) =>
    steps(kind, ...numbers.map((number, i): [number, number, ...Goods[]] => [first + i, number, ...SEASON[i]!]));

/** All of them bring 36,000 points: with the daily tasks of 56 days more than the whole pass takes. */
export const seasonTasks = listed(1_203_000, [
    ...season(1, 'logins', 7, 20, 35, 50),
    ...season(5, 'gunHits', 200, 800, 2000, 3600),
    ...season(9, 'lineIncome', 10, 40, 90, 150),
    ...season(13, 'boxes', 20, 80, 180, 300),
    ...season(17, 'collections', 50, 200, 500, 1000),
    ...season(21, 'bankTaps', 70, 200, 330, 500),
    ...season(25, 'recruits', 10, 40, 90, 150),
    ...season(29, 'competes', 5, 20, 60, 120),
    ...season(33, 'trained', 5000, 30_000, 100_000, 300_000),
    ...season(37, 'cityBattles', 3, 15, 40, 80),
    ...season(41, 'merit', 3000, 20_000, 100_000, 300_000),
    ...season(45, 'explorations', 5, 15, 30, 50),
]);

/** For a week of the server. */
export const weekTasks = listed(1_202_000, [
    ...steps('logins', [1, 5, bounty(50), diamond(50)]),
    ...steps('gunHits', [2, 2000, bounty(40), item('白银宝箱', 1)]),
    ...steps('recruits', [3, 10, bounty(40), item('招募令', 3)]),
    ...steps('competes', [4, 10, bounty(40), item('将军回忆录', 5)]),
    ...steps('cityBattles', [5, 3, bounty(50), item('黄金宝箱', 1)]),
    ...steps('explorations', [6, 3, bounty(40), item('8小时加速', 1)]),
]);
