/*
 * Runs `packageIndex` on two small packages whose components name each other in a chain, and
 * compares the records that come out.
 */
import { expect, test } from 'vitest';
import { packageIndex, type Named } from './index';

const component = (id: string, name: string): any => ({ type: 'component', id, name });

test('the index names all that must be loaded with a component, through components of its own package too', () => {
    const packages = [
        { id: 'aaaaaaaa', name: '英雄', items: [component('1', '列表'), component('2', '行'), component('3', '独立')] },
        { id: 'bbbbbbbb', name: '公用', items: [component('4', '按钮')] },
    ];
    // The list reaches the button through the row of its own package, and the walk ends there, so
    // the yellow skin is missing from its `need`. The list also names itself, which must neither
    // loop for ever nor show up in the result.
    const components = new Map<string, Named>([
        ['ui://英雄/列表', { names: ['ui://英雄/行', 'ui://英雄/列表'], files: { n3: '背景' } }],
        ['ui://英雄/行', { names: ['ui://公用/按钮'], files: {} }],
        ['ui://公用/按钮', { names: ['ui://皮肤/黄'], files: {} }],
    ]);
    const { itemInfo, pkgInfo } = packageIndex(packages, components);
    expect(pkgInfo.tmName).toEqual({ 英雄: { pkgId: 'aaaaaaaa' }, 公用: { pkgId: 'bbbbbbbb' } });
    expect(itemInfo.tmUrlName['ui://英雄/列表']).toEqual({
        // What the button needs stands in its own record.
        need: { 'ui://公用/按钮': 1 },
        loader: { n3: { t: 'image', fn: '背景.png' } },
    });
    expect(itemInfo.tmUrlName['ui://英雄/独立']).not.toHaveProperty('need');
});
