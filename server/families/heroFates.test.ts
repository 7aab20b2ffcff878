/*
 * Tests what can be undone about a hero: rebirth, forgotten skills, tactics taken back, second
 * generals set free and fragments taken apart. Most tests take stock of the player's goods, spend
 * them on a hero, undo it and compare the stock with the first one. Where the client computes a
 * refund for the screen, the same rule is called here and must agree with what the server pays.
 */
import { expect, test } from 'vitest';
import { decomposed, rebirthRefund } from '#app/game/model/hero/refundRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Requests } from '#protobuf/messages';
import { grant } from '../player/goods';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

/** Infantry and archers; motorbikes and archers; infantry and archers once more. */
const [BRIDGE, NIGHT, DENTIST] = [610_001, 620_011, 600_003];
const COURIER = 610_002;
const BOOK = 212_001;
/**
 * What one book of each kind is worth in experience.
 */
const BOOKS = { 212_001: 100, 212_002: 500, 212_003: 2000, 212_004: 10_000 };
/**
 * The base id of a skill. Its levels follow it, so DRILL + 1 is the first level and DRILL + 2 the
 * second, and its fragments are 100_000 higher.
 */
const DRILL = 810_300;
const [LIGHTNING, FIRE] = [1, 2];
const SANDBOX = 212_022;

/** What books teach, and all else that growth takes. */
function stock({ records: { CmdRole, CmdItem, CmdFragment, CmdSoldier } }: Player): Record<string, number> {
    // Puts items, fragments, soldiers and power into one table from id to number. Power is text in
    // the record and is converted.
    const all = { ...CmdItem, ...CmdFragment, ...CmdSoldier, power: { number: Number(CmdRole.power) } };
    const numbers = Object.fromEntries(Object.entries(all).map(([id, { number }]) => [id, number]));
    // Adds up the experience in all books. Each of the four kinds needs a record, or the sum is
    // NaN.
    const exp = Object.entries(BOOKS).reduce((sum, [id, worth]) => sum + numbers[id]! * worth, 0);
    // The single book counts are set to 0 and replaced by their total worth, since a refund may
    // come in other books than were spent: 300 books of 100 are as good as 3 of 10_000.
    return { ...numbers, ...Object.fromEntries(Object.keys(BOOKS).map((id) => [id, 0])), exp };
}

test('a rebirth gives back exactly what the screen has promised, which is all that was spent', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', (turn) => {
        turn.state.season = 2;
        grant(turn, [
            { resId: COURIER + 100_000, number: 100 },
            { resId: DRILL + 100_000, number: 100 },
        ]);
        // As if he had just come.
        Object.assign(turn.role.CmdHero[COURIER]!, { level: 1, grade: 0 });
        // A refund is worked out from the hero's present state. Grades that he had from the start
        // would be paid back as well, and the stock would end up larger than it began.
        for (const row of turn.role.CmdHero[COURIER]!.cmdHeroSoldierInfo) row.grade = 0;
    });
    // Taken after the gifts and before the first expense, so that it is the exact state to return
    // to.
    const before = stock(player);
    const { CmdHero, CmdRole } = player.records;
    const heroId = COURIER;
    // From here on he grows in every way that a rebirth must pay back: levels, stars, soldiers, a
    // learned skill and one of his own.
    await player.ask('HeroLevelUp', { heroId, cmdHeroLevelUp: [{ itemResId: BOOK, itemNumber: 300 }] });
    for (let i = 0; i < 12; i++) await player.ask('HeroStarUp', { heroId });
    await player.ask('HeroSoldierGradeUp', { heroId, type: 2, num: 10 });
    await player.ask('HeroSkillLearn', { heroId, type: 2, index: 1, skillId: DRILL });
    await player.ask('HeroSkillLevelUp', { heroId, type: 2, skillId: DRILL + 1 });
    // His own skill is raised from its first level; the id is read from his record as the base id
    // plus 1.
    await player.ask('HeroSkillLevelUp', {
        heroId,
        type: 1,
        skillId: CmdHero[COURIER]!.tlCmdHeroSkillType[0]!.tlCmdHeroSkillInfo[0]!.commonId + 1,
    });

    // Has to be computed before the reset, which sets back the very record that it reads.
    const promised = rebirthRefund(CmdHero[COURIER]!, world.game.ref);
    const diamonds = CmdRole.diamond;
    const { tlCmdGoods, resetTime } = await player.ask('HeroReset', { heroId, useItem: false });
    // The answer carries ids and numbers as text, so the promise is brought into the same form.
    // The order of the goods counts too.
    expect(tlCmdGoods).toEqual(promised.map(({ resId, number }) => ({ id: resId, number: String(number) })));
    // It was the first reset, and it cost 100 diamonds; diamonds aren't part of the stock that is
    // compared next.
    expect([resetTime, diamonds - CmdRole.diamond]).toEqual([1, 100]);
    expect(stock(player)).toEqual(before);
    expect(CmdHero[COURIER]).toMatchObject({ level: 1, grade: 0, exp: 0 });
    // A hero who is back at the start has nothing to give back, so he is refused before he pays
    // again.
    await expect(player.ask('HeroReset', { heroId, useItem: false })).rejects.toThrow('该英雄无需重生');
    await player.ask('TechInfo');
    world.check();
});

