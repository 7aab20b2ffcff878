/*
 * Runs the level dialog of one building in a test game and checks its texts, its pages and what
 * presses on its button do. Each test goes through `openAt`, which sets the level and spends gold
 * while the game is being entered, then opens the dialog. The later tests press or hold the button
 * and let game time pass until the answer and the animations are through.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { spend } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

const SCRAPYARD = 300001;
/**
 * These are amounts taken from the player's gold on entering, not what he owns: 0 leaves him all
 * of it.
 */
const RICH = 0;
const POOR = 2_000_000;

async function openAt(level: number, spent = RICH, maxBuildingLevel = 1000): Promise<[TestGame, TestScreen]> {
    const game = await TestGame.enter('city', (turn) => {
        turn.own('CmdBuilding', SCRAPYARD).level = level;
        spend(turn, [{ resId: roleProperty.gold, number: spent }]);
    });
    // The limit is replaced just while the dialog opens and draws its conditions. Any later redraw
    // or press meets the real limit of the rank.
    const limit = vi.spyOn(DI.CtrlMgr.CtrlMilitaryRank, 'maxBuildingLevel', 'get').mockReturnValue(maxBuildingLevel);
    const screen = await game.open('MainCityBuildingLevel', SCRAPYARD);
    limit.mockRestore();
    return [game, screen];
}

/**
 * The order has to match the expected arrays in the table below.
 */
const conditionsOf = (screen: TestScreen): unknown[] => [
    screen.text('text_nextlevel'),
    screen.text('text_rewardInfo'),
    screen.text('text_military'),
    screen.page('升级'),
];

// The reward level is the next level rounded up to a multiple of 25: from 24 the next is 25 and
// gives 25, from 25 it is 26 and gives 50, from 60 it is 61 and gives 75.
test.each([
    ['the last one before a reward', 24, RICH, 1000, ['25级', '升到25级可得', '军衔达到中校', '是']],
    ['the first one after it', 25, RICH, 1000, ['26级', '升到50级可得', '军衔达到中校', '是']],
    ['above the limit of the rank', 60, RICH, 60, ['61级', '升到75级可得', '解锁中尉特权', '否']],
    ['above it and too dear: the button leads to gold', 60, POOR, 60, ['61级', '升到75级可得', '解锁中尉特权', '是']],
])('a building at level %s', async (_, level, spent, limit, shown) => {
    const [, screen] = await openAt(level, spent, limit);
    expect(conditionsOf(screen)).toEqual(shown);
});

// There is no row for level 1001, so the dialog gets the row of 1000 as its next level.
test('at the highest level there is nothing to gain', async () => {
    const [, screen] = await openAt(1000);
    expect([screen.page('下级奖励'), screen.page('满级'), screen.text('text_nextlevel')]).toEqual([
        '无',
        '是',
        '1000级',
    ]);
});

test('a held button asks for one level at a time, and the reward of the 25th shows', async () => {
    const [game, screen] = await openAt(22);
    const button = screen.at('btn_level');
    const { x, y } = button.localToGlobal(button.width / 2, button.height / 2);
    const asked = vi.spyOn(DI.ModelMgr.ModelBuilding, 'buildingLevelUp');
    game.stage.touches.begin(1, x, y);
    await game.until(() => screen.page('宝箱') === '有');
    game.stage.touches.end(1, x, y);
    // Time for the last answer to arrive and for the box to finish and hide itself.
    await game.run(2000);
    const { level } = DI.CacheMgr.getCmdBuilding(SCRAPYARD)!;
    // As many requests as levels gained: no call was sent while another was still open.
    expect([level >= 25, asked.mock.calls.length, screen.page('宝箱')]).toEqual([true, level - 22, '无']);
    asked.mockRestore();
});

test('the income counts up to what the new level brings', async () => {
    const [game, screen] = await openAt(100);
    const income = (): number => Number(screen.text('text_dollar_tip'));
    const before = income();
    screen.tap('btn_level');
    await game.until(() => income() !== before);
    // The first value that differs must lie below the final one, or the number would have jumped
    // instead of counting.
    expect(income()).toBeLessThan(before + 5);
    await game.run(500);
    expect([before, income()]).toEqual([500, 505]);
});

test('too little gold: the button shows where to get some, and works again afterwards', async () => {
    const [game, screen] = await openAt(1, POOR);
    screen.tap('btn_level');
    await game.run(200);
    const { moneyInsufficient } = DI.CtrlMgr.CtrlMainCity;
    expect([moneyInsufficient.initParams, moneyInsufficient.ui?.com.tm('text_missing').text]).toEqual(['150', '150']);
    moneyInsufficient.unload();
    await game.run(200);
    // The first press ended the holding by code. This one proves that the button still takes
    // presses after that.
    screen.tap('btn_level');
    await game.run(200);
    expect(moneyInsufficient.isLoad).toBe(true);
});
