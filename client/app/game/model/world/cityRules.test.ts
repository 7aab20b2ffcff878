/*
 * Checks against the server's tables that waiting diamonds are counted by full hours struck, not
 * by time passed.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { diamondsWaiting } from './cityRules';

const at = (time: string): number => Date.parse(`2026-01-05T${time}Z`);

const ref = openTables();
const valueOf = (key: 'hourDiamond' | 'maxHour'): number => ref.RefMgrgameConfig.getRef('key', key).value;

// Both first rows span 90 minutes, but 10:40 to 12:10 passes 11 and 12, while 10:20 to 11:50
// passes only 11.
test.each([
    ['10:40:00', '12:10:00', 2],
    ['10:20:00', '11:50:00', 1],
    ['09:59:59', '10:00:01', 1],
    ['10:00:01', '10:59:59', 0],
    ['00:30:00', '23:30:00', valueOf('maxHour')],
    ['10:00:05', '10:00:00', 0],
])('diamonds come when the clock strikes: taken at %s, %s finds those of %i hours', (taken, now, hours) => {
    const waiting = diamondsWaiting({ lastTakeDiamondTime: at(taken) }, at(now), 0, ref);
    expect(waiting).toBe(valueOf('hourDiamond') * hours);
});