test('a skill of others is learned, raised and forgotten for what it cost', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', (turn) => grant(turn, [{ resId: DRILL + 100_000, number: 50 }]));
    const before = stock(player);
    const { CmdHero, CmdRole } = player.records;
    // The fourth place in the second group of skills. It is a function so that the record is read
    // anew after each request.
    const slot = () => CmdHero[COURIER]!.tlCmdHeroSkillType[1]!.tlCmdHeroSkillInfo[3];
    const skill = { heroId: COURIER, type: 2 };
    // His power without the skill, to which he must fall back once it is forgotten.
    const { infactPower } = CmdHero[COURIER]!;
    await player.ask('HeroSkillLearn', { ...skill, index: 3, skillId: DRILL });
    // The request names the level he has, and the answer the id of the next one.
    expect((await player.ask('HeroSkillLevelUp', { ...skill, skillId: DRILL + 1 })).skillId).toBe(DRILL + 2);
    expect(slot()).toEqual({ commonId: DRILL, level: 2, index: 3 });
    const diamonds = CmdRole.diamond;
    // Without the item, forgetting is paid in diamonds, 200 here.
    await player.ask('HeroSkillReset', { ...skill, skillId: DRILL + 2, hasItem: 0 });
    // The place itself stays and is merely emptied: its skill is 0. The power must be the old one
    // to the point.
    expect([slot()!.commonId, diamonds - CmdRole.diamond, CmdHero[COURIER]!.infactPower]).toEqual([
        0,
        200,
        infactPower,
    ]);
    expect(stock(player)).toEqual(before);
    await player.ask('TechInfo');
    world.check();
});

test('tactics rise by level and grade, one is in use, and all of it can be taken back', async () => {
    const world = new TestWorld();
    const player = await world.enter('late', (turn) => grant(turn, [{ resId: SANDBOX, number: 500 }]));
    const before = stock(player);
    const { CmdHero } = player.records;
    const tactics = () => CmdHero[BRIDGE]!.tlCmdHeroStrategyInfo;
    const heroId = BRIDGE;
    // Both are chosen in turn, and the later choice replaces the earlier, so LIGHTNING ends up in
    // use while FIRE stays on the list at level 0.
    for (const strategyId of [FIRE, LIGHTNING]) await player.ask('HeroStrategySelect', { heroId, strategyId });
    const levelUp = () => player.ask('HeroStrategyLevelUp', { heroId, strategyId: LIGHTNING });
    // Grade 1 has room for five levels. The sixth is refused until the grade has risen, and then
    // succeeds.
    for (let i = 0; i < 5; i++) expect(Number((await levelUp()).infactPower)).toBeGreaterThan(0);
    await expect(levelUp()).rejects.toThrow('该战术已升到该阶级最大等级');
    await player.ask('HeroStrategyGradeUp', { heroId, strategyId: LIGHTNING });
    await levelUp();
    // The level carries on through the new grade instead of starting over, so it is 6 at grade 2.
    expect(tactics()).toEqual([
        { id: FIRE, level: 0, grade: 1, select: false },
        { id: LIGHTNING, level: 6, grade: 2, select: true },
    ]);
    await player.ask('HeroStrategyReset', { heroId });
    // Taking the tactics back removes the entries altogether, the one that was merely chosen
    // included.
    expect([tactics(), stock(player)]).toEqual([[], before]);
    await player.ask('TechInfo');
    world.check();
});

