/*
 * Runs `routeOf` over one row of cities, always from city 1, and varies who holds the stops,
 * whether there is peace or a capital war, and which secret paths exist.
 */
import { expect, test } from 'vitest';
import { CityType } from './cityRules';
import { roadMapOf } from './roadRules';
import { routeOf, type Stop, withSecretPaths } from './routeRules';

/** A row of cities, 100 pixels apart; a gate and the capital stand at its end. */
const ways = roadMapOf({
    road: { '1_2': [0, 0, 100, 0], '2_3': [0, 0, 100, 0], '3_4': [0, 0, 100, 0], '4_5': [0, 0, 100, 0] },
});
const town: Stop = { cityType: CityType.town, isSameForce: true, isAtPeace: true };
const foreign = { ...town, isSameForce: false };

/**
 * Cities missing from `stops` count as own towns at peace, so a test names only the exceptions.
 */
const route = (to: number, stops: Record<number, Stop>, isCapitalWar = false, map = ways): number[] | undefined =>
    routeOf(map, 1, to, (city) => stops[city] ?? town, isCapitalWar);

test('heroes march through own cities at peace, and into the first one of others', () => {
    expect(route(3, {})).toEqual([1, 2, 3]);
    expect(route(3, { 3: foreign })).toEqual([1, 2, 3]);
    expect(route(3, { 2: foreign })).toBeUndefined();
    expect(route(3, { 2: { ...town, isAtPeace: false } })).toBeUndefined();
    expect(route(3, { 3: { ...foreign, cityType: CityType.main } })).toBeUndefined();
});

test('the capital and its gates open with the war for them', () => {
    const end = { 4: { ...town, cityType: CityType.gate }, 5: { ...foreign, cityType: CityType.capital } };
    // Gate 4 is own and at peace, yet closed without the war, so it also blocks the way to 5.
    expect([route(4, end), route(5, end)]).toEqual([undefined, undefined]);
    expect(route(5, end, true)).toEqual([1, 2, 3, 4, 5]);
});

test('a secret path is as short as the time that it takes', () => {
    const secretRoad = { '1_4': [0, 0, 1000, 0] };
    // The drawn 1000 pixels don't count: 250 beats the 300 of three roads, while 350 loses to
    // them.
    expect(route(4, {}, false, withSecretPaths(ways, { secretRoad }, 250))).toEqual([1, 4]);
    expect(route(4, {}, false, withSecretPaths(ways, { secretRoad }, 350))).toEqual([1, 2, 3, 4]);
    // The tests share `ways`, so adding paths must leave its inner maps unchanged.
    expect(ways.get(1)!.has(4)).toBe(false);
});
