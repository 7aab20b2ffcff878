import { int, list, mapOf, optional, record, ref, table } from '#tools/ref/table';
import { bonuses } from './_bonus';

/** Talents that come with equipment. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        type: int,
        attribute: bonuses,
        commonId: int,
        condition: list(
            record({
                type: int,
                value: optional(int),
                level: optional(int),
                calcType: optional(int),
                equipIds: optional(list(ref('equip'))),
            }),
        ),
        /** By soldier, the skills that the talent gives. */
        skills: mapOf(list(ref('skill'))),
    },
    rows: [],
});
