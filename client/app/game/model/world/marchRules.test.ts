/*
 * Samples `walked` at five moments of a leg that starts at 0, to show how speed-ups change its
 * progress.
 */
import { expect, test } from 'vitest';
import { walked } from './marchRules';

const hurry = (time: number, endTime: number) => ({ time, endTime });

// Hurried twice: 0.25 is done at 25; by 50, half of the remaining 0.75 is added, which makes
// 0.625.
test.each([
    ['a plain leg', 100, [], [0, 0.25, 0.5, 0.75, 1]],
    ['hurried halfway, it goes on from there twice as fast', 75, [hurry(50, 100)], [0, 0.25, 0.5, 1, 1]],
    ['hurried twice, whatever the order of the records', 60, [hurry(50, 75), hurry(25, 100)], [0, 0.25, 0.625, 1, 1]],
    ['hurried to its end at once', 50, [hurry(50, 100)], [0, 0.25, 0.5, 1, 1]],
    ['a leg without any time', 0, [], [1, 1, 1, 1, 1]],
])('%s', (_, endTime, tlCmdMarchNodeSpeed, expected) => {
    const done = [0, 25, 50, 75, 100].map((now) => walked({ startTime: 0, endTime, tlCmdMarchNodeSpeed }, now));
    done.forEach((share, i) => expect(share, `after ${25 * i}`).toBeCloseTo(expected[i]!));
});
