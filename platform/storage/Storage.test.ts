/*
 * Tries `Storage` on a fake store that refuses long texts. A second `Storage` on the same store
 * stands for the next page: it shares what was stored, but not what was refused.
 */
import { expect, test } from 'vitest';
import { Storage } from './Storage';

function makeStore(limit = Infinity) {
    const texts = new Map<string, string>();
    return {
        getItem: (key: string) => texts.get(key) ?? null,
        setItem(key: string, text: string) {
            if (text.length > limit) throw new Error('full');
            texts.set(key, text);
        },
        removeItem: (key: string) => void texts.delete(key),
    };
}

test('what the store refuses is still read until the page ends, and never the older text in its place', () => {
    const store = makeStore(3);
    const storage = new Storage(store);
    storage.write('name', 'old');
    storage.write('name', 'newer');
    expect(storage.read('name')).toBe('newer');
    // The refused write has also removed "old" from the store.
    expect(new Storage(store).read('name')).toBeUndefined();

    storage.write('name', 'new');
    expect(new Storage(store).read('name')).toBe('new');
    storage.remove('name');
    expect(storage.read('name')).toBeUndefined();
});

test('the empty text is a text, also without a store', () => {
    // With no store to take it, `write` keeps the text in the instance itself.
    const storage = new Storage();
    expect(storage.read('name')).toBeUndefined();
    storage.write('name', '');
    expect(storage.read('name')).toBe('');
});
