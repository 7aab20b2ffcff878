/*
 * Checks which books are spent on one level and which on many, with results cut down to pairs of
 * id and count.
 */
import { expect, test } from 'vitest';
import { booksForLevel, booksForLevels } from './levelUpRules';

const have = (...numbers: number[]) => numbers.map((number, i) => ({ resId: i + 1, exp: [10, 50, 100][i]!, number }));
const counts = (list: { itemResId: number; itemNumber: number }[]): number[][] =>
    list.map(({ itemResId, itemNumber }) => [itemResId, itemNumber]);

// 170 is 17 units of 10: one book of 100 takes ten, one of 50 takes five, two of 10 the rest.
test.each([
    [
        'the fewest that reach',
        [5, 2, 1],
        170,
        [
            [1, 2],
            [2, 1],
            [3, 1],
        ],
    ],
    ['one more where the small ones lack', [0, 3], 75, [[2, 2]]],
    [
        'all when they do not reach',
        [1, 2, 0],
        170,
        [
            [1, 1],
            [2, 2],
        ],
    ],
    ['one for a level that is due already', [0, 3], 0, [[2, 1]]],
    ['none when there are none', [0, 0], 75, []],
])('one level takes %s', (_, numbers, need, expected) => {
    expect(counts(booksForLevel(have(...numbers), need))).toEqual(expected);
});

test('many levels use up the small ones first, and no more than they need', () => {
    // Three books of 10 leave 140, which three of 50 cover with 10 to spare, so none of 100 is
    // taken.
    expect(counts(booksForLevels(have(3, 9, 9), 170))).toEqual([
        [1, 3],
        [2, 3],
    ]);
    expect(counts(booksForLevels(have(3, 0, 1), 900))).toEqual([
        [1, 3],
        [3, 1],
    ]);
});
