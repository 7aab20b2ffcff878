/*
 * Plays the tournament through its screens, from sign-up to the hall, on a test server whose clock
 * is set by GM commands. Both tests enter a game of their own and move the hour only forward,
 * because the hour decides which screen comes up. What the server sends arrives later, so values
 * that change are awaited with until before the test goes on.
 */
import { expect, test } from 'vitest';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';
import type { TestScreen } from '#tests/TestScreen';

/** A player on the morning of the first tournament. */
const enter = (): Promise<TestGame> => TestGame.enter('late', (turn) => runGm(turn, 'serverDay 3'));

/** From the hub to the screen of the hour. */
async function openTournament(game: TestGame, name: string): Promise<TestScreen> {
    const hub = await game.open('Duplicate');
    hub.tap('list_enter.5');
    return game.screen(name);
}

/** Moves the server's clock; the client hears of it in a moment. */
async function setHour(game: TestGame, time: string): Promise<void> {
    game.world.game.change((turn) => runGm(turn, `hour ${time}`));
    await game.run(4000);
}

test('a player enters, lines up, and sees his group fight as soon as it does', async () => {
    const game = await enter();
    const hall = await openTournament(game, 'TournamentEnroll');
    hall.tap('组件_报名组件.按钮_报名');
    const lineUp = await game.screen('TournamentChooseHero');
    // A function, so that each call reads the rows afresh after the swap.
    const names = (): string[] => [1, 2, 3].map((i) => lineUp.text(`list.${i}.文本_名字`));
    const [first, second, third] = names();
    // In the first tournament three places are open; the fourth names the second tournament as the
    // one that opens it.
    expect(lineUp.text('list.4.文本_提示')).toBe('第2届开放');
    lineUp.tap('list.1');
    const heroes = await game.screen('TournamentSelectHero');
    expect(heroes.text('list.2.text_index')).toBe('第2阵');
    heroes.tap('list.2');
    heroes.tap('按钮_确定');
    // Choosing the hero of place 2 for place 1 must swap the two; the wait covers the save and the
    // redraw.
    await game.until(() => names()[0] === second);
    expect(names()).toEqual([second, first, third]);

    await setHour(game, '19:00');
    const group = await game.screen('TournamentFightingView');
    await game.until(() => group.text('list1.1.文本_胜场') === '0胜');
    expect(group.page('list2.1.对阵_0.状态')).toBe('未开始');
    group.tap('选项_奖励');
    const rewards = await game.screen('RankReward');
    expect(rewards.proxy.initParams.rows.at(-1).index).toEqual([769, 1024]);
    rewards.tap('com_pub.btn_close');
    await setHour(game, '19:40');
    await game.until(() => group.page('list1.1.晋级') === '是');
    await setHour(game, '19:45');
    await game.until(() => group.page('组件_底部.轮次') === '1');
    group.tap('list2.1.对阵_1');
    const replay = await game.screen('Battle');
    expect(replay.page('stageCom.uiCom.战斗.类型')).toBe('王者争霸');
    // The finals begin, but he sees his fight to its end.
    await setHour(game, '21:00');
    expect(game.top.proxy).toBe(replay.proxy);
    replay.tap('stageCom.uiCom.战斗.按钮_返回');
    await game.screen('TournamentEight');
});

test('the finals lead to the hall, where the winner is worshipped once a day', async () => {
    const game = await enter();
    await setHour(game, '21:00');
    const finals = await openTournament(game, 'TournamentEight');
    await game.until(() => finals.page('八强_7.选手') === '有');
    finals.tap('八强_0');
    const wager = await game.screen('TournamentWager');
    // The slider starts at the highest bet, so this is the price before anyone moves it.
    expect(wager.text('btn_buy.文本_价格')).toBe('100');
    // Closed without a bet: the rest of the test needs none.
    wager.tap('com_pub_layer.btn_close');
    await setHour(game, '22:00');
    await game.until(() => finals.page('冠军') === '有');
    await setHour(game, '22:05');
    const hall = await game.screen('TournamentEnroll');
    hall.tap('list.1.按钮_膜拜');
    await game.screen('ProxyRewardGet');
    // One tap on the first row marks all three as done.
    expect([1, 2, 3].map((i) => hall.page(`list.${i}.膜拜`))).toEqual(['完成', '完成', '完成']);
});
