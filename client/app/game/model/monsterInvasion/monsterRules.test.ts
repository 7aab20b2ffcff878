/*
 * Works out from the settings tables how many armies a weakened beast has regained at a given
 * second, and when the next is due.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { armiesNow } from './monsterRules';

test('armies of a beast that were beaten come back one by one, unless it fights or is beaten itself', () => {
    const ref = openTables();
    const beast = { monsterId: 1, soldierNumber: 2, isBattle: 0, lastRecoverTime: 1000 };
    const at = (seconds: number, changes = {}) => armiesNow({ ...beast, ...changes }, 1000 * seconds, ref);
    // A client's clock may be behind.
    expect(at(0)).toEqual({ number: 2, nextAt: 101_000 });
    // 200 s after 1000 ms, at 100 s an army, two are back; the third is due at 1000 + 3 × 100,000.
    expect(at(201)).toEqual({ number: 4, nextAt: 301_000 });
    expect(at(9999)).toEqual({ number: 5, nextAt: 0 });
    expect(at(9999, { isBattle: 1 })).toEqual({ number: 2, nextAt: 0 });
    expect(at(9999, { soldierNumber: 0 })).toEqual({ number: 0, nextAt: 0 });
});
