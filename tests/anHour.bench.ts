import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Benchmark } from '#tools/Benchmark';

const MB = 1e6;

/** The defence line runs for as long as somebody leaves his phone on the table. Time is played, not waited for. */
export default {
    name: 'an hour at the defence line, five shots a second',
    run() {
        const folder = mkdtempSync(join(tmpdir(), 'hour-'));
        const HOUR_RESULT = join(folder, 'used.json');
        const vitest = fileURLToPath(new URL('vitest.mjs', import.meta.resolve('vitest/package.json')));
        execFileSync(process.execPath, [vitest, 'run', '--project', 'game', 'tests/anHour.test.ts'], {
            env: { ...process.env, HOUR_RESULT },
        });
        const used = JSON.parse(readFileSync(HOUR_RESULT, 'utf8')) as number[];
        rmSync(folder, { recursive: true });
        // The first ten minutes load what a fight needs.
        const grown = (used.at(-1)! - used[0]!) / MB;
        return [{ figure: 'memory more than after ten minutes', value: grown, limit: 4, unit: 'MB' }];
    },
} satisfies Benchmark;
