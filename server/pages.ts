import type { Turn } from './Turn';

/** The most rows of one page. */
const MOST = 50;

/** One page of a ranking, from 1, and where the player stands in all of it; 0 for nowhere. */
export function pageOf<Row extends { index?: number; roleId?: number }>(
    { roleId }: Turn,
    all: readonly Row[],
    { page, size }: { page: number; size: number },
): { rows: Row[]; myIndex: number; totalPage: number } {
    const length = Math.min(Math.max(size, 1), MOST);
    const first = (Math.max(page, 1) - 1) * length;
    return {
        rows: all.slice(first, first + length),
        myIndex: all.find((row) => row.roleId === roleId)?.index ?? 0,
        totalPage: Math.max(Math.ceil(all.length / length), 1),
    };
}
