/*
 * Tests the growth, making, titles and viewing of heroes by sending requests as a player and
 * reading the records that the client would hold. Growth is measured by the power it adds, both to
 * the hero and to his player. The table at the end collects requests that must be refused, each
 * with the text that the player gets to see.
 */
import { expect, test } from 'vitest';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import type { Requests } from '#protobuf/messages';
import { grant } from '../player/goods';
import type { Player } from '../testing/Player';
import { TestWorld } from '../testing/TestWorld';

const [BRIDGE, COURIER, NIGHT] = [610_001, 610_002, 620_011];
const BOOK = 212_004;
const TITLE = 1_300_001;

/**
 * Offers a number of books to BRIDGE; how many are really used is up to the server.
 */
const feed = (player: Player, itemNumber: number) =>
    player.ask('HeroLevelUp', { heroId: BRIDGE, cmdHeroLevelUp: [{ itemResId: BOOK, itemNumber }] });

test('a hero grows as far as the rank of his player allows, and every step says what it was worth', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => {
        grant(turn, [
            { resId: BOOK, number: 500 },
            { resId: BRIDGE + 100_000, number: 500 },
            { resId: roleProperty.power, number: 10_000_000 },
        ]);
    });
    const { CmdHero, CmdItem, CmdRole } = player.records;
    // The powers of the player and of the hero, made into numbers so that they can be subtracted.
    const power = (): number[] => [CmdRole.infactPower, CmdHero[BRIDGE]!.infactPower].map(Number);
    // Runs one request and compares both powers before and after. The answer must name exactly the
    // gain of the hero, and the player's total must rise by the same amount, so a total that isn't
    // brought up to date fails here.
    const step = async (ask: () => Promise<{ infactPower?: string }>): Promise<void> => {
        const before = power();
        const { infactPower } = await ask();
        expect(power().map((now, i) => now - before[i]!)).toEqual([Number(infactPower), Number(infactPower)]);
        expect(Number(infactPower)).toBeGreaterThan(0);
    };

    await step(() => feed(player, 1));
    // Far more books than he needs: the surplus must be neither spent nor turned into experience.
    await step(() => feed(player, 400));
    // Of the books, those that he didn't need are still there; what the last one left over stays with him.
    expect([CmdHero[BRIDGE]!.level, CmdItem[BOOK]!.number > 450, CmdHero[BRIDGE]!.exp < 10_000]).toEqual([
        90,
        true,
        true,
    ]);
    // At the limit even a single book is refused, instead of being accepted and not used.
    await expect(feed(player, 1)).rejects.toThrow('英雄等级不能超过军衔限制');

    // From 15 to 45 are 31 requests of one grade each, so he starts at grade 14 and stops where
    // the rank does.
    for (let grade = 15; grade <= 45; grade++) await step(() => player.ask('HeroStarUp', { heroId: BRIDGE, type: 0 }));
    expect(CmdHero[BRIDGE]!.grade).toBe(45);
    await expect(player.ask('HeroStarUp', { heroId: BRIDGE })).rejects.toThrow('英雄星级已到上限，先提升军衔');

    // Ten at once end at the limit, not before it.
    grantTo(world, player, 210_018, 500);
    // Type 1 is the first of the hero's two rows of soldiers, as types count from 1.
    const gradeUp = (num: number) => player.ask('HeroSoldierGradeUp', { heroId: BRIDGE, type: 1, num });
    await step(() => gradeUp(5));
    await step(() => gradeUp(10));
    // The first row stops at 30, the limit, and the second hasn't moved from 20.
    expect(CmdHero[BRIDGE]!.cmdHeroSoldierInfo.map(({ grade }) => grade)).toEqual([30, 20]);
    await expect(gradeUp(1)).rejects.toThrow('兵阶已到上限，先提升军衔');
    world.check();
});

/**
 * Gives goods to a player who has already entered, by changing the game directly. It may stand
 * below the test that uses it, because the bodies of tests run after the whole module has been
 * evaluated.
 */
const grantTo = (world: TestWorld, player: Player, resId: number, number: number): void => {
    world.game.change((turn) => void grant(turn, [{ resId, number }]), player.records.CmdRole.id);
};

