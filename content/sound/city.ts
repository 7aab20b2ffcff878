import type { Sounds } from '#tools/sound/score';
import { boot, engine, glass, metal, shot, thud, wood } from './_noises';

/** What is done in the city, and what its four barracks sound like. */
export default {
    /** A building gives way to another: two blows of a hammer, then it stands. */
    build: {
        bar: 0.6,
        room: 0.7,
        parts: [
            { instrument: wood, notes: 'G4 . G4 . - .' },
            { instrument: metal, notes: 'D5 . D5 . . .', level: -5, place: 0.2 },
            { instrument: thud, notes: '- . - . x .', level: -3 },
        ],
    },
    /** A building has grown: heard again and again, so it is short. */
    level: {
        bar: 0.24,
        room: 0.5,
        level: -5,
        parts: [
            { instrument: wood, notes: 'A4 - -', level: -1 },
            { instrument: glass, notes: '- D5 A5', level: -3 },
        ],
    },
    /** Research is done: somebody has an idea. */
    research: {
        bar: 0.8,
        room: 1,
        level: -3,
        parts: [
            { instrument: glass, notes: 'A4 D5 - E5 A5 . .' },
            { instrument: wood, notes: 'A4 - - - D5 - -', level: -8 },
        ],
    },
    /** The bank is emptied: a few coins. */
    money: {
        bar: 0.5,
        room: 0.5,
        level: -3,
        parts: [
            { instrument: glass, notes: 'E6 - B5 E6 - G6 . .', place: -0.1 },
            { instrument: metal, notes: 'E5 - B4 E5 - G5 . .', level: -7, place: 0.1 },
        ],
    },
    /** Recruits fall in. */
    train: {
        bar: 1,
        room: 0.6,
        parts: [
            { instrument: boot, notes: 'x x x x', place: -0.2 },
            { instrument: boot, notes: '- x - x - x - x', level: -5, place: 0.3 },
            { instrument: thud, notes: '- - - x', level: -4 },
        ],
    },
    /** Infantry: a shield on the ground. */
    bingying01: {
        bar: 0.7,
        room: 0.6,
        level: -2,
        parts: [
            { instrument: thud, notes: 'x - x .' },
            { instrument: metal, notes: 'A4 - A4 .', level: -4 },
        ],
    },
    /** Riders: a motorcycle. */
    bingying02: {
        bar: 0.9,
        room: 0.5,
        level: -2,
        parts: [{ instrument: { ...engine, slide: { semitones: -7, seconds: 0.5 } }, notes: 'A2 . . . E2 .' }],
    },
    /** Marksmen: a bolt is drawn and let go. */
    bingying03: {
        bar: 0.6,
        room: 0.4,
        level: -3,
        parts: [
            { instrument: metal, notes: 'D5 - F4 . .' },
            { instrument: wood, notes: 'D4 - A3 . .', level: -3 },
        ],
    },
    /** Tanks: an engine that has carried much. */
    bingying04: {
        bar: 1.2,
        room: 0.6,
        level: -2,
        parts: [
            { instrument: engine, notes: 'E1 . . .' },
            { instrument: metal, notes: '- E3 - D3 - E3', level: -10, place: 0.3 },
        ],
    },
    /** The gun of the guarded road; it fires several times a second. */
    fire: {
        bar: 0.16,
        room: 0.25,
        level: -6,
        parts: [{ instrument: shot, notes: 'x', far: 0.1 }],
    },
} satisfies Sounds;
