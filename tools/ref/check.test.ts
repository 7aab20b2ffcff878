import { mkdirSync, mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { check } from './check';
import { Known } from './Known';
import { decimal, gotoKey, goodsList, int, list, optional, orNone, record, ref, settings, table, text } from './table';

const base = {
    idConfig: table({
        columns: { key: text, fragmentFormula: int },
        rows: { heroFragment: { fragmentFormula: 100_000 } },
    }),
    hero: table({ key: ['resId'], columns: { resId: int }, rows: [{ resId: 600001 }] }),
    goto: table({ key: ['id'], columns: { id: int, key: text }, rows: { shop: { id: 1 } } }),
    skill: table({ key: ['resId'], columns: { resId: int }, rows: [] }),
};

/** What the build says of a table beside those above. */
function problemsOf(wrong: object): string[] {
    const tables = Object.entries({ ...base, wrong }).map(([name, one]) => ({
        name,
        path: `content/ref/${name}.ts`,
        table: one as never,
    }));
    return check(tables, new Known(tables, 'no such folder'));
}

const one = (columns: object, row: object) => ({
    key: ['id'],
    columns: { id: int, ...columns },
    rows: [{ id: 5, ...row }],
});

test.each<[string, object, string | undefined]>([
    ['a computed fraction', one({ cost: int }, { cost: 0.5 }), 'cost: 0.5 is no whole number'],
    ['a curve that left the numbers', one({ cost: int }, { cost: NaN }), 'cost: NaN is no whole number'],
    ['a number that lost its digits', one({ cost: decimal }, { cost: '1e+21' }), 'cost: "1e+21" is no decimal text'],
    ['a forgotten column', one({ name: text }, {}), 'name: is missing'],
    ['a column that rows may leave out', one({ name: optional(text) }, {}), undefined],
    ['a misspelt column', one({ name: optional(text) }, { nmae: '' }), 'nmae: no such column'],
    ['a row that is not there', one({ hero: ref('hero') }, { hero: 600002 }), 'hero: no hero "600002"'],
    ['0 for none', one({ hero: orNone(ref('hero')) }, { hero: 0 }), undefined],
    ['a table that is not there', one({ hero: ref('heroo') }, { hero: 1 }), 'hero: no table "heroo"'],
    ['a table that nobody has filled', one({ skill: ref('skill') }, { skill: 800001 }), undefined],
    ['a go-to key', one({ way: gotoKey }, { way: 'shpo' }), 'way: no goto "shpo"'],
    ['a fragment of a hero', one({ gives: goodsList }, { gives: [{ resId: 700001, number: 1 }] }), undefined],
    [
        'a fragment of nobody',
        one({ gives: goodsList }, { gives: [{ resId: 700009, number: 1 }] }),
        'gives: resId: no hero "600009"',
    ],
    [
        'goods of no kind',
        one({ gives: goodsList }, { gives: [{ resId: 1_500_000, number: 1 }] }),
        'gives: resId: 1500000 is no goods id',
    ],
    [
        'deep inside',
        one({ a: list(record({ b: list(int) })) }, { a: [{ b: [1] }, { b: [1, 0.1] }] }),
        'a: b: 0.1 is no whole number',
    ],
])('%s', (_, wrong, problem) => {
    expect(problemsOf(wrong)).toEqual(problem ? [`content/ref/wrong.ts, row 5, ${problem}`] : []);
});

test('settings are tested by the kind of each', () => {
    const wrong = settings({ speed: [int, 1.5], hero: [ref('hero'), 600001] });
    expect(problemsOf(wrong)).toEqual(['content/ref/wrong.ts, row "speed", value: 1.5 is no whole number']);
});

test('two rows with one key', () => {
    const wrong = table({
        key: ['id', 'level'],
        columns: { id: int, level: int },
        rows: [1, 2, 1].map((level) => ({ id: 7, level })),
    });
    expect(problemsOf(wrong)).toEqual(['content/ref/wrong.ts, row 7, 1: stands there twice']);
});

test('pictures and sounds have to exist once the first of their family does', () => {
    const folder = mkdtempSync(join(tmpdir(), 'resources-'));
    for (const name of ['audio', 'res/uiIcon', 'fgui']) mkdirSync(join(folder, name), { recursive: true });
    writeFileSync(join(folder, 'res/uiIcon/征战_背景_防线.png'), '');
    writeFileSync(join(folder, 'fgui/日历.json'), JSON.stringify({ items: [{ name: '擂台' }] }));
    const known = new Known([], folder);

    const there = ['征战_背景_防线.png', 'ui://日历/擂台'];
    const missing = ['征战_背景_遗迹.png', 'ui://日历/雷台'];
    const notMade = ['征战_图标_遗迹.png', 'ui://商店/擂台', 'close.mp3'];
    expect([...there, ...missing, ...notMade].map((address) => known.missingAsset(address))).toEqual([
        undefined,
        undefined,
        'no "征战_背景_遗迹.png"',
        'no "ui://日历/雷台"',
        undefined,
        undefined,
        undefined,
    ]);
    expect([...known.open.keys()]).toEqual(['征战_图标_*.png', 'ui://商店/*', '*.mp3']);
});
