/** A row of numbers between 0 and 1 that is the same for the same seed: drawings don't change from build to build. */
export function random(seed: number): () => number {
    let state = Math.imul(seed + 1, 0x9e3779b1);
    return () => {
        state = (state + 0x6d2b79f5) | 0;
        let value = Math.imul(state ^ (state >>> 15), 1 | state);
        value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
        return ((value ^ (value >>> 14)) >>> 0) / 2 ** 32;
    };
}
