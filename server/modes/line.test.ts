import { expect, test } from 'vitest';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import { newHero, NO_MEANS } from '#app/game/model/hero/newHeroRules';
import { fight } from '../battle/fight';
import { fighterOf } from '../battle/fighterOf';
import { enemiesOf } from './line';
import { newRole } from '../state';
import { openTables } from '../tables';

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

test.each(PROGRESS)('section %i suits %i heroes of level %i', (section, number, level, grade, soldierGrade) => {
    const role = newRole(1, 'P', 1, 0);
    for (const id of HEROES.slice(0, number)) {
        const hero = newHero(id, NO_MEANS, ref);
        const cmdHeroSoldierInfo = hero.cmdHeroSoldierInfo.map((row) => ({ ...row, grade: soldierGrade }));
        role.CmdHero[id] = { ...hero, level, grade, cmdHeroSoldierInfo };
    }
    const heroes = Object.keys(role.CmdHero).map((id) =>
        fighterOf(role, Number(id), { ref, state: { season: 1 } }, true),
    );
    const around = [section - 3, section - 2, section - 1, section];
    const wins = around.map((one) => {
        const sides = [
            { force: 1, heroes },
            { force: 4, heroes: enemiesOf(ref, one) },
        ] as const;
        let won = 0;
        for (let seed = 1; seed <= 100; seed++) if (fight(ref, sides, seed).winner === BattleFightType.atk) won++;
        return won;
    });
    // Four in five without the gun; the first sections are won by anybody.
    const share = wins.reduce((sum, one) => sum + one) / wins.length;
    expect(share, `wins ${wins.join()}`).toBeGreaterThan(70);
    if (section >= 15) expect(share, `wins ${wins.join()}`).toBeLessThan(99);
});
