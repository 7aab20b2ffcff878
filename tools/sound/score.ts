/**
 * What content hands to the sound build: scores and their instruments, as plain data.
 * A file of `content/sound/` exports them by the names of the sound files.
 */

/** Something that vibrates in an instrument. */
export interface Tone {
    /** How often it vibrates while the note does so once. */
    times?: number;
    level?: number;
    /** The levels of its harmonics 1, 2, 3 and so on, or noise; a pure tone when left out. */
    wave?: readonly number[] | 'noise';
    /** Seconds until it has died away; else it lasts as long as the note is held. */
    ring?: number;
}

export interface Instrument {
    tones: readonly Tone[];
    /** The pitch of a note written as "x"; noise needs none. */
    pitch?: string;
    /** Seconds until a note is there, and until it is gone once it is no longer held. */
    attack?: number;
    release?: number;
    /** How many play each note, every one at a place of its own and never quite in tune with the others. */
    players?: number;
    /** Seconds by which a note may come late. */
    late?: number;
    vibrato?: { hertz: number; cents: number };
    /** Each note slides to its pitch, from so many semitones above. */
    slide?: { semitones: number; seconds: number };
    /** The tone comes in bursts, as from an engine. */
    flutter?: { hertz: number; depth: number };
    filter?: Filter;
}

/** Lets through what lies below, around or above a frequency. */
export interface Filter {
    pass: 'low' | 'band' | 'high';
    hertz: number;
    /** Moves there during the note, in so many seconds. */
    to?: number;
    seconds?: number;
    /** From 0.5, broad, to 10, whistling. */
    sharp?: number;
}

export interface Part {
    instrument: Instrument;
    /**
     * Bars are divided by "|", and a bar is shared evenly by what stands in it: notes like "D4", "F#3" or "Bb2",
     * chords like "D3+A3", "x" for the instrument's own pitch, "." to hold on, "-" for silence. The first of a bar
     * is the strongest. "!" after a note makes it the blow that belongs to what the player sees.
     */
    notes: string;
    /** How loud it is while it plays, in decibels against the other parts. */
    level?: number;
    /** From -1, left, to 1, right. */
    place?: number;
    /** From 0, at the ear, to 1, behind some houses. */
    far?: number;
}

export interface Score {
    /** Seconds a bar. */
    bar: number;
    parts: readonly Part[];
    /** Music begins anew without a gap: what still rings at its end sounds on in the beginning. */
    loops?: boolean;
    /** Seconds that an echo lasts. */
    room?: number;
    /** Decibels above the loudness that all sounds have in common. */
    level?: number;
}

export type Sounds = Record<string, Score>;

/** So many bars of silence, to be followed by others. */
export const rest = (bars: number): string => '- |'.repeat(bars);
