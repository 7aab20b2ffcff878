/*
 * Checks two pure rules with plain numbers, without a running game: how many items a sum of gold
 * calls for, and the range an amount is picked from.
 */
import { expect, test } from 'vitest';
import { itemsNeeded, usableRange } from './goldItemRules';

// 11404956000 / 1000000 is 11404.956, rounded up to 11405.
test.each([
    ['as many as it takes', 2500, 1000, 5, 3],
    ['as many as there are', 2500, 1000, 2, 2],
    ['for a price with more digits than a number has', '11404956000', 1_000_000, 99_999, 11405],
    ['all of an item that gives none', 2500, 0, 4, 4],
])('items for a price: %s', (_, gold, each, owned, needed) => {
    expect(itemsNeeded(gold, each, owned)).toBe(needed);
});

test.each([
    [0, { min: 0, max: 0 }],
    [1, { min: 0, max: 1 }],
    [12, { min: 1, max: 10 }],
])('of %i items no more than ten are used at once', (owned, range) => {
    expect(usableRange(owned, 10)).toEqual(range);
});
