import { rowOf } from '#tools/ref/table';
import type { GotoKey } from './_goto';
import condition from './condition';

type Condition = (typeof condition)['rows'][number]['key'];

/** What a task asks for. */
export const asks = (key: Condition, number = 1, subType = 0) => [
    { type: rowOf(condition, key).type, subType, number },
];

/* Where the button of a task leads: to a feature, to a lot of the city, or through a section of the tutorial. */
export const goTo = (key: GotoKey) => ({ gotoType: 1, gotoParam: { key } });
export const lookAt = (lot: number, lotType?: number) => ({
    gotoType: 2,
    gotoParam: { lot, ...(lotType && { lotType }) },
});
export const learn = (guideSectionResId: number) => ({ gotoType: 3, gotoParam: { guideSectionResId } });
