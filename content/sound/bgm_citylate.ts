/*
 * Writes the music of the grown city as six parts of 20 bars each, which stay together only
 * because their counts agree. The horn has the tune in bars 1 to 8, a fourth below the shelter's:
 * E4, C5, B4 there are B3, G4, F#4 here. Then it rests for 12 bars while the first cello answers
 * and the second goes on with the bass. From bar 17 the piano stops rocking and thins out. The
 * last bar stands on B with its D#, which leads back to the E minor of the first when the piece
 * loops.
 */
import { rest, type Sounds } from '#tools/sound/score';
import { cello, horn, piano, pulse, strings } from './_instruments';

/** A bar that rocks to and fro in a chord. */
const rock = (low: string, middle: string, high: string): string =>
    `${`${low} ${middle} ${high} ${middle} `.repeat(2)} |`;

/**
 * One bar of eight slots, with the note struck in the first, fourth and fifth: at 3.6 a bar, that
 * is at 0, 1.35 and 1.8. The closing stroke belongs to the string, so repeat(7) gives seven whole
 * bars with nothing to add between them. Seven of E1 and one of B1 fill a line of eight; the last
 * line is three and one, for the four quiet bars at the end.
 */
const steady = (note: string): string => `${note} . . ${note} ${note} . . . |`;

/** The grown city in E minor: the shelter's tune, with horns, a steady pulse and lights in many windows. */
export default {
    bgm_citylate: {
        loops: true,
        bar: 3.6,
        room: 3.5,
        parts: [
            {
                instrument: horn,
                place: 0.2,
                far: 0.4,
                notes: `
                    B3 . . . G4 . F#4 .  | E4 . . .   | D4 . . . B3 . D4 . | A3 . . .
                    | B3 . . . G4 . F#4 . | E4 . G4 .  | A4 . . . G4 . E4 . | F#4 . D#4 .
                    | ${rest(12)}`,
            },
            {
                instrument: piano,
                level: -6,
                place: -0.3,
                far: 0.25,
                notes: `
                    ${rock('E3', 'B3', 'E4')} ${rock('C3', 'G3', 'E4')} ${rock('G2', 'D3', 'B3')} ${rock('F#2', 'D3', 'A3')}
                    ${rock('E3', 'B3', 'E4')} ${rock('C3', 'G3', 'E4')} ${rock('A2', 'E3', 'C4')} ${rock('B2', 'F#3', 'A3')}
                    ${rock('C3', 'G3', 'E4')} ${rock('D3', 'A3', 'F#4')} ${rock('B2', 'F#3', 'D4')} ${rock('E3', 'B3', 'G4')}
                    ${rock('C3', 'G3', 'E4')} ${rock('B2', 'G3', 'D4')} ${rock('A2', 'E3', 'C4')} ${rock('B2', 'F#3', 'D#4')}
                    E3 B3 . . | E3 B3 G4 . | C3 G3 . . | B2 F#3 . .`,
            },
            {
                instrument: strings,
                level: -5,
                far: 0.4,
                notes: `
                    E3+G3+B3             | E3+G3+C4   | D3+G3+B3           | D3+F#3+A3
                    | E3+G3+B3           | E3+G3+C4   | E3+G3+C4           | F#3+A3+B3 D#3+F#3+B3
                    | E3+G3+C4           | F#3+A3+D4  | F#3+B3+D4          | G3+B3+E4
                    | G3+C4+E4           | G3+B3+D4   | E3+A3+C4           | D#3+A3+B3
                    | E3+G3+B3           | E3+G3+B3   | E3+G3+C4           | D#3+F#3+B3`,
            },
            {
                instrument: cello,
                level: 0,
                place: -0.15,
                far: 0.3,
                notes: `
                    ${rest(8)}
                    E4 . . G4            | F#4 . . A4 | B4 . . F#4         | G4 . . .
                    | E4 . G4 C5         | B4 . . D4  | A4 . G4 E4         | F#4 . D#4 .
                    | E4 . . .           | -          | -                  | -`,
            },
            {
                instrument: cello,
                level: -8,
                place: 0.4,
                far: 0.3,
                notes: `
                    E2                   | C3         | G2                 | F#2
                    | E2                 | C3         | A2                 | B2
                    | C3                 | D3         | B2                 | E2
                    | C3                 | B2         | A2                 | B2
                    | E2                 | .          | C3                 | B2`,
            },
            {
                instrument: pulse,
                level: -9,
                notes: `
                    ${steady('E1').repeat(7)} ${steady('B1')} ${steady('E1').repeat(7)} ${steady('B1')}
                    ${steady('E1').repeat(3)} ${steady('B1')}`,
            },
        ],
    },
} satisfies Sounds;
