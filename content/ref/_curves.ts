/** The whole numbers from the first to the last. */
export const range = (first: number, last: number): number[] =>
    Array.from({ length: last - first + 1 }, (_, i) => first + i);

/**
 * A curve that passes through the given points and grows by a steady factor from each to the next.
 * Before the first one and after the last it goes on as it is there.
 */
export function through(...points: [at: number, value: number][]): (at: number) => number {
    return (at) => {
        const next = points.findIndex(([to]) => to >= at);
        const end = next < 0 ? points.length - 1 : Math.max(next, 1);
        const [from, low] = points[end - 1]!;
        const [to, high] = points[end]!;
        return low * (high / low) ** ((at - from) / (to - from));
    };
}

export const roundTo = (step: number, value: number): number => Math.round(value / step) * step;
