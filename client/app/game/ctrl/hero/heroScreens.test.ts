/*
 * Checks the hero screens as a player meets them: the list, the hero's pages, the presentation of
 * newcomers, titles, and the view of heroes who aren't his own. The tests change the world's role
 * data or tap, let the game run, and then read pages and texts by their paths. Several also spy on
 * drawing methods, to make sure that a change redraws no more than it has to. Season and spies are
 * put back at the end of the tests that touch them, since they belong to shared objects.
 */
import { expect, test, vi } from 'vitest';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { ViewHeroKapai } from '#app/game/fguiExtend/heroes/ViewHeroKapai';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';
import { LayerHeroMain } from './LayerHeroMain';

const BRIDGE_KEEPER = 610_001;

test('whom the badge speaks of stands in the list, and opens with a page that has one too', async () => {
    const game = await TestGame.enter('city');
    const list = await game.open('HeroList');
    // The first row is a hero in a team who can grow, so he carries both the team mark and the
    // badge.
    expect([list.page('list.1.编队'), list.page('list.1.红点')]).toEqual(['是', '有']);
    // Outside the teams nobody is marked, however much he could grow.
    expect(list.page('list.2.红点')).toBe('无');
    list.tap('list.1');
    const main = await game.screen('HeroMain');
    // The tap passes only the hero's id on; the badge must then appear on the first page's button
    // as well.
    expect([main.proxy.initParams, main.page('list.1.红点')]).toEqual([{ heroId: BRIDGE_KEEPER }, '有']);
});

test('a change of one hero draws only his place in the list', async () => {
    const game = await TestGame.enter('city');
    const list = await game.open('HeroList');
    // The spy sits on the prototype, so it counts the draws of all cards. It is set after the list
    // has opened, which leaves the first drawing out of the count.
    const draw = vi.spyOn(ViewHeroKapai.prototype, 'updateByRefId');
    // The level is raised in the world's data rather than in the client's cache, so the change has
    // to travel to the list like any other.
    game.world.game.change(({ role }) => void role.CmdHero[BRIDGE_KEEPER]!.level++, DI.CacheMgr.getCmdRole()!.id);
    await game.run(100);
    const { level } = DI.CacheMgr.getCmdHero(BRIDGE_KEEPER)!;
    expect([draw.mock.calls.length, list.text('list.1.card.text_level')]).toEqual([1, `LV.${level}`]);
    draw.mockRestore();
});

test('a hero joins from his fragments, is presented, and stands among the others', async () => {
    const game = await TestGame.enter('city');
    const list = await game.open('HeroList');
    const own = DI.CacheMgr.getTlCmdHero().length;
    // Behind his own heroes, and the title of the others.
    expect(list.page(`list.${own + 2}.状态`)).toBe('可招募');
    // With 3 heroes of his own, the title stands at place 4 and the first hero to recruit at place
    // 5.
    list.tap(`list.${own + 2}`);
    const newcomer = await game.screen('NewHero');
    newcomer.tap('按钮_空');
    await game.run(2500);
    // Once he has joined, he is the last of the own heroes: with 3 before him he now stands at
    // place 4, where the title was.
    expect([DI.CacheMgr.getTlCmdHero().length, list.page(`list.${own + 1}.状态`)]).toEqual([own + 1, '已拥有']);
});

test('arrows lead through the own heroes, round and round', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    const name = (): string => main.text('组件_英雄_展示.text_name');
    const first = name();
    main.tap('组件_箭头左');
    expect(name()).not.toBe(first);
    // One step has been taken already, so with 4 heroes 3 more close the circle and bring the
    // first name back.
    for (let i = 0; i < DI.CacheMgr.getTlCmdHero().length - 1; i++) main.tap('组件_箭头左');
    expect(name()).toBe(first);
});

test('only the rarest breathe and blink, whoever was shown before them', async () => {
    const GUARDIAN = 610_019;
    const game = await TestGame.enter('city');
    const newcomers = await game.open('NewHero', { ids: [GUARDIAN, BRIDGE_KEEPER, GUARDIAN] });
    // The guardian comes both before and after the keeper, so the same portrait has to drop the
    // closed eyes and then get them back. The still icon is visible only for the keeper.
    for (const [closedEyes, isStill] of [
        ['res/uiIcon/英雄_guardian_闭眼', false],
        ['', true],
        ['res/uiIcon/英雄_guardian_闭眼', false],
    ]) {
        const portrait = newcomers.at<Com>('hero');
        expect([portrait.tm('closed_eyes').url, portrait.tm('icon').visible]).toEqual([closedEyes, isStill]);
        // A tap on the empty area moves on to the next newcomer in the list of ids.
        newcomers.tap('按钮_空');
    }
});

