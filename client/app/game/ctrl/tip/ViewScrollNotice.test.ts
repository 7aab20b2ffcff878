/*
 * Runs the announcement line inside a started test game and moves game time forward by hand to see
 * what is on the line at each moment. Every test gets a fresh game, component and notice.
 */
import { beforeEach, expect, test } from 'vitest';
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { TestGame } from '#tests/TestGame';
import { ViewScrollNotice } from './ViewScrollNotice';

let game: TestGame;
let com: Com;
let notice: ViewScrollNotice;
beforeEach(async () => {
    game = await TestGame.start();
    com = FW.FairyMgr.createCom('ui://提示/组件_滚动公告')!;
    notice = new ViewScrollNotice(com);
    // Vitest runs a function returned from beforeEach as the clean-up after each test.
    return () => notice.destroy();
});

/**
 * An empty string stands for a hidden line.
 */
const running = (): string => (com.visible ? com.tm('list').itemOf(0)!.tm('text').text : '');

test('announcements run one after the other, and again after ten minutes', async () => {
    notice.setNotices(['一', '二']);
    // Each text is checked first and the time passes afterwards. The first three waits make
    // 600,200 ms, just past the ten-minute timer, so the first text is running again.
    for (const [text, ms] of [
        ['一', 2400],
        ['二', 2400],
        ['', 595_400],
        ['一', 2400],
        ['二', 2400],
        ['', 0],
    ] as const) {
        expect(running()).toBe(text);
        await game.run(ms);
    }
});

test('an announcement waits while a window is open', async () => {
    notice.startScrollNotice('一'.repeat(20));
    await game.run(1000);
    const text = com.tm('list').itemOf(0)!.tm('text');
    const window = await game.open('ProxyTip', { tip: '？' });
    await game.run(50);
    // Copied as a number here, since the text's own x changes once it moves again.
    const { x } = text;
    await game.run(1000);
    expect([com.visible, text.x]).toEqual([false, x]);
    window.tap('按钮_确定');
    await game.run(200);
    expect(com.visible).toBe(true);
    expect(text.x).toBeLessThan(x);
});

test('marks and line breaks become blanks', () => {
    notice.startScrollNotice('甲<ps>乙<br/>丙\n丁');
    expect(running()).toBe('甲\u00a0\u00a0乙\u00a0丙\u00a0丁');
});

test('clearing the queue lets the text run on; clearing the line does not', () => {
    notice.startScrollNotice('一');
    notice.justClearTimeNotice();
    expect(running()).toBe('一');
    notice.clearTimeNotice();
    expect(running()).toBe('');
});
