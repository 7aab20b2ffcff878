/*
 * Describes sounds as data for the score tools: a few tones or plain noise, then how they swell
 * and fade, and a filter that shapes the whole. Knocks take their tones from struck, where the
 * higher ones are weaker and shorter, and add a brief burst of noise for the contact itself.
 * Moving air is noise alone, told apart by its band and its attack. Nothing here plays by itself
 * or keeps state.
 */
import type { Instrument } from '#tools/sound/score';
import { harmonics, struck } from './_instruments';

/** What isn't music: things that are knocked, thrown, driven and fired. */

/** Dry and small, like a switch under the finger. */
export const tick: Instrument = {
    tones: [...struck([1, 2.4], 0.05, 1), { wave: 'noise', level: 0.3, ring: 0.012 }],
    release: 0.02,
    filter: { pass: 'low', hertz: 2600 },
};

/**
 * The uneven multiples keep it from sounding like a tuned string. By struck, the tone at 8.2 rings
 * 0.16 / 8.2 ** 0.7, about 0.037, so it is gone nearly as soon as the noise.
 */
export const wood: Instrument = {
    tones: [...struck([1, 2.57, 4.9, 8.2], 0.16, 0.6), { wave: 'noise', level: 0.8, ring: 0.035 }],
    release: 0.08,
    filter: { pass: 'low', hertz: 4000 },
};

/**
 * Rings over four times as long as wood, and its noise is weaker and shorter, so the tones carry
 * it.
 */
export const metal: Instrument = {
    tones: [...struck([1, 2.76, 4.1, 5.4, 8.93], 0.7, 0.8), { wave: 'noise', level: 0.3, ring: 0.015 }],
    release: 0.3,
    filter: { pass: 'low', hertz: 4200, to: 1800, seconds: 0.3 },
};

/** Small and friendly: glass, coins, stars. */
export const glass: Instrument = {
    tones: struck([1, 2.01, 3.9], 1.1, 1.6),
    attack: 0.003,
    release: 0.6,
    filter: { pass: 'low', hertz: 4500 },
};

/** Something heavy is set down. */
export const thud: Instrument = {
    tones: [
        { ring: 0.25 },
        { times: 2.3, level: 0.6, ring: 0.16 },
        { times: 9.4, level: 0.35, ring: 0.09 },
        { wave: 'noise', level: 1.6, ring: 0.09 },
    ],
    pitch: 'E2',
    attack: 0.003,
    release: 0.15,
    slide: { semitones: 14, seconds: 0.07 },
    filter: { pass: 'low', hertz: 4000, to: 900, seconds: 0.12 },
};

/** A boot on gravel. */
export const boot: Instrument = {
    tones: [
        { wave: 'noise', ring: 0.09 },
        { level: 0.35, ring: 0.07 },
    ],
    pitch: 'G2',
    attack: 0.006,
    release: 0.05,
    late: 0.012,
    filter: { pass: 'low', hertz: 3000, to: 1200, seconds: 0.08 },
};

/**
 * The noise has no ring of its own; the slow attack of 0.07 keeps it from sounding like a knock.
 */
export const cloth: Instrument = {
    tones: [{ wave: 'noise' }],
    attack: 0.07,
    release: 0.12,
    filter: { pass: 'band', hertz: 800, to: 1600, seconds: 0.2, sharp: 1 },
};

/** Something passes through the air, fast. */
export const rush: Instrument = {
    tones: [{ wave: 'noise' }],
    attack: 0.16,
    release: 0.2,
    filter: { pass: 'band', hertz: 400, to: 1500, seconds: 0.3, sharp: 2 },
};

/**
 * The slide is over after 0.05, well within the 0.13 that the low tone rings, so it is heard as a
 * punch and not as a tune.
 */
export const shot: Instrument = {
    tones: [
        { wave: 'noise', ring: 0.16 },
        { level: 0.6, ring: 0.13 },
    ],
    pitch: 'G2',
    attack: 0.001,
    release: 0.1,
    late: 0.01,
    slide: { semitones: 16, seconds: 0.05 },
    filter: { pass: 'low', hertz: 3200, to: 450, seconds: 0.12 },
};

/**
 * Built like shot, but lower and longer: the noise rings 1.3 instead of 0.16, and the filter takes
 * 0.7 to come down to the same 450 hertz.
 */
export const blast: Instrument = {
    tones: [
        { wave: 'noise', ring: 1.3 },
        { level: 0.5, ring: 0.6 },
    ],
    pitch: 'D2',
    attack: 0.004,
    release: 0.5,
    slide: { semitones: 12, seconds: 0.15 },
    filter: { pass: 'low', hertz: 3600, to: 450, seconds: 0.7 },
};

/**
 * The flutter makes the even noise flicker, 13 times a second.
 */
export const fire: Instrument = {
    tones: [{ wave: 'noise' }],
    attack: 0.12,
    release: 0.7,
    flutter: { hertz: 13, depth: 0.5 },
    filter: { pass: 'band', hertz: 350, to: 750, seconds: 0.5, sharp: 0.8 },
};

/** One cylinder after the other; the pitch tells how fast. */
export const engine: Instrument = {
    tones: [{ wave: harmonics(60, 0.6) }, { wave: 'noise', level: 0.8 }],
    attack: 0.08,
    release: 0.35,
    flutter: { hertz: 21, depth: 0.6 },
    filter: { pass: 'low', hertz: 1500, to: 2600, seconds: 0.5, sharp: 1 },
};

/** A radio that finds no station. */
export const radio: Instrument = {
    tones: [
        { wave: 'noise', level: 0.8 },
        { wave: harmonics(5, 1.2), level: 0.7 },
    ],
    attack: 0.02,
    release: 0.06,
    vibrato: { hertz: 11, cents: 260 },
    flutter: { hertz: 17, depth: 0.8 },
    filter: { pass: 'band', hertz: 1300, to: 800, seconds: 0.7, sharp: 1 },
};
