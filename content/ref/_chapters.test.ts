import { expect, test } from 'vitest';
import { rowOf, type Goods } from '#tools/ref/table';
import { chapters } from './_chapters';
import { power } from './_goods';
import { heroes } from './_heroes';
import condition from './condition';
import cureAida from './cureAida';
import heroStar from './heroStar';
import idConfig from './idConfig';

const FRAGMENT = heroes.石守桥.resId + rowOf(idConfig, 'heroFragment').fragmentFormula;

/** What a task costs whose goods come from chapters: stars of the first hero, and cures of the secretary. */
function priceOf({ type, subType, number }: { type: number; subType: number; number: number }): readonly Goods[] {
    if (type === rowOf(condition, 'cures').type) return cureAida.rows.slice(0, number).map(({ consume }) => consume);
    if (type !== rowOf(condition, 'heroesAtGrade').type) return [];
    return heroStar.rows
        .slice(1, subType + 1)
        .flatMap((step) => [{ resId: FRAGMENT, number: step.expendHeroNumber }, power(step.number)]);
}

test.each(chapters.map((chapter, i) => ({ ...chapter, before: chapters.slice(0, i) })))(
    'what $name asks for was earned before',
    ({ tasks, before }) => {
        const earned = before.flatMap(({ reward, tasks: done }) => [...reward, ...done.flatMap((one) => one.rewards)]);
        const sum = (goods: readonly Goods[], id: number): number =>
            goods.reduce((total, { resId, number }) => total + (resId === id ? Number(number) : 0), 0);
        for (const { completeCondition } of tasks) {
            const price = completeCondition.flatMap(priceOf);
            for (const { resId } of price) expect(sum(earned, resId)).toBeGreaterThanOrEqual(sum(price, resId));
        }
    },
);
