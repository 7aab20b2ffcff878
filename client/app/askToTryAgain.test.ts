/*
 * Taps near a corner of the test stage, then expects the promise to end and the cover to be gone
 * from the root.
 */
import { expect, test } from 'vitest';
import { TestStage } from '#platform/ui/testing/TestStage';
import { askToTryAgain } from './askToTryAgain';

test('before anything is loaded, the player reads what is wrong and taps anywhere', async () => {
    const { root, touches } = await TestStage.start();
    const answer = askToTryAgain('加载失败');
    touches.begin(1, 5, 5);
    touches.end(1, 5, 5);
    await answer;
    expect(root.getChild('TryAgain')).toBeUndefined();
});
