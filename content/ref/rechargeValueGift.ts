import { goodsList, int, payKey, picture, table, text } from '#tools/ref/table';
import { diamond } from './_goods';
import { forDiamonds, type Known, worthOf } from './_worth';
import payChannel from './payChannel';

interface Chain {
    type: number;
    name: string;
    /** A picture of the package 活动_超值礼包. */
    icon: string;
    /** What its packs are made of. */
    goods: [Known, Known, Known];
}

/** Each chain sells one pack after the other; those from 101 on begin anew after some days. */
const chains: Chain[] = [
    { type: 1, name: '金库', icon: '礼包_钞票', goods: ['运钞箱', '现金箱', '黄金宝箱'] },
    { type: 2, name: '招贤', icon: '礼包_招募', goods: ['高级招募令', '招募令', '人事档案'] },
    { type: 3, name: '练兵', icon: '礼包_练兵', goods: ['将军回忆录', '半封遗书', '战术沙盘'] },
    { type: 4, name: '军械', icon: '礼包_军械', goods: ['合金锭', '突破石', '王者强化石'] },
    { type: 5, name: '争分夺秒', icon: '礼包_加速', goods: ['8小时加速', '1小时加速', '30分钟加速'] },
    { type: 101, name: '每日', icon: '礼包_每日', goods: ['招募令', '白银宝箱', '战术笔记'] },
    { type: 102, name: '三日', icon: '礼包_三日', goods: ['黄金宝箱', '卡车电瓶', '军粮'] },
    { type: 103, name: '每周', icon: '礼包_每周', goods: ['高级招募令', '黄金宝箱', '完美强化石'] },
    { type: 104, name: '每月', icon: '礼包_每月', goods: ['特别招募令', '王者宝箱', '合金锭'] },
];

const STEPS = ['入门', '进阶', '豪华', '至尊', '传说'];
/** The dearer the better. */
const RATIOS = [400, 450, 500, 550, 600];
/** How the worth of a pack is shared out, after its diamonds. */
const SHARES = [0.5, 0.3, 0.2];

const prices = payChannel.rows.filter(({ common, rmb }) => common && rmb > 6);

const packs = chains.flatMap(({ type, name, icon, goods }) => {
    // 1, 101, 201, 301, 401; the others 1001, 1101 …
    const first = type > 100 ? 1001 + 100 * (type - 101) : 1 + 100 * (type - 1);
    return prices.map(({ key, diamond: buys }, i) => {
        const rest = (buys * RATIOS[i]!) / 100 - buys;
        const reward = [diamond(buys), ...goods.map((one, at) => forDiamonds(one, rest * SHARES[at]!))];
        const worth = worthOf(reward);
        return {
            id: first + i,
            name: `${name}·${STEPS[i]}礼包`,
            type,
            infos: `${worth}|${buys}`,
            number: 1,
            payChannelKey: key,
            preId: i ? first + i - 1 : -1,
            ratio: Math.round((100 * worth) / buys),
            sortIndex: i + 1,
            icon: `ui://活动_超值礼包/${icon}`,
            reward,
        };
    });
});

/** Packs that give far more than their price buys as diamonds. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        name: text,
        /** The chain. */
        type: int,
        /** What the pack is worth and what its price buys, in diamonds: "1500|300". */
        infos: text,
        /** How often it is sold. */
        number: int,
        payChannelKey: payKey,
        /** The pack before; -1 for the first. */
        preId: int,
        /** The worth in percent of what the price buys. */
        ratio: int,
        /** Its place in the chain. */
        sortIndex: int,
        icon: picture,
        reward: goodsList,
    },
    standsFor: ['type', 'payChannelKey'],
    rows: packs,
});
