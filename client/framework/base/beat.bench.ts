/*
 * Measures what one beat costs with 500 listeners when 100 of them re-register before it, and sets
 * a bare loop over the same methods beside it. The results go back with their limits.
 */
import { UpdateBeat } from './UpdateBeat';

const LISTENERS = 500;
const COMING_AND_GOING = 100;
const BEATS = 1000;

/** Counts, so that no call can be left out. */
class Listener {
    calls = 0;
    handle = UpdateBeat.addListener(this.onBeat, this);

    onBeat(): void {
        this.calls++;
    }

    comeAndGo(): void {
        UpdateBeat.removeListener(this.handle);
        this.handle = UpdateBeat.addListener(this.onBeat, this);
    }
}

/** Milliseconds and bytes that one call takes: the median of many rounds. */
function measure(work: () => void): { time: number; bytes: number } {
    const rounds = Array.from({ length: 100 }, () => {
        const bytes = process.memoryUsage().heapUsed;
        const time = performance.now();
        // The heap is read before the clock starts and again after it has been read, so the time
        // doesn't include those readings.
        for (let beat = 0; beat < BEATS; beat++) work();
        return { time: performance.now() - time, bytes: process.memoryUsage().heapUsed - bytes };
    });
    // Of 100 sorted rounds this takes index 50, then divides by the beats in a round. The number
    // of rounds must be even, or the index is a fraction and finds nothing.
    const median = (values: number[]): number => values.toSorted((a, b) => a - b)[values.length / 2]! / BEATS;
    return { time: median(rounds.map(({ time }) => time)), bytes: median(rounds.map(({ bytes }) => bytes)) };
}

export default {
    name: 'The beat',
    run() {
        const listeners = Array.from({ length: LISTENERS }, () => new Listener());
        let next = 0;
        const beat = measure(() => {
            // `next` runs on from beat to beat: listeners 0 to 99 move first, then 100 to 199, and
            // after five beats it's the first ones' turn again.
            for (let count = 0; count < COMING_AND_GOING; count++) listeners[next++ % LISTENERS]!.comeAndGo();
            UpdateBeat.tick(16);
        });
        const loop = measure(() => {
            for (const one of listeners) one.onBeat();
        });
        for (const one of listeners) UpdateBeat.removeListener(one.handle);
        return [
            { figure: '500 listeners, 100 of them coming and going', value: beat.time, limit: 0.1, unit: 'ms' },
            { figure: 'the same 500 functions in a bare loop', value: loop.time, limit: 0.1, unit: 'ms' },
            // Looking at the heap takes half a byte a beat.
            { figure: 'allocated by such a beat', value: Math.round(beat.bytes), limit: 1, unit: 'bytes' },
        ];
    },
};
