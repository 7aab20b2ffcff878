/*
 * Checks how `frameBudget` spreads work over frames, with a clock that moves only when a test adds
 * to it. Each `step` begins a frame, and waiting for `setImmediate` lets the promises run before
 * the next one.
 */
import { expect, test, vi } from 'vitest';
import { headlessHost } from './headlessHost';
import { Stage } from './Stage';
import { frameBudget } from './frameBudget';

test('pieces are built one after another, as many in a frame as it has time for, and one at least', async () => {
    const stage = await Stage.start(headlessHost());
    let now = 0;
    vi.spyOn(performance, 'now').mockImplementation(() => now);
    let besides = 0;
    stage.onFrame(() => (now += besides));
    const built: string[] = [];
    const build = async (name: string): Promise<void> => {
        for (let piece = 0; piece < 4; piece++) {
            await frameBudget.next();
            built.push(name + stage.frame);
            now += 6;
        }
    };
    void build('a');
    void build('b');
    for (besides of [0, 0, 20, 20, 0, 0]) {
        stage.step(16);
        await new Promise(setImmediate);
    }
    // A piece takes 6 ms and the limit is 7, so a second one still begins at 6 but no third at 12.
    // Frames 3 and 4 are late from the start and build their one piece.
    expect(built.splice(0)).toEqual(['a1', 'b1', 'a2', 'b2', 'a3', 'b4', 'a5', 'b5']);

    // A phone that draws slowly doesn't build slowly, too.
    void build('c');
    stage.step(100);
    await new Promise(setImmediate);
    expect(built).toEqual(['c7', 'c7', 'c7', 'c7']);
});

test('what nobody waits for comes in a frame that has time for it, and else some time later', async () => {
    const stage = await Stage.start(headlessHost());
    let now = 0;
    vi.spyOn(performance, 'now').mockImplementation(() => now);
    let besides = 20;
    stage.onFrame(() => (now += besides));
    const done: [what: string, frame: number][] = [];
    for (const what of ['a', 'b', 'c']) frameBudget.whenSpare(() => done.push([what, stage.frame]));
    for (let i = 0; i < 10; i++) {
        // Frames 2 and 3 have time, for `a` and `b`. `c` is put off in 4, 5 and 6, and done in 7
        // although that is late, too.
        besides = i === 1 || i === 2 ? 0 : 20;
        stage.step(16);
        await new Promise(setImmediate);
    }
    expect(done).toEqual([
        ['a', 2],
        ['b', 3],
        ['c', 7],
    ]);
});
