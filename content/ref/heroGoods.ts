import { type Goods, rowOf, table } from '#tools/ref/table';
import { soulGold } from './_goods';
import { gotoIds } from './_goto';
import { ORANGE, PURPLE, RED } from './_quality';
import { limitedColumns, sold } from './_shops';
import hero from './hero';
import idConfig from './idConfig';

/** How many fragments, and what they cost, by the hero's colour: more medals than they give when they are taken apart. */
const OFFERS: Record<number, [number: number, price: Goods]> = {
    [PURPLE]: [5, soulGold(30)],
    [ORANGE]: [3, soulGold(45)],
    [RED]: [2, soulGold(80)],
};

const { fragmentFormula } = rowOf(idConfig, 'heroFragment');
const [here] = gotoIds('shopSpirit');
const heroes = hero.rows.filter(({ gotokey }) => gotokey?.includes(here!));

/** The medal shop: fragments of every hero who names it. */
export default table({
    key: ['id'],
    columns: limitedColumns,
    standsFor: 'nothing',
    rows: heroes
        .toSorted((a, b) => b.quality - a.quality)
        .map(({ resId, quality }, i) => {
            const [number, price] = OFFERS[quality]!;
            return { id: i + 1, ...sold({ resId: resId + fragmentFormula, number }, price, 1) };
        }),
});
