/** How barracks train by themselves. It travels as one number: 0 for not at all, 1 for everything to the full. */
export interface AutoTrain {
    /** The kinds that aren't trained, as `kindOf` counts them. */
    readonly without: readonly number[];
    /** How full barracks get: a place in `FILLED`. */
    readonly filled: number;
    /** How much food stays for other things: a place in `KEPT`. */
    readonly kept: number;
}

/** Per cent of a barracks' room. */
export const FILLED = [100, 75, 50, 25] as const;
export const KEPT = [0, 10_000, 50_000, 200_000, 1_000_000, 5_000_000, 20_000_000, 100_000_000] as const;

const KINDS = 4;
const FIRST_KIND = 500_001;

/** The place that a kind of soldiers has in the number, whatever the table's order. */
export const kindOf = (soldierType: number): number => soldierType - FIRST_KIND;

export const writeAutoTrain = ({ without, filled, kept }: AutoTrain): number =>
    1 + 2 * without.reduce((bits, kind) => bits | (1 << kind), 0) + 32 * filled + 128 * kept;

/** Nothing while barracks wait to be told. */
export function readAutoTrain(code: number): AutoTrain | undefined {
    if (!(code & 1)) return undefined;
    return {
        without: Array.from({ length: KINDS }, (_, kind) => kind).filter((kind) => (code >> (1 + kind)) & 1),
        filled: (code >> 5) % FILLED.length,
        kept: (code >> 7) % KEPT.length,
    };
}