test('fragments make a hero once', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const fragmentId = COURIER + 100_000;
    await player.ask('HeroCompose', { fragmentId });
    const { CmdHero, CmdFragment } = player.records;
    // The price has been taken from the fragments and 2 are left over.
    expect([CmdHero[COURIER]!.level, CmdFragment[fragmentId]!.number]).toEqual([1, 2]);
    // Owning the hero is checked before the price, so this is the refusal however few fragments
    // are left.
    await expect(player.ask('HeroCompose', { fragmentId })).rejects.toThrow('已拥有该英雄');
    world.check();
});

test('a title changes heads', async () => {
    const world = new TestWorld();
    const player = await world.enter('city', (turn) => grant(turn, [{ resId: TITLE, number: 1 }]));
    const { CmdHero, CmdTitle } = player.records;
    // The link between hero and title is kept at both ends, so all three places are read together:
    // the title of each hero, and the hero whom the title names.
    const worn = (): number[] => [CmdHero[BRIDGE]!.titleId, CmdHero[NIGHT]!.titleId, CmdTitle[TITLE]!.heroId];
    const { infactPower } = await player.ask('HeroTitleUp', { heroResId: BRIDGE, titleId: TITLE });
    expect([Number(infactPower) > 0, worn()]).toEqual([true, [TITLE, 0, BRIDGE]]);
    // The title moves without being taken off first; BRIDGE must lose it in the same request.
    await player.ask('HeroTitleUp', { heroResId: NIGHT, titleId: TITLE });
    expect(worn()).toEqual([0, TITLE, NIGHT]);
    await player.ask('HeroTitleDown', { heroResId: NIGHT });
    expect(worn()).toEqual([0, 0, 0]);
    world.check();
});

test('anybody’s hero can be looked at', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const other = await world.enter('city');
    // The second player asks for a hero of the first and gets the same record that its owner has.
    const { cmdHero } = await other.ask('HeroInfo', { roleId: player.records.CmdRole.id, heroId: BRIDGE });
    expect(cmdHero).toEqual(player.records.CmdHero[BRIDGE]);
    const { tlCmdHero } = await other.ask('HeroInfoByNpc', { armyId: [2001], type: 1 });
    expect(tlCmdHero[0]).toMatchObject({ level: 5, grade: 5 });
});

/**
 * Pairs each request name with the fields of that very request. Looking the mapped type up by all
 * names makes a union, so a row with fields of another request doesn't compile.
 */
type Ask = { [N in keyof Requests]: [N, Partial<Requests[N][0]>] }[keyof Requests];

// Some rows are near misses: 11 grades are one more than a batch, type 3 is one beyond the two
// rows of soldiers, and 610_002 is the id of a hero where that of his fragments, 100_000 higher,
// is wanted.
test.each<[string, Ask]>([
    [
        '它已经不在了，请重新打开界面',
        ['HeroLevelUp', { heroId: 640_001, cmdHeroLevelUp: [{ itemResId: BOOK, itemNumber: 1 }] }],
    ],
    ['道具不足', ['HeroLevelUp', { heroId: BRIDGE }]],
    ['它在这里用不上', ['HeroLevelUp', { heroId: BRIDGE, cmdHeroLevelUp: [{ itemResId: 210_001, itemNumber: 1 }] }]],
    [
        '数量不对，请重新填写',
        ['HeroLevelUp', { heroId: BRIDGE, cmdHeroLevelUp: [{ itemResId: BOOK, itemNumber: -1 }] }],
    ],
    ['道具不足', ['HeroStarUp', { heroId: 610_003 }]],
    ['它已经不在了，请重新打开界面', ['HeroSoldierGradeUp', { heroId: BRIDGE, type: 3, num: 1 }]],
    ['数量不对，请重新填写', ['HeroSoldierGradeUp', { heroId: BRIDGE, type: 1, num: 11 }]],
    ['它已经不在了，请重新打开界面', ['HeroCompose', { fragmentId: 610_002 }]],
    ['道具不足', ['HeroCompose', { fragmentId: 740_001 }]],
    ['它已经不在了，请重新打开界面', ['HeroTitleUp', { heroResId: BRIDGE, titleId: TITLE }]],
    ['没有找到该玩家', ['HeroInfo', { roleId: 5, heroId: BRIDGE }]],
])('refused: %s', async (text, [name, fields]) => {
    // A fresh world for each row, so no refusal depends on what an earlier row did.
    const player = await new TestWorld().enter('city');
    await expect(player.ask(name, fields)).rejects.toThrow(text);
});
