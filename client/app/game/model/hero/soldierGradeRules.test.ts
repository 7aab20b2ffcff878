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

test.each([
    ['items for 12', itemsFor(12), 100, 10, 10],
    ['items for 7', itemsFor(7), 100, 7, 5],
    ['items for 12, but only 3 grades to the limit', itemsFor(12), 3, 3, 1],
    ['items for none', 0, 100, 0, 1],
])('%s', (_, owned, limit, count, batch) => {
    const found = countGrades({ resId: INFANTRY, grade: 0 }, 10, limit, () => owned, ref);
    expect([found.count, batchOf(found.count, true), batchOf(found.count, false)]).toEqual([count, batch, 1]);
});

test('a batch costs what its grades cost, and one that cannot be paid tells its power all the same', () => {
    const five = countGrades({ resId: INFANTRY, grade: 0 }, 5, 100, () => 1e9, ref);
    expect(five).toEqual({ count: 5, itemCount: itemsFor(5), powerCount: sum([1, 2, 3, 4, 5], 1) });
    const none = countGrades({ resId: INFANTRY, grade: 0 }, 1, 100, () => 0, ref);
    expect(none).toEqual({ count: 0, itemCount: 0, powerCount: priceOf(1)[1] });
});
