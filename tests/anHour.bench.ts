import type { Benchmark } from '#tools/Benchmark';
import { resultOf } from './resultOf';

const MB = 1e6;

/** The defence line runs for as long as somebody leaves his phone on the table. Time is played, not waited for. */
export default {
    name: 'an hour at the defence line, five shots a second',
    run() {
        const used = resultOf<number[]>('tests/anHour.test.ts');
        // The first ten minutes load what a fight needs.
        const grown = (used.at(-1)! - used[0]!) / MB;
        return [{ figure: 'memory more than after ten minutes', value: grown, limit: 4, unit: 'MB' }];
    },
} satisfies Benchmark;
