/*
 * Plays the research tree through a test game, from the tap on a slot to the finished level. The
 * tests read both the tree and the panel opened from it, as both have to follow the same research,
 * and one calls the helpers meant for the tutorial.
 */
import { expect, test } from 'vitest';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import { TestGame } from '#tests/TestGame';
import { DI } from '#app/controller/DI';
import type { LayerTech } from './LayerTech';

const SHIELDS = 1001001;
const NEW_EQUIPMENT = 1001005;
const MINUTE = 60_000;

test('a research is paid for, counted down and over, while the tree and its panel follow', async () => {
    const game = await TestGame.enter('city');
    const tree = await game.open('Tech');
    tree.tap('list.1.techItem.obj4_1');
    const panel = await game.screen('TechLevel');
    expect([panel.page('状态'), panel.text('text_effect'), panel.text('text_time')]).toEqual([
        '可研究',
        '尚未研究',
        '00:05:00',
    ]);
    panel.tap('btn_level');
    await game.run(MINUTE);
    // One of the five minutes has gone, and panel and slot both know.
    expect([panel.page('状态'), tree.text('list.1.techItem.obj4_1.text_time')]).toEqual(['研究中', '00:04:00']);
    // While one research runs, its neighbour isn't offered.
    expect([tree.page('com_running.状态'), tree.page('list.1.techItem.obj4_2.可研究')]).toEqual(['研究中', '否']);
    expect(DI.CacheMgr.getCmdRole()?.gold).toBe('1950000');

    // Completes the five minutes, with a second more for the timers that tick once a second.
    await game.run(4 * MINUTE + 1000);
    expect([panel.page('状态'), panel.text('text_effect')]).toEqual(['可研究', '步兵攻击+2%']);
    expect([tree.page('com_running.状态'), tree.text('list.1.techItem.obj4_1.text_number')]).toEqual(['空闲', '1/40']);
});

test('diamonds finish a research, begun or not', async () => {
    const game = await TestGame.enter('city');
    // Lets the taps below spend diamonds without a confirmation in between.
    DI.ModelMgr.ModelRole.showDiamondTips = false;
    const tree = await game.open('Tech');
    tree.tap('list.1.techItem.obj4_1');
    const panel = await game.screen('TechLevel');
    // Finishes level 1 without having begun it; the next two taps begin level 2 and finish that,
    // which makes level 2 in the end.
    panel.tap('btn_finish');
    await game.run(200);
    panel.tap('btn_level');
    await game.run(200);
    panel.tap('btn_finish');
    await game.run(200);
    expect(DI.ModelMgr.ModelTech.getTechInfo(SHIELDS)).toMatchObject({ level: 2, endTime: 0 });
});

test('the tree opens at what can be researched, and finds a technology for the tutorial', async () => {
    const game = await TestGame.enter('city', ({ role }) => {
        // Places 1 to 4 give the ids 1001001 to 1001004. With these at level 40 the first thing to
        // research lies further down.
        for (const resId of [1, 2, 3, 4].map((place) => SHIELDS - 1 + place))
            role.CmdTech[resId] = { resId, level: 40, canTake: false, ask: 0 };
        role.CmdTech[NEW_EQUIPMENT] = { resId: NEW_EQUIPMENT, level: 1, canTake: false, ask: 0 };
    });
    const tree = await game.open('Tech');
    // Longer than the tree's own scrolling takes.
    await game.run(1000);
    expect(tree.at<List>('list').scrollY).toBeGreaterThan(0);
    const view = tree.proxy.ui as LayerTech;
    const slot = view.guide_getTechItem(NEW_EQUIPMENT) as Com;
    expect([slot.tm('text_name').text, slot.getSelectedPage('满级')]).toEqual(['二型装备', '是']);
    // A technology without a slot and a panel that was never opened both give null.
    expect([view.guide_getTechItem(1001008), view.guide_getPanelLvUp()]).toEqual([null, null]);
});
