/*
 * Measures how loud a tape seems. `addPowers` sends each channel through the shelf and then the
 * high-pass and gathers the squares by tenths of a second; `blockPowers` averages four
 * neighbouring tenths into overlapping blocks, and `loudness` averages the blocks that pass two
 * gates.
 */
import { RATE, type Tape } from './Tape';

/** Second-order filter: b0, b1, b2 over 1, a1, a2. */
type Coefficients = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

/** The ear's way of weighing frequencies, as ITU-R BS.1770 has it: highs count for more, the lowest for little. */
const HEAD = shelf(1681.974, 3.99984, 0.70718);
const EAR = highPass(38.1355, 0.50033);

const QUARTER = 0.1 * RATE;

/** In LUFS; silence between sounds doesn't count. */
export function loudness(tape: Tape): number {
    // A tape with no block above -70 leaves an empty list, whose mean is NaN, and so is the
    // result.
    const powers = blockPowers(tape).filter((power) => power > toPower(-70));
    // A tenth of the power is 10 LU less: with a mean of -20, blocks below -30 drop out.
    const least = mean(powers) / 10;
    return toLoudness(mean(powers.filter((power) => power > least)));
}

/** The power in each 0.4 seconds, with a new block every 0.1. */
function blockPowers({ channels, length }: Tape): number[] {
    // At least four, so that a sound shorter than 0.4 seconds still gives one block, its missing
    // part counted as silence.
    const quarters = new Float64Array(Math.max(4, Math.ceil(length / QUARTER)));
    // The channels' powers add up, so a sound in both is about 3 LU louder than in one.
    for (const channel of channels) addPowers(channel, quarters);
    return Array.from({ length: quarters.length - 3 }, (_, i) => mean([...quarters.subarray(i, i + 4)]));
}

function addPowers(samples: Float32Array, quarters: Float64Array): void {
    const [b0, b1, b2, a1, a2] = HEAD;
    const [c0, c1, c2, d1, d2] = EAR;
    let [head1, head2, ear1, ear2] = [0, 0, 0, 0];
    for (let i = 0; i < samples.length; i++) {
        const sample = samples[i]!;
        const bright = b0 * sample + head1;
        // This needs `head2` from the previous sample, so it must come before the next line; the
        // same holds for `ear1` and `ear2`.
        head1 = b1 * sample - a1 * bright + head2;
        head2 = b2 * sample - a2 * bright;
        const heard = c0 * bright + ear1;
        ear1 = c1 * bright - d1 * heard + ear2;
        ear2 = c2 * bright - d2 * heard;
        quarters[(i / QUARTER) | 0]! += (heard * heard) / QUARTER;
    }
}

const mean = (powers: readonly number[]): number => powers.reduce((sum, power) => sum + power, 0) / powers.length;
const toLoudness = (power: number): number => -0.691 + 10 * Math.log10(power);
const toPower = (loudness: number): number => 10 ** ((loudness + 0.691) / 10);

function shelf(hertz: number, decibels: number, q: number): Coefficients {
    const k = Math.tan((Math.PI * hertz) / RATE);
    const high = 10 ** (decibels / 20);
    const band = high ** 0.49967;
    const a0 = 1 + k / q + k * k;
    return [
        (high + (band * k) / q + k * k) / a0,
        (2 * (k * k - high)) / a0,
        (high - (band * k) / q + k * k) / a0,
        (2 * (k * k - 1)) / a0,
        (1 - k / q + k * k) / a0,
    ];
}

function highPass(hertz: number, q: number): Coefficients {
    const k = Math.tan((Math.PI * hertz) / RATE);
    const a0 = 1 + k / q + k * k;
    // The first three sum to zero, so a constant offset in the samples dies away.
    return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}
