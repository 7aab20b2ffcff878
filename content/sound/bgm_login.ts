/*
 * Writes the title music as seven parts of 18 bars each; a part with more or fewer would no longer
 * fit the others. The piano opens with a lone A4 at the end of bar 1, over a drone and a far sound
 * of the ruin, and strings and cello join in bar 3. The pulse is heard only in bars 11 to 16,
 * under the highest stretch of the tune. Bar 18 is left to the drone and the ruin, whose D leads
 * into the same D at the start when the piece loops.
 */
import { rest, type Sounds } from '#tools/sound/score';
import { cello, drone, piano, pulse, ruin, strings } from './_instruments';

/**
 * Two beats at the head of a bar of eight slots, then nothing new. It has no closing stroke, since
 * the pulse part joins the bars with one itself. There it makes six bars, Bb1, A1, G1, F1, E1, A1,
 * an octave below the lowest notes of the piano's left hand. It is handed straight to map, so a
 * second parameter would receive the index.
 */
const twice = (note: string): string => `${note} ${note} . . . . . .`;

/** The title: a tune in D minor that comes down step by step, and a city that answers from far away. */
export default {
    bgm_login: {
        loops: true,
        bar: 4,
        room: 4,
        parts: [
            {
                instrument: piano,
                far: 0.3,
                notes: `
                    - . . A4         | D4 . . .
                    | A4 . . F4      | F4 . D4 .      | C5 . . A4      | G4 . . .
                    | A4 . . F4      | Bb4 . A4 G4    | E4 . . D4      | C#4 . E4 .
                    | D5 . . C5      | C5 . A4 .      | Bb4 . . A4     | A4 . F4 .
                    | G4 . . Bb4     | A4 . G4 E4     | D4 . . .       | -`,
            },
            {
                instrument: piano,
                level: -7,
                place: -0.3,
                far: 0.3,
                notes: `
                    D3 A3 . .        | -
                    | -              | -              | -              | -
                    | D3 A3 D4 A3    | G2 D3 Bb3 D3   | A2 E3 A3 E3    | A2 E3 A3 .
                    | Bb2 F3 Bb3 F3  | A2 F3 C4 F3    | G2 D3 Bb3 D3   | F2 D3 A3 D3
                    | E2 G3 Bb3 G3   | A2 E3 G3 .     | D3 A3 . .      | -`,
            },
            {
                instrument: strings,
                level: -5,
                far: 0.4,
                notes: `
                    -                | -
                    | F3+A3+D4       | F3+Bb3+D4      | F3+A3+C4       | E3+G3+C4
                    | F3+A3+D4       | G3+Bb3+D4      | E3+A3+D4       | E3+A3+C#4
                    | F3+Bb3+D4      | F3+A3+C4       | D3+G3+Bb3      | D3+F3+A3
                    | E3+G3+Bb3      | E3+G3+C#4      | D3+F3+A3       | -`,
            },
            {
                instrument: cello,
                level: -5,
                place: 0.25,
                far: 0.3,
                notes: `
                    -                | -
                    | D2             | Bb2            | F2             | E2
                    | D2             | G2             | A2             | A2 . . G2
                    | F3 . D3 .      | F3 . E3 .      | D3 . Bb2 .     | D3 . A2 .
                    | Bb2 . . G2     | A2 . . .       | D2             | -`,
            },
            {
                instrument: drone,
                level: -9,
                notes: 'D2 | . | . | . | . | - | - | - | - | - | - | - | - | - | - | - | D2 | .',
            },
            {
                instrument: pulse,
                level: -10,
                notes: `${rest(10)} ${['Bb1', 'A1', 'G1', 'F1', 'E1', 'A1'].map(twice).join('|')} | - | -`,
            },
            {
                instrument: ruin,
                level: -13,
                place: 0.6,
                far: 0.95,
                notes: 'D4 | - | - | - | - | - | - | - | - | - A3 | - | - | - | - | - | - | - | - . D4 .',
            },
        ],
    },
} satisfies Sounds;
