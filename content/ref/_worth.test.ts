/*
 * Holds the priced rows of the seven-day gift table to the values in _worth.
 */
import { expect, test } from 'vitest';
import { worthOf } from './_worth';
import taskSevenDayGift from './taskSevenDayGift_2';

test('what the first seven days sell for diamonds is worth twice as much, and says so', () => {
    const gifts = taskSevenDayGift.rows.filter(({ originalPrice }) => originalPrice);
    // Without this count, an empty filter would let the loop pass unchecked.
    expect(gifts).toHaveLength(7);
    for (const { consume, originalPrice, rewards } of gifts) {
        expect(originalPrice).toBe(worthOf(rewards));
        expect(originalPrice).toBeGreaterThanOrEqual(2 * worthOf(consume));
    }
});
