import { expect, test } from 'vitest';
import { lengthOf, roadMapOf, shortestWay, wayLength } from './roadRules';

/** 1 and 4 are joined by a straight road over 2, and by a longer one over 3. */
const roads = roadMapOf({
    road: {
        '1_2': [0, 0, 30, 40],
        '2_4': [30, 40, 30, 90],
        '1_3': [0, 0, 0, 100],
        '3_4': [0, 100, 0, 200],
        '5_6': [0, 0, 1, 0],
    },
});

test('marches take the shortest way that is open to them', () => {
    expect(lengthOf([0, 0, 30, 40, 30, 90])).toBe(100);
    expect(shortestWay(roads, 4, 1)).toEqual([4, 2, 1]);
    expect(wayLength(roads, [4, 2, 1])).toBe(100);
    expect(shortestWay(roads, 1, 4, (city) => city !== 2)).toEqual([1, 3, 4]);
    // Nobody has to pass the city that he goes to, or the one in which he is.
    expect(shortestWay(roads, 1, 2, () => false)).toEqual([1, 2]);
    expect(shortestWay(roads, 1, 4, () => false)).toBeUndefined();
    expect(shortestWay(roads, 1, 6)).toBeUndefined();
    expect(shortestWay(roads, 1, 1)).toEqual([1]);
});
