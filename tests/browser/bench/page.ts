import type { Benchmark } from '#tools/Benchmark';

declare global {
    /** The benchmarks of this folder by file name; `npm run bench` runs them. */
    var benches: Record<string, () => Promise<{ default: Benchmark }>>;
}

globalThis.benches = import.meta.glob<{ default: Benchmark }>('./*.bench.ts');
