/*
 * Checks how texts and inputs get their words, size and taps. Sizes come straight from the layout,
 * so these tests need no drawing; only the link and input tests open a TestStage. With each letter
 * as wide as the text is high, an expected width is the number of letters times the size of 20.
 */
import { expect, test, vi } from 'vitest';
import { TestStage } from '../testing/TestStage';
import { Com } from '../Com';
import { hooks } from '../hooks';
import type { TextKid } from '../packed';
import { UIPackage } from '../UIPackage';
import { Input } from './Input';
import { Text } from './Text';

// No width table: each letter is as wide as the text is high.
const make = (kid: Partial<TextKid>): Text => new Text().setup({ x: 0, y: 0, w: 0, h: 0, size: 20, ...kid });

test('variables are filled in when they are flushed, and braces in their values stay', () => {
    const text = make({ auto: 3, text: '{cur}/{max}' });
    text.setVar('cur', '{max}').setVar('max', 10);
    expect(text.text).toBe('{cur}/{max}');
    // One pass over the template puts in both values, so the `{max}` that arrives as the value of
    // `cur` is not looked up again.
    text.flushVars();
    expect(text.text).toBe('{max}/10');
    // The template still has its braces and `max` keeps its 10, so setting the changed variable is
    // enough.
    text.setVar('cur', 3).flushVars();
    expect(text.text).toBe('3/10');
});

test('a page that changes the words keeps the values', () => {
    const text = make({ auto: 3, text: '{n}级' });
    text.setVar('n', 5).flushVars();
    // `look` replaces the template and then flushes again because variables exist; otherwise the
    // braces would be shown.
    text.look('text', '满级{n}');
    expect(text.text).toBe('满级5');
});

test('a sample keeps its room, and is never read before code has filled it', () => {
    const text = make({ auto: 3, text: '{cur}/{max}', sample: true });
    // Eleven letters of 20 make 220, although `text` reads as empty.
    expect([text.text, text.width]).toEqual(['', 220]);
    text.setVar('cur', 3).setVar('max', 10).flushVars();
    expect([text.text, text.width]).toEqual(['3/10', 80]);
    const name = make({ auto: 3, text: '石守桥', sample: true });
    // Somebody may be called like that.
    name.text = '石守桥';
    // The new words equal the sample, so comparing them alone would skip the assignment; the
    // setter also asks whether the text is still a sample.
    expect(name.text).toBe('石守桥');
});

test('a text of fixed width becomes smaller, and is cut where that is not enough', () => {
    const text = make({ w: 100, h: 26, text: '五个字正好' });
    expect(text.fontSize).toBe(20);
    // Six letters need 120, so the size falls to floor(100 / 6) = 16, still above the smallest, 20
    // * 0.7 = 14.
    text.text = '六个字小一些';
    expect([text.fontSize, text.width, text.height]).toEqual([16, 100, 26]);
    // Ten letters would need size 10, so 14 holds and the line is cut to 100 / 14, about 7.1
    // letters. `textWidth` stays 200 because it is measured at full size before the cut.
    text.text = '这么多字怎么也放不下';
    expect([text.fontSize, text.textWidth]).toEqual([14, 200]);
    // A new width starts over from the full size, and ten letters now fit.
    text.width = 200;
    expect(text.fontSize).toBe(20);
});

test('a text without a fixed size moves its neighbours', () => {
    const kid = { t: 'text', y: 0, h: 26, size: 20 };
    const com = {
        as: 'com',
        w: 300,
        h: 100,
        kids: [
            { ...kid, n: 'name', x: 0, w: 40, auto: 1, text: '两字' },
            { ...kid, n: 'level', x: 50, w: 20, auto: 1, text: '级' },
        ],
        moves: [['w0', 1, 1, 0, 0, 0]],
    };
    UIPackage.add({ id: 'texttest', name: 'texts', items: [{ type: 'component', id: 'abcde', name: 'row', com }] });
    const row = UIPackage.create('ui://texts/row') as Com;
    // Two letters become four: the name grows from 40 to 80, and the level moves by the same 40,
    // from 50 to 90.
    row.tm('name').text = '有四个字';
    expect(row.tm('level').x).toBe(90);
});

test('a tap on a link reports it, one beside it goes on to the row', async () => {
    const row = new Com();
    const text = make({ auto: 3, rich: true, text: `去<a href='city:1'>首府</a><br/><a href='city:2'>边城</a>` });
    row.setSize(200, 100).addChild(text);
    const ui = await TestStage.open(row);
    const taps: string[] = [];
    row.setClick(() => taps.push('row'));
    text.setOn('link', ({ href }) => taps.push(href));
    // In the first line 去 covers x 0 to 20 and its link 20 to 60; the second line's link ends at
    // 40, so 70 misses it. A hit is taken by the text, a miss goes on to the row.
    for (const [x, y] of [
        [30, 10],
        [10, 10],
        [10, 40],
        [70, 40],
    ] as const)
        ui.tap({ x, y });
    expect(taps).toEqual(['city:1', 'row', 'city:2', 'row']);
});

test('colours in a text that is not rich are shown as typed, and reported', () => {
    const error = vi.spyOn(hooks, 'error').mockImplementation(() => {});
    // The tags count as letters here: 15 + 2 + 8 = 25.
    expect(make({ auto: 3, text: '[color=#52a731]12[/color]' }).textWidth).toBe(25 * 20);
    expect(error).toHaveBeenCalledOnce();
    error.mockRestore();
});

test('an input takes its text without a page, and reports the end of editing once', async () => {
    const layer = new Com();
    const input = new Input().setup({
        t: 'input',
        x: 0,
        y: 0,
        w: 200,
        h: 40,
        size: 20,
        prompt: '名字',
        password: true,
    });
    layer.setSize(300, 100).addChild(input);
    const ui = await TestStage.open(layer);
    const typed: string[] = [];
    input.setOn('editEnd', (one) => typed.push(one.text));
    ui.tap({ x: 10, y: 10 });
    input.text = '[color=#ff0000]';
    // PageField calls `blur` from several events, such as a press on the canvas or the Enter key,
    // so a repeated call must not report again.
    input.blur();
    input.blur();
    expect(typed).toEqual(['[color=#ff0000]']);
});

test('letters that are revealed one by one stand where they will stand in the end', () => {
    const text = make({
        w: 100,
        h: 80,
        auto: 2,
        wrap: true,
        rich: true,
        text: '天[color=#b10404]黑[/color]以后没有人出门',
    });
    const places = (): number[][] => {
        const all: number[][] = [];
        text.paragraph.walk(text.width, 0, (_letter, _run, x, middle) => void all.push([x, middle]));
        return all;
    };
    // Taken while `shown` is still Infinity, so this is the complete layout.
    const whole = places();
    expect(text.length).toBe(whole.length);
    const { height } = text;
    for (let letters = 0; letters <= whole.length; letters++) {
        // Only the limit where `walk` stops changes, not the lines. The places must therefore be
        // the beginning of the full list, from no letters up to all of them.
        text.reveal(letters);
        expect([places(), text.height]).toEqual([whole.slice(0, letters), height]);
    }
});
