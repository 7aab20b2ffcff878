import { int, table } from '#tools/ref/table';
import { bonus, raisesBy, type Attribute, type Only } from './_bonus';
import { range } from './_curves';

const WORTH = 10;
const chances: [key: Attribute, only: Only | undefined, chance: number][] = [
    ['attackRate', '前军', 200],
    ['attackRate', '后军', 200],
    ['defenceRate', '前军', 200],
    ['defenceRate', '后军', 200],
    ['armyRate', undefined, 150],
    ['speed', undefined, 100],
    ['crit', undefined, 60],
    ['block', undefined, 60],
    ['dodge', undefined, 60],
    ['harm', undefined, 30],
];

/** What refining can bring. */
export default table({
    key: ['resId'],
    columns: {
        /** Tells the attribute and its quality. */
        resId: int,
        /** The better, the rarer. */
        quality: int,
        attribute: bonus,
        /** Nothing reads these two, as in `equip`. */
        fightPower: int,
        point: int,
        /** The chance, against those of the other rows. */
        pro: int,
    },
    standsFor: ['attribute', 'quality'],
    rows: chances.flatMap(([key, only, chance], i) =>
        range(1, 5).map((quality) => ({
            resId: 10 * (i + 1) + quality,
            quality,
            attribute: raisesBy(WORTH * quality, key, only),
            fightPower: quality,
            point: quality,
            pro: Math.round(chance / 2 ** (quality - 1)),
        })),
    ),
});
