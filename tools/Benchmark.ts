/** The default export of a `*.bench.ts`. Those in tests/browser/bench/ run in a page, all others in Node. */
export interface Benchmark {
    name: string;
    run(): Measured[] | Promise<Measured[]>;
}

/** A figure, and what it must not pass: a promise of ours, or what a known yardstick took in the same run. */
export interface Measured {
    figure: string;
    value: number;
    limit: number;
    unit: string;
}
