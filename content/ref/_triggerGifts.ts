import { diamond } from './_goods';
import { forDiamonds, type Known, worthOf } from './_worth';

const HOUR = 3600;

/** What makes the server offer a gift, for how long, and what is in it. */
const OCCASIONS = {
    /** A section of the defence line was won. */
    section: { icon: '礼包_关卡', time: 4 * HOUR, goods: ['将军回忆录', '黄金宝箱', '火控电脑'] },
    /** A military rank was reached. */
    rank: { icon: '礼包_军衔', time: 24 * HOUR, goods: ['高级招募令', '战术沙盘', '突破石'] },
    /** Three defeats in a row at the line. */
    defeats: { icon: '礼包_援军', time: 2 * HOUR, goods: ['半封遗书', '伺服炮架', '步兵徽章'] },
} satisfies Record<string, { icon: string; time: number; goods: Known[] }>;

export type Occasion = keyof typeof OCCASIONS;

const SHARES = [0.5, 0.3, 0.2];

/** A gift of a product, worth so many times what that buys; `at` is the section or the rank that it follows. */
export function gift(occasion: Occasion, at: number, yuan: number, ratio: number, kinds = 3) {
    const { icon, time, goods } = OCCASIONS[occasion];
    const buys = 10 * yuan;
    const rewards = [
        diamond(buys),
        ...goods.slice(0, kinds).map((name, i) => forDiamonds(name, buys * (ratio - 1) * SHARES[i]!)),
    ];
    return {
        occasion,
        at,
        earning: worthOf(rewards),
        payChannelKey: `goods_${yuan}`,
        recharegeDiamond: 0,
        time,
        icon: `ui://限时礼包/${icon}`,
        rewards,
    };
}
