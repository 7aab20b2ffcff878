/*
 * Checks on which days wars for the capital fall, and from which hour one counts as over.
 */
import { expect, test } from 'vitest';
import { NOBODY } from '#app/game/model/world/cityRules';
import { openTables } from '#server/tables';
import { daysToNextWar, isWarOver } from './capitalWarRules';

test('wars come at equal distances from the first one on', () => {
    // Day 11 is 1 past the first, so (7 - 1) % 7 gives 6; on day 17 the outer modulo turns 7 into
    // 0.
    expect([9, 10, 11, 16, 17, 24].map((day) => daysToNextWar(day, 10, 7))).toEqual([1, 0, 6, 1, 0, 0]);
});

test.each([
    ['in its first hour it goes on, even when nobody fights', 20, 1, 0, false],
    ['then it is over as soon as the capital is quiet', 21, 1, 0, true],
    ['also when nobody has taken it', 21, NOBODY, 0, true],
    ['while somebody fights for it, it goes on', 21, 1, 1, false],
    ['but not for ever', 22, 1, 1, true],
])('%s', (_, hour, force, state, isOver) => {
    expect(isWarOver({ hour, force, state }, openTables())).toBe(isOver);
});
