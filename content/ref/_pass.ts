import { rowOf, type Goods } from '#tools/ref/table';
import { range } from './_curves';
import { bounty, diamond, gold, item } from './_goods';
import { heroes } from './_heroes';
import idConfig from './idConfig';

/* The levels of the season pass. */

/** What everybody gets, and what the paid track adds, in turn. */
const BASIC: readonly ((band: number) => Goods)[] = [
    () => item('招募令', 1),
    (band) => item('战术笔记', 5 + 3 * band),
    () => item('青铜宝箱', 2),
    (band) => gold(20_000 * 3 ** Math.min(band, 6)),
    (band) => item('30分钟加速', 1 + band),
];
const PAID: readonly ((band: number) => Goods)[] = [
    () => diamond(60),
    (band) => item('将军回忆录', 3 + 2 * band),
    () => item('白银宝箱', 1),
    () => bounty(60),
    (band) => item('8小时加速', 1 + Math.floor(band / 3)),
];

/** Every tenth level is worth waiting for, and the last one most of all. */
const milestone = (level: number): Goods[] => [
    diamond(200 + 2 * level),
    item(level % 20 ? '高级招募令' : '特别招募令', level % 20 ? 3 : 1),
];

const awakening = {
    resId: heroes.雷不动.resId + rowOf(idConfig, 'heroAwake').fragmentFormula,
    number: 1,
};

/** `exp`: what a level takes, by how many tens lie below it. */
export const passLevels = (levels: number, exp: (band: number) => number) =>
    range(1, levels).map((level) => {
        const band = Math.floor((level - 1) / 10);
        const isMilestone = level % 10 === 0;
        const at = (level - 1) % BASIC.length;
        return {
            level,
            bountyExp: exp(band),
            reward: isMilestone ? [item('黄金宝箱', 1), diamond(50)] : [BASIC[at]!(band)],
            highReward: level === levels ? [awakening] : isMilestone ? milestone(level) : [PAID[at]!(band)],
        };
    });

const HUNDRED = [50, 100, 200, 300, 500, 600, 700, 800, 900, 1000];
/** A season's work. */
export const hundredLevels = passLevels(100, (band) => HUNDRED[band]!);

/** What the points of a day open. */
export const dayBoxes = [
    { id: 1, completeNumber: 50, rewards: [diamond(20), item('招募令', 1)] },
    { id: 2, completeNumber: 100, rewards: [diamond(30), item('青铜宝箱', 2), item('30分钟加速', 1)] },
    { id: 3, completeNumber: 180, rewards: [diamond(50), item('白银宝箱', 1), item('将军回忆录', 2)] },
    { id: 4, completeNumber: 300, rewards: [diamond(100), item('白银宝箱', 2), item('1小时加速', 2)] },
];
