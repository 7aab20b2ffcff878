import { goodsId, int, list, rowOf, table, text } from '#tools/ref/table';
import { recruits } from './_recruits';
import hero from './hero';
import idConfig from './idConfig';

const { fragmentFormula } = rowOf(idConfig, 'heroFragment');
/** So that chances which several heroes share stay whole. */
const FINE = 1000;

/** Whom a recruitment can bring: all heroes of a colour alike. */
export default table({
    columns: {
        goodsId,
        goodsName: text,
        /** The least and the most. */
        number: list(int),
        poolId: int,
        /** The chance, against the weights of the other rows. */
        weight: int,
    },
    rows: recruits.flatMap(({ chances }, i) =>
        Object.entries(chances).flatMap(([quality, chance]) => {
            const heroes = hero.rows.filter((row) => !row.ignore && row.quality === Number(quality));
            return heroes.map(({ resId, name }) => ({
                goodsId: resId + fragmentFormula,
                goodsName: `${name}碎片`,
                number: [1, 3],
                poolId: i + 1,
                weight: Math.round((FINE * chance) / heroes.length),
            }));
        }),
    ),
});
