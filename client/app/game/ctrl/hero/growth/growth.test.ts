/*
 * Plays the growth of one hero through his screens and checks both the cached records and the
 * texts shown. A test enters a fresh game, opens the hero's screen on a page, taps, and lets the
 * game run so that the answer can arrive before it looks. Numbers are compared with those read
 * before the taps, not with fixed levels or stocks.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { itemType } from '#app/generated/refGen/RefEnum';
import type { CmdHero } from '#protobuf/messages';
import { TestGame } from '#tests/TestGame';

const BRIDGE_KEEPER = 610_001;
const hero = (): CmdHero => DI.CacheMgr.getCmdHero(BRIDGE_KEEPER)!;
const books = (): number[] =>
    DI.Ref.RefMgritem.getTlRef('type', itemType.heroExp)!.map(({ resId }) => DI.ModelMgr.ModelBag.getBagItemNum(resId));

test('a hero reads one book, then rises by one level, then as high as his books take him', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    main.tab.tap('btn_upgrade');
    const panel = await game.screen('HeroUpgradeLevel');
    // The level comes first and the book counts follow, so before[1] is the stock of the first
    // kind of book.
    const before = [hero().level, ...books()];
    panel.tap('upgrade.按钮_使用1');
    await game.run(1000);
    // One book adds 100 experience, which isn't yet enough for a level, so the level has to stay.
    expect([hero().level, hero().exp, books()[0]]).toEqual([before[0], 100, before[1]! - 1]);
    expect(panel.text('upgrade.文本_经验值')).toMatch(/^100\//);
    panel.tap('btn_upgrade');
    await game.run(1000);
    expect(hero().level).toBe(before[0]! + 1);
    panel.tap('btn_max');
    await game.run(1000);
    // The single upgrade reached before + 1; a result above before + 2 proves that this button
    // took at least two levels in one go, and it has to use up all four kinds of books.
    expect([hero().level > before[0]! + 2, books()]).toEqual([true, [0, 0, 0, 0]]);
    expect(panel.text('upgrade.level')).toContain(String(hero().level));
});

test('at the cap of his rank the player reads how to raise it', async () => {
    const game = await TestGame.enter('city', ({ role, rights }) => {
        // The hero starts right at the highest level his rank allows, so both buttons have to
        // answer with the tip.
        role.CmdHero[BRIDGE_KEEPER]!.level = rights.maxHeroLevel;
    });
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    main.tab.tap('btn_upgrade');
    const panel = await game.screen('HeroUpgradeLevel');
    const showTip = vi.spyOn(DI, 'showTip').mockReturnValue();
    panel.tap('btn_upgrade');
    panel.tap('btn_max');
    await game.run(100);
    expect(showTip.mock.calls.flat()).toEqual(Array(2).fill('解锁军衔特权可提升等级上限'));
    showTip.mockRestore();
});

test('five steps make a star, two taps at once one step; what they added is what the hero is stronger by', async () => {
    const game = await TestGame.enter('city', ({ role }) => {
        role.CmdHero[BRIDGE_KEEPER]!.grade = 10;
    });
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER, index: 2 });
    // Power is kept as text, so it is turned into BigInt to be added and compared exactly.
    const before = BigInt(hero().infactPower);
    const tips = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showHeroPowerAddTips');
    for (let step = 1; step <= 5; step++) {
        main.tab.tap('按钮_升星');
        // The second tap comes before any answer to the first, and must not count as another step.
        main.tab.tap('按钮_升星');
        await game.run(600);
        expect(hero().grade).toBe(10 + step);
    }
    const sum = tips.mock.calls.reduce((total, [delta]) => total + BigInt(delta), 0n);
    expect(sum).toBe(BigInt(hero().infactPower) - before);
    tips.mockRestore();
    const won = await game.screen('HeroUpStarSucess');
    // Five grades make a star: the last step goes from 14, which is 2 stars and 4 steps, to 15,
    // which is 3 stars and 0.
    expect([won.text('文本_阶级1'), won.text('文本_阶级2')]).toEqual(['蓝2星 4阶', '蓝3星 0阶']);
    won.tap('按钮_空');
    await game.run(500);
    expect(main.page('组件_英雄_展示.star.c_star')).toBe('3');
});

test('soldiers rise by as many grades as the button says', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER, index: 4 });
    const grade = (): number => hero().cmdHeroSoldierInfo[1]!.grade;
    const before = grade();
    // The number of grades is read from the button's own text, so the test follows what the player
    // is promised.
    const batch = Number(/\d+/.exec(main.tab.text('item2.按钮_升级.text_cost')));
    main.tab.tap('item2.按钮_升级');
    await game.run(300);
    expect([batch > 1, grade()]).toEqual([true, before + batch]);
    expect(main.tab.text('item2.文本_等级')).toBe(`LV.${before + batch}`);
});

test('a step whose answer is lost is taken and paid once, however often the player taps', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER, index: 2 });
    const { grade } = hero();
    const fragments = DI.ModelMgr.ModelHero.getFragmentNumber(BRIDGE_KEEPER);
    // The price of a step stands in the row of the grade it leads to, not of the present one.
    const price = DI.Ref.RefMgrheroStar.getRef('grade', grade + 1)!.expendHeroNumber;
    main.tab.tap('按钮_升星');
    // Closing the sessions right after the tap loses the answer; the taps that follow must not
    // start a second step.
    for (const session of game.world.game.sessions) session.close();
    main.tab.tap('按钮_升星');
    await game.run(100);
    main.tab.tap('按钮_升星');
    await game.until(() => hero().grade !== grade);
    // The extra time lets a repeated step show itself before grade and fragments are compared.
    await game.run(3000);
    expect(hero().grade).toBe(grade + 1);
    expect(DI.ModelMgr.ModelHero.getFragmentNumber(BRIDGE_KEEPER)).toBe(fragments - price);
    expect(main.tab.page('阶级')).toBe(String((grade + 1) % 5));
});
