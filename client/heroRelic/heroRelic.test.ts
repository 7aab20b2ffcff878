/*
 * Plays one relic stage through the screens a player taps, from the hub to the claimed reward, and
 * keeps hold of the map opened before the fight to see its state change.
 */
import { expect, test } from 'vitest';
import { TestGame } from '#tests/TestGame';
import { seeVictory } from '#tests/seeVictory';

test('a player clears the first stage of the relics, takes its rewards, and finds the next one open', async () => {
    // With the stars emptied, the left stage starts open and the right one locked, whatever the
    // role held before.
    const game = await TestGame.enter('late', (turn) => void (turn.role.relic.stars = {}));
    const hub = await game.open('Duplicate');
    hub.tap('list_enter.4');
    const map = await game.screen('HeroRelicMain');
    expect([map.page('list.1.组件_关卡_左.状态'), map.page('list.1.组件_关卡_右.状态')]).toEqual(['可挑战', '未解锁']);
    map.tap('list.1.组件_关卡_左.按钮_点击');
    const stage = await game.screen('HeroRelicStage');
    stage.tap('btn_fight');
    const lineUp = await game.screen('HeroRelicSelectHero');
    lineUp.tap('按钮_挑战');
    await seeVictory(game);
    const report = await game.screen('HeroRelicReport');
    expect([report.page('状态'), report.text('文本_分数左'), report.text('文本_分数右')]).toEqual(['胜', '5', '0']);
    report.tap('按钮_确定');

    const again = await game.screen('HeroRelicStage');
    await game.until(() => again.page('可领取') === '是');
    again.tap('btn_get');
    // Once the reward is taken, the same screen goes on to preview the one for two stars.
    await game.until(() => again.text('文本_描述') === '2星奖励预览');
    await game.until(() => map.page('list.1.组件_关卡_右.状态') === '可挑战');
    expect(map.page('list.1.组件_关卡_左.星数')).toBe('5');
});
