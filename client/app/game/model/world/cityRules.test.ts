import { expect, test } from 'vitest';
import { diamondsWaiting, hoursStruck, secondOfHour } from './cityRules';

const at = (time: string): number => Date.parse(`2026-01-05T${time}Z`);

test.each([
    ['10:40:00', '12:10:00', 2],
    ['10:20:00', '11:50:00', 1],
    ['09:59:59', '10:00:01', 1],
    ['10:00:01', '10:59:59', 0],
    ['08:30:00', '23:30:00', 10],
    ['10:00:05', '10:00:00', 0],
])('diamonds come when the clock strikes: taken at %s, %s finds those of %i hours', (taken, now, hours) => {
    const struck = hoursStruck(at(taken), at(now), secondOfHour(at(taken), 0));
    expect(diamondsWaiting(struck, 5, 10)).toBe(5 * hours);
});
