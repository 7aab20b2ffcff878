/*
 * Pins how many grades infantry at grade 0 can rise at once and what they cost, using the tables
 * that openTables returns. Expected amounts are summed from the same price rows that countGrades
 * reads, so the cases follow the tables when prices change.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { batchOf, countGrades, gradePrice } from './soldierGradeRules';

const ref = openTables();
const INFANTRY = 500_001;
const priceOf = (grade: number) => {
    const { item, power } = gradePrice(ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], INFANTRY, grade)!.consume);
    return [Number(item!.number), power] as const;
};
const sum = (grades: number[], of: 0 | 1): number => grades.reduce((total, grade) => total + priceOf(grade)[of], 0);
const itemsFor = (grades: number): number => sum([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].slice(0, grades), 0);

// Power never lowers the count, only the batch. With power for 6 grades all ten are counted, yet
// ten cost too much, so the batch is 5; with power for 2 even five fail, which leaves 1.
test.each([
    ['items for 12', itemsFor(12), 1e9, 100, 10, 10],
    ['items for 7', itemsFor(7), 1e9, 100, 7, 5],
    ['items for 12, but power for 6', itemsFor(12), sum([1, 2, 3, 4, 5, 6], 1), 100, 10, 5],
    ['items for 12, but power for 2', itemsFor(12), sum([1, 2], 1), 100, 10, 1],
    ['items for 12, but only 3 grades to the limit', itemsFor(12), 1e9, 3, 3, 1],
    ['items for none', 0, 1e9, 100, 0, 1],
])('%s', (_, owned, power, limit, count, batch) => {
    const look = (times: number) => countGrades({ resId: INFANTRY, grade: 0 }, times, limit, () => owned, ref);
    expect(look(10).count).toBe(count);
    expect([batchOf(true, look, String(power)), batchOf(false, look, String(power))]).toEqual([batch, 1]);
});

test('a batch costs what its grades cost, and one that cannot be paid tells its power all the same', () => {
    const five = countGrades({ resId: INFANTRY, grade: 0 }, 5, 100, () => 1e9, ref);
    expect(five).toEqual({ count: 5, itemCount: itemsFor(5), powerCount: sum([1, 2, 3, 4, 5], 1) });
    // The power of grade 1 is added before the badges are checked, so it stays in the result
    // although no grade is counted.
    const none = countGrades({ resId: INFANTRY, grade: 0 }, 1, 100, () => 0, ref);
    expect(none).toEqual({ count: 0, itemCount: 0, powerCount: priceOf(1)[1] });
});
