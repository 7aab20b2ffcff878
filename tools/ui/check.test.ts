/*
 * Gives the packer one faulty layout at a time and compares the complete list of problems with the
 * expected message. Each row of the table holds a message and the markup that causes it; the
 * markup is packed as 坏 beside a good button and the real skins, and the file name is put before
 * the message at the end. As the whole list is compared, a row has to be wrong in one way only: a
 * second problem, or one in the button, fails it too.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { skins } from '#content/ui/skins';
import { setMetrics } from '#platform/ui/text/measure';
import { jsx } from './jsx-runtime';
import { Layouts } from './Layouts';
import type { Element } from './markup';
import { outlinesOf } from './outline';

// Needed before the table below is used, as packing its texts measures them.
setMetrics(JSON.parse(readFileSync('content/font/metrics.json', 'utf8')));

/** Untyped: the compiler would refuse most of these before the build does. */
const el = (type: any, attributes: object = {}, ...children: unknown[]): Element =>
    jsx(type, { ...attributes, children }) as Element;
/**
 * The outermost element for most rows. Its three controllers have two pages each, so conditions
 * can be right, name a missing controller or page, or depend on several controllers at once.
 */
const com = (...children: unknown[]): Element =>
    el('com', { w: 700, h: 300, pages: { 状态: ['一', '二'], 红点: ['无', '有'], 三: ['a', 'b'] } }, ...children);
/**
 * The good component that the rows use. It is 100 by 50, has a title but no icon, and one
 * controller with the pages 黄 and 蓝; the rows about a missing icon, the page 红 and elements
 * standing out rely on just that.
 */
const button = el('button', { w: 100, h: 50, pages: { 颜色: ['黄', '蓝'] } }, el('text', { name: 'title' }, '好'));
/**
 * The attributes come last, so a row can replace the address or the name "x".
 */
const use = (attributes: object): Element => el('use', { of: 'ui://试/按钮', name: 'x', ...attributes });
/**
 * What Layouts puts before each problem of the layout 坏; it is left out of the table.
 */
const file = 'content/ui/试/坏.tsx, ';

/**
 * The button is packed when 坏 asks for it or when its own turn comes, so it is checked in each
 * row. The package of skins has pictures but no layouts; without it a background such as "inset"
 * couldn't be found.
 */
function problemsOf(element: Element): string[] {
    const packages = new Map([
        [
            '试',
            {
                layouts: new Map([
                    ['坏', element],
                    ['按钮', button],
                ]),
                pictures: {},
            },
        ],
        ['公用皮肤', { layouts: new Map<string, Element>(), pictures: outlinesOf(skins) }],
    ]);
    // 背景 is the one picture with a file of its own, so "file:前景" is missing. The empty map means
    // that nothing is reused from an earlier row.
    return new Layouts(packages, new Set(['背景']), new Map()).problems;
}

