/*
 * Runs the way from the recruiting screen to the cards and back through the whole game. The first
 * test goes through the stages of paying: two tickets, then diamonds after a notice, then diamonds
 * after a question. The second checks that a lost answer neither costs a second ticket nor keeps
 * the cards away.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { runGm } from '#server/gm';
import { TestGame } from '#tests/TestGame';

/**
 * The ticket for the second way to recruit; one draw takes one.
 */
const HIGH_TICKET = 210012;

test('a draw shows all that it brought, can be skipped and repeated, and asks before it takes diamonds', async () => {
    // Whoever has all heroes already sees no new ones.
    const game = await TestGame.enter('late', (turn) => runGm(turn, `set ${HIGH_TICKET} 2`));
    // Kept to compare at the end: of all the draws, only the third may cost diamonds.
    const { diamond } = DI.CacheMgr.getCmdRole()!;
    const screen = await game.open('ProxyHeroZhaomu');
    screen.tap('btn_2');
    const results = await game.screen('ProxyLayerHeroDrawCardGet');
    results.tap('按钮_跳过');
    await game.until(() => results.page('状态') === '结束');
    expect([results.page('list.10.面'), results.text('text_best')]).toEqual(['正', expect.stringContaining(' ×')]);
    // This draw takes the second and last ticket.
    results.tap('按钮_再抽');
    await game.until(() => results.page('状态') === '播放');
    results.tap('按钮_空');
    await game.until(() => results.page('状态') === '结束');

    // No tickets are left.
    results.tap('按钮_再抽');
    const shortage = await game.screen('ProxyHeroZhaomuTip');
    expect(shortage.text('text_need')).toBe('400');
    // The tick turns the notice off, so the next draw without tickets goes to the diamond question
    // instead.
    shortage.tap('按钮_勾选');
    shortage.tap('btn_ok');
    await game.until(() => results.page('状态') === '播放');
    results.tap('按钮_跳过');
    await game.until(() => results.page('状态') === '结束');
    results.tap('按钮_再抽');
    const question = await game.screen('UseDiamondTips');
    question.tap('btn_cancle');
    // Gives a draw that was sent in spite of the refusal time to arrive before the diamonds are
    // counted.
    await game.run(300);
    expect(DI.CacheMgr.getCmdRole()!.diamond).toBe(diamond - 400);
});

test('a draw whose answer is lost is paid once, and its cards come by themselves', async () => {
    const game = await TestGame.enter('late', (turn) => runGm(turn, `set ${HIGH_TICKET} 2`));
    const screen = await game.open('ProxyHeroZhaomu');
    game.loseAnswer('DrawcardAction');
    screen.tap('btn_2');
    const results = await game.screen('ProxyLayerHeroDrawCardGet');
    results.tap('按钮_跳过');
    await game.until(() => results.page('状态') === '结束');
    // One of the two tickets is left, so the draw was paid only once.
    expect(DI.ModelMgr.ModelBag.getBagItemNum(HIGH_TICKET)).toBe(1);
});
