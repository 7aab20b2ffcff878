/*
 * Pins down the edge cases of Func: what counts as a number or a record, how an address is split,
 * and which bounds a random number keeps.
 */
import { expect, test, vi } from 'vitest';
import { Func } from './Func';

vi.spyOn(console, 'warn').mockImplementation(() => {});

test.each([
    ['12.5', 12.5],
    [0, 0],
    ['', -1],
    [' ', -1],
    ['12px', -1],
    ['1-2', -1],
    [null, -1],
    [undefined, -1],
    [Number.NaN, -1],
])('the number of %j is %j', (value, expected) => {
    expect(Func.toNum(value, -1)).toBe(expected);
});

test.each([
    ['', {}],
    ['{"type": 1}', { type: 1 }],
    ['[1, 2]', [1, 2]],
    ['{"type', undefined],
    ['{broken}', undefined],
    ['12', undefined],
    [12, undefined],
])('the record of %j is %j', (text, expected) => {
    expect(Func.getJsonDataByStr(text)).toEqual(expected);
});

// Only what lies between the first and second "?" is read, so `debug` is dropped. Of two equal
// names the last wins, and a piece without a name is left out.
test('parameters of an address', () => {
    expect(Func.getUrlParams('http://a.b/?qudao=3&sdk=&channel&=x&name=%20&qudao=4?debug=1')).toEqual({
        qudao: '4',
        sdk: '',
        channel: undefined,
        name: '%20',
    });
    expect(Func.getUrlParams('http://a.b/')).toEqual({});
});

test('random numbers reach both ends and nothing beyond', () => {
    const drawn = new Set(Array.from({ length: 500 }, () => Func.random(1, 3)));
    expect(drawn).toEqual(new Set([1, 2, 3]));
});
