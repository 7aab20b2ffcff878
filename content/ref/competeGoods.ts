import { type Goods, rowOf, table } from '#tools/ref/table';
import { equips } from './_equips';
import { competeCoin, item } from './_goods';
import { BLUE, ORANGE, PURPLE } from './_quality';
import { limitedColumns, sold } from './_shops';
import hero from './hero';
import idConfig from './idConfig';

const { fragmentFormula } = rowOf(idConfig, 'heroFragment');

/** Fragments of heroes, by their colour. */
const HEROES: Record<number, [number: number, price: Goods, times: number]> = {
    [ORANGE]: [2, competeCoin(100), 2],
    [PURPLE]: [5, competeCoin(60), 2],
};
/** A whole piece with its first star, by its colour. */
const PIECES: Record<number, Goods> = {
    [ORANGE]: competeCoin(2400),
    [PURPLE]: competeCoin(900),
    [BLUE]: competeCoin(300),
};

const colours = (prices: object): number[] =>
    Object.keys(prices)
        .map(Number)
        .toSorted((a, b) => b - a);

/** The arena shop. Its equipment is there from the day `shopStart` of `competeConfig` on. */
export default table({
    key: ['id'],
    columns: limitedColumns,
    standsFor: 'nothing',
    rows: [
        sold(item('特别招募令', 1), competeCoin(200), 1),
        sold(item('高级招募令', 1), competeCoin(100), 1),
        sold(item('招募令', 1), competeCoin(10), 5),
        sold(item('黄金宝箱', 1), competeCoin(150), 1),
        sold(item('白银宝箱', 1), competeCoin(40), 3),
        sold(item('将军回忆录', 2), competeCoin(20), 5),
        sold(item('战术沙盘', 1), competeCoin(80), 2),
        sold(item('合金锭', 1), competeCoin(60), 3),
        sold(item('突破石', 5), competeCoin(30), 5),
        sold(item('王者强化石', 1), competeCoin(80), 2),
        sold(item('完美强化石', 2), competeCoin(40), 3),
        sold(item('精制强化石', 5), competeCoin(30), 5),
        sold(item('粗制强化石', 10), competeCoin(20), 5),
        ...['步兵徽章', '骑兵徽章', '射手徽章', '战车徽章'].map((name) => sold(item(name, 5), competeCoin(20), 5)),
        ...colours(HEROES).flatMap((colour) => {
            const [number, price, times] = HEROES[colour]!;
            return hero.rows
                .filter(({ quality, ignore }) => quality === colour && !ignore)
                .map(({ resId }) => sold({ resId: resId + fragmentFormula, number }, price, times));
        }),
        ...colours(PIECES).flatMap((colour) =>
            equips
                .filter(({ quality, suit }) => quality === colour && !suit)
                .map(({ id }) => sold({ resId: id + 1, number: 1 }, PIECES[colour]!, 1)),
        ),
    ].map((row, i) => ({ id: i + 1, ...row })),
});
