/*
 * Renders scores and measures the tapes that come out: loudness against a known tone, the seam of
 * a ring, and each effect in `content/sound` against limits for timing, peak and treble. The
 * helpers reduce a tape to single numbers; `onPhone` gives a second tape to compare with the
 * first.
 */
import { readdirSync } from 'node:fs';
import { expect, test } from 'vitest';
import { importFile } from '#tools/content/importFile';
import { filter } from './filter';
import { loudness } from './loudness';
import { blowOf } from './notes';
import { render } from './render';
import type { Instrument, Sounds } from './score';
import { RATE, Tape } from './Tape';

/**
 * Its release of 2 seconds is longer than what remains of the bar after the note, so the sound has
 * to run over the end.
 */
const bell: Instrument = { tones: [{ ring: 3 }], release: 2 };

/**
 * A sum and not a mean, so a longer stretch has more of it.
 */
const power = (samples: Float32Array): number => samples.reduce((sum, sample) => sum + sample ** 2, 0);
/**
 * The first sample is compared with itself and counts as no step.
 */
const largestStep = (samples: Float32Array): number =>
    samples.reduce((most, sample, i) => Math.max(most, Math.abs(sample - (samples[i - 1] ?? sample))), 0);

test('loudness is what the standard says of its reference tone', () => {
    const tape = new Tape(2 * RATE, false);
    // Only the left channel sounds; the same tone in both would measure about 3 LU more.
    tape.channels[0].set(tape.channels[0].map((_, i) => Math.sin((2 * Math.PI * 997 * i) / RATE)));
    expect(loudness(tape)).toBeCloseTo(-3.01, 1);
});

test('music rings on from its end into its beginning', () => {
    const { channels, length } = render({ bar: 2, loops: true, parts: [{ instrument: bell, notes: '- - - A3' }] });
    expect(length).toBe(2 * RATE);
    for (const samples of channels) {
        expect(power(samples.subarray(0, RATE / 4))).toBeGreaterThan(power(samples) / 100);
        // The step across the seam must be smaller than the largest one inside the sound, or the
        // ring would click.
        expect(Math.abs(samples[0]! - samples.at(-1)!)).toBeLessThan(largestStep(samples));
    }
});

test('music whose parts differ in length is refused', () => {
    const parts = ['A3 | A3', 'A3'].map((notes) => ({ instrument: bell, notes }));
    expect(() => render({ bar: 1, loops: true, parts })).toThrow('its parts have 2, 1 bars');
});

/** The middle of the loudest 30 milliseconds. */
function loudestMoment({ channels, length }: Tape): number {
    const width = 0.03 * RATE;
    const powerAt = (at: number): number => channels.reduce((sum, one) => sum + power(one.subarray(at, at + width)), 0);
    // Windows of 720 samples, a new one every 180. The last three starts are left out because
    // their windows would run past the end: 7200 samples give 37, the last from 6480 to 7200.
    const moments = Array.from({ length: Math.floor((4 * length) / width) - 3 }, (_, i) => (i * width) / 4);
    // Of equally loud windows the earliest wins.
    const best = moments.reduce((one, other) => (powerAt(other) > powerAt(one) ? other : one));
    return (best + width / 2) / RATE;
}

/** What a small speaker gives. */
function onPhone(tape: Tape): Tape {
    // `filter` works in place, so the sound is first blended onto an empty tape and the original
    // stays as it was.
    const result = new Tape(tape.length, false);
    result.blend(tape, 1);
    for (const samples of result.channels) filter(samples, { pass: 'high', hertz: 500 });
    return result;
}

test('effects begin at once, are over soon, and neither shout nor hiss; phones give enough of them', async () => {
    // Files whose names begin with "_" or "bgm_" are left out.
    const files = readdirSync('content/sound').filter((file) => !/^(_|bgm_)/.test(file));
    const sounds = await Promise.all(files.map((file) => importFile<Sounds>(`content/sound/${file}`)));
    const faults: string[] = [];
    for (const [name, score] of sounds.flatMap((group) => Object.entries(group))) {
        const tape = render(score);
        const { channels, length } = tape;
        const phone = onPhone(tape);
        const lost = loudness(tape) - loudness(phone);
        if (lost > 6) faults.push(`${name} loses ${lost} LU on a phone`);
        // `blowOf` throws for a score without a blow, so only scores with a "!" get here.
        if (score.parts.some(({ notes }) => notes.includes('!'))) {
            for (const heard of [tape, phone]) {
                // Positive when the loudest moment comes after the blow, negative when before; 50
                // milliseconds either way are allowed.
                const late = loudestMoment(heard) - blowOf(score);
                if (Math.abs(late) > 0.05) faults.push(`${name} is loudest ${late} s after its blow`);
            }
        }
        if (length > 6 * RATE) faults.push(`${name} takes ${length / RATE} s`);
        for (const samples of channels) {
            const peak = samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0);
            // A sound begins where it first passes a thirtieth of its channel's own peak, so quiet
            // effects are judged like loud ones.
            const start = samples.findIndex((sample) => Math.abs(sample) > peak / 30) / RATE;
            if (start > 0.1) faults.push(`${name} begins after ${start} s`);
            if (peak > 0.7) faults.push(`${name} reaches ${peak}`);
            // A copy, because the filter overwrites its input and the checks below still need the
            // original.
            const high = samples.slice();
            filter(high, { pass: 'high', hertz: 6000 });
            if (power(high) > power(samples) / 30) faults.push(`${name} hisses`);
            if (Math.abs(samples.at(-1)!) > 0.0001) faults.push(`${name} is cut off`);
        }
    }
    // Faults are gathered over all sounds, so that one run names them all.
    expect(faults).toEqual([]);
});
