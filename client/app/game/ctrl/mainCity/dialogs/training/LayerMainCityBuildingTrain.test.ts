/*
 * Plays the training layer in a test game: taps, typed text and passing time go in, and the
 * slider, texts, pages and records are checked. withFood enters the city with a chosen amount of
 * food, which decides where the slider begins. The second test is one sequence in which each step
 * builds on the soldiers that the step before left, up to a full barracks.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant, held, spend } from '#server/player/goods';
import type { Input } from '#platform/ui/text/Input';
import type { ViewAmount } from '#app/game/fguiExtend/ViewAmount';
import { TestGame } from '#tests/TestGame';

const INFANTRY_CAMP = 310001;
const INFANTRY = 500001;

const withFood = (food: number): Promise<TestGame> =>
    TestGame.enter('city', (turn) => {
        // Spends whatever is held beyond the wanted food, so the player must start with at least
        // that much. The subtraction is done in bigint, as held returns one.
        spend(turn, [
            { resId: roleProperty.supplies, number: String(held(turn, roleProperty.supplies) - BigInt(food)) },
        ]);
    });

test.each([
    ['what the food is enough for', 70, 3],
    ['one soldier at least', 0, 1],
    ['no more than one batch', 50_000, 1500],
])('the slider begins at %s, and its buttons keep to the range', async (_, food, first) => {
    const game = await withFood(food);
    const screen = await game.open('MainCityBuildingTrain', INFANTRY_CAMP);
    const slider = screen.at<ViewAmount>('slider_train_ratio');
    expect([slider.value, slider.max]).toEqual([first, 1500]);
    // A step is 10, so both taps would leave the range: 5 - 10 stops at 1, and 1495 + 10 at 1500.
    slider.value = 5;
    screen.tap('slider_train_ratio.btn_less');
    expect(slider.value).toBe(1);
    slider.value = 1495;
    screen.tap('slider_train_ratio.btn_more');
    expect(screen.text('text_train_num')).toBe('训练 1500/1500');
    // The entries build on each other: the empty one keeps the 120 typed before, and 9999 is cut
    // to 1500. The field must show the corrected number, too.
    const typed = ['120', '', '9999'].map((text) => {
        const input = screen.at<Input>('slider_train_ratio.input');
        input.focus();
        input.text = text;
        input.blur();
        return [slider.value, input.text];
    });
    expect(typed).toEqual([
        [120, '120'],
        [120, '120'],
        [1500, '1500'],
    ]);
});

test('a batch runs by the clock, and the next one is ready at once for diamonds', async () => {
    const game = await withFood(400);
    const screen = await game.open('MainCityBuildingTrain', INFANTRY_CAMP);
    screen.at<ViewAmount>('slider_train_ratio').value = 10;
    screen.tap('btn_buy_train');
    await game.run(500);
    expect([screen.page('状态'), screen.text('text_training')]).toEqual(['训练中', '正在训练 10 名士兵']);
    await game.run(10_000);
    expect([screen.page('状态'), screen.text('text_arms_store')]).toEqual(['未开始', '12010/15000']);

    // The flag is set back before the checks below, so a failing one can't leave it off for other
    // tests.
    DI.ModelMgr.ModelRole.showDiamondTips = false;
    const { diamond } = DI.ModelMgr.ModelRole.CmdRole;
    screen.tap('btn_common_train');
    await game.run(500);
    DI.ModelMgr.ModelRole.showDiamondTips = true;
    expect(DI.CacheMgr.getCmdSoldier(INFANTRY)?.number).toBe(12_020);
    expect(diamond - DI.ModelMgr.ModelRole.CmdRole.diamond).toBe(1);
    expect(screen.text('text_arms_store')).toBe('12020/15000');
    // The player's soldiers come from elsewhere, too.
    game.world.game.change((turn) => grant(turn, [{ resId: INFANTRY, number: 2980 }]), DI.CacheMgr.getCmdRole()!.id);
    // 12020 and 2980 make exactly 15000, which leaves no room.
    await game.run(500);
    expect([screen.page('状态'), screen.text('text_arms_store')]).toEqual(['已满', '15000/15000']);
});
