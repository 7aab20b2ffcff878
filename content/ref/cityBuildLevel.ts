/*
 * Crosses the rows of `cityBuild` with levels 1 to 10, taking each effect's key and step from
 * `works` and its id and shown name from `cityBuildEffect`.
 */
import { conditions, int, ref, rowOf, table, text } from '#tools/ref/table';
import { range, roundTo, through } from './_curves';
import cityBuild, { works } from './cityBuild';
import cityBuildEffect from './cityBuildEffect';

/**
 * Both the last level made and the end point of the `exp` curve, so the two move together.
 */
const HIGHEST = 10;
/** Work that leads to a level from the one before. */
const exp = through([1, 500], [HIGHEST, 20_000]);

/** What the levels of such a building bring. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('cityBuild'),
        level: int,
        desc: text,
        effect: conditions,
        exp: int,
    },
    rows: cityBuild.rows.flatMap(({ resId, name }) => {
        // The lookup can't miss: `cityBuild` makes its rows from the keys of `works`.
        const [key, each] = works[name]!;
        const effect = rowOf(cityBuildEffect, key);
        // `number` stays in thousandths while `desc` shows percent: 城墙 at level 3 has 20 * 3 = 60,
        // shown as +6%.
        return range(1, HIGHEST).map((level) => ({
            resId,
            level,
            desc: `${effect.name}+${(each * level) / 10}%`,
            effect: [{ type: effect.id, subType: 0, number: each * level }],
            exp: roundTo(100, exp(level)),
        }));
    }),
});