test('a second general serves one hero in one place, and is free when that one begins anew', async () => {
    const world = new TestWorld();
    // Second generals need the second season; before it the request is refused, as the table at
    // the end shows.
    const player = await world.enter('late', ({ state }) => void (state.season = 2));
    const { CmdHero } = player.records;
    // The second generals of both heroes in one flat list: the two rows of BRIDGE, then the two of
    // NIGHT. 0 is an empty place.
    const led = (): (number | undefined)[] =>
        [BRIDGE, NIGHT].flatMap((id) => CmdHero[id]!.cmdHeroSoldierInfo.map((row) => row.heroId));
    const appoint = (heroId: number, secondHeroId: number, type: number) =>
        player.ask('HeroSecondAppoint', { heroId, secondHeroId, type });
    expect(Number((await appoint(BRIDGE, DENTIST, 1)).infactPower)).toBeGreaterThan(0);
    // He already serves this hero and can't fill his other place as well.
    await expect(appoint(BRIDGE, DENTIST, 2)).rejects.toThrow('该英雄已是副将');
    // Whoever serves as a second general can't have one himself.
    await expect(appoint(DENTIST, NIGHT, 2)).rejects.toThrow('该英雄已是副将');
    // The other way round it is refused too: BRIDGE has a second general and so can't become one.
    await expect(appoint(NIGHT, BRIDGE, 2)).rejects.toThrow('该英雄不能担任副将');
    // Another hero may take him over without clearing him first. His old place must be empty
    // afterwards, and his own record must name the new hero.
    await appoint(NIGHT, DENTIST, 2);
    expect([led(), CmdHero[DENTIST]!.mainHeroId]).toEqual([[0, 0, 0, DENTIST], NIGHT]);
    // He is released by his own id, not by that of the hero whom he serves.
    await player.ask('HeroSecondClear', { heroId: DENTIST });
    await appoint(BRIDGE, DENTIST, 2);
    // The rebirth of the leading hero also releases the second general, so both ends of the link
    // must read 0.
    await player.ask('HeroReset', { heroId: BRIDGE, useItem: false });
    expect([led(), CmdHero[DENTIST]!.mainHeroId]).toEqual([[0, 0, 0, 0], 0]);
    await player.ask('TechInfo');
    world.check();
});

test('fragments are taken apart for what the screen says, locked ones never', async () => {
    const world = new TestWorld();
    const [one, two] = [BRIDGE + 100_000, NIGHT + 100_000];
    const player = await world.enter('city');
    const { CmdFragment } = player.records;
    const number = CmdFragment[one]!.number;
    await player.ask('HeroDecomposeLock', { fragmentId: two, lock: true });
    expect((await player.ask('HeroDecomposeLockList')).tlFragmentId).toEqual([two]);
    // One locked kind among several refuses the whole request. Nothing of the unlocked one may be
    // gone either, which the difference of exactly 10 below confirms.
    await expect(player.ask('HeroDecompose', { tlFragmentId: [one, two], number: 10 })).rejects.toThrow('碎片已锁定');
    // The same id named twice counts once: 10 fragments are taken, not 20.
    const { tlCmdGoods } = await player.ask('HeroDecompose', { tlFragmentId: [one, one], number: 10 });
    expect(number - CmdFragment[one]!.number).toBe(10);
    // The promise is therefore computed for the fragment once, with its 10 pieces.
    const promised = decomposed([{ resId: one, number: 10 }], world.game.ref);
    expect(tlCmdGoods).toEqual(promised.map((goods) => ({ id: goods.resId, number: String(goods.number) })));
    // Ten of these fragments bring 5000 power, 500 for each.
    expect(promised.find(({ resId }) => resId === roleProperty.power)!.number).toBe(5000);
    await player.ask('TechInfo');
    world.check();
});

/**
 * A request name together with fields of that same request, checked when the table is compiled.
 */
type Ask = { [N in keyof Requests]: [N, Partial<Requests[N][0]>] }[keyof Requests];

/** What a player of chapter 14 and rank 5 can't do. */
test.each<[string, Ask]>([
    ['激活军衔特权开启战术', ['HeroStrategySelect', { heroId: BRIDGE, strategyId: LIGHTNING }]],
    ['赛季二开启！', ['HeroSecondAppoint', { heroId: BRIDGE, secondHeroId: NIGHT, type: 2 }]],
    ['军衔达到少将可学习技能遗忘特权', ['HeroSkillReset', { heroId: BRIDGE, type: 1, skillId: 800_101, hasItem: 0 }]],
    ['这个栏位还没开放，先培养英雄', ['HeroSkillLearn', { heroId: BRIDGE, type: 1, index: 3, skillId: 800_300 }]],
    ['这个栏位已有技能，先忘掉它', ['HeroSkillLearn', { heroId: BRIDGE, type: 1, index: 0, skillId: 800_300 }]],
    ['该技能不能学习', ['HeroSkillLearn', { heroId: BRIDGE, type: 2, index: 1, skillId: 830_100 }]],
    ['他还不满足学习条件，先照条件提升', ['HeroSkillLearn', { heroId: 600_001, type: 2, index: 1, skillId: 810_500 }]],
    ['道具不足', ['HeroEvolute', { heroId: BRIDGE }]],
    ['该英雄不能觉醒', ['HeroEvolute', { heroId: 600_001 }]],
])('refused: %s', async (text, [name, fields]) => {
    // The player enters without any change to the world, as the refusals rest on what he lacks at
    // the start.
    const player = await new TestWorld().enter('city');
    await expect(player.ask(name, fields)).rejects.toThrow(text);
});
