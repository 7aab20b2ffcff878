/*
 * Runs the checks on small tables made up here and compares the whole list of problems, so that a
 * line too many fails as well as a missing one. The cases on tables go through problemsOf, which
 * sets one table named wrong beside a few fixed ones and hands them all to check. Screens and
 * assets are asked of ClientNames and Known directly, since problemsOf gives Known neither a
 * client nor any assets.
 */
import { expect, test } from 'vitest';
import { packedAssets } from './assets';
import { ClientNames } from './ClientNames';
import { check } from './check';
import { Known } from './Known';
import { decimal, gotoKey, goodsList, int, list, optional, orNone, record, ref, settings, table, text } from './table';

/**
 * References in the cases below are looked up in these rows. Without standsFor, hero and goto
 * would each add a line to the results, as they have rows and a whole number as key; skill needs
 * none because it is empty. The fragmentFormula is what goodsId subtracts: 700001 leads to hero
 * 600001, which exists, and 700009 to 600009, which doesn't.
 */
const base = {
    idConfig: table({
        columns: { key: text, fragmentFormula: int },
        rows: { heroFragment: { fragmentFormula: 100_000 } },
    }),
    hero: table({ key: ['resId'], columns: { resId: int }, standsFor: 'nothing', rows: [{ resId: 600001 }] }),
    goto: table({ key: ['id'], columns: { id: int, key: text }, standsFor: 'nothing', rows: { shop: { id: 1 } } }),
    skill: table({ key: ['resId'], columns: { resId: int }, rows: [] }),
};

/** What the build says of a table beside those above. */
function problemsOf(wrong: object): string[] {
    const tables = Object.entries({ ...base, wrong }).map(([name, one]) => ({
        name,
        path: `content/ref/${name}.ts`,
        table: one as never,
    }));
    return check(tables, new Known(tables, new Set()));
}

test('what tables say of screens, their parts and the tutorial is there', () => {
    // Reads the real code of the client, so CureSecretary and openBox have to exist there.
    const client = new ClientNames();
    const address = 'ui://试/屏';
    client.layouts = new Map([[address, { com: { kids: [{ n: '按钮_关闭', t: 'image' }] } as never }]]);
    // In brackets because the field is private. The key has to be the view that CureSecretary
    // leads to; otherwise missingPart finds no layout and lets any path pass.
    client['addresses'].set('LayerCureSecretary', address);
    expect([client.missingScreen('CureSecretary'), client.missingScreen('CureSecretry')]).toEqual([
        undefined,
        'no screen "CureSecretry"',
    ]);
    expect([client.missingStep('openBox'), client.missingStep('openBx')]).toEqual([undefined, 'no step "openBx"']);
    expect(client.missingPart('CureSecretary', ['按钮_关闭'])).toBeUndefined();
    expect(client.missingPart('CureSecretary', ['按钮_关'])).toBe('no "按钮_关" in the screen CureSecretary');
});

/**
 * The fixed id makes problems of the row start with "row 5", and standsFor keeps the question
 * about players' records out of the results.
 */
const one = (columns: object, row: object) => ({
    key: ['id'],
    columns: { id: int, ...columns },
    standsFor: 'nothing',
    rows: [{ id: 5, ...row }],
});

