/*
 * Plays two short sessions through the whole client and its in-process server, to show that
 * grants, dialogs and taps work and that a player's state ends with his test.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { grant } from '#server/player/goods';
import { TestGame } from './TestGame';

test('a player enters, reads a question and answers it', async () => {
    const game = await TestGame.enter('new', (turn) => grant(turn, [{ resId: roleProperty.gold, number: 1234 }]));
    expect(DI.CacheMgr.getCmdRole()!.gold).toBe('1234');
    let isSure = false;
    const question = await game.open('ProxyTip', { tip: '确定吗？', rightCallback: () => (isSure = true) });
    expect(question.text('文本_内容')).toBe('确定吗？');
    expect(question.page('按钮类型')).toBe('单按钮');
    question.tap('按钮_确定');
    // Game time moves only in `run`: 500 ms make 31 frames of 16 ms and one of 4, in which the
    // dialog can close.
    await game.run(500);
    expect(isSure).toBe(true);
    expect(() => question.text('文本_内容')).toThrow('closed');
});

test('the next player finds a new world', async () => {
    await TestGame.enter('new');
    // The client program goes on from the test before, but `start` gave it a new `TestWorld`, so
    // the 1234 gold is gone.
    expect(DI.CacheMgr.getCmdRole()!.gold).toBe('0');
});
