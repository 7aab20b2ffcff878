/*
 * Filters a sound in place. `low` and `band` carry the filter's state from sample to sample
 * through the whole sound, while the cutoff is worked out anew for each stretch of STEP samples.
 */
import type { Filter } from './score';
import { RATE } from './Tape';

/** Samples between two looks at where a moving filter stands. */
const STEP = 32;

/** A state-variable filter, which stays calm while it moves. */
export function filter(samples: Float32Array, { pass, hertz, to = hertz, seconds = 1, sharp = 0.7 }: Filter): void {
    const damping = 1 / sharp;
    let [low, band] = [0, 0];
    for (let start = 0; start < samples.length; start += STEP) {
        const way = Math.min(1, start / (seconds * RATE));
        // The cutoff moves by equal ratios: from 400 to 1600 Hz it is at 800 halfway. It stays
        // below 10,800 Hz, because the tangent grows without bound towards half of RATE.
        const g = Math.tan((Math.PI * Math.min(hertz * (to / hertz) ** way, RATE * 0.45)) / RATE);
        const share = 1 / (1 + g * (g + damping));
        for (let i = start; i < Math.min(start + STEP, samples.length); i++) {
            const high = (samples[i]! - (g + damping) * band - low) * share;
            const middle = band + g * high;
            const bottom = low + g * middle;
            band = middle + g * high;
            low = bottom + g * middle;
            samples[i] = pass === 'low' ? bottom : pass === 'high' ? high : middle * damping;
        }
    }
}
