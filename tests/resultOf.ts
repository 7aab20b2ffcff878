import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Plays a test that only benchmarks ask for: it writes what it has measured to the file `BENCH_RESULT`. */
export function resultOf<Result>(test: string, settings: Record<string, string> = {}): Result {
    const folder = mkdtempSync(join(tmpdir(), 'bench-'));
    const BENCH_RESULT = join(folder, 'result.json');
    const vitest = fileURLToPath(new URL('vitest.mjs', import.meta.resolve('vitest/package.json')));
    execFileSync(process.execPath, [vitest, 'run', '--project', 'game', test], {
        env: { ...process.env, ...settings, BENCH_RESULT },
    });
    const result = JSON.parse(readFileSync(BENCH_RESULT, 'utf8')) as Result;
    rmSync(folder, { recursive: true });
    return result;
}
