/*
 * Drives the shared widgets on a real stage inside a test game that is started anew before each
 * test. The helper show builds a widget by its component name and puts it on the stage; the tests
 * then update it, tap it, and read back its texts, controller pages and child counts. Pictures and
 * lights arrive late, so tests wait with game.until for something to appear, and use game.run to
 * give something unwanted the time to appear. Spies replace the dialogs, tips and logs that a tap
 * or an error would reach.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { FW } from '#framework/FW';
import { Stage } from '#platform/stage/Stage';
import type { Com } from '#platform/ui/Com';
import { Obj } from '#platform/ui/Obj';
import { UIPackage } from '#platform/ui/UIPackage';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';
import type { TacticsItem } from './heroes/TacticsItem';
import type { TabRow, ViewExTabList } from './tabs/ViewExTabList';
import type { ViewGoods } from './goods/ViewGoods';
import type { ViewHeroItem } from './heroes/ViewHeroItem';
import type { ViewHeroKapai } from './heroes/ViewHeroKapai';
import type { ViewHeroView } from './heroes/ViewHeroView';
import type { ViewResourceBar } from './goods/ViewResourceBar';

const CAN = 210001;
const DIAMOND = 6;
const GOLD = 7;
const ELECTRICIAN = 600001;
/** His quality is red. */
const COMMANDER = 600006;
/** And his black gold. */
const LEGEND = 640001;
const EQUIP = 1160001;

let game: TestGame;
beforeEach(async () => {
    game = await TestGame.start();
});

/** A widget on the stage. */
async function show<T extends Com>(name: string): Promise<T> {
    // The promise isn't awaited; its result lands in this variable, which game.until watches.
    let widget: T | undefined;
    void FW.FairyMgr.createComAsync(`ui://公用0组件/组件_${name}`).then((made) => (widget = made as T));
    await game.until(() => widget);
    return Stage.current.root.addChild(widget!);
}

/**
 * FrameLight adds its light as a child of this node, so 0 means no light and 1 exactly one.
 */
const lights = (item: Com): number => item.tm('节点_品质特效').numChildren;
const textOf = (com: Com, name: string): string => com.tm(name).text;

test.each([
    ['an item', CAN, '道具', '罐头', '12'],
    ['money, which is counted in short', GOLD, '道具', '钞票', '1.23M'],
    ['diamonds, which are not', DIAMOND, '道具', '钻石', '1234567'],
    ['a building', 300001, '建筑碎片', '废品站', '1'],
    ['a fragment of one', 400001, '建筑碎片', '废品站碎片', '30'],
    ['soldiers', 500001, '兵种头像框', '步兵', '500'],
    ['a hero', ELECTRICIAN, '英雄头像框', '贺通', ''],
    ['a fragment of one', 700001, '英雄头像框', '贺通碎片', '10'],
    ['what awakens one', 1600001, '英雄觉醒道具', '贺通', '2'],
    ['a skill', 800101, '技能框', '天亮之前', ''],
    ['equipment', EQUIP, '装备', '撬棍', ''],
    ['a title', 1300001, '道具', '全城公认', ''],
])('%s in its slot', async (_, id, slot, name, count) => {
    const goods = await show<ViewGoods>('公用_物品_名称');
    // The money row lists the shortened text it expects, so the raw number 1234567 goes in for it.
    // The other rows pass their text as the count and expect it back unchanged.
    const item = goods.updateByRefId(id, count === '1.23M' ? 1234567 : count)!;
    expect(item.url).toBe(`ui://公用0组件/组件_公用_${slot}`);
    expect([textOf(goods, 'text_name'), textOf(item, 'text_num')]).toEqual([name, count]);
    await game.until(() => item.tm('icon').content);
    expect(item.tm('icon_quality').content).toBeDefined();
    goods.destroy();
});

test('a used slot is like a new one', async () => {
    const goods = await show<ViewGoods>('公用_物品');
    // This update leaves traces that the next one has to undo: the crit page, a hidden count and a
    // light.
    const item = goods.updateByRefId(DIAMOND, 5, undefined, true)!;
    item.hideCount();
    await game.until(() => lights(item));
    expect(item.getSelectedPage('crit')).toBe('yes');

    // The count of live objects is taken before the slot is reused; an equal count afterwards
    // shows that the second update reused what was there and left nothing extra behind.
    const objects = Obj.alive;
    expect(goods.updateByRefId(CAN, 3)).toBe(item);
    expect([item.getSelectedPage('crit'), lights(item), item.tm('text_num').shown]).toEqual(['no', 0, true]);
    expect(Obj.alive).toBe(objects);

    goods.updateByRefId(COMMANDER, '', 30);
    // A hero needs another kind of slot, so the one used for items has to leave the stage.
    expect(item.parent).toBeUndefined();
    // The error is expected: id 0 is refused with a log entry, and the goods shown before stay.
    const log = vi.spyOn(FW.Log, 'error').mockReturnValue(undefined);
    goods.updateByRefId(0);
    expect([goods.refId, log.mock.calls]).toEqual([COMMANDER, [['ViewGoods refId null']]]);
    log.mockRestore();
    goods.destroy();
});

