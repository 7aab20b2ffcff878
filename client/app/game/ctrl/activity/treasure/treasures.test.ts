/*
 * Plays the activities as a player would: a real client is driven against a game world that the
 * test changes directly. `enter` prepares a role and hands out `gm`, which moves the clock or
 * calendar, and `buy`, which pays in the world and clears away the reward window that follows.
 * Because the client learns of such changes with a delay, the tests run the game for a while or
 * wait for a condition before they look. The bar's arithmetic is tested apart, without a game.
 */
import { expect, test, vi } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { List } from '#platform/ui/list/List';
import { runGm } from '#server/gm';
import { settle } from '#server/people/population';
import { grant } from '#server/player/goods';
import { pay } from '#server/trade/pay';
import { TestGame } from '#tests/TestGame';
import { barValue } from './drawSteps';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 6000;
const REWARD = 'ProxyRewardGet';

/**
 * The role gets its goods and season while the game is being entered; the given lines run
 * afterwards, when the client is already there to notice them.
 */
async function enter(...lines: string[]) {
    const game = await TestGame.enter('city', (turn) => {
        settle(turn.as(0));
        runGm(turn, 'season 2');
        grant(turn, [{ resId: 6, number: 5000 }]);
    });
    const gm = async (line: string): Promise<void> => {
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()!.id);
        await game.run(SYNC);
    };
    // One after another, since a later line may build on an earlier one: the day is set before the
    // hour within it.
    for (const line of lines) await gm(line);
    DI.ModelMgr.ModelRole.showDiamondTips = false;
    const buy = async (product: string): Promise<void> => {
        game.world.game.change((turn) => pay(turn, product), DI.CacheMgr.getCmdRole()!.id);
        await closeRewards(game);
    };
    return { game, gm, buy };
}

async function closeRewards(game: TestGame): Promise<void> {
    // Waits for a first reward window, then unloads one after another until none is left. The 500
    // between two looks lets a queued window come up, so a single close wouldn't do. Call it just
    // where a reward is due.
    for (await game.screen(REWARD); UIMgr.instance.checkProxyByName(REWARD); await game.run(500)) {
        (UIMgr.instance.getProxyByName(REWARD) as UIProxy | undefined)?.unload();
    }
    await game.run(1000);
}

test.each([
    [3, 30],
    [10, 60],
    [12, 72],
    [30, 120],
    [45, 150],
])('after %i draws the bar stands at %i', (draws, value) => {
    // After 12 draws two parts are full and the third has 2 of its 5: 30 + 30 + 30 * 2 / 5 = 72.
    // The last part has no upper limit, so 45 draws give 90 + 30 * 30 / 15 = 150, beyond the 120
    // of four full parts.
    const steps = [3, 10, 15, 30].map((times) => ({ times }));
    expect(barValue(steps, draws)).toBeCloseTo(value);
});

test('30 yuan turn the wheel three times, which is rewarded once', async () => {
    const { game, buy } = await enter('serverDay 5');
    DI.CtrlMgr.CtrlActivity.openWelfareMain('ProxyTabActivityTreasure');
    const window = await game.screen('WelfareMain');
    await game.until(() => window.proxy.tabInitFinish);
    await buy('goods_30');
    const { tab } = window;
    tab.tap('btn_skip');
    // The reward of one turn has to be closed before the next tap, or `closeRewards` would not
    // match the turns one to one.
    for (let i = 0; i < 3; i++) {
        tab.tap('btn_ok');
        await closeRewards(game);
    }
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    // The three turns are used up, so a fourth tap must end in the tip alone.
    tab.tap('btn_ok');
    expect(showTip.mock.lastCall).toEqual(['抽奖次数不足，充值后获得']);
    showTip.mockRestore();
    expect([tab.at('light0').visible, tab.at('light1').visible]).toEqual([true, false]);
    // Taking the reward must put out its light, which shows that it can't be taken twice.
    tab.tap('reward0');
    await closeRewards(game);
    expect(tab.at('light0').visible).toBe(false);
});

test('the ranking of the rich grows page by page, and a purchase keeps its top; at midnight it ends with a mail', async () => {
    // Ten minutes before midnight, so that the later jump to 00:00 passes the end of the activity.
    const { game, gm, buy } = await enter('serverDay 11', 'hour 23:50');
    DI.CtrlMgr.CtrlActivity.openFabulouslyRichRank();
    const screen = await game.screen('ProxyLayerActivityFabulously');
    const list = screen.at<List>('list');
    await game.until(() => list.itemCount === 10);
    for (const count of [20, 30]) {
        // Stands in for the player's pull at the end of the list; each one adds ten rows, from 10
        // to 20 to 30.
        list.emit('pullUp', list);
        await game.until(() => list.itemCount === count);
    }
    await buy('goods_128');
    await game.until(() => screen.text('文本_我的积分').includes('3840'));
    // The refresh after the purchase must neither throw away the loaded pages nor lose the first
    // place from the top row.
    expect([list.itemCount, screen.text('list.1.文本_排名')]).toEqual([30, '1']);
    const showTip = vi.spyOn(DI.CtrlMgr.CtrlTip, 'showTip');
    await gm('hour 00:00');
    expect(showTip.mock.calls).toContainEqual(['活动已结束']);
    expect(UIMgr.instance.checkProxyByName('ProxyLayerActivityFabulously')).toBe(false);
    showTip.mockRestore();
    const { mails } = Object.values(game.world.game.state.roles).find((role) => !role.script)!;
    expect(mails.filter(({ text }) => text.includes('财富排行')).length).toBe(1);
});

test('whoever closes the casting while its light runs sees what he has won, and can cast again', async () => {
    const { game } = await enter('serverDay 11');
    const ctrl = await DI.CtrlMgr.getCtrlCastTreasure();
    ctrl.openLayerCastTreasureMain();
    const screen = await game.screen('CastTreasureMain');
    await game.run(500);
    screen.tap('按钮_抽十次');
    // The window stops taking touches while the casting runs, so this is the moment to close it
    // midway.
    await game.until(() => !screen.proxy.ui!.com.touchable);
    (screen.proxy as UIProxy).unload();
    await closeRewards(game);
    const again = await game.open('CastTreasureMain');
    // The lock of the interrupted casting must not carry over into the newly opened window.
    expect(again.proxy.ui!.com.touchable).toBe(true);
    await game.run(300);
    again.tap('按钮_抽一次');
    await closeRewards(game);
    // Ten casts and one make 11, and 89 + 11 = 100.
    expect(again.text('文本_次数')).toContain('89');
});
