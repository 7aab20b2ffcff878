/*
 * Checks the order, failure and cancelling of queued tasks by the notes they leave: a name with
 * "{" at the start, "}" at the end. A missing "}" thus means that the task broke off, a missing
 * name that it never ran.
 */
import { expect, test } from 'vitest';
import { ScriptObject } from '../base/ScriptObject';
import { TaskQueue } from './TaskQueue';

const pause = (): Promise<void> => new Promise(setImmediate);

/** Queues tasks that note their names at their beginning and end. */
function makeQueue() {
    const queue = new TaskQueue();
    const notes: string[] = [];
    const add = (name: string, caller?: ScriptObject, within?: () => void): Promise<string | undefined> =>
        queue.queue(caller, async () => {
            notes.push(`${name}{`);
            await pause();
            within?.();
            notes.push('}');
            return name;
        });
    return { queue, notes, add };
}

test('tasks run one after another, and not before whoever queued them is done', async () => {
    const { queue, notes, add } = makeQueue();
    const results = [add('a'), add('b')];
    // Both entries still wait here, because the queue lets one promise step pass before it takes
    // the first.
    expect([notes.length, queue.isBusy, queue.getQueueCount()]).toEqual([0, true, 2]);
    expect(await Promise.all(results)).toEqual(['a', 'b']);
    expect(notes.join('')).toBe('a{}b{}');
    await pause();
    expect(queue.isBusy).toBe(false);
});

test('a failed task and a destroyed caller hold nobody up', async () => {
    const { notes, add } = makeQueue();
    const caller = new ScriptObject();
    const failed = add('a', undefined, () => {
        caller.destroy();
        throw new Error('broken');
    });
    const results = Promise.all([add('b', caller), add('c')]);
    await expect(failed).rejects.toThrow('broken');
    expect(await results).toEqual([undefined, 'c']);
    // "a" throws before its closing note, and "b" is skipped because "a" destroyed its caller
    // while "b" was waiting.
    expect(notes.join('')).toBe('a{c{}');
});

test('stopping cancels what waits, not what runs or comes later', async () => {
    const { queue, add } = makeQueue();
    // Stopping an idle queue has no effect, so "a" still runs.
    queue.stop();
    const results = [add('a'), add('b', undefined, () => queue.stop()), add('c')];
    expect(await Promise.all(results)).toEqual(['a', 'b', undefined]);
    await pause();
    expect(await add('d')).toBe('d');
});
