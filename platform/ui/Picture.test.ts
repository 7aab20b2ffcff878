/*
 * Checks that a picture drawn grey leaves no listener on the shared grey texture once destroyed,
 * as a plain sprite and as a nine-slice one.
 */
import { Texture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Frame } from './Frame';
import { Picture } from './Picture';

/**
 * Sprites listen for 'update' only on a dynamic texture, so the counts below need this flag.
 */
const gray = new Texture({ dynamic: true });
vi.mock(import('../stage/gray'), async (original) => ({ ...(await original()), grayOf: () => gray }));

test('a grey copy, which lives on, forgets the pictures that have ended', () => {
    const pictures = [undefined, [1, 1, 1, 1]].map((insets) => {
        const picture = new Picture();
        picture.frame = new Frame({ texture: new Texture(), rect: [0, 0, 10, 10], insets });
        picture.grayed = true;
        return picture;
    });
    expect(gray.listenerCount('update')).toBe(2);
    for (const picture of pictures) picture.destroy();
    expect(gray.listenerCount('update')).toBe(0);
});
