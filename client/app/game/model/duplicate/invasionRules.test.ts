/*
 * Checks the settlement day, the next one and the leader together, for chosen hours around a
 * settlement at 22 o'clock.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { DAY } from '#app/utils/dayRules';
import { nextSettlement, periodOf, settlementOf } from './invasionRules';

const HOUR = 3_600_000;
const startDate = Date.UTC(2026, 0, 5, 4);
const first = Date.UTC(2026, 0, 5);
/**
 * Days count from 1: `at(2, 21)` is `first` plus one day and 21 hours.
 */
const at = (day: number, hour: number): number => first + (day - 1) * DAY + hour * HOUR;

test.each([
    // season, day, hour: the day that is settled, the one after it from now on, the leader
    [1, 1, 12, 2, 2, 1],
    [1, 2, 21, 2, 2, 1],
    [1, 2, 23, 2, 6, 2],
    [1, 3, 0, 6, 6, 2],
    [1, 6, 12, 6, 6, 2],
    [1, 99, 12, 102, 102, 15],
    [3, 5, 12, 6, 6, 2],
])('season %i, day %i, %i o’clock: settled on day %i, then on day %i', (season, day, hour, settled, next, period) => {
    const ref = openTables();
    const opening = { startDate, timeZone: 0, season };
    expect(settlementOf(at(day, hour), opening, ref)).toBe(at(settled, 22));
    expect(nextSettlement(at(day, hour), opening, ref)).toBe(at(next, 22));
    // Day 99 leads to day 102, where floor(101 / 4) + 1 gives 26, capped at the 15 leaders.
    expect(periodOf(at(day, hour), opening, ref)).toBe(period);
});
