/*
 * Plays the appointing of a second general and his dismissal through the screens of a test game,
 * checking both the cached heroes and what the tab shows. The steps build on each other, so their
 * order matters.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { TestGame } from '#tests/TestGame';

const BRIDGE_KEEPER = 610_001;

test('a hero is appointed, leads to the one he serves, and is dismissed', async () => {
    const game = await TestGame.enter('late', ({ state }) => {
        state.season = 2;
    });
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    expect(main.page('list.6.红点')).toBe('有');
    main.tap('list.6');
    await game.run(500);
    main.tab.tap('item1.按钮_任命');
    const choice = await game.screen('ProxyHeroGeneralBrigadeMake');
    choice.tap('按钮_任命');
    choice.tap('按钮_任命');
    await game.run(1000);
    // The appointed hero is found through the first soldier entry of the one he serves.
    const [front] = DI.CacheMgr.getCmdHero(BRIDGE_KEEPER)!.cmdHeroSoldierInfo;
    expect(DI.CacheMgr.getCmdHero(front!.heroId!)!.mainHeroId).toBe(BRIDGE_KEEPER);

    // Showing the appointed hero turns the same tab to his side of the bond.
    DI.CtrlMgr.CtrlHero.heroMain.ui!.showHero(front!.heroId!);
    expect(main.tab.text('text_tips')).toBe('已成为石守桥\n前军副将');
    main.tab.tap('按钮_前往副将');
    await game.run(300);
    expect(main.tab.page('item1.副将')).toBe('有');
    main.tab.tap('item1.按钮_卸任');
    await game.run(500);
    expect(main.tab.page('item1.副将')).toBe('无');
});
