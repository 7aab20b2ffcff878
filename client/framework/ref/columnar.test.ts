/*
 * Checks the packed form of a table once cell by cell, then by packing and unpacking rows that
 * could be mistaken on the way.
 */
import { expect, test } from 'vitest';
import { pack, unpack } from './columnar';

test('columns that some rows lack stand last, and rows end with their last value', () => {
    const rows = [
        { id: 39, key: 'moneyIncomeRate', condition: [], gotoDesc: '钞票产量达到X' },
        { id: 40, key: 'shop', condition: [], tips: '暂未开启' },
        { id: 41, key: 'tech', condition: [], param: { tips: '暂未开启' }, tips: '暂未开启' },
    ];
    // The text in two tips cells moves to sv; its copy inside param is no cell and stays. Row 39
    // lacks param and tips, so it ends after four cells.
    const packed = pack(rows);
    expect(packed).toEqual({
        c: 1,
        k: ['condition', 'id', 'key', 'gotoDesc', 'param', 'tips'],
        sv: ['暂未开启'],
        v: [
            [[], 39, 'moneyIncomeRate', '钞票产量达到X'],
            [[], 40, 'shop', null, null, '>}0'],
            [[], 41, 'tech', null, { tips: '暂未开启' }, '>}0'],
        ],
    });
    expect(unpack(JSON.parse(JSON.stringify(packed)))).toEqual(rows);
});

// A text like ">}0" is shared even when used once: with 'text' at place 0 it is written as ">}1"
// and read back whole.
test.each([
    ['no text twice', [{ a: 'x1', b: 0 }, { a: 'x2' }]],
    ['one letter many times', [{ a: 'x' }, { a: 'x' }, { a: 'x' }]],
    [
        'texts that look like places of others',
        [
            { a: '>}0', b: '>}1' },
            { a: '>}', b: '>}7' },
            { a: 'text', b: 'text' },
        ],
    ],
    ['such texts inside of lists', [{ a: ['>}0'] }, { a: [] }]],
    ['no rows', []],
])('%s', (_, rows) => expect(unpack(pack(rows))).toEqual(rows));
