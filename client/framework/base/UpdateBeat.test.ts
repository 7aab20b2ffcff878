/*
 * Runs the one shared beat with listeners that note each call, and compares the exact sequence.
 * All of them register under one caller, so the cleanup after each test takes off whatever that
 * test left on the beat.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { throwAside } from '../utils/throwAside';
import { UpdateBeat } from './UpdateBeat';
import type { UpdateClass } from './UpdateClass';

vi.mock(import('../utils/throwAside'), () => ({ throwAside: vi.fn<typeof throwAside>() }));

const caller = {};
const calls: string[] = [];
afterEach(() => UpdateBeat.removeListenerByCaller(caller));

/** Notes its name and the milliseconds, then does what it is told. */
function listen(name: string, then?: () => void): UpdateClass {
    return UpdateBeat.addListener((ms) => {
        calls.push(name + ms);
        then?.();
    }, caller);
}

function tick(ms: number): string[] {
    // Each call empties and returns the same array, so compare a result before the next tick.
    calls.length = 0;
    UpdateBeat.tick(ms);
    return calls;
}

test('listeners come and go while the beat runs', () => {
    const a = listen('a');
    const b = listen('b', () => {
        // When `b` runs, `a` has had its call, but `c` at place 2 hasn't: its place is now
        // undefined and the beat passes over it.
        for (const handle of [a, b, c]) UpdateBeat.removeListener(handle);
        // These get the handles that have just become free.
        listen('d');
        // `d` and `e` land at places 3 and 4, past the count of 3 taken when this beat began, so
        // they wait for the next.
        listen('e');
    });
    const c = listen('c');
    expect(tick(1)).toEqual(['a1', 'b1']);
    expect(tick(2)).toEqual(['d2', 'e2']);
    UpdateBeat.removeListenerByCaller(caller);
    expect(tick(3)).toEqual([]);
});

test('removing a handle twice takes nobody else from the beat, and gives it one new owner', () => {
    const a = listen('a');
    listen('b');
    UpdateBeat.removeListener(a);
    expect(tick(1)).toEqual(['b1']);
    // Closing the gaps has moved `b` to place 0, which `a` still holds as its own. The list has
    // another handle there, so nothing happens.
    UpdateBeat.removeListener(a);
    listen('c');
    listen('d');
    expect(tick(2)).toEqual(['b2', 'c2', 'd2']);
});

test('a listener that fails keeps the beat from nobody', () => {
    const fault = new Error('broken');
    listen('a', () => {
        throw fault;
    });
    listen('b');
    expect(tick(1)).toEqual(['a1', 'b1']);
    expect(throwAside).toHaveBeenCalledExactlyOnceWith(fault);
});
