import { int, list, table } from '#tools/ref/table';
import { range, roundTo, through } from './_curves';
import { diamond, item } from './_goods';

/** By merit level: how much more everything takes. */
const interval = [1, 3, 5, 7, 10, 15, 20, 25, 30, 35];

/** What milestones bring in turn, with the amounts of the merit levels: beyond the last one nothing is added. */
const REWARDS: readonly [name: string, ...amounts: number[]][] = [
    ['招募令', 2, 3, 4, 5, 6, 8],
    ['将军回忆录', 3, 5, 8, 12, 16, 20, 25, 30, 35, 40],
    ['1小时加速', 2, 3, 4, 5, 6, 7, 8, 9, 10, 12],
    ['白银宝箱', 1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
];
/** Every fifth one. */
const GREAT: (typeof REWARDS)[number] = ['高级招募令', 1, 1, 2, 2, 3, 3, 4, 4, 5, 5];

const base = through([1, 1500], [30, 114_800]);
const diamondId = diamond(0).resId;

const milestones = range(1, 30).map((id) => {
    const [name, ...rewardInterval] = id % 5 ? REWARDS[(id % 5) - 1]! : GREAT;
    return {
        id,
        achievement: roundTo(100, base(id)),
        interval,
        rewardInterval,
        reward: item(name, 1).resId,
        highReward: diamondId,
        highRewardInterval: [100],
    };
});
const loop = {
    id: 0,
    achievement: 3e4,
    interval,
    reward: item('黄金宝箱', 1).resId,
    rewardInterval: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
    highReward: 0,
    highRewardInterval: [],
};

/** Combat-merit achievement reward steps. */
export default table({
    key: ['id'],
    columns: {
        /** 0 is the row that repeats. */
        id: int,
        achievement: int,
        highReward: int,
        highRewardInterval: list(int),
        interval: list(int),
        rewardInterval: list(int),
        reward: int,
    },
    standsFor: ['achievement'],
    rows: [loop, ...milestones],
});
