/*
 * Checks how many speed-up items can be used on a job and how many are suggested, for long and
 * short items and at the edges.
 */
import { expect, test } from 'vitest';
import { countSpeedItems } from './speedUpRules';

const NOW = 1_000_000;
const HOUR = 3600;

// Each row holds its name, the seconds one item takes off, the items owned, the seconds left and
// the counts expected. 7,900 seconds are two hours and 700 seconds, enough for a third hour; 7,300
// leave only 100.
test.each([
    ['whole hours, and a rest too small for one more', HOUR, 99, 7300, { max: 3, suggested: 2 }],
    ['a rest worth one more', HOUR, 99, 7900, { max: 3, suggested: 3 }],
    ['not an hour for minutes', HOUR, 99, 500, { max: 1, suggested: 0 }],
    ['short items up to the end', 300, 99, 7300, { max: 25, suggested: 25 }],
    ['no more than there are', 300, 4, 7300, { max: 4, suggested: 4 }],
    ['none', 300, 0, 7300, { max: 0, suggested: 0 }],
    ['a job that is over', 300, 9, -20, { max: 0, suggested: 0 }],
    ['an item that speeds up nothing', 0, 9, 7300, { max: 0, suggested: 0 }],
])('%s', (_, unit, owned, left, counts) => {
    expect(countSpeedItems(unit, owned, NOW + left * 1000, NOW)).toEqual(counts);
});

test('without a job nothing can be used, on one without an end everything', () => {
    expect(countSpeedItems(300, 9, 0, NOW).max).toBe(0);
    expect(countSpeedItems(300, 9, -1, NOW)).toEqual({ max: 9, suggested: 0 });
});
