/*
 * Guards the word lists and offsets behind generated names, where a small change can make two
 * collide.
 */
import { expect, test } from 'vitest';
import { nameOf, neighbours } from './_names';

test('nobody on the ladder or in the world bears the name of another', () => {
    const names = [...Array.from({ length: 1024 }, (_, i) => nameOf(i + 1)), ...neighbours.map(({ name }) => name)];
    // Keeps each name that occurred earlier, so a failure prints the repeated ones.
    expect(names.filter((name, i) => names.indexOf(name) < i)).toEqual([]);
});
