/*
 * Checks that a player can afford the tasks of each chapter with what the game has given him
 * before. priceOf turns a condition into goods, worth turns books into experience, and the first
 * test compares the two sums resource by resource while it walks through the tasks in order. The
 * second test ties the closing sentences in moment to the chapters.
 */
import { expect, test } from 'vitest';
import { trainingCost } from '#app/game/model/mainCity/trainRules';
import { rowOf, type Goods } from '#tools/ref/table';
import { chapters } from './_chapters';
import { power, supplies } from './_goods';
import { heroes } from './_heroes';
import { sections } from './_line';
import { soldiers } from './_soldiers';
import condition from './condition';
import cureAida from './cureAida';
import heroLevel from './heroLevel';
import heroStar from './heroStar';
import idConfig from './idConfig';
import item from './item';
import itemType from './itemType';
import moment from './moment';
import soldierGrade from './soldierGrade';

/**
 * Grades are priced in the fragments of this one hero, so it is his fragments that the chapters
 * and the line must give.
 */
const FRAGMENT = heroes.石守桥.resId + rowOf(idConfig, 'heroFragment').fragmentFormula;
/** Stands for what heroes learn from books. */
const EXPERIENCE = 0;

type Condition = (typeof chapters)[number]['tasks'][number]['completeCondition'][number];

/** What a task costs whose goods come from chapters and from the defence line. */
function priceOf({ type, subType, number }: Condition): readonly Goods[] {
    switch (condition.rows.find((row) => row.type === type)!.key) {
        case 'cures':
            // Five cures cost the first five rows together, not five times one row.
            return cureAida.rows.slice(0, number).map(({ consume }) => consume);
        case 'heroesAtGrade':
            // Row 0 is skipped because it is where a hero begins: grade 1 costs row 1, grade 5
            // costs rows 1 to 5. The number of heroes is not counted in; the tasks of this kind
            // ask for one.
            return heroStar.rows
                .slice(1, subType + 1)
                .flatMap((step) => [{ resId: FRAGMENT, number: step.expendHeroNumber }, power(step.number)]);
        case 'heroesAtLevel': {
            const levels = heroLevel.rows.slice(0, subType);
            // Two heroes at level 10 cost twice the sum of the first ten rows.
            return [{ resId: EXPERIENCE, number: number * levels.reduce((sum, { exp }) => sum + exp, 0) }];
        }
        case 'soldiersAtGrade': {
            const kinds = soldiers.slice(0, number).map(({ resId }) => resId);
            // For 2 kinds at grade 5: each step up to grade 5 of the first two kinds in soldiers.
            const steps = soldierGrade.rows.filter(({ resId, grade }) => kinds.includes(resId) && grade <= subType);
            return steps.flatMap(({ consume }) => consume);
        }
        case 'trained':
            return [supplies(trainingCost(number))];
        default:
            // No price means no expectation, so tasks of other kinds pass unchecked.
            return [];
    }
}

/** What the defence line has given by a section: all that the dead have dropped. */
const dropped = (section: number): readonly Goods[] =>
    sections.filter(({ resId }) => resId <= section).flatMap(({ dropGoods }) => dropGoods);

/** An hour's income of the line: nobody takes less time for a chapter. */
const [{ produce, hourProduce } = { produce: [], hourProduce: [] }] = sections;
/**
 * produce is per second and is multiplied by 3600; hourProduce is added as it stands.
 */
const anHour = [...produce.map(({ resId, number }) => ({ resId, number: 3600 * Number(number) })), ...hourProduce];

/** Books count as what is learned from them. */
function worth({ resId, number }: Goods): Goods {
    const book = item.rows.find((row) => row.resId === resId && row.type === HERO_EXP);
    return book ? { resId: EXPERIENCE, number: Number(number) * book.effects![0]!.number! } : { resId, number };
}
/**
 * May stand below worth, which first runs inside a test, when the module has loaded.
 */
const HERO_EXP = rowOf(itemType, 'heroExp').type;

test.each(chapters.map((chapter, i) => ({ ...chapter, before: chapters.slice(0, i) })))(
    'what $name asks for was earned before',
    ({ tasks, before }) => {
        const done = before.flatMap((chapter) => chapter.tasks);
        // The furthest section that earlier chapters demanded, 0 for the first chapter. Sections
        // asked for in the chapter under test add no drops.
        const section = Math.max(
            0,
            ...done
                .flatMap(({ completeCondition }) =>
                    completeCondition.filter(({ type }) => type === rowOf(condition, 'lineSection').type),
                )
                .map(({ number }) => number),
        );
        const earned = [
            ...before.flatMap(({ reward }) => reward),
            ...done.flatMap(({ rewards }) => rewards),
            ...dropped(section),
            ...before.flatMap(() => anHour),
        ];
        const sum = (goods: readonly Goods[], id: number): number =>
            goods.reduce((total, { resId, number }) => total + (resId === id ? Number(number) : 0), 0);
        for (const { detail, completeCondition, rewards } of tasks) {
            const price = completeCondition.flatMap(priceOf);
            // Taken anew for each task, since earned grows at the end of the loop.
            const held = earned.map(worth);
            for (const { resId } of price) {
                expect(sum(held, resId), `${detail} ${resId}`).toBeGreaterThanOrEqual(sum(price, resId));
            }
            // Only after the check: a task's rewards may pay for the next tasks but not for
            // itself. Moving a task can therefore fail the test.
            earned.push(...rewards);
        }
    },
);

test('each chapter ends with its own sentence', () => {
    const ends = moment.rows.filter(({ key }) => key.startsWith('chapter_'));
    // Order counts too: a missing, surplus or misplaced chapter_ row fails.
    expect(ends.map(({ key }) => key)).toEqual(chapters.map((_, i) => `chapter_${i + 1}`));
    expect(new Set(ends.map(({ words }) => words)).size).toBe(chapters.length);
});
