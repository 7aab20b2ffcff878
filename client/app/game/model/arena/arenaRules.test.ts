/*
 * Checks the evening's states, bonus and returning tries at their edges, with the tables the
 * server opens and a clock that starts at zero in zone 0.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { ArenaState, arenaState, holdingBonus, nextRecovery } from './arenaRules';

const ref = openTables();
const [HOUR, MINUTE] = [3_600_000, 60_000];
const clock = { startDate: 0, timeZone: 0 };
/** A moment of the first winter day. */
const at = (hour: number, minutes = 0): number => 72 * HOUR + hour * HOUR + minutes * MINUTE;

// The last row is 20:00 a day later, when only the season check can still give `none`.
test.each([
    [at(19) - 1, ArenaState.none],
    [at(19), ArenaState.preview],
    [at(20) - 1, ArenaState.preview],
    [at(20), ArenaState.fighting],
    [at(22), ArenaState.over],
    [at(22, 30) - 1, ArenaState.over],
    [at(22, 30), ArenaState.closed],
    [at(20) + 24 * HOUR, ArenaState.none],
])('a boundary belongs to the later state: %i', (now, state) => {
    expect(arenaState(now, clock, ref)).toBe(state);
});

test('the bonus grows with each whole minute until ten', () => {
    const bonus = (since: number, now: number) => holdingBonus(since, now, 0, ref);
    expect(bonus(at(20), at(20, 3) - 1)).toBe(50);
    // Holding stops counting when fighting ends at 22:00, so this is ten minutes, not thirty.
    expect(bonus(at(21, 50), at(22, 20))).toBe(250);
    expect(bonus(at(20, 1), at(20))).toBe(0);
});

test('tries come back only during the fighting', () => {
    // At 20:20 one try is back already, so the next is due at 20:40.
    const next = [at(20), at(20, 1), at(20, 20), at(21, 59), at(22)].map((now) => nextRecovery(now, 0, ref));
    expect(next).toEqual([undefined, at(20, 20), at(20, 40), at(22), undefined]);
});
