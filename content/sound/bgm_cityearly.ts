import { rest, type Sounds } from '#tools/sound/score';
import { cello, piano, pulse, ruin, strings } from './_instruments';

/** A small shelter in A minor: few notes, and much room between them. The grown city takes up the same tune. */
export default {
    bgm_cityearly: {
        loops: true,
        bar: 3.75,
        room: 3.5,
        parts: [
            {
                instrument: piano,
                far: 0.3,
                notes: `
                    E4 . . . C5 . B4 . | A4 . . .  | G4 . . . E4 . G4 . | D4 . . .
                    | E4 . . . C5 . B4 . | A4 . C5 . | D5 . . . C5 . A4 . | B4 . G4 .
                    | -                  | -         | -                  | -
                    | -                  | -         | -                  | -
                    | E4 . . .           | G4 . . E4 | A4 . . .           | G4 . B4 .`,
            },
            {
                instrument: piano,
                level: -8,
                place: -0.3,
                far: 0.3,
                notes: `
                    A2 E3 . .            | F2 C3 . . | C3 G3 . .          | B2 G3 . .
                    | A2 E3 A3 .         | F2 C3 A3 . | D3 A3 C4 .        | E3 B3 . .
                    | F2 C3 A3 C3        | G2 D3 B3 D3 | E3 B3 G3 B3      | A2 E3 C4 E3
                    | F2 C3 A3 C3        | E3 G3 C4 G3 | D3 A3 C4 A3      | G2 D3 . .
                    | A2 E3 . .          | G2 E3 . . | F2 C3 . .          | E2 B2 . .`,
            },
            {
                instrument: strings,
                level: -6,
                far: 0.45,
                notes: `
                    -                    | -         | E3+G3+C4           | D3+G3+B3
                    | E3+A3+C4           | F3+A3+C4  | F3+A3+C4           | E3+G3+B3
                    | F3+A3+C4           | G3+B3+D4  | G3+B3+E4           | A3+C4+E4
                    | A3+C4+F4           | G3+C4+E4  | F3+C4+D4           | G3+C4+D4 G3+B3+D4
                    | E3+A3+C4           | E3+G3+C4  | F3+A3+C4           | E3+G3+B3`,
            },
            {
                instrument: cello,
                level: -1,
                place: 0.25,
                far: 0.3,
                notes: `
                    ${rest(8)}
                    A3 . . C4            | B3 . . D4 | E4 . . B3          | C4 . . .
                    | A3 . C4 F4         | E4 . . G3 | D4 . C4 A3         | C4 . B3 .
                    | A3 . . .           | -         | -                  | -`,
            },
            {
                instrument: pulse,
                level: -11,
                notes: `${rest(8)} F1 . F1 . | G1 . G1 . | E1 . E1 . | A1 . A1 . | F1 . F1 . | E1 . E1 . | D1 . D1 . | G1 . . . | - | - | - | -`,
            },
            {
                instrument: ruin,
                level: -14,
                place: 0.7,
                far: 0.95,
                notes: '- . E4 . | - | - | - | - | - | - | - E4 | - | - | - | - | - | - | - | - | - A3 | - | - | -',
            },
        ],
    },
} satisfies Sounds;
