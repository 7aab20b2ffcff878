/** A player, or the world: each has a row of random numbers in the state, so the same play has the same luck. */
interface Lucky {
    chance: number;
}

/** The next random number, from 0 up to 1. A refused draw uses none up. */
export function roll(owner: Lucky): number {
    owner.chance = (owner.chance + 0x6d2b79f5) | 0;
    const n = owner.chance;
    let t = Math.imul(n ^ (n >>> 15), 1 | n);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 2 ** 32;
}

/** One of the rows, the heavier the likelier. */
export function pick<Row>(owner: Lucky, rows: readonly Row[], weight: (row: Row) => number): Row {
    let left = roll(owner) * rows.reduce((sum, row) => sum + weight(row), 0);
    return rows.find((row) => (left -= weight(row)) < 0)!;
}
