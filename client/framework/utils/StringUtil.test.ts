/*
 * Checks that inserted arguments are neither expanded nor searched again, and that cutting counts
 * whole characters.
 */
import { expect, test } from 'vitest';
import { StringUtil } from './StringUtil';

test('patterns take their arguments as they are', () => {
    expect(StringUtil.format('{0}月{1}日，{1}', 5, '$&{0}')).toBe('5月$&{0}日，$&{0}');
    expect(StringUtil.format('{0}/{1}', 1)).toBe('1/{1}');
    expect(StringUtil.formatS('升级%s次，共%s次', [3, '%s'])).toBe('升级3次，共%s次');
});

// The lorry is one character though it takes two UTF-16 units; with the mark, five characters and
// "…" make six.
test('a shortened text has the length asked for, with whole characters', () => {
    expect(StringUtil.cutString2('废土补给🚚到了', 6, true)).toBe('废土补给🚚…');
    expect(StringUtil.cutString2('废土补给🚚到了', 5)).toBe('废土补给🚚');
    expect(StringUtil.cutString2('废土', 2, true)).toBe('废土');
});
