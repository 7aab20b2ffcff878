/*
 * Writes the battle music as seven parts that run side by side, each a string of bars parted by
 * upright strokes. Nothing but the count of bars holds them together: each part comes to 30, so a
 * bar added to one has to be added to the others, or they drift apart. Strokes and stick begin at
 * once, cello and drum enter in bar 5, strings in bar 13. In bars 21 to 24 the strokes stop and
 * the pulse comes in over thinned drums, before the last six bars lead back to the start.
 */
import { rest, type Sounds } from '#tools/sound/score';
import { cello, drone, drum, pulse, stick, strings, strokes } from './_instruments';

/** Eight short strokes, twice: the ground note keeps coming back. */
const hurry = (low: string, middle: string, high: string): string =>
    `${low} ${low} ${middle} ${low} ${high} ${low} ${middle} ${low} |`.repeat(2);

/**
 * Two bars, not one, with the closing stroke included, so these pieces are joined by spaces alone.
 */
const A = hurry('A2', 'C3', 'E3');
const F = hurry('F2', 'A2', 'C3');
/**
 * The arguments go by height, not by their place in the chord: here the fifth, A2, lies below the
 * third, F3.
 */
const D = hurry('D2', 'A2', 'F3');
/**
 * G#2 leads up to A, which is why E stands last: it pulls back to the A minor of the first bar
 * when the piece loops.
 */
const E = hurry('E2', 'G#2', 'B2');

/** A fight in the dark, in A minor: strings in a hurry, drums far below, a moment of silence before it goes on. */
export default {
    bgm_battle: {
        loops: true,
        bar: 2.4,
        room: 2,
        parts: [
            {
                instrument: strokes,
                far: 0.15,
                notes: `
                    ${A} ${A} ${A} ${F} ${D} ${E}
                    ${F} ${A} ${hurry('Bb2', 'D3', 'F3')} ${E}
                    ${rest(4)}
                    ${F} ${D} ${E}`,
            },
            {
                instrument: cello,
                level: -1,
                place: 0.2,
                far: 0.25,
                notes: `
                    ${rest(4)}
                    A3 . . .   | C4 . B3 .  | A3 . . .   | F3 . A3 .
                    | D4 . . .   | F4 . E4 .  | E4 . . .   | D4 . B3 .
                    | C4 . . A3  | F4 . . C4  | E4 . . .   | . . C4 A3
                    | F4 . . D4  | Bb3 . D4 . | E4 . . .   | G#3 . B3 .
                    | A3 . . .   | - | - | -
                    | C4 . . .   | A3 . . .   | D4 . . .   | A3 . . .   | B3 . . . | G#3 . . .`,
            },
            {
                instrument: strings,
                level: -5,
                far: 0.4,
                notes: `
                    ${rest(12)}
                    F3+A3+C4 | . | E3+A3+C4 | . | F3+Bb3+D4 | . | E3+G#3+B3 | .
                    | E3+A3+B3 | . | . | .
                    | F3+A3+C4 | . | F3+A3+D4 | . | E3+G#3+B3 | .`,
            },
            {
                instrument: drum,
                level: -4,
                far: 0.35,
                notes: `${rest(4)} ${'x - - x - - x - |'.repeat(16)} ${'x - - - |'.repeat(4)} ${'x - - x - - x - |'.repeat(6)}`,
            },
            {
                instrument: stick,
                level: -13,
                place: -0.5,
                far: 0.3,
                notes: `${'- - x - - - x x |'.repeat(20)} ${'- - - x |'.repeat(4)} ${'- - x - - - x x |'.repeat(6)}`,
            },
            {
                instrument: pulse,
                level: -8,
                notes: `${rest(20)} ${'A1 A1 . . A1 A1 . . |'.repeat(4)} ${rest(6)}`,
            },
            {
                instrument: drone,
                level: -10,
                notes: `A2 | . | . | . | ${rest(16)} A2 | . | . | . | ${rest(6)}`,
            },
        ],
    },
} satisfies Sounds;
