import { expect, test } from 'vitest';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import { roll } from '../chance';
import { newRole } from '../state';
import { openTables } from '../tables';
import { checkReport } from './checkReport';
import type { Fighter } from './Fighter';
import { fight, type Format, type LineUp } from './fight';
import { fighterOf } from './fighterOf';
import { writeReport } from './report';

const ref = openTables();
const world = { ref, state: { season: 1 } };

/** Heroes of a player, each with his own skills and all his friends' bonds. */
function lineUp(roleId: number, heroIds: readonly number[], level = 30, grade = 30): LineUp {
    const role = newRole(roleId, `P${roleId}`, roleId, 0);
    for (const id of heroIds) role.CmdHero[id] = { ...newHero(id, NO_MEANS, ref), level, grade };
    return { force: roleId, heroes: heroIds.map((id) => fighterOf(role, id, world, true)) };
}

/** The same hero with more soldiers, or fewer. */
function withSoldiers({ force, heroes }: LineUp, share: number): LineUp {
    const more = (hero: Fighter): Fighter => ({
        ...hero,
        rows: hero.rows.map((row) => {
            const life = Math.round(row.initLife * share);
            return { ...row, life, initLife: life };
        }) as unknown as Fighter['rows'],
    });
    return { force, heroes: heroes.map((hero) => hero && more(hero)) };
}

const report = (sides: [LineUp, LineUp], seed: number, format?: Format) =>
    writeReport(ref, fight(ref, sides, seed, format), { battleId: '1', startTime: 1000 });

test('a thousand fights between any heroes can be played as they are told', () => {
    const dice = { chance: 7 };
    const ids = ref.RefMgrhero.getRefAll().map(({ resId }) => resId);
    const some = (roleId: number): LineUp => {
        const team = ids.filter(() => roll(dice) < 0.15).slice(0, 4);
        const all = team.length ? team : ids.slice(0, 1);
        return withSoldiers(
            lineUp(roleId, all, 1 + Math.floor(roll(dice) * 150), Math.floor(roll(dice) * 116)),
            0.2 + roll(dice),
        );
    };
    for (let seed = 1; seed <= 1000; seed++) {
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
    expect(Math.abs(wins(own, other) - 0.5)).toBeLessThan(0.04);
    expect(wins(withSoldiers(own, 1.1), other)).toBeGreaterThan(0.78);
    expect(wins(own, withSoldiers(other, 1.1))).toBeLessThan(0.22);
});
