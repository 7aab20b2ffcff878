import type { Instrument, Tone } from '#tools/sound/score';

/** The levels of so many harmonics, the higher the softer. */
export const harmonics = (count: number, softer: number): number[] =>
    Array.from({ length: count }, (_, i) => (i + 1) ** -softer);

/** What rings when something is struck: its tones in times the lowest, of which the higher are softer and sooner gone. */
export const struck = (times: readonly number[], ring: number, softer = 1): Tone[] =>
    times.map((time) => ({ times: time, level: time ** -softer, ring: ring / time ** 0.7 }));

export const strings: Instrument = {
    tones: [{ wave: harmonics(24, 0.9) }],
    players: 3,
    late: 0.06,
    attack: 0.9,
    release: 1.6,
    vibrato: { hertz: 5, cents: 7 },
    filter: { pass: 'low', hertz: 1100, to: 3200, seconds: 2.5 },
};

/** Short strokes of low strings, for haste. */
export const strokes: Instrument = {
    tones: [
        { wave: harmonics(32, 0.8), ring: 0.9 },
        { wave: 'noise', level: 0.12, ring: 0.06 },
    ],
    players: 3,
    late: 0.012,
    attack: 0.018,
    release: 0.12,
    filter: { pass: 'low', hertz: 4200, to: 1400, seconds: 0.4 },
};

export const cello: Instrument = {
    tones: [
        { wave: [1, 0.9, 0.8, 0.65, 0.55, 0.5, 0.42, 0.34, 0.28, 0.22, 0.16, 0.12, 0.08] },
        { wave: 'noise', level: 0.015 },
    ],
    attack: 0.22,
    release: 0.5,
    late: 0.03,
    vibrato: { hertz: 5.2, cents: 13 },
    filter: { pass: 'low', hertz: 1400, to: 3800, seconds: 0.8 },
};

export const horn: Instrument = {
    tones: [{ wave: [1, 0.95, 0.75, 0.6, 0.45, 0.33, 0.24, 0.17, 0.12, 0.08] }],
    players: 2,
    attack: 0.16,
    release: 0.45,
    late: 0.02,
    vibrato: { hertz: 4.6, cents: 5 },
    filter: { pass: 'low', hertz: 700, to: 3000, seconds: 0.4 },
};

/** An old piano with felt between hammers and strings. */
export const piano: Instrument = {
    tones: [
        ...struck([1, 2.001, 3.004, 4.01, 5.02, 6.03, 7.05, 8.07], 6, 0.85),
        { wave: 'noise', level: 0.1, ring: 0.04 },
    ],
    attack: 0.006,
    release: 1.4,
    late: 0.02,
    filter: { pass: 'low', hertz: 5000, to: 2600, seconds: 1.5 },
};

/** A few muted strings, plucked on the road. */
export const plucked: Instrument = {
    tones: [...struck([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 12], 2.2, 0.7), { wave: 'noise', level: 0.2, ring: 0.03 }],
    attack: 0.003,
    release: 0.5,
    late: 0.02,
    filter: { pass: 'low', hertz: 4000, to: 1600, seconds: 0.6 },
};

export const drone: Instrument = {
    tones: [{ wave: harmonics(9, 1.3) }, { times: 1.5, level: 0.3, wave: harmonics(5, 1.5) }],
    players: 3,
    attack: 3,
    release: 4,
    filter: { pass: 'low', hertz: 250, to: 600, seconds: 6 },
};

/** Sheets and pipes of some ruin, moved by the wind. */
export const ruin: Instrument = {
    tones: struck([1, 1.48, 2.32, 3.11, 4.25, 6.63], 7, 0.9),
    attack: 0.03,
    release: 3,
    late: 0.2,
    filter: { pass: 'low', hertz: 1800, to: 700, seconds: 3 },
};

export const wind: Instrument = {
    tones: [{ wave: 'noise' }],
    players: 2,
    attack: 3,
    release: 4,
    filter: { pass: 'band', hertz: 280, to: 520, seconds: 5, sharp: 2 },
};

/** A slow pulse, felt more than heard. */
export const pulse: Instrument = {
    tones: [{ ring: 0.5 }, { times: 2, level: 0.5, ring: 0.3 }, { times: 3, level: 0.25, ring: 0.2 }],
    pitch: 'A1',
    attack: 0.01,
    release: 0.2,
    slide: { semitones: 9, seconds: 0.09 },
};

export const drum: Instrument = {
    tones: [
        ...struck([1, 1.59, 2.14, 2.65, 3.16], 1, 0.8),
        // The stick: what a small speaker has of it.
        { wave: 'noise', level: 1, ring: 0.1 },
    ],
    pitch: 'C2',
    attack: 0.004,
    release: 0.3,
    late: 0.008,
    slide: { semitones: 5, seconds: 0.12 },
    filter: { pass: 'low', hertz: 4000, to: 700, seconds: 0.25 },
};

/** A stick on a hollow pipe. */
export const stick: Instrument = {
    tones: [...struck([1, 2.76, 5.4], 0.18, 1), { wave: 'noise', level: 0.3, ring: 0.03 }],
    pitch: 'E5',
    late: 0.006,
    filter: { pass: 'low', hertz: 3000 },
};
