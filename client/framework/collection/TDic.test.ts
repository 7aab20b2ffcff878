/*
 * Checks the order of the dictionary's keys and that its list of values stays one array, whichever
 * way entries are removed.
 */
import { expect, test } from 'vitest';
import { TDic } from './TDic';

test('whole numbers come first, then the order of setting', () => {
    const dic = new TDic<number>();
    // The long number is too large for an array index, so it keeps its place among the text keys.
    for (const key of ['10', '__proto__', '2', '98765432109876543', 'a']) dic.set(key, Number(key));
    expect(dic.keys).toEqual(['2', '10', '__proto__', '98765432109876543', 'a']);
    expect(dic.values.slice(0, 2)).toEqual([2, 10]);
    expect(dic.filterKeys((_, value) => value > 2)).toEqual(['10', '98765432109876543']);
});

test('the list of values stays the same one and up to date', () => {
    const dic = new TDic<string>();
    for (const key of [1, 2, 3, 4]) dic.set(key, `v${key}`);
    const { values } = dic;
    expect(dic.remove(2, true)).toBe(true);
    expect(values).toEqual(['v1', 'v3', 'v4']);
    expect(dic.remove(2)).toBe(false);

    dic.set(5, 'v5');
    // The list hasn't been read since `v5` was set and doesn't hold it, so there is nothing to cut
    // out and the next read builds it anew.
    dic.remove(5, true);
    dic.remove(1);
    dic.set(6, 'v6');
    dic.remove(3, true);
    expect(dic.values).toBe(values);
    expect(values).toEqual(['v4', 'v6']);
    dic.clear();
    expect(dic.values).toEqual([]);
});
