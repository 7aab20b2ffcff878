import { rowOf } from '#tools/ref/table';
import goto from './goto';

export type GotoKey = (typeof goto)['rows'][number]['key'];

/** The ids of go-to rows, for columns that want numbers. */
export const gotoIds = (...keys: GotoKey[]): number[] => keys.map((key) => rowOf(goto, key).id);
