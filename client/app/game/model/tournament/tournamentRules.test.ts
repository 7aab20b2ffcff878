/*
 * Checks the tournament's calendar and counting as pure functions of a moment, a clock and the
 * tables that openTables supplies. The expected hours, group counts and places therefore follow
 * the settings in those tables and change with them. Moments are written as a day of the season
 * and an hour.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { DAY } from '#app/utils/dayRules';
import {
    editionOf,
    groupsOf,
    hoursOf,
    nextOpening,
    placesAt,
    stageAfter,
    stateAt,
    TournamentState,
} from './tournamentRules';

const ref = openTables();
const HOUR = 3_600_000;
const first = Date.UTC(2026, 0, 5);
/**
 * Starting at 4:00 shows that days are counted by the calendar: day 2 begins after 20 hours.
 */
const clock = { startDate: first + 4 * HOUR, timeZone: 0 };
/**
 * Days count from 1, and hours may be fractions: 19.5 is 19:30.
 */
const at = (day: number, hour: number): number => first + (day - 1) * DAY + hour * HOUR;

// The two numbers change at different times: the next enrolment moves on with the last fight at
// 22:00 on day 3, the edition only at midnight, when floor((4 - 1 - 3 + 4) / 4) + 1 gives 2.
test.each([
    // day, hour: the tournament that counts, the day on which enrolment ends next
    [1, 12, 1, 3],
    [3, 21, 1, 3],
    [3, 22, 1, 7],
    [4, 0, 2, 7],
    [7, 12, 2, 7],
    [8, 12, 3, 11],
])('day %i, %i o’clock: tournament %i, enrolment until day %i', (day, hour, edition, next) => {
    expect(editionOf(at(day, hour), clock, ref)).toBe(edition);
    expect(nextOpening(at(day, hour), clock, ref)).toBe(at(next, 19));
});

test('the day has 21 fight times, three for each round of the groups', () => {
    const { fights, end } = hoursOf(at(3, 12), 0, ref);
    // Group fights are 5 minutes apart, so index 17 is 19:30 plus 85 minutes; the last three are
    // 15 minutes apart.
    expect([0, 1, 2, 3, 17, 18, 19, 20].map((i) => (fights[i]! - at(3, 0)) / HOUR)).toEqual(
        [19.5, 19 + 35 / 60, 19 + 40 / 60, 19.75, 20 + 55 / 60, 21.5, 21.75, 22].map((hour) => expect.closeTo(hour)),
    );
    expect(end).toBe(at(3, 22) + HOUR / 12);
    // Four fights give round ceil(4 / 3) = 2 at step 3 % 3 = 0; from the 19th on, each fight is a
    // round of its own.
    expect([0, 1, 3, 4, 18, 19, 21].map(stageAfter)).toEqual(
        [
            [0, 0],
            [1, 0],
            [1, 2],
            [2, 0],
            [6, 2],
            [7, 0],
            [9, 0],
        ].map(([group, step]) => ({ group, step })),
    );
});

test('the day goes from enrolment to its end; at the very first moment of the fights nothing changes yet', () => {
    const { SignIn, Preparing, fighting, finals, end } = TournamentState;
    const hours = hoursOf(at(3, 12), 0, ref);
    // At exactly 19.5 stateAt returns the state passed in, here Preparing. The last fight time
    // itself still belongs to the finals.
    const states = [18.99, 19, 19.5, 19.51, 21, 22, 22.001].map((hour) => stateAt(at(3, hour), hours, Preparing));
    expect(states).toEqual([SignIn, Preparing, Preparing, fighting, finals, finals, end]);
});

test('groups grow fewer, line-ups longer', () => {
    // Round 1 sends on one player from each of 256 groups, which fill 64 groups of four; rounds 2
    // to 6 send on two.
    expect([1, 2, 3, 4, 5, 6, 7, 8, 9].map((round) => groupsOf(round, ref))).toEqual([256, 64, 32, 16, 8, 4, 4, 2, 1]);
    expect([0, 1, 2, 6, 9].map((edition) => placesAt(edition, ref))).toEqual([0, 3, 4, 8, 8]);
});
