/*
 * Plays one soldier technology from its studies to a risen level inside a test game: ten studies
 * fill the bar, the try fails, and diamonds turn the failure into a success. Each step starts from
 * the page and panel that the step before it left behind.
 */
import { expect, test } from 'vitest';
import { UIMgr } from '#framework/layer/UIMgr';
import { TestGame } from '#tests/TestGame';
import { DI } from '#app/controller/DI';
import type { SoldierTech } from './PanelSoldierTech';

const buildingId = 310001;
const INFANTRY = 500001;
/** With it the first try fails. */
const BAD_LUCK = 3;

test('studies fill the bar, a try fails, diamonds make it good', async () => {
    const game = await TestGame.enter('late', ({ role }) => {
        Object.assign(role.CmdSoldierTech[INFANTRY]!, { level: 50, exp: 16_500 });
        role.chance = BAD_LUCK;
    });
    DI.ModelMgr.ModelRole.showDiamondTips = false;
    const screen = await game.open('SoldierTech', { buildingId });
    const proxy = screen.proxy as SoldierTech;
    expect([screen.page('状态'), proxy.guide_satisfyCondition()]).toEqual(['研习', true]);
    screen.tap('btn_ten');
    // Read before the game runs on: the tap raises the flag synchronously, and it falls once the
    // answer has come.
    expect(proxy.guide_requesting()).toBe(true);
    await game.run(100);
    expect([screen.page('状态'), screen.text('text_times'), proxy.guide_satisfyCondition()]).toEqual([
        '升级',
        '研习次数 50/60',
        false,
    ]);

    screen.tap('btn_level');
    const failed = await game.screen('SoldierTechUpgradeFailed');
    expect(failed.text('text_chance')).toBe('下次成功率提高到55%');
    failed.tap('btn_diamond');
    const succeeded = await game.screen('SoldierTechUpgradeSucceed');
    expect(succeeded.text('text_level_next')).toBe('51级');
    // Longer than the 1500 milliseconds the success panel stays, so it has closed by itself.
    await game.run(2000);
    expect([UIMgr.instance.getProxyByName('SoldierTechUpgradeSucceed'), screen.page('状态')]).toEqual([null, '研习']);
});
