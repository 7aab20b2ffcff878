/*
 * Checks that whole tags become runs, broken ones stay as text, and escaped player text never
 * forms a tag.
 */
import { expect, test } from 'vitest';
import { escapeText, readMarkup } from './markup';

test('colours, links and pictures become runs', () => {
    const source = `[color=#52A731]12[/color]/20<br/><a href='city:1201'>首府</a><img src="ui://聊天/emoji07"/>！`;
    // The link's end and the picture both begin a run at 8; the later one replaces the earlier, so
    // no run is empty.
    expect(readMarkup(source)).toEqual({
        text: '12/20\n首府\ufffc！',
        runs: [
            { start: 0, color: 0x52a731 },
            { start: 2 },
            { start: 6, href: 'city:1201' },
            { start: 8, src: 'ui://聊天/emoji07' },
            { start: 9 },
        ],
    });
});

test('a colour lasts until it ends, the one around it comes back', () => {
    expect(readMarkup('[color=#000001]a[color=#000002]b[/color]c').runs).toEqual([
        { start: 0, color: 1 },
        { start: 1, color: 2 },
        { start: 2, color: 1 },
    ]);
});

test.each(['[color=red]红', '[color=#52a73', '[/color]', '</a>', '<a href=x>', `<img src='a">`, '[#emoji7]', '3 < 5'])(
    '%s stays in the text',
    (source) => {
        // An end without a beginning is skipped before the reading position moves, so it is copied
        // along with the text that follows.
        expect(readMarkup(source)).toEqual({ text: source, runs: [{ start: 0 }] });
    },
);

test('what a player typed is shown, not obeyed', () => {
    const name = `[color=#ff0000]<a href='x'>[/color]<IMG src='y'/>`;
    const { text, runs } = readMarkup(`${escapeText(name)}说`);
    expect(runs).toEqual([{ start: 0 }]);
    expect(text.replaceAll('\u2060', '')).toBe(`${name}说`);
    // The bracket at the very end is escaped too, or it would join the words after it into a
    // colour tag.
    expect(readMarkup(`${escapeText('a[')}color=#ff0000]`).runs).toEqual([{ start: 0 }]);
    expect(escapeText('[#emoji7] 3 < 5')).toBe('[#emoji7] 3 < 5');
});
