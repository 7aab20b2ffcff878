import { type Goods, rowOf } from '#tools/ref/table';
import { heroes } from './_heroes';
import { skillNamed } from './_skills';
import { forDiamonds, type Known } from './_worth';
import idConfig from './idConfig';

/* What offers are made of. */

export const heroFragments = (name: keyof typeof heroes, number: number): Goods => ({
    resId: heroes[name].resId + rowOf(idConfig, 'heroFragment').fragmentFormula,
    number,
});

export const skillFragments = (name: string, number: number): Goods => ({
    resId: skillNamed(name).id + rowOf(idConfig, 'skillFragment').fragmentFormula,
    number,
});

/** What offers for diamonds sell, a line for each pool. The first things of a line cost least. */
const SHELVES: Known[][] = [
    ['招募令', '突破石', '将军回忆录', '精制强化石', '合金锭', '白银宝箱', '高级招募令', '黄金宝箱'],
    ['蓄电池', '30分钟加速', '步兵徽章', '完美强化石', '战术沙盘', '半封遗书', '特别招募令', '王者宝箱'],
    ['招募令', '自动扳机', '骑兵徽章', '1小时加速', '合金锭', '运钞箱', '人事档案', '王者强化石'],
    ['军粮', '突破石', '射手徽章', '完美强化石', '图纸筒', '8小时加速', '高级招募令', '绝密档案'],
    ['现金箱', '30分钟加速', '战车徽章', '卡车电瓶', '战术沙盘', '白银宝箱', '特别招募令', '黄金宝箱'],
    ['招募令', '精制强化石', '将军回忆录', '火控电脑', '合金锭', '半封遗书', '人事档案', '王者宝箱'],
    ['青铜宝箱', '突破石', '伺服炮架', '1小时加速', '王者强化石', '运钞箱', '高级招募令', '绝密档案'],
    ['蓄电池', '战术笔记', '步兵徽章', '完美强化石', '战术沙盘', '8小时加速', '特别招募令', '黄金宝箱'],
    ['招募令', '自动扳机', '射手徽章', '卡车电瓶', '合金锭', '白银宝箱', '人事档案', '王者强化石'],
    ['现金箱', '突破石', '将军回忆录', '火控电脑', '图纸筒', '半封遗书', '高级招募令', '王者宝箱'],
    ['军粮', '30分钟加速', '骑兵徽章', '完美强化石', '合金锭', '黄金宝箱', '特别招募令', '绝密档案'],
];

/** The rows of a season's pools, with what each place of a shelf sells for its worth in diamonds. */
export const pools = <Row extends object>(
    season: number,
    count: number,
    places: readonly (Row & { worth: number })[],
): (Omit<Row, 'worth'> & { season: number; poolId: number; goods: Goods })[] =>
    SHELVES.slice(0, count).flatMap((shelf, i) =>
        places.map(({ worth, ...row }, place) => ({
            ...row,
            season,
            poolId: i + 1,
            goods: forDiamonds(shelf[place]!, worth),
        })),
    );
