/*
 * Plays the war for the capital through the client's own screens against a game world in the same
 * process: GM lines move the clock or change the world, game.run lets the client catch up, and the
 * tests then read and tap what is shown. dayOfWar is the common start and returns the helpers.
 * Within a test the order of steps matters, since each builds on the state that the last one left.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CAPITAL } from '#app/game/model/world/cityRules';
import { UIMgr } from '#framework/layer/UIMgr';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';

/** So long the client may take to notice that the clock was moved. */
const SYNC = 4000;

const isOpen = (name: string): boolean => UIMgr.instance.checkProxyByName(name);

/** A player who has come into the game on a day of war, before anything is announced. */
async function dayOfWar() {
    const game = await TestGame.start();
    const gm = async (line: string): Promise<void> => {
        // The role is looked up at each call, so the line runs for whoever is in the game by then.
        game.world.game.change((turn) => runGm(turn, line), DI.CacheMgr.getCmdRole()?.id);
        await game.run(SYNC);
    };
    // The day is set before play, so that the player comes in on a day of war and meets the notice
    // that is closed next.
    game.world.game.change((turn) => runGm(turn, 'serverDay 13'));
    await game.play('city');
    (await game.screen('CaptialWarDayNotice')).tap('com_pub_layer.btn_close');
    await game.until(() => !isOpen('CaptialWarDayNotice'));
    /** What the secretary says, if she does. */
    const words = async (): Promise<string> => {
        if (!isOpen('GuideDialog')) return '';
        const dialog = await game.screen('GuideDialog');
        while (isOpen('GuideDialog')) {
            dialog.tap('text_left_content');
            // A tap can leave the dialog open with no text yet, so the loop goes on until there is
            // one. It is read before the last tap closes the dialog.
            if (isOpen('GuideDialog') && dialog.text('text_left_content')) break;
        }
        const text = dialog.text('text_left_content');
        dialog.tap('text_left_content');
        await game.until(() => !isOpen('GuideDialog'));
        return text;
    };
    /** Turns to a tab, with what it asks for. */
    const shown = async (tab: string): Promise<void> => {
        await game.until(() => game.top.tab.proxy.className === tab && game.top.tab.proxy.ui?.enterFinsh);
        // A tab that has been entered may still wait for its reply; this leaves time for it.
        await game.run(500);
    };
    return { game, gm, words, shown };
}

test('on a day of war both notices come in time, the winner is shown once, and the next day nothing is left of it', async () => {
    const { gm, words, game } = await dayOfWar();
    const { ModelCaptialWar, ModelTime } = DI.ModelMgr;
    // A minute before the first notice nothing may be said, which ties the words that follow to
    // 19:00.
    await gm('hour 18:59');
    expect(await words()).toBe('');
    await gm('hour 19:00');
    expect(await words()).toContain('[/color]开启');
    await gm('hour 20:00');
    expect(await words()).toContain('已经开启');
    expect(ModelCaptialWar.checkIsEnd()).toBe(false);
    await gm('hour 21:00');
    (await game.screen('CaptialWarWinForce')).tap('btn_ok');
    // An hour after the winner was dismissed, the screen must not have come back.
    await gm('hour 22:00');
    expect([isOpen('CaptialWarWinForce'), ModelCaptialWar.checkIsEnd()]).toEqual([false, true]);
    // Midnight turns day 13 into 14, which is no day of war, so the icon goes. Day 17 is one
    // again, and its notice comes at the same hour.
    await gm('hour 00:00');
    expect([ModelCaptialWar.checkIsShowIcon(), ModelTime.openServerDay]).toEqual([false, 14]);
    await gm('serverDay 17');
    await gm('hour 19:00');
    expect(await words()).toContain('[/color]开启');
});

test('who has fought finds himself in the ranking, and takes his rewards one after the other', async () => {
    const { game, gm, words, shown } = await dayOfWar();
    const { id } = DI.CacheMgr.getCmdRole()!;
    await gm('hour 20:00');
    await words();
    // Written straight into the state of the world, so no battle has to be fought. It comes before
    // the screen is opened, whose requests then find it.
    game.world.game.change(({ state }) => void (state.world.capitalWar.merit[id] = 120_000));
    const war = await game.open('CaptialWarMain');
    await game.until(() => war.tab.text('组件_底部.文本_我的排名') === '1');
    expect(war.tab.text('list.1.文本_战功')).toBe('120000');
    war.tap('com_tabs.分页列表.3');
    await shown('CaptialWarTotal');
    expect(war.tab.text('text_achievement')).toBe('120000');
    const pages = (): (string | undefined)[] => [1, 2, 3].map((row) => war.tab.page(`list.${row}.状态`));
    // 120000 reaches the first two goals but not the third.
    expect(pages()).toEqual(['可领取', '可领取', '未达成']);
    war.tab.tap('list.1.btn_get');
    await game.screen('ProxyRewardGet');
    // The taken reward has gone to the end of the list: the second one is now in row 1, and rows 2
    // and 3 show goals not yet reached.
    expect(pages()).toEqual(['可领取', '未达成', '未达成']);
});

test('the badge over the capital leads to its daily reward, which can be had once', async () => {
    const { game, gm, shown } = await dayOfWar();
    // Gives the capital to the player's own force; updateBtn would otherwise show 不可领取.
    await gm(`take ${CAPITAL} 1`);
    const capital = await game.open('CaptialWarResult');
    await shown('CaptialOwner');
    expect(capital.tab.page('领取')).toBe('可领取');
    capital.tab.tap('btn_get');
    await game.screen('ProxyRewardGet');
    expect(capital.tab.page('领取')).toBe('已领取');
    // The reward window is closed, and seen to be closed, before the tabs beneath it are tapped.
    DI.CtrlMgr.CtrlTip.rewardGet.unload();
    await game.until(() => !isOpen('ProxyRewardGet'));
    capital.tap('com_tabs.分页列表.2');
    await shown('CaptialPrivilege');
    // This page needs a getTrainBuffRate above 0, so it shows that the bonus has reached the
    // model.
    expect(capital.tab.page('状态')).toBe('生效中');
});