// Some messages carry worked numbers. A button 100 wide in a row of 50 stands out by 100 - 50 =
// 50; at 40 in a column of 90 it ends at 140, again 50 too far. A row shown on 状态=一 around a text
// shown on 状态=二 leaves that text the pages true and false, false and true, so none on which both
// hold. An element without a name is called by its type, and a text by its letters too, as in:
// text "y".
test.each<[problem: string, element: Element]>([
    ['"a.b": a name with a dot would be read as a path', com(el('text', { name: 'a.b' }, 'x'))],
    [
        '"a": another child has this name',
        com(el('text', { name: 'a' }, 'x'), el('row', {}, el('text', { name: 'a' }, 'y'))),
    ],
    ['"x": there is no controller "状况"', com(el('text', { name: 'x', when: '状况=一' }, 'x'))],
    ['"x": controller "状态" has no page "三"', com(el('text', { name: 'x', when: '状态=一|三' }, 'x'))],
    [
        '"x": controller "状态" has no page "三"',
        com(el('text', { name: 'x', on: [['状态=三', { color: 'dim' }]] }, 'x')),
    ],
    [
        '"x": "状态=一 & 红点=有" in `on` names more than one controller',
        com(el('text', { name: 'x', on: [['状态=一 & 红点=有', {}]] }, 'x')),
    ],
    ['text "y": is shown on no page', com(el('row', { when: '状态=一' }, el('text', { when: '状态=二' }, 'y')))],
    [
        '"x": `outline` can\'t change with the pages',
        com(el('text', { name: 'x', on: [['状态=一', { outline: true }]] }, 'x')),
    ],
    [
        '"x": has a fixed size on some pages only; give it one on all',
        com(el('text', { name: 'x', on: [['状态=二', { w: 90 }]] }, 'x')),
    ],
    ['"x": there is no text size 25, only 24, 28, 32, 36, 44', com(el('text', { name: 'x', size: 25 }, 'x'))],
    ['"x": there is no colour "pink"', com(el('text', { name: 'x', color: 'pink' }, 'x'))],
    ['row: there is no skin "wood"', com(el('row', { bg: 'wood' }))],
    ['image: there is no image icon:no-such-thing', com(el('image', { src: 'icon:no-such-thing' }))],
    ['"x": there is no component ui://试/按扭', com(use({ of: 'ui://试/按扭' }))],
    ['list: there is no component ui://试/行', com(el('list', { item: 'ui://试/行', w: 9, h: 9 }))],
    [
        'text "<img src=\'ui://试/笑\'/>": there is no image or movieclip ui://试/笑',
        com(el('text', { rich: true }, "<img src='ui://试/笑'/>")),
    ],
    [
        'text "[color=#ffffff]9": a colour isn\'t closed in "[color=#ffffff]9"',
        com(el('text', { rich: true }, '[color=#ffffff]9')),
    ],
    ['button: there is no sound "dianji"', el('button', { w: 9, h: 9, sound: 'dianji' })],
    ['"x": stands out of the row around it by 50 pixels', com(el('row', { w: 50 }, use({})))],
    [
        '"x": stands out of the column around it by 50 pixels',
        com(el('column', { w: 90, h: 90, bg: 'inset' }, use({ at: [40, 0] }))),
    ],
    [
        'text "[colour=#ffffff]9": there is no tag [colour=#ffffff]',
        com(el('text', { rich: true }, '[colour=#ffffff]9')),
    ],
    ['loader: there is no picture file:前景', com(el('loader', { src: 'file:前景', w: 9, h: 9 }))],
    [
        '"x": a loader with a `file:` has no name of its own',
        com(el('loader', { name: 'x', src: 'file:背景', w: 9, h: 9 })),
    ],
    ['"x": ui://试/按钮 has no child "icon"', com(use({ icon: 'icon:medal' }))],
    ['"x": controller "颜色" has no page "红"', com(use({ pages: { 颜色: '红' } }))],
    ['"x": controller "颜色" has no page "红"', com(use({ on: [['状态=一', { pages: { 颜色: '红' } }]] }))],
    ['"x": there is no controller "页签"', com(use({ picks: '页签=2' }))],
    [
        'com: motion "t0": there is no child "y"',
        el('com', { w: 9, h: 9, motions: { t0: [{ of: 'y', at: 0, ms: 9 }] } }),
    ],
    ['shape: there is no child "y"', com(el('shape', { w: 9, h: 9, hole: 'y' }))],
    ['"x": has no height: it needs `h`, or room to `grow` or stretch in', com(el('list', { name: 'x' }))],
    [
        '"x": `wrap` needs a width: `w`, `maxW` or `grow`',
        com(el('row', {}, el('text', { name: 'x', wrap: true }, 'x'))),
    ],
    ['row "x": letters outside of a text: "x"', com(el('row', {}, 'x'))],
    ['button: only the outermost element can be this', com(el('button', { w: 9, h: 9 }))],
    [
        '"x": 状态=二, 红点=有, 三=b together give it a place that can\'t be added up; `keep` or a fixed size helps',
        com(
            el(
                'row',
                { w: 300 },
                ...['状态=二', '红点=有', '三=b'].map((when) =>
                    el('image', { src: 'icon:medal', when, grow: 1, h: 9 }),
                ),
                use({ grow: 1 }),
            ),
        ),
    ],
    [
        '"x": is met by "bar", which makes room for a notch: place it below that',
        com(use({ name: '组件_通用_全面屏适配', h: 0, push: true }), use({ name: 'bar' }), use({ at: [0, 60] })),
    ],
    ['stands in itself: ui://试/坏, ui://试/坏', com(use({ of: 'ui://试/坏' }))],
])('refuses: %s', (problem, element) => {
    // Compared as a list of one, so a problem reported twice would fail, for instance the layout
    // that stands in itself.
    expect(problemsOf(element)).toEqual([file + problem]);
});
