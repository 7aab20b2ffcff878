import { int, list, optional, record, ref } from '#tools/ref/table';

/** A better value of an attribute; what `type` and `targetType` narrow it to depends on the table. */
export const bonus = record({
    attribute: ref('attribute'),
    value: int,
    type: optional(int),
    targetType: optional(int),
});
export const bonuses = list(bonus);
