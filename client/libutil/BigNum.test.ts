/*
 * Checks how amounts are shortened with a unit table, and that comparing and combining them loses
 * no digit.
 */
import { afterEach, expect, test } from 'vitest';
import { BigNum } from './BigNum';

const power = (zeros: number): string => `1${'0'.repeat(zeros)}`;
/**
 * Each unit is a thousand times the one before: K at index 0 is 10^3, gg at index 10 is 10^33.
 */
const units = ['K', 'M', 'B', 'T', 'aa', 'bb', 'cc', 'dd', 'ee', 'ff', 'gg'].map((flag, index) => {
    const num = power(3 * (index + 1));
    return { flag, minNum: num, num };
});
// The units are shared by the whole module; the last check below needs them empty to see 10^30 in
// full.
afterEach(() => BigNum.setUnits([]));

test.each([
    ['999', '999'],
    ['1000', '1K'],
    ['1999', '1.99K'],
    [1_234_567, '1.23M'],
    ['999999', '999.99K'],
    [power(33), '1gg'],
    [power(37), '10000gg'],
    [0.1 + 0.2, '0.3'],
    [undefined, '0'],
    ['', '0'],
])('%s is shown as %s', (amount, text) => {
    // Cut, not rounded: 999999 / 1000 is 999.999 and shows as 999.99K. Past the last unit the
    // number just grows, so 10^37 is 10000gg.
    BigNum.setUnits(units);
    expect(BigNum.shortNum(amount)).toBe(text);
});

test('amounts are exact to the last digit, whatever their form', () => {
    const [small, large] = ['123456789012345678901', '123456789012345678902'];
    expect(BigNum.isGreaterThanOrEqualTo(large, small)).toBe(true);
    expect(BigNum.isGreaterThan(small, large)).toBe(false);
    expect(BigNum.isEqualTo(small, large)).toBe(false);
    expect(BigNum.isEqualTo(1000, '1000.0')).toBe(true);
    expect(BigNum.minus(large, small)).toBe('1');
    expect(BigNum.multipliedBy(power(30), 1.5)).toBe(`15${'0'.repeat(29)}`);
    expect(BigNum.sumToArray([small, 1, null])).toBe(large);
    expect(BigNum.shortNum(power(30))).toBe(power(30));
});
