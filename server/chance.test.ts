/*
 * Checks that `pick` follows the weights, and that a seed repeats its draws while another seed
 * gives different ones.
 */
import { expect, test } from 'vitest';
import { pick } from './chance';

test('rows are picked by their weight, the same ones after the same seed', () => {
    const draw = (chance: number): number[] => {
        const owner = { chance };
        return Array.from({ length: 10_000 }, () => pick(owner, [0, 1, 2, 7], (weight) => weight));
    };
    const drawn = draw(7);
    for (const weight of [0, 1, 2, 7]) {
        const share = drawn.filter((one) => one === weight).length / drawn.length;
        // The weights add up to 10, so 7 has to make up about 0.7 of the draws.
        expect(share).toBeCloseTo(weight / 10, 1);
    }
    expect(draw(7)).toEqual(drawn);
    expect(draw(8)).not.toEqual(drawn);
});
