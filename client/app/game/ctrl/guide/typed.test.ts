/*
 * Checks how typed cuts a text into steps: closed markup comes whole, while a bracket that never
 * closes is typed like any letter.
 */
import { expect, test } from 'vitest';
import { typed } from './typed';

test('a text is typed letter by letter, its markup at once', () => {
    const read = (text: string): string[] => {
        const steps: string[] = [];
        // The cursor moves on inside the slice.
        for (let at = 0; at < text.length;) steps.push(text.slice(0, (at = typed(text, at))));
        return steps;
    };
    expect(read('见[color=#b10404]红[/color]')).toEqual([
        '见',
        '见[color=#b10404]',
        '见[color=#b10404]红',
        '见[color=#b10404]红[/color]',
    ]);
    expect(read('a[b')).toEqual(['a', 'a[', 'a[b']);
});
