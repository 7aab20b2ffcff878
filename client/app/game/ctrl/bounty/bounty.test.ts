/*
 * Plays the pass, the seven-day event and the merit window through a running test game, from the
 * tap to the text on the screen. The tests change the server's world with gm lines, let the game
 * run so that the client catches up, and then read pages and texts of the open windows. Each test
 * starts with begin, whose helpers also wait for inner tabs and clear away the reward window.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import { TaskList } from '#app/game/model/bounty/ModelBounty';
import { runGm } from '#server/gm';
import { raisePass } from '#server/trade/seasonPass';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 6000;

async function begin() {
    const game = await TestGame.enter('city');
    // Changes the world directly on the server's side for the current role, then lets time pass.
    // The default is long enough for clock changes, and lines that leave the clock alone pass a
    // shorter time.
    const gm = async (line: string, time = SYNC): Promise<void> => {
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
        await game.run(time);
    };
    // A window can be there before its tabs are, so reading window.tab has to wait for both.
    const turned = async (name: string): Promise<TestScreen> => {
        const window = await game.screen(name);
        await game.until(() => window.proxy.tabInitFinish);
        return window;
    };
    /** Closes what tells of goods. */
    const goOn = async (): Promise<void> => {
        await game.screen('ProxyRewardGet');
        DI.CtrlMgr.CtrlTip.rewardGet.unload();
        await game.run(500);
    };
    return { game, gm, turned, goOn };
}

test('tasks of the day bring points, points open a box, and at midnight all begins anew', async () => {
    const { game, gm, turned, goOn } = await begin();
    await gm('completeTask 0', 500);
    DI.CtrlMgr.CtrlBounty.openTasks(TaskList.daily);
    const window = await turned('ProxyBountyMain');
    // The task tab has tabs of its own, and window.tab.tab is one of those, so the inner proxy has
    // to finish too.
    await game.until(() => window.tab.proxy.tabInitFinish);
    const list = window.tab.tab;
    // Row 1 is tapped each time, so a task that was taken has to make room for the next ready one.
    // The totals mean gains of 30, 10 and 20.
    for (const points of ['30', '40', '60']) {
        list.tap('list.1.btn_receive');
        await goOn();
        expect(list.text('text_points')).toBe(points);
    }
    // 60 points are enough for the first box but not for the second, and the pass is still at
    // level 1.
    expect([window.text('文本_等级'), list.page('box_1.状态'), list.page('box_2.状态')]).toEqual([
        '1',
        '可领取',
        '未达成',
    ]);
    list.tap('box_1');
    await goOn();
    expect(list.page('box_1.状态')).toBe('已领取');

    // Stops just before midnight first, so that the next step crosses into a new day. That step
    // gets twice the usual time, as the lists have to be loaded again too.
    await gm('hour 23:59');
    await gm('hour 00:00', 2 * SYNC);
    expect([list.text('text_points'), list.page('box_1.状态')]).toEqual(['0', '未达成']);
    expect([list.text('list.1.text_desc'), list.page('list.1.状态'), list.page('list.2.状态')]).toEqual([
        '登录游戏',
        '可领取',
        '未完成',
    ]);
});

test('the pass opens where something is ready, and one tap takes tasks, boxes and levels', async () => {
    const { game, gm, turned, goOn } = await begin();
    await gm('completeTask 0', 1500);
    await gm('completeTask 3', 1500);
    DI.CtrlMgr.CtrlBounty.openReady();
    const window = await turned('ProxyBountyMain');
    await game.until(() => window.tab.proxy.tabInitFinish);
    const list = window.tab.tab;
    expect(list.page('一键领取')).toBe('有');
    list.tap('btn_takeAll');
    await goOn();
    expect([list.page('一键领取'), list.page('box_4.状态'), list.page('list.1.状态')]).toEqual([
        '无',
        '已领取',
        '已领取',
    ]);

    window.tap('按钮_奖励');
    await game.until(() => window.proxy.tabInitFinish);
    await game.until(() => window.tab.text('list.1.按钮_领取.title') === '继续领取');
    // The basic rewards of both levels are gone and the paid track isn't active, so the buttons
    // lead on to the activation instead of reading as taken.
    expect([1, 5].map((row) => window.tab.text(`list.${row}.按钮_领取.title`))).toEqual(['继续领取', '继续领取']);
    expect(window.tab.page('一键领取')).toBe('无');
});

