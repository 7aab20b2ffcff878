/*
 * Plays one corpse invasion through the screens, from the choice of heroes to the taking of the
 * reward, and checks that one of two tries is used up.
 */
import { expect, test } from 'vitest';
import { TestGame } from '#tests/TestGame';

test('heroes go into the corpse invasion; their kills rise, wait, and are paid once', async () => {
    const game = await TestGame.enter('city');
    const screen = await game.open('CorpseInvasion');
    await game.until(() => screen.text('文本_次数').includes('2[/color]/2'));
    expect(screen.page('状态')).toBe('可战斗');
    screen.tap('btn_combat');
    const heroes = await game.screen('CorpseInvasionSelectHeros');
    // The strongest are chosen on opening, so a tap on one of them takes that hero out. At least
    // one has to remain, or the next tap would only bring up a tip.
    heroes.tap('list.1');
    heroes.tap('按钮_确定');
    await game.until(() => screen.page('状态') === '正在战斗');
    await game.until(() => screen.page('状态') === '战斗结束');
    screen.tap('btn_get');
    await game.until(() => screen.page('状态') === '可战斗');
    await game.run(4000);
    expect(Number(screen.text('文本_累计'))).toBeGreaterThan(0);
    expect(screen.text('文本_次数')).toContain('1[/color]/2');
});
