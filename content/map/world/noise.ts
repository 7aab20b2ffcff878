/*
 * Blends random heights from one table of 256 by 256, drawn once from the seed, so later calls
 * depend on x and y alone.
 */
import { random } from '#content/art/random';

export type Noise = (x: number, y: number) => number;

const SIZE = 256;

/** Hills and valleys between -1 and 1, about one to a unit, with smaller ones on them. */
export function noise(seed: number, octaves = 3): Noise {
    const chance = random(seed);
    const heights = Float32Array.from({ length: SIZE * SIZE }, () => chance() * 2 - 1);
    // The mask wraps the table round on both axes, also below zero: -1 & 255 is 255. This needs a
    // SIZE that is a power of two.
    const at = (x: number, y: number): number => heights[(y & (SIZE - 1)) * SIZE + (x & (SIZE - 1))]!;
    const ease = (share: number): number => share * share * (3 - 2 * share);
    const layer = (x: number, y: number): number => {
        const [left, top] = [Math.floor(x), Math.floor(y)];
        const [right, down] = [ease(x - left), ease(y - top)];
        const upper = at(left, top) * (1 - right) + at(left + 1, top) * right;
        const lower = at(left, top + 1) * (1 - right) + at(left + 1, top + 1) * right;
        return upper * (1 - down) + lower * down;
    };
    return (x, y) => {
        let [sum, most] = [0, 0];
        for (let i = 0, size = 1; i < octaves; i++, size /= 2) {
            sum += layer(x / size + i * 37, y / size + i * 91) * size;
            most += size;
        }
        // Three octaves weigh 1 + 0.5 + 0.25 = 1.75, so dividing keeps the sum between -1 and 1.
        return sum / most;
    };
}
