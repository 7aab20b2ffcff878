/*
 * Fills thirty sign-in days from a repeating cycle of five chests, with diamonds on the last.
 */
import { table } from '#tools/ref/table';
import { range } from './_curves';
import { diamond, item } from './_goods';
import { columns } from './signAct_1';

/**
 * Day 6 gives (6 - 1) % 5 = 0, the first again. The 5 must match this list's length.
 */
const TURNS = [
    item('破旧宝箱', 20),
    item('青铜宝箱', 10),
    item('白银宝箱', 10),
    item('黄金宝箱', 3),
    item('王者宝箱', 2),
];
const LAST = 30;

/** What each day of coming brings, elsewhere. */
export default table({
    key: ['id'],
    columns,
    standsFor: 'progress',
    rows: range(1, LAST).map((id) => ({ id, rewards: [id === LAST ? diamond(10_000) : TURNS[(id - 1) % 5]!] })),
});
