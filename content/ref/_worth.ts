import { type Goods, rowOf } from '#tools/ref/table';
import { item } from './_goods';
import roleProperty from './roleProperty';

/** What goods are worth in diamonds: packs say so, and their contents are measured by it. */
const WORTH = {
    零钱袋: 4,
    现金箱: 10,
    运钞箱: 60,
    军粮: 5,
    蓄电池: 3,
    卡车电瓶: 25,
    步兵徽章: 6,
    骑兵徽章: 6,
    射手徽章: 6,
    战车徽章: 6,
    招募令: 40,
    高级招募令: 400,
    特别招募令: 800,
    破旧宝箱: 8,
    青铜宝箱: 20,
    白银宝箱: 60,
    黄金宝箱: 200,
    王者宝箱: 800,
    图纸筒: 150,
    人事档案: 400,
    绝密档案: 2000,
    '5分钟加速': 5,
    '30分钟加速': 25,
    '1小时加速': 45,
    '8小时加速': 320,
    新兵手册: 1,
    战术笔记: 4,
    将军回忆录: 15,
    半封遗书: 70,
    自动扳机: 10,
    伺服炮架: 20,
    火控电脑: 30,
    战术沙盘: 60,
    合金锭: 50,
    突破石: 8,
    粗制强化石: 2,
    精制强化石: 6,
    完美强化石: 20,
    王者强化石: 60,
};

export type Known = keyof typeof WORTH;

const { id: DIAMOND } = rowOf(roleProperty, 'diamond');
const byId = new Map([
    [DIAMOND, 1],
    ...Object.entries(WORTH).map(([name, worth]) => [item(name, 1).resId, worth] as const),
]);

/** In diamonds. */
export const worthOf = (goods: readonly Goods[]): number =>
    goods.reduce((sum, { resId, number }) => sum + byId.get(resId)! * Number(number), 0);

/** As many of an item as are worth so many diamonds, in numbers that read well. */
export function forDiamonds(name: Known, diamonds: number): Goods {
    const count = Math.max(diamonds / WORTH[name], 1);
    const step = count > 200 ? 50 : count > 50 ? 10 : count > 20 ? 5 : 1;
    return item(name, Math.round(count / step) * step);
}
