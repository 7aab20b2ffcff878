import type { Sounds } from '#tools/sound/score';
import { cello, drum, horn, piano, strings } from './_instruments';
import { glass, metal, rush, thud } from './_noises';

/** Moments that the game makes much of: longer than other sounds, and each a tune of its own. */
export default {
    /** A chapter is written: the piano closes it, and the strings open the next. */
    chapter: {
        bar: 3,
        room: 2.4,
        parts: [
            { instrument: piano, notes: 'D4 F#4 A4 . E5 . D5 . . . . .', far: 0.15 },
            { instrument: piano, notes: 'D3+A3 . . . A2+E3 . . . D3+A3 . . .', level: -4, far: 0.15 },
            { instrument: strings, notes: '- - - - A3+D4 . . . F#3+A3+D4 . . .', level: -5, far: 0.4 },
        ],
    },
    /** Drums and a salute. */
    promotion: {
        bar: 2.8,
        room: 1.8,
        parts: [
            { instrument: drum, notes: 'x x x x x - x - x - - - - - - -', level: -3, far: 0.25 },
            { instrument: horn, notes: 'A3 - A3 A3 D4 . F#4 . A4+D4 . . . . . . .', far: 0.3 },
            { instrument: metal, notes: '- - - - - - - - D5 . . . . . . .', level: -12 },
        ],
    },
    /** A breath, and then everything breaks open. */
    awaken: {
        bar: 2.8,
        room: 2.6,
        parts: [
            { instrument: rush, notes: 'x . . - - - - - - - - -', level: -4 },
            { instrument: cello, notes: 'D3 . . E3 . F3 . . . . . .', level: -3, far: 0.3 },
            { instrument: thud, notes: '- - - - - x - - - - - -', level: -2 },
            { instrument: glass, notes: '- - - - - A5 D6 F6 A6 . . .', level: -4 },
            { instrument: strings, notes: '- - - - - D3+A3+F4 . . . . . .', level: -3, far: 0.4 },
        ],
    },
    /** The flag goes up. */
    firstCity: {
        bar: 3.2,
        room: 2.4,
        parts: [
            { instrument: horn, notes: 'D3+A3 . D4 . A4 . . G4 F#4 . . . . . . .', far: 0.35 },
            { instrument: strings, notes: 'D3+A3 . . . G3+D4 . . . D3+A3+F#4 . . . . . . .', level: -3, far: 0.4 },
            { instrument: drum, notes: 'x - - x x - - x x - x - x - - -', level: -3, far: 0.35 },
        ],
    },
    /** All that can shout, blow or drum. */
    champion: {
        bar: 3.6,
        room: 2.6,
        parts: [
            { instrument: horn, notes: 'D4 D4 D4 . F#4 . E4 F#4 A4+D4 . . . D5+A4 . . . . .', far: 0.25 },
            {
                instrument: strings,
                notes: 'D3+A3 . . . Bb3+F4 . C4+G4 . D3+A3+F#4 . . . . . . . . .',
                level: -3,
                far: 0.35,
            },
            { instrument: drum, notes: 'x x x - x - x x x - x - x x x - x -', level: -2, far: 0.25 },
            { instrument: glass, notes: '- - - - - - - - D6 . A5 . D6 . . . . .', level: -8 },
        ],
    },
} satisfies Sounds;
