/*
 * Makes the samples of one note. `play` lays all tones over each other in one buffer, then
 * filters, shapes and flutters it in place. `paceOf` works out the movement of the pitch once, so
 * that all tones of the note bend together, and `periodOf` lends them waves from a store shared by
 * all notes. The random numbers come from the caller, so the order in which they are drawn is part
 * of the sound.
 */
import { filter } from './filter';
import type { Instrument, Tone } from './score';
import { RATE } from './Tape';

type Random = () => number;

/** Always the same numbers from 0 to 1, so that a sound never changes by itself. */
export function seeded(seed: number): Random {
    let state = seed;
    return () => {
        state = (state + 0x6d2b79f5) | 0;
        let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
        mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
        // The shift by 0 makes the number unsigned, so the result runs from 0 to just below 1.
        return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
    };
}

/** One note of one player. */
export function play(instrument: Instrument, hertz: number, seconds: number, random: Random): Float32Array {
    const { tones, attack = 0.002, release = 0.05 } = instrument;
    const samples = new Float32Array(Math.ceil((seconds + release) * RATE));
    // This draws its random numbers before any noise does; another order would change the sound of
    // the same seed.
    const pace = paceOf(instrument, samples.length, random);
    for (const tone of tones) {
        if (tone.wave === 'noise') hiss(samples, tone, random);
        else vibrate(samples, tone, hertz, pace);
    }
    // The filter comes before the shape, so that whatever still rings in it is faded out as well.
    if (instrument.filter) filter(samples, instrument.filter);
    shape(samples, attack, release);
    if (instrument.flutter) flutter(samples, instrument.flutter);
    return samples;
}

/** Samples for which a moving pitch stays the same. */
const STEP = 32;

/** How much faster than written the samples of each step pass. */
function paceOf({ vibrato, slide, players = 1 }: Instrument, length: number, random: Random): Float32Array {
    // Up to 9 cents too low or too high, one draw for the whole note; a single player is in tune.
    const own = players > 1 ? (random() - 0.5) * OUT_OF_TUNE : 0;
    // Radians a step, at 90 to 110 percent of the written speed. The number is drawn even without
    // a vibrato.
    const swing = (2 * Math.PI * (vibrato?.hertz ?? 0) * (0.9 + 0.2 * random()) * STEP) / RATE;
    return Float32Array.from({ length: Math.ceil(length / STEP) }, (_, step) => {
        const seconds = (step * STEP) / RATE;
        let cents = own;
        // A player first finds the note.
        if (vibrato) cents += vibrato.cents * Math.min(1, seconds / 0.8) ** 2 * Math.sin(swing * step);
        // The pitch starts `semitones` away and closes in on the note: a slide of 12 has about 0.2
        // left after `slide.seconds`.
        if (slide) cents += 100 * slide.semitones * Math.exp((-4 * seconds) / slide.seconds);
        return 2 ** (cents / 1200);
    });
}
/** In cents, from the lowest player to the highest. */
const OUT_OF_TUNE = 18;

const PERIOD = 4096;
const PURE = [1];
/**
 * Kept as long as the module is loaded and handed out without a copy, so nobody may write into a
 * wave.
 */
const waves = new Map<string, Float32Array>();

/** One period, without the harmonics that are too high for the tape or for the ear's comfort. */
function periodOf(harmonics: readonly number[], hertz: number): Float32Array {
    // At 440 Hz the first 20 harmonics stay, as the 21st would lie above 9000. The first always
    // stays.
    const heard = harmonics.slice(0, Math.max(1, Math.floor(HIGHEST / hertz)));
    // Notes that keep the same harmonics share a wave, whatever their pitch.
    const key = heard.join();
    let wave = waves.get(key);
    if (!wave) {
        // One sample more than a period, so that `vibrate` can read the neighbour of the last one.
        wave = Float32Array.from({ length: PERIOD + 1 }, (_, i) =>
            heard.reduce((sum, level, n) => sum + level * Math.sin((2 * Math.PI * (n + 1) * i) / PERIOD), 0),
        );
        waves.set(key, wave);
    }
    return wave;
}
const HIGHEST = 9000;

function vibrate(samples: Float32Array, tone: Tone, note: number, pace: Float32Array): void {
    const { times = 1, level = 1, wave = PURE, ring } = tone;
    const hertz = note * times;
    if (hertz > HIGHEST) return;
    const period = periodOf(wave as readonly number[], hertz);
    // Places in the wave for each sample: about 75 at 440 Hz.
    const step = (hertz * PERIOD) / RATE;
    const fade = fadeOf(ring);
    let at = 0;
    let strength = level;
    for (let i = 0; i < samples.length; i++) {
        const index = at | 0;
        const before = period[index]!;
        samples[i]! += strength * (before + (period[index + 1]! - before) * (at - index));
        strength *= fade;
        at += step * pace[(i / STEP) | 0]!;
        // Keeps the fraction, so the wave goes on without a jump. One subtraction is enough while
        // a step is shorter than a period; at 9000 Hz it is 1536 before the pace.
        if (at >= PERIOD) at -= PERIOD;
    }
}

function hiss(samples: Float32Array, { level = 1, ring }: Tone, random: Random): void {
    const fade = fadeOf(ring);
    let strength = level;
    for (let i = 0; i < samples.length; i++) {
        samples[i]! += strength * (random() * 2 - 1);
        strength *= fade;
    }
}

/** What is left after each sample, when a thousandth is left at the end. */
const fadeOf = (ring: number | undefined): number => (ring ? 0.001 ** (1 / (ring * RATE)) : 1);

function shape(samples: Float32Array, attack: number, release: number): void {
    const swell = (share: number): number => 0.5 - 0.5 * Math.cos(Math.PI * share);
    const rise = Math.min(samples.length, Math.ceil(attack * RATE));
    for (let i = 0; i < rise; i++) samples[i]! *= swell(i / rise);
    const fall = Math.min(samples.length, Math.ceil(release * RATE));
    // Counts back from the end, where the factor is exactly 0, so the sound stops without a click.
    for (let i = 0; i < fall; i++) samples[samples.length - 1 - i]! *= swell(i / fall) ** 2;
}

/**
 * The volume swings between `1 - depth` and 1, and starts at its lowest.
 */
function flutter(samples: Float32Array, { hertz, depth }: NonNullable<Instrument['flutter']>): void {
    for (let i = 0; i < samples.length; i++)
        samples[i]! *= 1 - depth * (0.5 + 0.5 * Math.cos((2 * Math.PI * hertz * i) / RATE));
}
