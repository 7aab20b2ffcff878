import { goodsList, int, ref, table, type Goods } from '#tools/ref/table';
import { range, through } from './_curves';
import { equips, suits, type Equip } from './_equips';
import { item, power } from './_goods';

/** By colour: breakthrough stones for the first star, and alloy bars. Each further star costs as much more. */
const STONES = [0, 3, 10, 20, 30, 50];
const BARS = [0, 0, 0, 2, 5, 10];

const seconds = through([1, 600], [5, 43_200]);
const chance = [0, 1000, 900, 800, 650, 500];

function consume({ name, quality, suit }: Equip, star: number): Goods[] {
    const { part = '合金锭' } = suits[suit - 1] ?? {};
    const needsPlan = suit && part === '合金锭' && star === 1;
    return [
        ...(needsPlan ? [item(`${name}图纸`, 1)] : []),
        ...(BARS[quality] ? [item(part, BARS[quality] * star)] : []),
        item('突破石', STONES[quality]! * star),
        power(10_000 * quality * star),
    ];
}

/** What a breakthrough of equipment costs. */
export default table({
    key: ['resId'],
    columns: {
        /** The piece as it will be. */
        resId: ref('equip'),
        /** The chance of success, in thousandths. */
        pro: int,
        /** Seconds. */
        time: int,
        consume: goodsList,
    },
    rows: equips.flatMap((piece) =>
        range(1, 5).map((star) => ({
            resId: piece.id + star,
            pro: chance[star]!,
            time: Math.round(seconds(star) / 60) * 60,
            consume: consume(piece, star),
        })),
    ),
});
