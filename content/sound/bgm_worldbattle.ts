/*
 * Scores a loop for six parts, each of which comes to 24 bars. The strokes are joined from one-bar
 * patterns that march builds, the other parts are written out or repeated, and rest fills the bars
 * in which a part is silent. A bar added to one part has to be added to all, or the chords no
 * longer meet. In bars 17 to 20 the strokes stop, the drum thins to one blow a bar, and cello and
 * pulse play their only notes.
 */
import { rest, type Sounds } from '#tools/sound/score';
import { cello, drum, horn, pulse, strings, strokes } from './_instruments';

/** Twelve steps of a heavy march. */
const march = (low: string, middle: string, high: string): string =>
    `${low} - ${low} ${middle} - ${low} ${high} - ${low} ${middle} - ${low} |`;

/**
 * Gives "C2 - C2 G2 - C2 Eb3 - C2 G2 - C2 |". The bar line is part of the pattern, so the strokes
 * can set patterns side by side without writing one.
 */
const C = march('C2', 'G2', 'Eb3');
/**
 * The chord of A flat: the strings hold Eb3+Ab3+C4 over it in bars 3, 13 and 21.
 */
const AB = march('Ab2', 'C3', 'Eb3');
const F = march('F2', 'C3', 'Ab3');
/**
 * Two bars, where the other patterns are one: C3 falls to B2 while G and D stay, as the strings go
 * from G3+C4+D4 to G3+B3+D4. So C C AB AB F F G counts eight bars, not seven.
 */
const G = march('G2', 'C3', 'D3') + march('G2', 'B2', 'D3');

/** Armies before a wall, in C minor: a heavy march under the horns of both sides. */
export default {
    bgm_worldbattle: {
        loops: true,
        bar: 3,
        room: 3,
        parts: [
            {
                instrument: strokes,
                level: -1,
                far: 0.2,
                notes: `
                    ${C} ${C} ${AB} ${AB} ${F} ${F} ${G}
                    ${C} ${march('Eb2', 'Bb2', 'G3')} ${march('Bb2', 'D3', 'F3')} ${F}
                    ${AB} ${march('Db2', 'Ab2', 'F3')} ${G}
                    ${rest(4)}
                    ${AB} ${F} ${G}`,
            },
            {
                instrument: horn,
                place: -0.2,
                far: 0.45,
                notes: `
                    ${rest(4)}
                    C4 . . F4    | Ab4 . G4 F4  | G4 . . .  | D4 . . .
                    | Eb4 . . G4   | Bb4 . . G4   | F4 . . D4 | C4 . . .
                    | Eb4 . . C4   | F4 . . Ab4   | G4 . . .  | B3 . D4 .
                    | C4 . . .     | -            | -         | -
                    | Eb4 . C4 .   | F4 . C4 .    | D4 . . .  | B3 . . .`,
            },
            {
                instrument: strings,
                level: -4,
                far: 0.4,
                notes: `
                    -              | -            | Eb3+Ab3+C4 | .
                    | F3+Ab3+C4    | .            | G3+C4+D4   | G3+B3+D4
                    | G3+C4+Eb4    | G3+Bb3+Eb4   | F3+Bb3+D4  | F3+Ab3+C4
                    | Eb3+Ab3+C4   | F3+Ab3+Db4   | G3+C4+D4   | G3+B3+D4
                    | G3+C4        | .            | .          | .
                    | Eb3+Ab3+C4   | F3+Ab3+C4    | G3+C4+D4   | G3+B3+D4`,
            },
            {
                instrument: cello,
                level: -4,
                place: 0.35,
                far: 0.3,
                notes: `${rest(16)} Eb3 . . D3 | C3 . . . | Ab2 . . G2 | C3 . . . | ${rest(4)}`,
            },
            {
                instrument: drum,
                level: -3,
                far: 0.4,
                notes: `${'x - - x - - x - - x x - |'.repeat(16)} ${'x - - - |'.repeat(4)} ${'x - - x - - x - - x x - |'.repeat(4)}`,
            },
            {
                instrument: pulse,
                level: -8,
                notes: `${rest(16)} ${'C1 C1 . . . . |'.repeat(4)} ${rest(4)}`,
            },
        ],
    },
} satisfies Sounds;
