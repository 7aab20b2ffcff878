/*
 * Plays through the main ranking window against the game's own server: its tabs, its pages and its
 * lock for new players. The first test needs other players, which `people` settles before the game
 * is entered.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { UIMgr } from '#framework/layer/UIMgr';
import { settle } from '#server/people/population';
import type { Turn } from '#server/Turn';
import { TestGame } from '#tests/TestGame';

const people = (turn: Turn): void => settle(turn.as(0));

test('each ranking shows others and what they have achieved, and turns its pages', async () => {
    const game = await TestGame.enter('city', people);
    DI.CtrlMgr.CtrlRank.openLayerRankMain('ProxyTabRankAchievement');
    const window = await game.screen('ProxyRankMain');
    // Tabs are counted from 1 in the order of the window's list. The wait matters, since the rows
    // come from the server.
    const turnTo = async (tab: number): Promise<void> => {
        window.tap(`分页列表.分页列表.${tab}`);
        await game.until(() => window.proxy.tabInitFinish);
        await game.run(300);
    };
    await game.until(() => window.proxy.tabInitFinish);
    expect(Number(window.tab.text('list.1.文本_战功'))).toBeGreaterThanOrEqual(5000);
    expect(window.tab.text('组件_底部.文本_我的排名')).toMatch(/^\d+$/);
    // Tab 4 is missing because the window was opened on it and it is checked above. In the last
    // tab the player has no place yet.
    for (const [tab, shown, mine] of [
        [1, '文本_战力', /^\d+$/],
        [2, '文本_英雄', /^\d+$/],
        [3, '文本_关卡', /^\d+$/],
        [5, '文本_任务等级', /^未上榜$/],
    ] as const) {
        await turnTo(tab);
        expect(window.tab.text(`list.1.${shown}`)).not.toBe('');
        expect(window.tab.text('组件_底部.文本_我的排名'), shown).toMatch(mine);
    }
    await turnTo(1);
    const pageIs = (): string => window.tab.text('组件_底部.文本_页').split('/')[0]!;
    // On the first page, going back must leave the page at 1.
    window.tab.tap('组件_底部.按钮_上一页');
    expect(pageIs()).toBe('1');
    window.tab.tap('组件_底部.按钮_下一页');
    await game.run(300);
    // A first row placed below 1 shows that the rows have changed too, and not just the page
    // number.
    expect([pageIs(), Number(window.tab.text('list.1.文本_排名')) > 1]).toEqual(['2', true]);
});

test('rankings are closed to the lowest rank', async () => {
    const game = await TestGame.enter('new');
    DI.CtrlMgr.CtrlRank.openLayerRankMain();
    await game.run(500);
    expect(UIMgr.instance.checkProxyByName('ProxyRankMain')).toBe(false);
});
