import { filter } from './filter';
import { loudness } from './loudness';
import { hertzOf, readNotes, type Note } from './notes';
import { play, seeded } from './play';
import { Echo } from './Echo';
import type { Filter, Part, Score } from './score';
import { RATE, Tape } from './Tape';

/** What a phone gives of all sounds, in LUFS; a game is played beside other people. */
const LOUDNESS = -26;
/** Its small speaker gives little below so many hertz. */
const SPEAKER = 500;
/** What tells sounds apart on it lies around here, and is lifted by so much of itself. */
const PRESENCE = { hertz: 2200, lift: 0.5 };

const toGain = (decibels: number): number => 10 ** (decibels / 20);

/** Plays a score. */
export function render({ bar, parts, loops = false, room = 1, level = 0 }: Score): Tape {
    const read = parts.map((part) => readNotes(part.notes));
    const bars = read.map((part) => part.bars);
    if (loops && new Set(bars).size > 1) throw new Error(`its parts have ${bars.join(', ')} bars`);
    const seconds = bar * Math.max(...bars);
    const length = Math.round((seconds + (loops ? 0 : room + 1)) * RATE);
    const [whole, far] = [new Tape(length, loops), new Tape(length, loops)];
    for (const [i, part] of parts.entries()) {
        const own = perform(part, read[i]!.notes, bar, new Tape(length, loops), i);
        const heard = loudness(own);
        if (Number.isNaN(heard)) throw new Error(`nobody hears its part ${i + 1}`);
        const gain = toGain((part.level ?? 0) - heard);
        const distance = part.far ?? 0.2;
        whole.blend(own, gain * Math.sqrt(1 - distance));
        far.blend(own, gain * Math.sqrt(distance));
    }
    whole.blend(new Echo(room).answer(far), 1);
    whole.blend(through(whole, { pass: 'band', hertz: PRESENCE.hertz, sharp: 0.6 }), PRESENCE.lift);
    const result = new Tape(length, loops);
    const heard = loudness(through(whole, { pass: 'high', hertz: SPEAKER }));
    result.blend(whole, toGain(LOUDNESS + level - heard));
    for (const samples of result.channels) soften(samples);
    return loops ? result.turned(stillest(result)) : result.until(lastHeard(result));
}

/** What a filter leaves of a tape. */
function through(tape: Tape, kind: Filter): Tape {
    const result = new Tape(tape.length, tape.isRing);
    result.blend(tape, 1);
    for (const samples of result.channels) filter(samples, kind);
    return result;
}

/** Rounds the tops of blows that would stand out, and leaves everything below half of the highest alone. */
function soften(samples: Float32Array): void {
    const half = HIGHEST / 2;
    for (let i = 0; i < samples.length; i++) {
        const over = Math.abs(samples[i]!) - half;
        if (over > 0) samples[i] = Math.sign(samples[i]!) * (half + half * Math.tanh(over / half));
    }
}
const HIGHEST = 0.6;

/** Where a sound that dies away can no longer be heard. */
function lastHeard({ channels }: Tape): number {
    return 1 + Math.max(...channels.map((samples) => samples.findLastIndex((sample) => Math.abs(sample) > SILENCE)));
}
const SILENCE = 0.001;

/**
 * The moment shortly before the end at which a ring is cut best. A browser that changes the rate of a sound takes
 * what lies beyond its ends for silence, which would click.
 */
function stillest({ channels, length }: Tape): number {
    let [best, least] = [0, Infinity];
    for (let at = length - RATE / 10; at < length; at++) {
        const power = channels.reduce((sum, samples) => sum + samples[at - 1]! ** 2 + samples[at]! ** 2, 0);
        if (power < least) [best, least] = [at, power];
    }
    return best;
}

function perform({ instrument, place = 0 }: Part, notes: readonly Note[], bar: number, tape: Tape, seed: number): Tape {
    const { pitch = 'D2', players = 1, late = 0 } = instrument;
    const random = seeded(seed);
    for (const { hertz = hertzOf(pitch), start, length, isBlow } of notes) {
        const stress = isBlow ? BLOW : Number.isInteger(start) ? 1 : 0.8;
        const strength = stress * (0.9 + 0.2 * random());
        for (let player = 0; player < players; player++) {
            const samples = play(instrument, hertz, length * bar, random);
            const seat = players > 1 ? player / (players - 1) - 0.5 : 0;
            const at = Math.round((start * bar + random() * late) * RATE);
            tape.add(samples, at, place + seat * (1 - Math.abs(place)), strength);
        }
    }
    return tape;
}

/** How much stronger than the first of a bar. */
const BLOW = 1.8;
