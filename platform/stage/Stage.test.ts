/*
 * Drives a stage by hand, through `step` or a captured `nextFrame`, to check its waiting calls and
 * frame times.
 */
import { expect, test, vi } from 'vitest';
import { headlessHost } from './headlessHost';
import { Stage } from './Stage';

test('what waits may take back or put off what waits beside it', async () => {
    const stage = await Stage.start(headlessHost());
    const [taken, late] = [vi.fn(), vi.fn()];
    stage.scheduleOnce(() => {
        stage.unschedule(taken);
        stage.scheduleOnce(late, 0.1);
    }, 0.01);
    stage.scheduleOnce(taken, 0.05);
    stage.scheduleOnce(late, 0.01);
    // The first function runs before `late` has its turn and sets it back to 100 ms, which the
    // second step uses up exactly.
    stage.step(20);
    expect(late).not.toHaveBeenCalled();
    stage.step(100);
    expect([taken.mock.calls.length, late.mock.calls.length]).toEqual([0, 1]);
});

test('time goes on evenly after frames that fail', async () => {
    let next!: (now: number) => void;
    const stage = await Stage.start({ ...headlessHost(), nextFrame: (fn) => (next = fn) });
    const frames: number[] = [];
    stage.onFrame((ms) => {
        frames.push(ms);
        throw new Error('a screen is broken');
    });
    next(0);
    // The stage notes the time before it runs a frame; noted afterwards, these would be 16, 32,
    // 48.
    for (const now of [16, 32, 48]) expect(() => next(now)).toThrow();
    expect(frames).toEqual([16, 16, 16]);
});