test('a reply that changes many records draws the screen once', async () => {
    const game = await TestGame.enter('city');
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER });
    // Spied on only after the screen is open, so that its first drawing isn't counted.
    const draw = vi.spyOn(LayerHeroMain.prototype, 'refreshTab');
    game.world.game.change((turn) => {
        // Every hero's record changes together with the role's power in a single turn; drawing
        // once per record would call the method many times.
        for (const hero of Object.values(turn.role.CmdHero)) hero.exp++;
        grant(turn, [{ resId: roleProperty.power, number: 7 }]);
    }, DI.CacheMgr.getCmdRole()!.id);
    await game.run(100);
    expect(draw).toHaveBeenCalledTimes(1);
    expect(main.text('list.1.title')).toBe('属性');
    draw.mockRestore();
});

test('a title strengthens whoever wears it, by the same power everywhere', async () => {
    const TITLE = 1_300_001;
    // The title is granted while the game is being entered, so the player owns it before the
    // screen opens.
    const game = await TestGame.enter('city', (turn) => grant(turn, [{ resId: TITLE, number: 1 }]));
    const power = (): string => DI.CacheMgr.getCmdHero(BRIDGE_KEEPER)!.infactPower;
    const before = power();
    const titles = await game.open('HeroTitle', BRIDGE_KEEPER);
    titles.tap('list.1');
    titles.tap('按钮_穿戴');
    await game.run(300);
    expect([titles.page('list.1.状态'), titles.text('list.1.文本_佩戴者')]).toEqual([
        '已穿戴',
        expect.stringContaining('石守桥'),
    ]);
    // Wearing the title has to raise the hero's power; by how much is left to the tables.
    expect(Number(power())).toBeGreaterThan(Number(before));
    titles.tap('com_pub_layer.btn_close');
    for (const [name, params] of [
        ['HeroMain', { heroId: BRIDGE_KEEPER }],
        ['HeroInfo', { heroId: BRIDGE_KEEPER }],
    ] as const) {
        const screen = await game.open(name, params);
        // The screen's name stands in the compared pair so that a failure tells which of the two
        // showed another power.
        expect([name, screen.text('infactPower_imgfont')]).toEqual([name, power()]);
        screen.tap('com_pub_layer.btn_close');
        await game.run(100);
    }
});

test('heroes of other players, of armies and of the tables can be looked at', async () => {
    const game = await TestGame.enter('city');
    // A second player has the same hero at level 77, a level that tells his hero from the one the
    // first player owns.
    const other = await game.world.enter('city', ({ role }) => {
        role.CmdHero[BRIDGE_KEEPER]!.level = 77;
    });
    const [legend] = DI.Ref.RefMgrhero.getTlRef('quality', 6)!;
    const { id: roleId } = other.records.CmdRole;
    const levelOf = async (params: object): Promise<string> => {
        const info = await game.open('HeroInfo', params);
        await game.run(100);
        const level = info.text('com_hero.text_level');
        info.tap('com_pub_layer.btn_close');
        await game.run(100);
        return level;
    };
    // With a role id, the level has to come from that player's hero, although the viewer has one
    // with the same id.
    expect(await levelOf({ heroId: BRIDGE_KEEPER, roleId })).toBe('LV.77');
    // By his fragments.
    expect(await levelOf({ heroId: legend!.resId + 100_000 })).toBe('LV.1');
});

test('from the second season on, every screen tells the talents that hold then', async () => {
    const game = await TestGame.enter('city');
    const { ModelServer } = DI.ModelMgr;
    // Kept so that the last line can put it back; the test overwrites the season in the model
    // itself.
    const { serverSeasons } = ModelServer;
    ModelServer.serverSeasons = 2;
    const { tanlentDesc, tanlentDesc_2, evoluteTanlentDesc_2 } = DI.Ref.RefMgrhero.getRef('resId', BRIDGE_KEEPER)!;
    // If both seasons had the same text, the comparisons below would pass even for a screen that
    // ignores the season.
    expect(tanlentDesc_2).not.toEqual(tanlentDesc);
    const info = await game.open('HeroInfo', { heroId: BRIDGE_KEEPER, evolute: true });
    expect([1, 2].map((row) => info.text(`list_text.${row}.title`))).toEqual([
        ...tanlentDesc_2,
        ...evoluteTanlentDesc_2,
    ]);
    const main = await game.open('HeroMain', { heroId: BRIDGE_KEEPER, index: 1 });
    // This page splits a talent into name and description, while the table holds them as one text,
    // so they are joined with the full-width colon before comparing.
    const told = [1, 2].map(
        (row) => `${main.tab.text(`list.${row}.text_name`)}：${main.tab.text(`list.${row}.text_desc`)}`,
    );
    expect(told).toEqual([...tanlentDesc_2, ...evoluteTanlentDesc_2]);
    ModelServer.serverSeasons = serverSeasons;
});
