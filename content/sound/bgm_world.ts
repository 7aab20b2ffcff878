import type { Sounds } from '#tools/sound/score';
import { drone, horn, plucked, pulse, ruin, strings, wind } from './_instruments';

/** Two bars of a slow walk. */
const walk = (low: string, middle: string, high: string): string =>
    `${low} . ${middle} . ${high} . ${middle} . |`.repeat(2);

/** Empty roads: one low note below whatever happens, and someone who calls over the hills. */
export default {
    bgm_world: {
        loops: true,
        bar: 4.5,
        room: 5,
        parts: [
            {
                instrument: horn,
                far: 0.75,
                notes: `
                    -            | A3 . . D4    | F4 . . .     | . . D4 .
                    | E4 . . C4  | G3 . . .     | A3 . . .     | -
                    | C4 . . F4  | A4 . . G4    | Bb4 . . G4   | D4 . . .
                    | G4 . . Eb4 | Bb3 . . .    | A3 . . .     | -`,
            },
            {
                instrument: plucked,
                level: -5,
                place: -0.25,
                far: 0.2,
                notes: `
                    ${walk('D2', 'A2', 'D3')} ${walk('D2', 'Bb2', 'F3')} ${walk('D2', 'C3', 'G3')} ${walk('D2', 'A2', 'F3')}
                    ${walk('D2', 'A2', 'F3')} ${walk('D2', 'Bb2', 'G3')} ${walk('Eb2', 'Bb2', 'G3')} ${walk('D2', 'A2', 'D3')}`,
            },
            {
                instrument: strings,
                level: -7,
                far: 0.5,
                notes: `
                    -            | -            | D3+F3+Bb3    | .
                    | E3+G3+C4   | .            | D3+F3+A3     | .
                    | F3+A3+C4   | .            | G3+Bb3+D4    | .
                    | G3+Bb3+Eb4 | .            | F3+A3+D4     | .`,
            },
            { instrument: drone, level: -8, notes: 'D2 | . | . | . | . | . | . | . | D2 | . | . | . | - | - | D2 | .' },
            {
                instrument: pulse,
                level: -10,
                notes: `${'D1 . . . . . D1 . |'.repeat(12)} Eb1 . . . . . Eb1 . | Eb1 . . . | D1 . . . . . D1 . | D1 . . .`,
            },
            {
                instrument: wind,
                level: -17,
                place: 0.2,
                far: 0.5,
                notes: '- | x | . | - | - | - | x | . | - | - | - | x | . | . | - | -',
            },
            {
                instrument: ruin,
                level: -13,
                place: 0.7,
                far: 0.95,
                notes: 'D4 | - | - | - | - | - | - | - . A3 . | - | - | - | - | - | - | - | - . D4 .',
            },
        ],
    },
} satisfies Sounds;