test('a level gives its basic reward, then leads to the activation, and then gives the paid one', async () => {
    const { game, gm, turned, goOn } = await begin();
    game.world.game.change((turn) => raisePass(turn, 60), DI.CacheMgr.getCmdRole()!.id);
    // The pass was raised behind the client's back, so the client asks for it before the window
    // opens.
    await DI.ModelMgr.ModelBounty.requestTaskBountyInfo();
    DI.CtrlMgr.CtrlBounty.openLayerBounty('ProxyTabBountyRewardNew');
    const { tab } = await turned('ProxyBountyMain');
    const button = 'list.1.按钮_领取';
    await game.until(() => tab.text(`${button}.title`) === '领取');
    // Level 1 is reached and level 2 is grey, so the player stands at level 1 and the next
    // milestone is 10.
    expect([tab.text('next_tips.文本_等级'), tab.page('list.2.按钮_领取.变灰')]).toEqual(['10', '是']);
    tab.tap(button);
    await goOn();
    expect([tab.text(`${button}.title`), tab.page('list.1.状态_高级')]).toEqual(['继续领取', '未激活']);
    tab.tap(button);
    await game.screen('BountyActivate');
    await gm('bountyActive', 1000);
    await goOn();
    expect(UIMgr.instance.checkProxyByName('BountyActivate')).toBe(false);
    // State 1 was finished without activation. With it the paid row is due, so the same button
    // offers to take again.
    expect(tab.text(`${button}.title`)).toBe('领取');
    tab.tap(button);
    await goOn();
    expect([tab.text(`${button}.title`), tab.page('list.1.状态_高级')]).toEqual(['已领取', '已领取']);
});

test('the first seven days are read ahead, sold once, and close when they are over', async () => {
    const { game, gm, goOn } = await begin();
    await gm('completeTask 1', 500);
    await DI.CtrlMgr.getCtrlSevenAct((seven) => seven.openLayerSeven());
    const window = await game.screen('SevenAct');
    await game.until(() => window.page('list_mission.1.状态') === '可领取');
    window.tap('list_mission.1.btn_receive');
    await goOn();
    // The mission was taken in row 1, and its taken page is expected in row 4, below those still
    // open.
    expect([window.text('text_points'), window.page('list_mission.4.状态')]).toEqual(['250', '已领取']);
    window.tap('togBtns.按钮2');
    expect([1, 2, 3].map((row) => window.page(`list_gift.${row}.充值`))).toEqual(['否', '否', '是']);
    window.tap('list_gift.1.btn_buy');
    await goOn();
    expect(window.page('list_gift.1.状态')).toBe('已购买');
    window.tap('list_day.2');
    // Later days can be looked at, but their gifts stay locked.
    expect(window.page('list_gift.1.状态')).toBe('未解锁');
    window.tap('togBtns.按钮0');
    expect(window.text('list_mission.1.text_wait')).toBe('第2天解锁');
    // Set before the day is moved, as the tip appears while that step runs.
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    await gm('serverDay 9');
    expect([UIMgr.instance.checkProxyByName('SevenAct'), showTip.mock.lastCall]).toEqual([false, ['活动已结束']]);
    // Puts the real showTip back, so that later tests don't meet the spy.
    showTip.mockRestore();
});

test('merit gives its second row once enough was paid', async () => {
    const { game, gm, turned, goOn } = await begin();
    DI.CtrlMgr.CtrlAchievement.openLayerAchievementMain();
    const window = await turned('AchievementMain');
    const { tab } = window;
    tab.tap('list.1.按钮_可领取');
    await goOn();
    // With the basic row taken, the same button now leads to the activation, as on the pass.
    expect([tab.text('list.1.按钮_领取.title'), window.page('激活')]).toEqual(['激活', '否']);
    tab.tap('list.1.按钮_领取');
    (await game.screen('AchievementActiveBounty')).tap('按钮_关闭');
    await gm('recharge goods_128', 1000);
    await goOn();
    // Paying makes the activation ready to take. The second row and the window's own item are then
    // taken separately, and only the item turns the window's page to taken.
    expect(window.page('激活')).toBe('可领取');
    tab.tap('list.1.按钮_可领取');
    await goOn();
    expect(tab.page('list.1.状态_高级')).toBe('已领取');
    window.tap('com_item');
    await goOn();
    expect(window.page('激活')).toBe('已领取');
});
