/*
 * Checks that reading the frame rate also mends the storage: an unusable value is overwritten with
 * 60, while an absent one gives 60 and stays absent.
 */
import { expect, test } from 'vitest';
import { storage } from '#platform/storage/Storage';
import { EngineMain } from './EngineMain';

test.each([
    [undefined, 60, undefined],
    ['30', 30, '30'],
    ['45', 60, '60'],
    ['fast', 60, '60'],
])('with the frame rate %j stored, it is %i, and %j is stored', (stored, fps, kept) => {
    if (stored) storage.write('fpsFrameRate', stored);
    else storage.remove('fpsFrameRate');
    expect(EngineMain.getFPSFrameRate()).toBe(fps);
    expect(storage.read('fpsFrameRate')).toBe(kept);
});
