/*
 * Checks that a rare letter is put off until its font has come, using blanks, whose finished
 * result is `undefined`.
 */
import { expect, test, vi } from 'vitest';
import { bringWhenMet, glyphsOf } from './glyphs';

/** Blanks are never drawn: nothing here could. */
const [RARE, OTHER] = ['\u3000', ' '];

test('rare letters wait for their font, which is asked for once and not before one is met', async () => {
    let arrive = (): void => {};
    const bring = vi.fn(() => new Promise<void>((resolve) => (arrive = resolve)));
    bringWhenMet((letter) => letter === RARE, bring);
    const glyphOf = glyphsOf(24, false, 1);
    expect([glyphOf(OTHER), bring.mock.calls.length]).toEqual([undefined, 0]);
    expect([glyphOf(RARE), glyphOf(RARE), bring.mock.calls.length]).toEqual(['later', 'later', 1]);
    // `arrive` is the real resolver only after `bring` was called. The rare rule is dropped in a
    // later microtask, hence the waiting.
    arrive();
    await vi.waitFor(() => expect(glyphOf(RARE)).toBeUndefined());
});
