import type { Sounds } from '#tools/sound/score';
import { cello, drum, horn, piano, strings } from './_instruments';
import { cloth, glass, metal, rush, thud, wood } from './_noises';

/** What goes well for the player, and the one thing that doesn't. They share the keys of the music: D, A and their neighbours. */
export default {
    /** Something from the bag is used. */
    item: {
        bar: 0.4,
        room: 0.4,
        level: -3,
        parts: [
            { instrument: cloth, notes: 'x . -', level: -4 },
            { instrument: wood, notes: '- D4 A4' },
        ],
    },
    /** Goods come in. */
    reward: {
        bar: 0.6,
        room: 0.9,
        level: -3,
        parts: [
            { instrument: glass, notes: 'D5 A5 D6 . .' },
            { instrument: wood, notes: 'D4 - A4 - -', level: -5 },
        ],
    },
    /** Paid: coins on a counter, and the drawer shuts. */
    buy: {
        bar: 0.5,
        room: 0.5,
        level: -3,
        parts: [
            { instrument: metal, notes: 'E5 B4 - - - -', level: -2 },
            { instrument: glass, notes: 'E6 B5 - - - -', level: -5 },
            { instrument: wood, notes: '- - - D4 - -' },
        ],
    },
    /** No: a dull knock, twice. */
    refuse: {
        bar: 0.26,
        room: 0.2,
        level: -6,
        parts: [{ instrument: wood, notes: 'F4 - D4 -', far: 0.1 }],
    },
    /** A letter falls through the slot. */
    mail: {
        bar: 0.6,
        room: 0.6,
        level: -5,
        parts: [
            { instrument: cloth, notes: 'x . - - -', level: -4 },
            { instrument: wood, notes: '- - A4 - -', level: -2 },
            { instrument: glass, notes: '- - E5 A5 .', level: -2 },
        ],
    },
    /** A city has another flag. */
    taken: {
        bar: 1.4,
        room: 1.4,
        level: -1,
        parts: [
            { instrument: drum, notes: 'x x x - - - -', level: -1, far: 0.3 },
            { instrument: horn, notes: '- - D4+A4 . F#4+D5 . .', far: 0.3 },
        ],
    },
    /** A buckle snaps. */
    wear: {
        bar: 0.45,
        room: 0.4,
        level: -3,
        parts: [
            { instrument: cloth, notes: 'x . . -', level: -3 },
            { instrument: metal, notes: '- - A4 E4 .' },
        ],
    },
    /** Forging is finished: the last blow, and the piece rings. */
    equip: {
        bar: 1,
        room: 1.2,
        parts: [
            { instrument: metal, notes: 'D4 . A4 . . . . .' },
            { instrument: thud, notes: 'x - x - - - - -', level: -3 },
            { instrument: glass, notes: '- - D5+A5 . . . . .', level: -7 },
        ],
    },
    /** A level more, of a hero or a skill. */
    upgrade: {
        bar: 0.8,
        room: 1.2,
        parts: [
            { instrument: piano, notes: 'D4 A4 D5 . . .' },
            { instrument: glass, notes: '- - A5 . . .', level: -6 },
            { instrument: rush, notes: 'x . - - - -', level: -9 },
        ],
    },
    /** A star more: larger than a level. */
    star: {
        bar: 1.2,
        room: 1.8,
        parts: [
            { instrument: glass, notes: 'D5 F#5 A5 D6 . . . .' },
            { instrument: piano, notes: 'D3+A3 . . D4+F#4+A4 . . . .', level: -2 },
            { instrument: thud, notes: '- - - x - - - -', level: -8 },
        ],
    },
    /** A hero steps forward. */
    hero: {
        bar: 1.6,
        room: 1.8,
        parts: [
            { instrument: drum, notes: 'x - - - - -', far: 0.4 },
            { instrument: horn, notes: 'D3+A3 . . D3+A3+D4 . .', level: -1, far: 0.35 },
        ],
    },
    /** The door opens: who comes in? */
    recruit: {
        bar: 1.2,
        room: 1.5,
        parts: [
            { instrument: rush, notes: 'x . - - - -', level: -3 },
            { instrument: thud, notes: '- - x - - -', level: -2 },
            { instrument: piano, notes: '- - A3+E4+B4 . . .' },
        ],
    },
    /** A battle won: from minor to major, and then quiet. */
    victory: {
        bar: 2.8,
        room: 2.2,
        parts: [
            { instrument: horn, notes: 'Bb3 . D4 . F4 . E4 . F#4 . . . . . . .', far: 0.35 },
            { instrument: strings, notes: 'Bb2+F3 . . . C3+G3 . . . D3+A3+D4 . . . . . . .', level: -2, far: 0.35 },
            { instrument: drum, notes: 'x - - - x - x x x - - - - - - -', level: -4, far: 0.35 },
        ],
    },
    /** A battle lost: the tune sinks back to where it came from. */
    Fail: {
        bar: 2.8,
        room: 2.2,
        parts: [
            { instrument: cello, notes: 'F3 . . E3 . . D3 . . . . .', far: 0.35 },
            { instrument: strings, notes: 'D3+A3 . . C3+G3 . . Bb2+F3 . . . . .', level: -4, far: 0.35 },
            { instrument: drum, notes: 'x - - - - - x - - - - -', level: -6, far: 0.5 },
        ],
    },
} satisfies Sounds;
