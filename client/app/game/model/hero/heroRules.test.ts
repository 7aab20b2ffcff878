/*
 * Checks how a grade splits into its three numbers, how heroes are ordered and who could lead
 * another's soldiers. The tables are opened once and shared, and heroes built from them are only
 * changed in spread copies.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { generalsFor } from './secondGeneralRules';
import { inDisplayOrder, readGrade } from './heroRules';
import { newHero, NO_MEANS } from './newHeroRules';

const ref = openTables();

// 115 leaves 25 after three colours of 30, so five full stars and no step; 29 is the last grade
// before the next colour.
test.each([
    [0, 0, 0, 0],
    [4, 0, 0, 4],
    [5, 0, 1, 0],
    [29, 0, 5, 4],
    [30, 1, 0, 0],
    [89, 2, 5, 4],
    [90, 3, 0, 0],
    [115, 3, 5, 0],
])('grade %i is colour %i, star %i, step %i', (grade, color, star, step) => {
    expect(readGrade(grade)).toEqual({ color, star, step });
});

test('teams come first, then the strongest; equals stand by their ids', () => {
    const hero = newHero(610_001, NO_MEANS, ref);
    // Hero 3 has just 900 but leads by his team, 2 beats 4 by a single point, and 1 comes last.
    const heroes = [
        ['1', '900'],
        ['4', '90071992547409931'],
        ['2', '90071992547409932'],
        ['3', '900'],
    ].map(([id, infactPower]) => ({ ...hero, resId: Number(id), infactPower: infactPower! }));
    const order = inDisplayOrder(heroes.toReversed(), (id) => id === 3);
    expect(order.map(({ resId }) => resId)).toEqual([3, 2, 4, 1]);
});

test('the last who knows the soldiers and is in no team could lead them, unless their place is taken', () => {
    const rows = ref.RefMgrhero.getTlRef('firstSoldierType', 500_001)!;
    const [hero, ...others] = rows.map(({ resId }) => newHero(resId, NO_MEANS, ref));
    const team = others.slice(-2).map(({ resId }) => resId);
    const generals = (of: typeof hero) => generalsFor(of!, others, (id) => team.includes(id), ref);
    expect(generals(hero)[0]?.resId).toBe(others.at(-3)!.resId);

    const [first, second] = hero!.cmdHeroSoldierInfo;
    // A `heroId` other than 0 marks the front as taken; the rear stays as it was, so only the
    // front pair is compared.
    const served = { ...hero!, cmdHeroSoldierInfo: [{ ...first!, heroId: 1 }, second!] };
    expect(generals(served).slice(0, 2)).toEqual([null, -1]);
    expect(generals({ ...hero!, mainHeroId: 1 })).toEqual([null, -1, null, -1]);
});
