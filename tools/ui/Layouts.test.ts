/*
 * Runs Layouts on small packages made in memory and looks at the packed dialog. The first test
 * packs three times in a row, handing each result to the next run, to tell reuse from packing
 * anew; the second looks at the page that a used component is given. The font metrics have to be
 * set before a text is measured.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { setMetrics } from '#platform/ui/text/measure';
import { jsx } from './jsx-runtime';
import { Layouts } from './Layouts';
import type { Element } from './markup';

setMetrics(JSON.parse(readFileSync('content/font/metrics.json', 'utf8')));

const button = (w: number, title: string): Element =>
    jsx('button', { w, h: 50, children: jsx('text', { name: 'title', children: title }) }) as Element;
const dialog = (): Element => jsx('com', { w: 400, h: 300, children: jsx('use', { of: 'ui://试/按钮' }) }) as Element;

function pack(used: Element, last?: Layouts): Layouts {
    const layouts = new Map([
        ['对话框', dialog()],
        ['按钮', used],
    ]);
    return new Layouts(new Map([['试', { layouts, pictures: {} }]]), new Set(), last?.packed ?? new Map());
}

test('a layout is packed again when what it can see of another has changed, and only then', () => {
    const of = ({ packed }: Layouts): unknown => packed.get('ui://试/对话框');
    const first = pack(button(100, '好'));
    const sameSize = pack(button(100, '取消'), first);
    // The title changes but the button stays 100 by 50, so the dialog's recorded answers still
    // match and the same object comes back; toBe compares identity.
    expect(of(sameSize)).toBe(of(first));
    const wider = pack(button(120, '取消'), sameSize);
    expect(wider.packed.get('ui://试/对话框')!.com.kids[0]).toMatchObject({ w: 120 });
});

test('what turns to another page with the pages around it comes back to its first', () => {
    const lock = jsx('com', { w: 50, h: 50, pages: { 锁: ['开', '关'] } }) as Element;
    const use = jsx('use', { of: 'ui://试/按钮', on: [['状态=二', { pages: { 锁: '关' } }]] });
    const around = jsx('com', { w: 400, h: 300, pages: { 状态: ['一', '二'] }, children: use }) as Element;
    const layouts = new Map([
        ['对话框', around],
        ['按钮', lock],
    ]);
    const { packed } = new Layouts(new Map([['试', { layouts, pictures: {} }]]), new Set(), new Map());
    // The markup names no page for 一, so 开 has to be written out in the packed child for a return
    // from 二 to restore it.
    expect(packed.get('ui://试/对话框')!.com.kids[0]).toMatchObject({ pages: { 锁: '开' } });
});