// Each case has a title, the table, and the text expected after the place; undefined means that
// nothing may be reported.
test.each<[string, object, string | undefined]>([
    ['a computed fraction', one({ cost: int }, { cost: 0.5 }), 'cost: 0.5 is no whole number'],
    ['a curve that left the numbers', one({ cost: int }, { cost: NaN }), 'cost: NaN is no whole number'],
    ['a number that lost its digits', one({ cost: decimal }, { cost: '1e+21' }), 'cost: "1e+21" is no decimal text'],
    ['an empty name', one({ name: text }, { name: ' ' }), 'name: is empty, which only orNone(text) may be'],
    ['a forgotten column', one({ name: text }, {}), 'name: is missing'],
    ['a column that rows may leave out', one({ name: optional(text) }, {}), undefined],
    ['a misspelt column', one({ name: optional(text) }, { nmae: 'x' }), 'nmae: no such column'],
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
        'a negative reward',
        one({ gives: goodsList }, { gives: [{ resId: 600001, number: -1 }] }),
        'gives: number: -1 is less than nothing',
    ],
    [
        'a colour without an end',
        one({ name: text }, { name: '[color=#ff0000]5' }),
        'name: a colour isn\'t closed in "[color=#ff0000]5"',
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
    // The name of a setting is the key of its row, hence the quotes in the place. Only speed
    // fails, since hero 600001 is in base.
    const wrong = settings({ speed: [int, 1.5], hero: [ref('hero'), 600001] });
    expect(problemsOf(wrong)).toEqual(['content/ref/wrong.ts, row "speed", value: 1.5 is no whole number']);
});

test('two rows with one key', () => {
    // The whole key has to repeat, not one column of it: 7, 2 passes, and only the second 7, 1 is
    // reported. The search for gaps counts a repeated level once, so it adds no line.
    const wrong = table({
        key: ['id', 'level'],
        columns: { id: int, level: int },
        standsFor: 'nothing',
        rows: [1, 2, 1].map((level) => ({ id: 7, level })),
    });
    expect(problemsOf(wrong)).toEqual(['content/ref/wrong.ts, row 7, 1: stands there twice']);
});

test('a number that players may own says what it stands for', () => {
    const owned = { key: ['id'], columns: { id: int, name: text }, rows: [{ id: 5, name: '公路' }] };
    expect(problemsOf(owned)).toEqual([expect.stringContaining('content/ref/wrong.ts, id: do players')]);
    expect(problemsOf({ ...owned, standsFor: ['name'] })).toEqual([]);
    // 1 and 2 set the step to 1, so 3 is expected where 4 stands. The key has no column beside id,
    // so the place names no row.
    const steps = { ...owned, standsFor: 'progress', rows: [1, 2, 4].map((id) => ({ id, name: '关' })) };
    expect(problemsOf(steps)).toEqual(['content/ref/wrong.ts, id 4: there is no 3 before it']);
});

test('a level that nobody can reach', () => {
    const levels = (...all: number[]) =>
        table({
            key: ['id', 'level'],
            columns: { id: int, level: int },
            standsFor: 'nothing',
            rows: all.map((level) => ({ id: 7, level })),
        });
    expect(problemsOf(levels(3, 1, 2))).toEqual([]);
    // The two lowest levels set the step, here 5, and 0 + 2 * 5 is the 10 that stands there.
    expect(problemsOf(levels(0, 5, 10))).toEqual([]);
    // With a step of 1 the third level would be 3. Only the first gap is told, so 6 gets no line.
    expect(problemsOf(levels(1, 2, 5, 6))).toEqual(['content/ref/wrong.ts, row 7, level 5: there is no 3 before it']);
});

test('pictures and sounds have to exist', () => {
    const index = { itemInfo: { tmUrlName: { 'ui://图标_道具/罐头': {} } }, pkgInfo: { tmName: {} } };
    // Tables know the packed .webp by its .png name.
    const known = new Known([], packedAssets(['res/uiIcon/英雄_医生.webp'], index));

    expect(
        ['英雄_医生.png', 'ui://图标_道具/罐头', '英雄_衣生.png', 'ui://图标_道具/灌头'].map((address) =>
            known.missingAsset(address),
        ),
    ).toEqual([undefined, undefined, 'no "英雄_衣生.png"', 'no "ui://图标_道具/灌头"']);

    // Of a misspelt package one line is enough.
    expect(
        ['ui://图标_道俱/罐头', 'ui://图标_道俱/军粮', 'close.mp3'].map((address) => known.missingAsset(address)),
    ).toEqual(['nothing of "ui://图标_道俱/*" is there', undefined, 'nothing of "close.mp3" is there']);
});
