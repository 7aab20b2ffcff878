const LENGTH = 100;

/** The parts of the fence, from the upper left to the lower right; they fall one after the other. */
export const PARTS = [-2.5, -1.5, -0.5, 0.5, 1.5].map((at, i) => ({
    name: `围栏_${i + 1}`,
    x: at * LENGTH,
    length: LENGTH,
}));
