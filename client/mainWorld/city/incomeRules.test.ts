/*
 * Checks which income incomeSlots puts in each of the four places, for cities with and without
 * daily and hourly diamonds.
 */
import { expect, test } from 'vitest';
import { Income, incomeSlots } from './incomeRules';

const { TAX, OCCUPATION, HOURLY, SALARY } = Income;

test.each([
    ['without diamonds a day', 0, true, [TAX, SALARY, null, null]],
    ['with diamonds by the day and the hour', 5, true, [TAX, OCCUPATION, HOURLY, SALARY]],
    ['with diamonds by the day alone', 5, false, [TAX, OCCUPATION, SALARY, null]],
])('the salary takes the first free place in a city %s', (_, diamond, isHourly, shown) => {
    // Empty places still carry a kind, HOURLY and SALARY in the first case, so they are turned
    // into null before comparing.
    expect(incomeSlots(diamond, isHourly).map(({ income, isEmpty }) => (isEmpty ? null : income))).toEqual(shown);
});
