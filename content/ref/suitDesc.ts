import { int, list, record, table, text } from '#tools/ref/table';
import { inWords } from './_bonus';
import { suits } from './_equips';
import equipTalent from './equipTalent';

/** What a suit brings, in words. */
export default table({
    key: ['resId'],
    columns: {
        /** A `sameType` of `equip`. */
        resId: int,
        /** By the number of pieces worn. */
        property: list(record({ type: int, desc: text })),
    },
    standsFor: 'nothing',
    rows: suits.map((_, i) => ({
        resId: i + 1,
        property: [3, 5].map((type) => ({
            type,
            desc: inWords(equipTalent.rows.find(({ id }) => id === 10 * (i + 1) + type)!.attribute),
        })),
    })),
});
