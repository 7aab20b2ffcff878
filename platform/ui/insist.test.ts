/*
 * Checks that two callers waiting at once share a single question, and that a tap lets both try
 * again until they have their results.
 */
import { expect, test, vi } from 'vitest';
import { insist } from './insist';
import { TestStage } from './testing/TestStage';

test('what can not be done without is tried again after a tap, by all who wait for something', async () => {
    const { root, touches } = await TestStage.start();
    const fails = (times: number, result: string) => async () => (times-- > 0 ? undefined : result);
    const all = Promise.all([insist(fails(1, 'table'), '加载失败'), insist(fails(2, 'picture'), '加载失败')]);
    // The picture fails twice, so the second round needs a new question after the first has gone.
    for (let tap = 0; tap < 2; tap++) {
        await vi.waitFor(() => expect(root.numChildren).toBe(1));
        touches.begin(1, 5, 5);
        touches.end(1, 5, 5);
        expect(root.numChildren).toBe(0);
    }
    expect(await all).toEqual(['table', 'picture']);
});
