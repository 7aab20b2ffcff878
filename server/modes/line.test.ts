import { expect, test } from 'vitest';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { fight } from '../battle/fight';
import type { Fighter } from '../battle/Fighter';
import { openTables } from '../tables';
import { percent } from '../testing/duels';
import { fightersOf, grownHero } from '../testing/grownHeroes';
import { enemiesOf } from './line';

const ref = openTables();
const HEROES = [610001, 620011, 600002, 610003, 600005];

/** How far players are when their chapter or rank asks for a section: heroes, and their level, grade and soldiers' grade. */
const PROGRESS = [
    [5, 2, 8, 0, 0],
    [10, 2, 12, 1, 0],
    [15, 2, 15, 2, 1],
    [30, 3, 20, 3, 2],
    [50, 3, 22, 5, 3],
    [80, 4, 25, 6, 5],
    [100, 4, 28, 8, 10],
    [200, 5, 45, 30, 25],
    [500, 5, 100, 80, 80],
] as const;
/** Whoever comes to the last section has reached everything, and has been taught. */
const LAST = [1000, 5, 200, 115, 100] as const;

/** The team of a player who grows evenly from one of these sections to the next. */
function teamAt(section: number): Fighter[] {
    const steps = [...PROGRESS, LAST];
    const next = Math.max(
        steps.findIndex(([asked]) => asked >= section),
        1,
    );
    const [from, to] = [steps[next - 1]!, steps[next]!];
    const share = Math.max((section - from[0]) / (to[0] - from[0]), 0);
    const [, number, level, grade, soldierGrade] = to.map((end, i) =>
        Math.ceil(from[i]! + share * (end - from[i]!)),
    ) as [number, number, number, number, number];
    const isTaught = section > PROGRESS.at(-1)![0];
    const growth = { level, grade, soldierGrade, skillLevel: isTaught ? Math.ceil(10 * share) : 1, isTaught };
    return fightersOf(
        ref,
        1,
        HEROES.slice(0, number).map((id) => grownHero(ref, id, growth)),
    );
}

/** How many of some fights in a section are won without the gun. */
function wins(heroes: readonly Fighter[], section: number, tries: number): number {
    const sides = [
        { force: 1, heroes },
        { force: 4, heroes: enemiesOf(ref, section) },
    ] as const;
    const won = Array.from({ length: tries }, (_, seed) => fight(ref, sides, seed + 1).winner === BattleFightType.atk);
    return won.filter(Boolean).length;
}

test.each(PROGRESS)('section %i suits %i heroes of level %i', (section) => {
    const heroes = teamAt(section);
    const around = [section - 3, section - 2, section - 1, section].map((one) => wins(heroes, one, 100));
    // Four in five without the gun; the first sections are won by anybody.
    const share = around.reduce((sum, one) => sum + one) / around.length;
    expect(share, `wins ${around.join()}`).toBeGreaterThan(70);
    if (section >= 15) expect(share, `wins ${around.join()}`).toBeLessThan(99);
});

test('whoever is far enough for a section can win it', async ({ annotate }) => {
    const tries = 3;
    const line = ref.RefMgrpveSection.getRefAll().map(({ resId }) => ({
        resId,
        won: wins(teamAt(resId), resId, tries),
    }));
    const tens = Array.from({ length: line.length / 10 }, (_, ten) => {
        const won = line.slice(10 * ten, 10 * ten + 10).reduce((sum, one) => sum + one.won, 0);
        return String(percent(won, 10 * tries)).padStart(4);
    });
    const rows = tens.flatMap((_, i) =>
        i % 10 ? [] : `${String(10 * i + 1).padStart(4)}:${tens.slice(i, i + 10).join('')}`,
    );
    await annotate(['The defence line: fights won of a hundred, in each ten sections from', ...rows].join('\n'));

    const closed = line.filter(({ resId, won }) => !won && !wins(teamAt(resId), resId, 30));
    expect(closed.map(({ resId }) => resId)).toEqual([]);
});
