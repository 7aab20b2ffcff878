/*
 * Tests how components behave as trees and as built layouts: child order, stays, inherited grey,
 * lookups, pages, automatic sizes, pooling, motions and radio buttons. Some tests put objects
 * together by hand; others register packed components with pack and build them with make, which
 * looks in the same package. A fresh stage is started before the tests run their bodies, and those
 * that need frames or taps work on a stage through its own helpers.
 */
import { Texture } from 'pixi.js';
import { beforeEach, expect, test, vi } from 'vitest';
import { Com } from './Com';
import { Frame } from './Frame';
import { hooks } from './hooks';
import { List } from './list/List';
import { Obj } from './Obj';
import { Picture } from './Picture';
import { TestStage } from './testing/TestStage';
import type { PackedCom, PackedKid } from './packed';
import { UIPackage } from './UIPackage';

/**
 * A shape of 100 by 50 at the origin, unless the given fields say otherwise. The spread comes
 * last, so a kid may even change its type.
 */
const box = (kid: Partial<PackedKid>): PackedKid => ({ t: 'shape', x: 0, y: 0, w: 100, h: 50, ...kid }) as PackedKid;

/** Registers components by name in one small package. */
function pack(coms: Record<string, Partial<PackedCom>>): void {
    // Fields left out fall back to an empty component of 300 by 200, so a test states just what it
    // is about.
    const items = Object.entries(coms).map(([name, com]) => ({
        id: `x${name}`,
        name,
        type: 'component',
        com: { as: 'com', w: 300, h: 200, kids: [], ...com },
    }));
    UIPackage.add({ id: 'testtest', name: 'test', items });
}
const make = (name: string): Com => UIPackage.create(`ui://test/${name}`) as Com;

beforeEach(async () => {
    await TestStage.start();
});

test('children are drawn by their order, equal ones as they came', () => {
    const com = new Com();
    const add = (name: string, order: number, at?: number): void => {
        const child = new Obj();
        child.name = name;
        child.sortingOrder = order;
        if (at === undefined) com.addChild(child);
        else com.addChildAt(child, at);
    };
    const names = (): string => Array.from({ length: com.numChildren }, (_, i) => com.getChildAt(i)!.name).join('');
    add('b', 0);
    add('c', 0);
    add('x', 5);
    add('d', 0);
    add('a', 0, 0);
    // Index 0 lies among the children of order 0, so w can't go there. It lands as the first of
    // order 5, before x.
    add('w', 5, 0);
    expect(names()).toBe('abcdwx');
    // A child whose order changes goes behind those that already have the new order: a comes after
    // w and x.
    com.getChild('a')!.sortingOrder = 5;
    expect(names()).toBe('bcdwxa');
    // Adding a child that is already there moves it to the end of its equals, here behind d but
    // still before w.
    com.addChild(com.getChild('b')!);
    expect(names()).toBe('cdbwxa');
});

test('leaving a parent ends taps and lists, and each stay begins once', () => {
    class Widget extends Com {
        stays: string[] = [];
        override initByAddChild(): void {
            this.stays.push('in');
        }
        override doBeforeRemoveChild(): void {
            this.stays.push('out');
        }
    }
    const parent = new Com();
    const widget = new Widget();
    const button = widget.addChild(new Obj());
    const list = widget.addChild(new List());
    parent.addChild(widget);
    // Adding to the same parent again is no new stay, so initByAddChild must not run a second
    // time.
    parent.addChild(widget);
    button.setClick(() => {});
    list.init(parent, () => {});
    list.setItemData([1]);
    // Leaving reaches down the tree: the button loses its click handler and the list its data,
    // though neither was removed itself.
    widget.removeFromParent();
    expect([button.clickHandler, list.getItemData(0)]).toEqual([undefined, undefined]);
    parent.addChild(widget);
    expect(widget.stays).toEqual(['in', 'out', 'in']);
    // Destroying the parent ends the second stay too, which makes four notes: in, out, in, out.
    parent.destroy();
    expect([widget.stays.length, widget.destroyed, button.destroyed]).toEqual([4, true, true]);
});

test('what leaves a grey parent has its colours again', () => {
    const [gray, coloured] = [new Com(), new Com()];
    gray.grayed = true;
    const drawn: boolean[] = [];
    class Drawn extends Obj {
        override updateLook(): void {
            drawn.push(this.drawnGray);
        }
    }
    // The grey comes from two levels up, so the move has to pass the change down through the Com
    // between.
    const inner = gray.addChild(new Com()).addChild(new Drawn());
    gray.getChildAt(0)!.toParent(coloured);
    expect([inner.drawnGray, drawn.at(-1)]).toEqual([false, false]);
});