test('a light that arrives late finds out whether it is still wanted', async () => {
    const [item, other] = [await show<ViewHeroItem>('公用_英雄头像框'), await show<ViewHeroItem>('公用_英雄头像框')];
    // With its package unloaded the light can't be built at once, which forces FrameLight onto its
    // asynchronous path.
    FW.FairyMgr.removeUnUsedByUrl('ui://特效_道具框_黑金/');
    expect(UIPackage.get('特效_道具框_黑金')).toBeUndefined();
    item.updateByRefId(LEGEND);
    item.updateByRefId(ELECTRICIAN);
    other.updateByRefId(LEGEND);
    // The second call comes while the first light is still loading. It raises the turn, so the
    // first arrival is discarded and only one light may remain.
    other.updateByRefId(LEGEND);
    await game.until(() => lights(other));
    // Gives outdated lights time to arrive as well; counting as soon as the first one shows could
    // miss a second.
    await game.run(100);
    expect([lights(item), lights(other)]).toEqual([0, 1]);
    item.destroy();
    other.destroy();
});

// The awakening item 1600001 has to lead to the hero it belongs to, not to its own id. A hero
// fragment counts as a plain item, and equipment is passed as a bare id. The number 7 is read back
// from the slot's label, hence both 7 and '7'.
test.each([
    [CAN, 'CtrlBag', 'showItmeTips', { resId: CAN, number: 7, numStr: '7' }],
    [700001, 'CtrlBag', 'showItmeTips', { resId: 700001, number: 7, numStr: '7' }],
    [800101, 'CtrlBag', 'showSkillInfo', { resId: 800101, numStr: '7' }],
    [ELECTRICIAN, 'CtrlHero', 'openLayerHeroInfo', { heroId: ELECTRICIAN }],
    [1600001, 'CtrlHero', 'openLayerHeroInfo', { heroId: ELECTRICIAN, evolute: true }],
    [EQUIP, 'CtrlEquip', 'openLayerEquipInfo', EQUIP],
] as const)('a tap on %i asks %s', async (id, ctrl, operation, what) => {
    const asked = vi.spyOn(DI.CtrlMgr[ctrl] as any, operation).mockReturnValue(undefined);
    const goods = await show<ViewGoods>('公用_物品_小');
    // Updates before tapping, since the slot to be tapped is what updateByRefId returns.
    const tap = (): void => Stage.current.touches.simulateClick(goods.updateByRefId(id, 7)!);
    tap();
    // Tips are off until asked for, so the first tap must do nothing.
    expect(asked).not.toHaveBeenCalled();
    goods.showTips = true;
    tap();
    expect(asked).toHaveBeenCalledExactlyOnceWith(what);
    asked.mockRestore();
    goods.destroy();
});

test('heroes show their grade, and whether they have awakened', async () => {
    const head = await show<ViewHeroItem>('公用_英雄头像框');
    head.updateByRefId(COMMANDER, '', 30, 47);
    const grade = (com: Com) => [com.getSelectedIndex('c_star'), com.getSelectedIndex('c_quality')];
    // The grade 47 has to select page 3 of the stars and page 1 of the quality.
    expect([grade(head.tm('star')), textOf(head, 'text_level')]).toEqual([[3, 1], 'LV.30']);
    await game.until(() => lights(head));

    head.updateByRefId3(COMMANDER, true);
    // The absence of a light can't be waited for, so time passes first and a light still on its
    // way would be caught.
    await game.run(200);
    expect([lights(head), head.getSelectedPage('神将'), head.getSelectedPage('star')]).toEqual([0, '是', 'no']);
    head.setIsEvolute(false);
    expect(head.tm('节点_觉醒特效').numChildren).toBe(0);

    const card = await show<ViewHeroKapai>('英雄卡牌');
    card.updateByRefId(ELECTRICIAN, 0, 0, true);
    // Level 0 leaves the label empty rather than showing LV.0.
    expect([textOf(card, 'text_name'), textOf(card, 'text_level')]).toEqual(['觉醒·贺通', '']);
    expect(card.tm('icon_quality').url).toContain('red');
    head.destroy();
    card.destroy();
});

