/*
 * Checks that a ToolSet ends all its owner started, and that late or repeated removals do no harm.
 * Timers run on UpdateBeat.tick; defers run only on destroy, and their errors go to the stubbed
 * throwAside.
 */
import { expect, test, vi } from 'vitest';
import { throwAside } from '../utils/throwAside';
import { ToolSet } from './ToolSet';
import { UpdateBeat } from './UpdateBeat';

vi.mock(import('../utils/throwAside'), () => ({ throwAside: vi.fn<typeof throwAside>() }));

test('what an owner started stops with his set', () => {
    const set = ToolSet.createToolSet();
    const calls: string[] = [];
    set.addDelay(10, () => calls.push('delay'));
    set.addDelay(30, () => calls.push('late delay'));
    set.addTimer(10, () => calls.push('timer'));
    set.addUpdateFrame(() => calls.push('frame'));
    set.addDefer(() => calls.push('defer'));
    UpdateBeat.tick(10);
    UpdateBeat.tick(10);
    // The late delay still has 10 ms to go after two beats, so the destroy below has something to
    // cancel.
    expect(calls).toEqual(['delay', 'timer', 'frame', 'timer', 'frame']);

    calls.length = 0;
    ToolSet.destroyToolSet(set);
    // A defer is deleted before it runs, so the second destroy finds none.
    ToolSet.destroyToolSet(set);
    // An owner who comes back from an await too late.
    expect(set.addTimer(10, () => calls.push('timer'))).toBeUndefined();
    UpdateBeat.tick(100);
    expect(calls).toEqual(['defer']);
});

test('a defer that fails keeps its owner from nothing', () => {
    const set = new ToolSet();
    const fault = new Error('broken');
    const next = vi.fn<() => void>();
    set.addDefer(() => {
        throw fault;
    });
    set.addDefer(next);
    set.destroy();
    expect(next).toHaveBeenCalledOnce();
    expect(throwAside).toHaveBeenCalledExactlyOnceWith(fault);
});

test('removing a delay that has fired stops nothing else', () => {
    const set = new ToolSet();
    const next = vi.fn<() => void>();
    const delay = set.addDelay(10, () => set.addDelay(10, next));
    UpdateBeat.tick(10);
    set.addDelay(10, next);
    // This delay left the set when it fired, so nothing is found to stop. Were its timer reused,
    // one of the two waiting delays could be lost.
    set.removeDelay(delay);
    UpdateBeat.tick(10);
    expect(next).toHaveBeenCalledTimes(2);
});

test('a callback may end itself', () => {
    const set = new ToolSet();
    // The callback first runs on a beat, when frame is already assigned.
    const work = vi.fn<() => void>(() => set.stopUpdateFrame(frame));
    const frame = set.addUpdateFrame(work);
    UpdateBeat.tick(1);
    UpdateBeat.tick(1);
    expect(work).toHaveBeenCalledOnce();
});