test('lookups find paths, remember what they found, and never throw', () => {
    const root = new Com();
    const inner = root.addChild(new Com());
    inner.name = 'inner';
    // A miss must not be remembered, or the leaf added below would stay unknown under this path.
    expect(root.tm('inner.leaf')).toBeUndefined();
    const leaf = inner.addChild(new Obj());
    leaf.name = 'leaf';
    expect([root.tm('inner.leaf'), root.tm('inner', 'leaf'), root.tm('inner.leaf.deeper')]).toEqual([
        leaf,
        leaf,
        undefined,
    ]);
    inner.removeChild(leaf);
    // A hit is remembered: the path still gives the leaf after it has left its parent.
    expect(root.tm('inner.leaf')).toBe(leaf);
    expect(root.tmc('none')?.selectedPage).toBeUndefined();
    root.setSelectedPage('none', 'x');
});

test('pages named like numbers are names; places and looks follow them, and code keeps its own', () => {
    // Page '3' has index 0 and page '0' has index 1, so a name mistaken for an index would pick
    // the wrong page. The moves shift b by 30 and widen it by 5 on the second page, and shift it
    // with the card's width. In the looks, null leaves mark at the alpha it was built with.
    pack({
        card: {
            pages: [['状态', ['3', '0']]],
            kids: [box({ n: 'a' }), box({ n: 'b', x: 10 }), { ...box({ n: 'mark' }), alpha: 0.5 }],
            moves: [
                ['0.1', 1, 30, 0, 5, 0],
                ['W', 1, 1, 0, 0, 0],
            ],
            looks: [
                [0, 0, 'shown', [1, 0]],
                [0, 2, 'alpha', [null, 1]],
            ],
        },
    });
    const card = make('card');
    const [a, b, mark] = ['a', 'b', 'mark'].map((name) => card.tm(name)) as [Obj, Obj, Obj];
    expect([card.getSelectedPage('状态'), a.shown, b.x, mark.alpha]).toEqual(['3', true, 10, 0.5]);
    b.x += 7;
    a.visible = false;
    card.setSelectedPage('状态', '0');
    card.width += 100;
    // Four parts add up in b.x: 10 as built, 7 from code, 30 from the page and 100 from the wider
    // card, together 147.
    expect([a.shown, b.x, b.width, mark.alpha]).toEqual([false, 147, 105, 1]);
    const warn = vi.spyOn(hooks, 'warn').mockImplementation(() => {});
    // There is no page named '1'. It isn't read as an index either: the selection stays and a
    // warning is given.
    card.setSelectedPage('状态', '1');
    expect([card.getSelectedIndex('状态'), warn.mock.calls.length]).toEqual([1, 1]);
    // The page takes back just its own share: 147 - 30 = 117, and the width returns to 100. The
    // page would show a again, but code has hidden it, and both must agree.
    card.setSelectedIndex('状态', 0);
    expect([a.shown, b.x, b.width, mark.alpha]).toEqual([false, 117, 100, 0.5]);
    a.visible = true;
    expect(a.shown).toBe(true);
});

test('a text that grows moves its neighbours, and the component around with them', () => {
    const text = {
        ...box({ t: 'text', n: 'name', w: 24, h: 31, auto: 1 } as Partial<PackedKid>),
        text: '金',
        size: 24,
    } as PackedKid;
    // In both components 'w0' follows the width of kid 0. The target 1 is the icon or next, and -1
    // is the pill itself, so growth travels from the text through the pill into the row.
    pack({
        pill: {
            w: 84,
            kids: [text, box({ n: 'icon', x: 34 })],
            moves: [
                ['w0', 1, 1, 0, 0, 0],
                ['w0', -1, 0, 0, 1, 0],
            ],
        },
        row: {
            kids: [
                box({ t: 'use', of: 'ui://test/pill', n: 'pill', w: 84, auto: 1 } as Partial<PackedKid>),
                box({ n: 'next', x: 90 }),
            ],
            moves: [['w0', 1, 1, 0, 0, 0]],
        },
    });
    const row = make('row');
    // A second glyph widens the text from 24 to 48. The extra 24 moves the icon from 34 to 58,
    // widens the pill from 84 to 108 and moves next from 90 to 114.
    row.tm('pill.name').text = '金币';
    expect([row.tm('pill.icon').x, row.tm('pill').width, row.tm('next').x]).toEqual([58, 108, 114]);
    // A hidden text counts as if it had its built width, so the pill goes back to 84 and not to
    // 60.
    row.tm('pill.name').visible = false;
    expect([row.tm('pill').width, row.tm('next').x]).toEqual([84, 90]);

    // From a pool it comes with the words of its last use, and with room for them.
    const pill = make('pill');
    const name = pill.tm('name');
    name.text = '金币';
    // A size set from outside must not survive restore: the width becomes 84 plus the 24 of the
    // longer text.
    pill.setSize(500, 10);
    pill.restore();
    const pooled = pill.width;
    name.text = '金';
    expect([pooled, pill.width]).toEqual([108, 84]);
});

