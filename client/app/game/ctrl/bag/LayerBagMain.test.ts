import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import type { ViewAmount } from '#app/game/fguiExtend/ViewAmount';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import type { List } from '#platform/ui/list/List';
import { grant } from '#server/player/goods';
import { TestGame } from '#tests/TestGame';

const [CANS, CASH, FILES] = [210001, 210003, 210105];

const openWith = (...goods: [resId: number, number: number][]) =>
    TestGame.enter('new', (turn) =>
        grant(
            turn,
            goods.map(([resId, number]) => ({ resId, number })),
        ),
    );

test('a tin is opened a hundred at a time; of a box the player takes what he likes', async () => {
    const game = await openWith([CANS, 250], [FILES, 2]);
    const bag = await game.open('BagMain');
    await game.until(() => bag.proxy.getRunningTab()?.ui?.enterFinsh);
    expect(bag.tab.at<List>('list').itemCount).toBe(2);

    bag.tab.tap('list.2');
    (await game.screen('ItemInfoUse')).tap('btn_use');
    const use = await game.screen('ItemUse');
    expect(use.at<ViewAmount>('slider_num')).toMatchObject({ value: 100, max: 100 });
    use.tap('btn_use');
    await game.until(() => DI.ModelMgr.ModelBag.getBagItemNum(CANS) === 150);
    await game.screen('ProxyRewardGet');
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);

    bag.tab.tap('list.1');
    (await game.screen('ItemInfoUse')).tap('btn_use');
    const choice = await game.screen('ItemUseSelect');
    choice.tap('list.3');
    const { refId } = choice.at<ViewGoods>('list.3.goods');
    choice.tap('btn_use');
    await game.until(() => DI.ModelMgr.ModelBag.getBagItemNum(FILES) === 1);
    expect(DI.CacheMgr.getCmdFragment(refId)!.number).toBeGreaterThan(0);
});

test('two taps on the last box while the line is cut use it once', async () => {
    const game = await openWith([CASH, 1]);
    const gold = Number(DI.CacheMgr.getCmdRole()!.gold);
    const { ModelBag } = DI.ModelMgr;
    game.loseAnswer('ItemUse');
    const both = Promise.all([ModelBag.requestUseItem(CASH, 1), ModelBag.requestUseItem(CASH, 1)]);
    let isOver = false;
    void both.then(() => (isOver = true));
    await game.until(() => isOver);
    await game.run(1000);
    expect([Number(DI.CacheMgr.getCmdRole()!.gold) - gold, ModelBag.getBagItemNum(CASH)]).toEqual([100_000, 0]);
});

test('"use all" says why nothing happens, and leaves boxes of choice alone', async () => {
    const game = await openWith([CANS, 5], [FILES, 1]);
    const bag = await game.open('BagMain');
    bag.tap('btn_use');
    await game.until(() => !DI.ModelMgr.ModelBag.getBagItemNum(CANS));
    await game.screen('ProxyRewardGet');
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.run(500);
    expect(DI.ModelMgr.ModelBag.getBagItemNum(FILES)).toBe(1);
    // What is used up has left the bag.
    expect(bag.tab.at<List>('list').itemCount).toBe(1);
});
