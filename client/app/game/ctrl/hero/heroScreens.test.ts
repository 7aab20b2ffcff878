import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from '#server/goods';
import { TestGame } from '#tests/TestGame';
import { LayerHeroMain } from './LayerHeroMain';

const BRIDGE_KEEPER = 610_001;

test('whom the badge speaks of stands in the list, and opens with a page that has one too', async () => {
    const game = await TestGame.enter('city');
    const list = await game.open('HeroList');
    expect([list.page('list.1.hero1.编队'), list.page('list.1.hero1.红点')]).toEqual(['是', '有']);
    // Outside the teams nobody is marked, however much he could grow.
    expect(list.page('list.1.hero2.红点')).toBe('无');
    list.tap('list.1.hero1');
    const main = await game.screen('HeroMain');
    expect([main.proxy.initParams, main.page('list.1.红点')]).toEqual([{ heroId: BRIDGE_KEEPER }, '有']);
});

test('arrows lead through the own heroes, round and round', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    const name = (): string => main.text('组件_英雄_展示.text_name');
    const first = name();
    main.tap('组件_箭头左');
    expect(name()).not.toBe(first);
    for (let i = 0; i < DI.CacheMgr.getTlCmdHero().length - 1; i++) main.tap('组件_箭头左');
    expect(name()).toBe(first);
});

test('a reply that changes many records draws the screen once', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    const draw = vi.spyOn(LayerHeroMain.prototype, 'refreshTab');
    game.world.game.change((turn) => {
        for (const hero of Object.values(turn.role.CmdHero)) hero.exp++;
        grant(turn, [{ resId: roleProperty.power, number: 7 }]);
    }, DI.CacheMgr.getCmdRole()!.id);
    await game.run(100);
    expect(draw).toHaveBeenCalledTimes(1);
    expect(main.text('list.1.title')).toBe('属性');
    draw.mockRestore();
});
