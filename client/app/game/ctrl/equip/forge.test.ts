/*
 * Plays the forge from the screens down to the player's data, in a test game of its own for each
 * case. The first test goes from missing stones through forging to a hero who wears the axe; the
 * second refines a hammer, saves the values, then refines a single line and gives the result up.
 * Each step taps a control and waits for the page or the screen that must follow, since replies
 * arrive later than taps.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { List } from '#platform/ui/list/List';
import { openLot } from '#server/player/city';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';
import type { HeroAttribute } from '../hero/growth/TabHeroAttribute';

const [AXE, HAMMER] = [1_100_000, 1_150_300];
const BRIDGE = 610_001;
const STONE = 214_001;

test('the forge sends who lacks stones for more; then it makes an axe, which a hero puts on', async () => {
    const game = await TestGame.enter('city', (turn) => openLot(turn, 19));
    const list = await game.open('EquipList');
    list.tap('组件_分页栏.按钮_武器');
    // Sorts the pieces with the model's own function to find the axe's row in the list. The row
    // path counts from 1, hence the + 1 on the index.
    const at = DI.ModelMgr.ModelEquip.sortTlRefEquip(DI.ModelMgr.ModelEquip.getTlRefEquipByType(1), false);
    list.tap(`list_equip.${at.findIndex(({ commonId }) => commonId === AXE) + 1}.btn_oper`);
    const forge = await game.screen('Equip');
    // The tab must have finished entering before it is tapped.
    await game.until(() => forge.proxy.getRunningTab()?.ui?.enterFinsh);
    forge.tab.tap('按钮_开始');
    const way = await game.screen('ItemInfoUse');
    expect([way.text('text_name'), way.at<List>('list_getway').itemCount > 0]).toEqual(['突破石', true]);
    way.tap('com_pub_layer.btn_close');
    // Given directly in the game's world rather than through a screen. The run after it leaves
    // time for the change to reach the client before the second try.
    game.world.game.change((turn) => void grant(turn, [{ resId: STONE, number: 100 }]), DI.CacheMgr.getCmdRole()!.id);
    await game.run(500);

    forge.tab.tap('按钮_开始');
    await game.until(() => forge.tab.page('c_状态') === '进行中');
    forge.tab.tap('按钮_加速');
    (await game.screen('EquipSpeed')).tap('btn_use');
    await game.until(() => forge.tab.page('c_状态') === '可完成');
    forge.tab.tap('按钮_完成');
    const result = await game.screen('EquipResult');
    expect(result.page('结果')).toBe('锻造成功');
    result.tap('按钮_空');

    const power = (): number => Number(DI.CacheMgr.getCmdHero(BRIDGE)!.infactPower);
    // Kept from before the axe is put on: the rise in power is the sign that the request has taken
    // effect.
    const before = power();
    const hero = await game.open('HeroMain', { heroId: BRIDGE });
    await game.until(() => hero.proxy.getRunningTab()?.ui?.enterFinsh);
    hero.tab.tap('com_equip1');
    const slot = await game.screen('HeroEquipInfo');
    expect([slot.page('按钮'), slot.text('text_hero')]).toEqual(['穿戴', '无']);
    const attributes = hero.proxy.getRunningTab() as HeroAttribute;
    // The guide must find the very button on the screen, not a copy. At the end it gets null,
    // because putting on has closed the panel.
    expect(attributes.guide_HeroEquipInfo()?.guide_btn_oper()).toBe(slot.at('btn_oper'));
    slot.tap('btn_oper');
    await game.until(() => power() > before);
    await game.run(1500);
    expect(hero.tab.page('com_equip1.装备')).toBe('有');
    expect(attributes.guide_HeroEquipInfo()).toBeNull();
});

test('refined values wait until they are kept', async () => {
    const game = await TestGame.enter('city', (turn) => {
        openLot(turn, 19);
        grant(turn, [
            { resId: HAMMER + 2, number: 1 },
            { resId: STONE, number: 100 },
        ]);
    });
    // The piece is granted and opened by its resId, 1,150,302, but the cache is asked below for
    // 1,150,300: records are found by the commonId, which leaves the star out.
    const forge = await game.open('Equip', { _optType: 'washAndRefine', equipId: HAMMER + 2 });
    await game.until(() => forge.proxy.getRunningTab()?.ui?.enterFinsh);
    forge.tab.tap('btn_refine');
    await game.until(() => forge.tab.page('状态') === '待保存');
    forge.tab.tap('btn_save');
    await game.until(() => forge.tab.page('状态') === '可洗炼');
    // Saving must have moved a value into each line of the record, not merely changed the page.
    expect(DI.CacheMgr.getCmdEquip(HAMMER)!.tlCmdEquipRefine.every(({ resId }) => resId > 0)).toBe(true);
    forge.tab.tap('list.1.btn_high');
    const high = await game.screen('EquipHightRefine');
    high.tap('btn_refine');
    await game.until(() => high.page('状态') === '待保存');
    // Giving up must also end the waiting, just as saving does.
    high.tap('btn_giveUp');
    await game.until(() => high.page('状态') === '可洗炼');
});
