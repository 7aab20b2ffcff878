/*
 * Exercises the waits of Task on a simulated clock. Clock.now is replaced by the variable `now`,
 * and `beatsUntil` moves that variable and UpdateBeat on together, so each expected number is a
 * count of 20 ms beats.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from '../base/Clock';
import { FrameTimer } from '../base/FrameTimer';
import { UpdateBeat } from '../base/UpdateBeat';
import { Task } from './Task';

const task = Task.instance;
let now = 0;
vi.spyOn(Clock, 'now').mockImplementation(() => now);
// The condition in the table below compares `now` with an absolute time, so each test has to start
// from zero.
afterEach(() => {
    now = 0;
});

/** Beats of 20 ms until the promise has settled; gives their number. */
async function beatsUntil(promise: Promise<unknown>): Promise<number> {
    let settled = false;
    const end = (): void => {
        settled = true;
    };
    promise.then(end, end);
    for (let beats = 0; ; beats++) {
        // Lets pending promise callbacks run before `settled` is read. The limit of 100 beats ends
        // the loop for a wait that never settles.
        await new Promise(setImmediate);
        if (settled || beats === 100) return beats;
        now += 20;
        UpdateBeat.tick(20);
    }
}

test('waits count milliseconds or frames', async () => {
    expect(await beatsUntil(task.delay(50))).toBe(3);
    expect(await beatsUntil(task.delayFrame(5))).toBe(5);
});

// Second row: looks come at beats 0, 5, 10 and 15; at 10 the clock shows 200, short of 240, so 15
// it is.
test.each([
    ['at once', () => true, 5, undefined, 0],
    ['at the first look after it holds', () => now >= 12 * 20, 5, undefined, 15],
    ['at the first look after the time-out', () => false, 30, 300, 30],
])('waiting for a condition ends %s', async (_, condition, everyFrames, timeout, beats) => {
    expect(await beatsUntil(task.waitUntil(condition, null, everyFrames, timeout))).toBe(beats);
    expect(FrameTimer.pool.getUseCount()).toBe(0);
});

test('a condition that fails fails the wait', async () => {
    const screen: { list?: unknown[] } = { list: [] };
    const wait = task.waitUntil(() => screen.list!.length > 0);
    screen.list = undefined;
    await Promise.all([expect(wait).rejects.toThrow(TypeError), beatsUntil(wait)]);
});

test('trying again ends with the first success', async () => {
    const load = vi.fn<() => Promise<boolean>>().mockResolvedValue(true).mockResolvedValueOnce(false);
    expect(await beatsUntil(task.waitSuccess(load, null, 100))).toBe(5);
    expect(load).toHaveBeenCalledTimes(2);
});
