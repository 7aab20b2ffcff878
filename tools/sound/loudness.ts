import { RATE, type Tape } from './Tape';

/** Second-order filter: b0, b1, b2 over 1, a1, a2. */
type Coefficients = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

/** The ear's way of weighing frequencies, as ITU-R BS.1770 has it: highs count for more, the lowest for little. */
const HEAD = shelf(1681.974, 3.99984, 0.70718);
const EAR = highPass(38.1355, 0.50033);

const BLOCK = 0.4 * RATE;

/** In LUFS; silence between sounds doesn't count. */
export function loudness(tape: Tape): number {
    const powers = blockPowers(tape).filter((power) => power > toPower(-70));
    const loud = powers.filter((power) => power > mean(powers) / 10);
    return toLoudness(mean(loud));
}

/** The power in each 0.4 seconds, with a new block every 0.1. */
function blockPowers({ channels, length }: Tape): number[] {
    const quarters = new Float64Array(Math.max(4, Math.ceil((length * 4) / BLOCK)));
    for (const channel of channels) {
        const heard = applied(applied(channel, HEAD), EAR);
        for (let i = 0; i < length; i++) quarters[Math.floor((i * 4) / BLOCK)]! += heard[i]! ** 2 / BLOCK;
    }
    return Array.from({ length: quarters.length - 3 }, (_, i) =>
        quarters.subarray(i, i + 4).reduce((sum, power) => sum + power, 0),
    );
}

const mean = (powers: number[]): number => powers.reduce((sum, power) => sum + power, 0) / powers.length;
const toLoudness = (power: number): number => -0.691 + 10 * Math.log10(power);
const toPower = (loudness: number): number => 10 ** ((loudness + 0.691) / 10);

function applied(samples: Float32Array, [b0, b1, b2, a1, a2]: Coefficients): Float32Array {
    const result = new Float32Array(samples.length);
    let [first, second] = [0, 0];
    for (let i = 0; i < samples.length; i++) {
        const sample = samples[i]!;
        const out = b0 * sample + first;
        first = b1 * sample - a1 * out + second;
        second = b2 * sample - a2 * out;
        result[i] = out;
    }
    return result;
}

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
    return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}
