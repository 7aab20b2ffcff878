/*
 * Fights whole battles on the real tables with fixed seeds, so a failure comes back on the next
 * run. Line-ups are built from new roles by way of fighterOf, then changed in soldiers, speed or
 * skills to bring out one rule at a time. One test sends reports through checkReport; the others
 * read the winner or the logged actions straight from fight.
 */
import { expect, test } from 'vitest';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import { roll } from '../chance';
import { newRole } from '../state';
import { openTables } from '../tables';
import { checkReport } from './checkReport';
import { withRows, type Fighter } from './Fighter';
import { fight, type Format, type LineUp } from './fight';
import { fighterOf } from './fighterOf';
import type { Action } from './log';
import { writeReport } from './report';

const ref = openTables();
const world = { ref, state: { season: 1 } };

/** Heroes of a player, each with his own skills and all his friends' bonds. */
function lineUp(roleId: number, heroIds: readonly number[], level = 30, grade = 30): LineUp {
    // The role id serves as force too, so sides 1 and 2 differ and a report's winning force names
    // one of them.
    const role = newRole(roleId, `P${roleId}`, roleId, 0);
    for (const id of heroIds) role.CmdHero[id] = { ...newHero(id, NO_MEANS, ref), level, grade };
    return { force: roleId, heroes: heroIds.map((id) => fighterOf(role, id, world, true)) };
}

/** The same hero with more soldiers, or fewer. */
function withSoldiers({ force, heroes }: LineUp, share: number): LineUp {
    const more = (hero: Fighter): Fighter => ({
        ...hero,
        rows: hero.rows.map((row) => {
            // Life and full strength change together, so the row still comes unhurt: 1000 at a
            // share of 1.1 becomes 1100 of 1100.
            const life = Math.round(row.initLife * share);
            return { ...row, life, initLife: life };
        }) as unknown as Fighter['rows'],
    });
    return { force, heroes: heroes.map((hero) => hero && more(hero)) };
}

const report = (sides: [LineUp, LineUp], seed: number, format?: Format) =>
    writeReport(ref, fight(ref, sides, seed, format), { battleId: '1', startTime: 1000 });

test('a thousand fights between any heroes can be played as they are told', () => {
    // The teams have dice of their own, apart from the battle's seed. One more roll anywhere
    // changes all teams after it.
    const dice = { chance: 7 };
    const ids = ref.RefMgrhero.getRefAll().map(({ resId }) => resId);
    const some = (roleId: number): LineUp => {
        // Each hero joins with a chance of 0.15, and the first four are kept. If nobody was drawn,
        // the first hero of the table goes, so no team is empty.
        const team = ids.filter(() => roll(dice) < 0.15).slice(0, 4);
        const all = team.length ? team : ids.slice(0, 1);
        return withSoldiers(
            lineUp(roleId, all, 1 + Math.floor(roll(dice) * 150), Math.floor(roll(dice) * 116)),
            0.2 + roll(dice),
        );
    };
    for (let seed = 1; seed <= 1000; seed++) {
        // Seeds that 3 divides are fought as bouts, the others as a queue.
        const wraps = report([some(1), some(2)], seed, seed % 3 ? 'queue' : 'bouts');
        expect(checkReport(wraps, ref), `seed ${seed}`).toEqual([]);
    }
});

test('equals win every other fight, and some more soldiers are worth a lot', () => {
    const [own, other] = [lineUp(1, [610001]), lineUp(2, [610001])];
    const wins = (atk: LineUp, def: LineUp): number => {
        let won = 0;
        for (let seed = 1; seed <= 2000; seed++) if (fight(ref, [atk, def], seed).winner === BattleFightType.atk) won++;
        return won / 2000;
    };
    // Over 2000 even fights the share strays by about 0.011 as a rule, so 0.04 leaves ample room
    // for luck.
    expect(Math.abs(wins(own, other) - 0.5)).toBeLessThan(0.04);
    expect(wins(withSoldiers(own, 1.1), other)).toBeGreaterThan(0.78);
    // The mirror of the line above: the gain has to be the same for the defender.
    expect(wins(own, withSoldiers(other, 1.1))).toBeLessThan(0.22);
});

test('who begins the battle by being faster acts first at once', () => {
    const { commonId } = ref.RefMgrskill.getRefAll().find(({ name }) => name === '闪电战')!;
    const [slow, rival] = [lineUp(1, [610001]), lineUp(2, [620001])];
    // Place 0 is the front row; only its skills are replaced, and the rear stays as it was.
    const fast = withRows(slow.heroes[0]!, (_, place) => (place ? {} : { skills: [commonId + 1] }));
    // The first skill of each soldier type. Looking for these passes over whatever else is logged
    // before the first blow.
    const blows = ref.RefMgrsoldier.getRefAll().map(({ skill }) => skill[0]);
    const first = (own: Fighter, seed: number): number =>
        fight(ref, [{ force: 1, heroes: [own] }, rival], seed)
            .batches[0]!.rounds[0]!.combats.flatMap(({ actions }) => actions)
            .find(({ skill }) => blows.includes(skill))!.actor.heroResId;
    for (let seed = 1; seed <= 20; seed++) {
        // The same seed is fought twice, so only the added skill can turn the order round.
        expect([first(slow.heroes[0]!, seed), first(fast, seed)]).toEqual([620001, 610001]);
    }
});

test('a row that has fallen before its turn opens the battle with nothing', () => {
    const { commonId } = ref.RefMgrskill.getRefAll().find(({ name }) => name === '闪电战')!;
    const opening = commonId + 10;
    const front = (side: LineUp, change: object): LineUp => ({
        ...side,
        heroes: [withRows(side.heroes[0]!, (_, place) => (place ? {} : { skills: [opening], ...change }))],
    });
    // With speed 99 the strong front row is meant to strike before the weak one has its turn.
    const strong = front(lineUp(1, [610001]), { speed: 99 });
    /** In how many of a hundred battles the weak one opens, too. */
    const opens = (life: number): number => {
        // Only life changes here, not initLife, so the weak row comes with 1 soldier left of its
        // full strength.
        const sides = [strong, front(lineUp(2, [620001]), { life })] as const;
        const all = Array.from({ length: 100 }, (_, seed) => fight(ref, sides, seed).batches[0]!.rounds[0]!.combats);
        const isOpening = ({ skill, actor }: Action): boolean => skill === opening && actor.heroResId === 620001;
        return all.filter((combats) => combats.some(({ actions }) => actions.some(isOpening))).length;
    };
    expect(opens(1000)).toBe(100);
    // He still does where he has dodged.
    expect(opens(1)).toBeLessThan(30);
});
