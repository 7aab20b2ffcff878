/*
 * Drives both kinds of timers by hand through UpdateBeat.tick, so that beats and milliseconds are
 * exact and no real time passes. The tables check when calls come; the tests after them check
 * pooling, where a timer must go back only once and its old owner's end must not touch the new
 * owner.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { FrameTimer } from './FrameTimer';
import { Timer } from './Timer';
import { UpdateBeat } from './UpdateBeat';

// A silent stub, so that an error handed to throwAside goes no further.
vi.mock(import('../utils/throwAside'), () => ({ throwAside: vi.fn<(error: unknown) => void>() }));

const HOUR = 3_600_000;

// The pools are shared by all tests: an endless timer left running would spoil the use counts that
// later tests expect.
afterEach(() => {
    for (const pool of [Timer.pool, FrameTimer.pool]) pool.returnAllToPool(() => true);
});

/** Numbers the beats from 1 and gives those in which the timer called. */
function callsIn(beats: number[], take: (callback: () => void) => { start(): void }): number[] {
    const calls: number[] = [];
    let beat = 0;
    take(() => calls.push(beat)).start();
    for (const ms of beats) {
        beat++;
        UpdateBeat.tick(ms);
    }
    return calls;
}

// In the hitch case 350 ms against 100 leave -250, after renewal -150, so beats 2 and 3 each make
// up a call. After the hour the debt exceeds 1000 ms and the wait starts anew at 1000; 16 + 16 +
// 900 + 100 passes it in beat 5.
test.each([
    ['once', 1000, 1, [400, 400, 400, 1000], [3]],
    ['three times', 100, 3, [100, 100, 100, 100], [1, 2, 3]],
    ['for ever, a hitch made good call by call', 100, -1, [350, 10, 10, 10], [1, 2, 3]],
    ['for ever, an hour asleep being one call', 1000, -1, [HOUR, 16, 16, 900, 100], [1, 5]],
    ['three times, none lost while asleep', 1000, 3, [HOUR, 1000, 1000, 1000], [1, 2, 3]],
])('a timer calls %s', (_, ms, loop, beats, expected) => {
    expect(callsIn(beats, (callback) => Timer.getTimer(callback, null, ms, loop)!)).toEqual(expected);
    expect(Timer.pool.getUseCount()).toBe(loop < 0 ? 1 : 0);
});

test.each([
    ['once', 3, 1, [3]],
    ['for ever', 3, -1, [3, 6, 9]],
    ['in each frame once it is due', 7, null, [7, 8, 9, 10]],
])('a frame timer calls %s', (_, frames, loop, expected) => {
    // Beats of an hour show that only frames count, not their length.
    const beats = Array.from({ length: 10 }, () => HOUR);
    expect(callsIn(beats, (callback) => FrameTimer.getFrameTimer(callback, null, frames, loop))).toEqual(expected);
});

test('a timer that is stopped twice gets one new owner', () => {
    const timer = Timer.getTimer(() => {}, null, 100)!;
    timer.stop();
    timer.stop();
    // If the pool held the timer twice, both calls would give the same object.
    expect(Timer.getTimer(() => {}, null, 100)).not.toBe(Timer.getTimer(() => {}, null, 100));
});

test('a timer that gets a new owner within its callback works for him', () => {
    const next = vi.fn<() => void>();
    const timer = Timer.getTimer(
        () => {
            timer.stop();
            // The pool may hand out the very timer whose callback is running. With 0 ms it is due
            // at once, and only its changed turn keeps onBeat from ending it.
            Timer.getTimer(next, null, 0)!.start();
        },
        null,
        10,
    )!;
    timer.start();
    UpdateBeat.tick(10);
    expect(next).not.toHaveBeenCalled();
    UpdateBeat.tick(10);
    expect(next).toHaveBeenCalledOnce();

    const other = Timer.getTimer(
        () => {
            other.stop();
            Timer.getTimer(next, null, 0)!.start();
        },
        null,
        10,
    )!;
    // Here the callback runs inside stop itself, which must not return the timer again after it
    // has a new owner.
    other.stop(true);
    UpdateBeat.tick(10);
    expect(next).toHaveBeenCalledTimes(2);
});

test('a callback that fails ends its timer like any other', () => {
    const fail = vi.fn<() => void>(() => {
        throw new Error('broken');
    });
    Timer.getTimer(fail, null, 10)!.start();
    UpdateBeat.tick(10);
    UpdateBeat.tick(10);
    expect(fail).toHaveBeenCalledOnce();
    expect(Timer.pool.getUseCount()).toBe(0);
});

test('all timers of a caller stop, with a last call on request', () => {
    const one = { work: vi.fn<() => void>() };
    const other = { work: vi.fn<() => void>() };
    for (const caller of [one, other, one]) Timer.getTimer(caller.work, caller, 100)!.start();
    Timer.stopTimerByCaller(one, true);
    // Two timers belong to this caller and neither was due, so both calls come from stopping.
    expect(one.work).toHaveBeenCalledTimes(2);
    expect(Timer.pool.getTlUseObj.map(({ caller }) => caller)).toEqual([other]);
});
