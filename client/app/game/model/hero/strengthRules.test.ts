/*
 * Checks strengthOf mostly by difference: a new hero is measured as he is, then with one change to
 * himself or to what his player has. The table of cases looks at the attack of both rows and at
 * power, while the later tests follow a second general and a bond between heroes.
 */
import { expect, test } from 'vitest';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import type { CmdEquip, CmdHero } from '#protobuf/messages';
import { openTables } from '#server/tables';
import { newHero, NO_MEANS } from './newHeroRules';
import { strengthOf, type Means } from './strengthRules';

const ref = openTables();
/** Leads infantry in front of archers. */
const BRIDGE = 610_001;
const LEGEND = 640_001;
const hero = newHero(BRIDGE, NO_MEANS, ref);
const legend = newHero(LEGEND, NO_MEANS, ref);
/**
 * Counts for a hero once his weapon field holds this commonId and the piece is among equips; resId
 * then finds its values.
 */
const axe: CmdEquip = {
    commonId: 11e5,
    resId: 1100005,
    quality: 5,
    qualityProgress: 0,
    level: 0,
    levelProgress: 0,
    heroId: BRIDGE,
    isQualityUp: false,
    tlCmdEquipRefine: [],
    addPro: 0,
};

/** What a change adds to the attack in front and behind, and to the power. */
function gain(change: Partial<CmdHero>, means: Partial<Means> = {}): [front: number, rear: number, power: number] {
    const before = strengthOf(hero, NO_MEANS, ref);
    // Both spreads build new objects, so cases cannot disturb each other. For the means it matters
    // twice, as strengthOf keeps shared bonuses by the identity of that object: changing NO_MEANS
    // in place would bring back the old ones.
    const after = strengthOf({ ...hero, ...change }, { ...NO_MEANS, ...means }, ref);
    const [front, rear] = after.rows.map(({ attack }, i) => attack - before.rows[i]!.attack) as [number, number];
    return [front, rear, after.power - before.power];
}

const soldiers = (change: object) => hero.cmdHeroSoldierInfo.map((row, i) => (i ? row : { ...row, ...change }));

// The flags speak of attack alone, in front and behind, while power has to rise in every case. A
// later season therefore passes with both rows unchanged.
test.each([
    ['a level', { level: 2 }, {}, [true, true]],
    ['the first step of a star', { grade: 1 }, {}, [true, false]],
    ['the third step of a star', { grade: 3 }, {}, [true, true]],
    ['a grade of the soldiers in front', { cmdHeroSoldierInfo: soldiers({ grade: 1 }) }, {}, [true, false]],
    ['the awakening', { evolute: true }, {}, [true, false]],
    ['a title for the soldiers in front', { titleId: 1_300_004 }, {}, [true, false]],
    ['a weapon', { weapon: axe.commonId }, { equips: [axe] }, [true, true]],
    ['a legend among the heroes', {}, { heroes: [legend] }, [true, true]],
    [
        'technology of archers',
        {},
        { soldierTechs: [{ resId: 500_003, level: 9, addPro: 0, exp: 0, times: 0, recoverTime: 0 }] },
        [false, true],
    ],
    ['research for infantry', {}, { techs: [{ resId: 1_001_001, level: 5, canTake: false, ask: 0 }] }, [true, false]],
    ['a later season', {}, { season: 2 }, [false, false]],
])('%s makes him stronger', (_, change, means, [inFront, behind]) => {
    const [front, rear, power] = gain(change, means);
    expect([front > 0, rear > 0, power > 0]).toEqual([inFront, behind, true]);
});

test('a second general brings his skills to the row that he leads', () => {
    const second = { ...newHero(620_011, NO_MEANS, ref), level: 200, grade: 115 };
    const led = { ...hero, cmdHeroSoldierInfo: soldiers({ heroId: second.resId }) };
    const { rows, bonuses, power } = strengthOf(led, { ...NO_MEANS, heroes: [second] }, ref);
    // Grade 115 is the top of the scale, so the active level is 1 + 9 = 10; the score is 25 * 200
    // + 43 * 115 = 9945. His own soldiers' grade is too low to lift the passive level above 1.
    expect(rows[0]!.adjutant).toMatchObject({ activeLevel: 10, passiveLevel: 1, score: 9945 });
    expect(rows[1]!.adjutant).toBeUndefined();
    // Type 5 is the place of the front row in ONLY. Harm is not counted into the rows, so it stays
    // in this list.
    expect(bonuses).toContainEqual({ attribute: enumAttribute.harm, value: 95, type: 5 });
    expect(power).toBeGreaterThan(strengthOf(hero, NO_MEANS, ref).power);
});

test('a bond counts as soon as everybody is there whom it takes', () => {
    const friends = [610_019, 600_004].map((id) => newHero(id, NO_MEANS, ref));
    const grown = { ...hero, level: 25 };
    // He is at level 25 in each call, so two results can differ only through the list of heroes.
    const powerWith = (...heroes: CmdHero[]): number => strengthOf(grown, { ...NO_MEANS, heroes }, ref).power;
    expect(powerWith(grown, friends[0]!)).toBe(powerWith());
    expect(powerWith(grown, ...friends)).toBeGreaterThan(powerWith());
});
