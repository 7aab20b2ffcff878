/*
 * Builds the draw pool from four suit pieces of weight 20 and three groups of common goods, whose
 * amounts `eachFor` works out from the group's worth.
 */
import { goodsList, int, table } from '#tools/ref/table';
import { eachFor } from './_treasures';
import type { Known } from './_worth';

/** Pieces of the suit that is cast here. */
const METEORITE = [1150300, 1150310, 1150320, 1150330];

/**
 * The weight goes to each row and isn't shared out, so another name makes its whole group
 * likelier. Ids start at 10, 20 and 30, which leaves room for ten rows in a group.
 */
const OTHERS: { weight: number; worth: number; names: Known[] }[] = [
    { weight: 60, worth: 800, names: ['王者宝箱', '特别招募令', '人事档案', '王者强化石'] },
    { weight: 400, worth: 200, names: ['黄金宝箱', '合金锭', '战术沙盘', '完美强化石', '半封遗书', '图纸筒'] },
    {
        weight: 1000,
        worth: 60,
        names: ['突破石', '精制强化石', '将军回忆录', '火控电脑', '卡车电瓶', '白银宝箱', '招募令'],
    },
];

/** Cast-treasure activity lottery pool. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        times: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
        goods: goodsList,
    },
    standsFor: ['goods'],
    rows: [
        ...METEORITE.map((resId, i) => ({ id: i + 1, times: 1, weight: 20, goods: [{ resId, number: 1 }] })),
        ...OTHERS.flatMap(({ weight, worth, names }, i) =>
            eachFor(worth, names).map((goods, place) => ({
                id: 10 * (i + 1) + place,
                times: -1,
                weight,
                goods: [goods],
            })),
        ),
    ],
});