test('a list is as high as its page says, and what code has added stays', () => {
    const list = { t: 'list', n: 'list', dir: 'column', h: 200, auto: 2 } as Partial<PackedKid>;
    pack({
        dialog: {
            pages: [['held', ['upright', 'sideways']]],
            kids: [box(list), box({ y: 200 })],
            moves: [
                ['0.1', 0, 0, 0, 0, -80],
                ['0.1', 1, 0, -80, 0, 0],
                ['h0', 1, 0, 1, 0, 0],
            ],
        },
    });
    const dialog = make('dialog');
    const heights = (): number[] => [dialog.getChild('list')!.height, dialog.getChildAt(1)!.y];
    // The page lowers the list by 80 and lifts its neighbour by 80. The neighbour also follows the
    // list's height through 'h0', but the page's change must not count twice: y is 120, not 40.
    dialog.setSelectedPage('held', 'sideways');
    expect(heights()).toEqual([120, 120]);
    // The 30 from code are kept apart from the page's share, so going back gives 200 + 30 for
    // both.
    dialog.getChild('list')!.height += 30;
    dialog.setSelectedPage('held', 'upright');
    expect(heights()).toEqual([230, 230]);
});

test('pooled components come back as they were built', () => {
    pack({
        item: {
            pages: [['锁', ['否', '是']]],
            kids: [box({ n: 'a' })],
            motions: { t0: [{ of: 'a', at: 0, ms: 100, x: [0, 50] }] },
        },
    });
    const item = make('item');
    item.setPosition(5, 6).setScale(2);
    item.setSelectedPage('锁', '是');
    item.grayed = true;
    item.tmt('t0').play();
    // Jumps to the end of the motion, so that restore has a moved child to put back.
    item.tmt('t0').finish();
    expect(item.tm('a').x).toBe(50);
    item.restore();
    expect([item.x, item.scaleX, item.getSelectedPage('锁'), item.grayed, item.tm('a').x]).toEqual([
        0,
        1,
        '否',
        false,
        0,
    ]);
});

test('a motion that repeats begins each round like the first', async () => {
    const stage = await TestStage.start();
    pack({ item: { kids: [box({ n: 'a' })], motions: { t0: [{ of: 'a', at: 100, ms: 100, alpha: [0, 1] }] } } });
    const item = stage.root.addChild(make('item'));
    item.tmt('t0').play(undefined, -1);
    const seen = (): number => item.tm('a').alpha;
    const first = seen();
    // Fifteen steps make 240 ms, which is 40 ms into the second round of 200 ms. The fade starts
    // 100 ms into a round, so alpha must be 0 again instead of the 1 it ended with.
    for (let time = 0; time < 240; time += 16) stage.step(16);
    expect([first, seen()]).toEqual([0, 0]);
    item.destroy();
});

test('radio buttons stand for the pages they pick', async () => {
    const tab = (page: string): PackedKid =>
        box({ t: 'use', of: 'ui://test/tab', n: page, picks: ['页签', page] } as Partial<PackedKid>);
    pack({
        tab: { as: 'button', mode: 'radio', selectedBy: 'button', pages: [['button', ['up', 'down']]] },
        window: { pages: [['页签', ['1', '2']]], kids: [tab('1'), { ...tab('2'), x: 100 } as PackedKid] },
    });
    const ui = await TestStage.open(make('window'));
    const selected = (): boolean[] => ['1', '2'].map((name) => ui.com.tm(name).selected);
    expect(selected()).toEqual([true, false]);
    // A tap turns the window's page, and that page decides which button is selected. The button's
    // own controller follows to 'down'.
    ui.tap('2');
    expect([selected(), ui.page('页签'), ui.page('2.button')]).toEqual([[false, true], '2', 'down']);
    // It works the other way too: a page set by code moves the selection without a tap.
    ui.com.setSelectedPage('页签', '1');
    expect(selected()).toEqual([true, false]);
});

test('what was drawn apart, and stops that off the stage, has nothing to do with others who are', () => {
    const [one, other] = [new Com(), new Com()];
    const picture = new Picture();
    picture.frame = new Frame({ texture: new Texture(), rect: [0, 0, 10, 10] });
    // Both components stay off the stage, where giving up a render group could leave the picture
    // tied to it. If the other component then used and ended that group, destroying the picture
    // would fail.
    one.addChild(picture);
    one.layer = true;
    one.layer = false;
    // It has been drawn.
    picture.node.didViewUpdate = false;
    other.layer = true;
    other.destroy();
    expect(() => picture.destroy()).not.toThrow();
});