test('a long name pushes the job of a hero aside', async () => {
    const view = await show<ViewHeroView>('英雄展示');
    view.updateByRefId(ELECTRICIAN, 1);
    const [name, job] = [view.tm('text_name'), view.tm('按钮_克制')];
    expect(job.x).toBe(238);
    view.updateByRefId(ELECTRICIAN, 1, 0, true);
    expect(name.width).toBeGreaterThan(124);
    // The job starts at 238 as long as the name fits into 124. A name 150 wide would move it to
    // 238 + 150 - 124 + 2 = 266, and the group below has to land on the same x.
    const moved = 238 + name.width - 124 + 2;
    expect([job.x, view.tm('occupationinfo_group').x]).toEqual([moved, moved]);
    view.destroy();
});

// The large widget opens only with both rank 9 and the privilege, while the small one opens at
// rank 9 without it. Once open, the large one asks first for a hero and then for tactics.
test.each([
    ['战术', 8, 1, ELECTRICIAN, '未开', '上将军衔开放！'],
    ['战术', 9, 0, ELECTRICIAN, '未开', '上将军衔开放！'],
    ['战术_小', 9, 0, ELECTRICIAN, '已开放', '上将军衔开放！'],
    ['战术', 9, 1, 0, '已开', '请先上阵英雄'],
    ['战术', 9, 1, ELECTRICIAN, '已开', '请前往英雄界面配置战术！'],
])('组件_%s at rank %i, with the privilege %i and hero %i', async (name, militaryRank, strategy, hero, page, tip) => {
    const role = vi.spyOn(DI.CacheMgr, 'getCmdRole').mockReturnValue({ militaryRank } as never);
    const { CtrlMilitaryRank } = DI.CtrlMgr;
    CtrlMilitaryRank.MilitaryInfos = { ...CtrlMilitaryRank.MilitaryInfos, strategy };
    const tips = vi.spyOn(DI, 'showTip').mockReturnValue(undefined);
    const place = await show<TacticsItem>(name);
    place.updateByRefId(hero);
    Stage.current.touches.simulateClick(place);
    const seen = [place.getSelectedPage('功能未开放'), ...tips.mock.calls.flat()];
    place.destroy();
    // The mocks go back before the comparison, so a mismatch doesn't leave them in place for later
    // tests.
    for (const mock of [role, tips]) mock.mockRestore();
    expect(seen).toEqual([page, tip]);
});

test('the resource bar follows what the player has', async () => {
    await game.play('new', (turn) => grant(turn, [{ resId: GOLD, number: 1_500_000 }]));
    const bar = await show<ViewResourceBar>('资源栏');
    const amounts = (): string[] => ['gold', 'diamond'].map((name) => textOf(bar, `text_${name}_imgfont`));
    expect(amounts()).toEqual(['1.5M', '0']);
    const { id } = DI.CacheMgr.getCmdRole()!;
    // Granted on the server while the bar is on the stage, so the new amount has to reach it
    // without another update call.
    game.world.game.change((turn) => grant(turn.as(id), [{ resId: DIAMOND, number: 1234 }]));
    await game.run(50);
    expect(amounts()).toEqual(['1.5M', '1234']);
    // The plus stands beside them.
    game.world.game.change((turn) => grant(turn.as(id), [{ resId: DIAMOND, number: 100_000 }]));
    await game.run(50);
    // 1234 + 100000 = 101234, which the bar shortens to 101K although it showed 1234 in full.
    expect(amounts()).toEqual(['1.5M', '101K']);
    bar.destroy();
});

test('a tap on a tab selects it and tells the screen', async () => {
    const rows = ['防线', '战功', '战令'].map((title, i) => ({ title, tabName: `Tab${i}` }));
    const screen = {
        turned: [] as string[],
        turn: (_: number, __: Com, { tabName }: TabRow) => screen.turned.push(tabName),
    };
    const tabs = await show<ViewExTabList>('分页列表');
    tabs.init(rows, undefined, screen.turn, screen);
    const selected = (): (string | undefined)[] =>
        rows.map(({ tabName }) => tabs.getComTab(tabName)!.getSelectedPage('选中'));
    Stage.current.touches.simulateClick(tabs.getComTab('Tab1')!);
    // Only the tap is in the list, so init itself must not report a tab.
    expect([screen.turned, selected()]).toEqual([['Tab1'], ['否', '是', '否']]);
    tabs.swithToTab('Tab2');
    // Switching by code moves the selection but doesn't call the screen: the list still has one
    // entry.
    expect([screen.turned.length, selected()]).toEqual([1, ['否', '否', '是']]);
    tabs.destroy();
});
