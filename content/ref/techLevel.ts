import { conditions, goodsList, int, list, record, ref, table, text } from '#tools/ref/table';
import { range, through } from './_curves';
import { gold } from './_goods';
import { technologies } from './_technologies';

/** How many times dearer and longer than its first a level is. */
const dearer = through([1, 1], [10, 60], [40, 2_000_000]);
const longer = through([1, 1], [10, 8], [40, 400]);

/** What the levels of a research cost and bring. */
export default table({
    key: ['resId', 'level'],
    columns: {
        resId: ref('tech'),
        level: int,
        desc: text,
        /** Seconds. */
        consumeTime: int,
        /** All that the levels up to this one add. */
        effect: conditions,
        /** Other research that has to be this far. */
        needPlayerTechLevel: list(record({ resId: ref('tech'), level: int })),
        consume: goodsList,
    },
    rows: technologies.flatMap(({ resId, levels, effect, desc, gold: price, time, needs }) =>
        range(1, levels).map((level) => {
            const number = effect ? effect.number * level : 0;
            return {
                resId,
                level,
                desc: levels > 1 ? `${desc}+${number / 10}%` : desc,
                consumeTime: Math.round(time * longer(level)),
                effect: effect ? [{ ...effect, number }] : [],
                needPlayerTechLevel: needs,
                consume: [gold(Number((price * dearer(level)).toPrecision(2)))],
            };
        }),
    ),
});
