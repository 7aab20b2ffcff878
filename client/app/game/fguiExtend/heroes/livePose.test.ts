/*
 * Checks the deformation of the large picture at full breath and full lean: the rows of the eyes
 * keep their distance, and the lowest row doesn't move.
 */
import { expect, test } from 'vitest';
import { EYES, HEIGHT } from './eyes';
import { moved } from './livePose';

const deep = { breath: 1, lean: 1 };

test('a breath lifts the head as a whole, and what the name covers stays', () => {
    const [from, to] = EYES;
    const [a, b] = [moved(deep, 200, from), moved(deep, 400, to)];
    // The lean is a small-angle turn that stretches slightly, about 0.02 on a length of 219, hence
    // one decimal.
    expect(Math.hypot(b[0] - a[0], b[1] - a[1])).toBeCloseTo(Math.hypot(200, to - from), 1);
    expect(a[1]).toBeLessThan(from);
    expect(moved(deep, 100, HEIGHT)).toEqual([100, HEIGHT]);
});
