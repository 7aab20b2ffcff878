/*
 * Checks how written notes become pitches, starts and lengths counted in bars, and that a wrong
 * name is quoted in the error.
 */
import { expect, test } from 'vitest';
import { readNotes } from './notes';

/**
 * Both pitches come out exact, since A4 is semitone 57 and A3 lies a whole octave below, so
 * `toEqual` can compare them.
 */
const A3 = 220;
const A4 = 440;

test.each([
    [
        'a bar is shared evenly',
        'A4 - A3',
        [
            [A4, 0, 1 / 3],
            [A3, 2 / 3, 1 / 3],
        ],
    ],
    [
        'a note is held beyond its bar',
        'A4 . | . A3',
        [
            [A4, 0, 1.5],
            [A3, 1.5, 0.5],
        ],
    ],
    [
        'all notes of a chord are held',
        'A3+A4 | .',
        [
            [A3, 0, 2],
            [A4, 0, 2],
        ],
    ],
    ['silence holds nothing', 'A4 - .', [[A4, 0, 1 / 3]]],
    ['the last bar may be closed', 'x |', [[undefined, 0, 1]]],
])('%s', (_, text, expected) => {
    const { notes, bars } = readNotes(text);
    expect(notes.map(({ hertz, start, length }) => [hertz, start, length])).toEqual(expected);
    expect(bars).toBe(text.replace(/\|$/, '').split('|').length);
});

test('a slip of the pen is named', () => {
    expect(() => readNotes('A4 H4')).toThrow('"H4" is no note');
    // An empty bar still splits into one step, the empty text, which `hertzOf` refuses.
    expect(() => readNotes('A4 | | A4')).toThrow('"" is no note');
});
