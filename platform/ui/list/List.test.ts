/*
 * Tests lists from plain and virtual drawing to layout, scrolling, dragging and work spread over
 * frames. makeList opens a stage with one list and a screen object, which serves as owner of the
 * handlers and notes what was drawn and tapped. A test then calls init or initVirtualList, hands
 * over data with update, and compares positions, sizes and notes. Time passes when a test runs the
 * stage, so glides and springs can be looked at halfway.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Com } from '../Com';
import { frameBudget } from '../../stage/frameBudget';
import { movingCount } from '../moving';
import type { PackedCom } from '../packed';
import { TestStage } from '../testing/TestStage';
import { UIPackage } from '../UIPackage';
import { List } from './List';

const rowOf = (name: string, w: number, h: number): object => ({
    id: `x${name}`,
    name,
    type: 'component',
    com: { as: 'com', w, h, kids: [{ t: 'shape', n: 'btn', x: 0, y: 0, w: 20, h: 20 }] } satisfies PackedCom,
});

beforeEach(() => {
    // The built heights of 100, 60, 30 and 90 are what the sums in the tests below rest on.
    const items = [rowOf('task', 300, 100), rowOf('chat', 300, 60), rowOf('date', 300, 30), rowOf('goods', 90, 90)];
    UIPackage.add({ id: 'testlist', name: 'list', items });
});

/** A screen with one list, that notes what it drew and what was tapped. */
async function makeList(shape: Partial<Parameters<List['setup']>[0]> = {}, width = 300, height = 450) {
    const list = new List().setup({
        t: 'list',
        x: 0,
        y: 0,
        w: width,
        h: height,
        dir: 'column',
        item: 'ui://list/task',
        ...shape,
    });
    list.setSize(width, height);
    const ui = await TestStage.open(list);
    // The flag destroyed is what decides whether handlers owned by this object are still called.
    const screen = {
        destroyed: false,
        drawn: [] as number[],
        tapped: [] as unknown[],
        draw(index: number, row: Com, data: { h?: number }): void {
            screen.drawn.push(index);
            // Data without a height, or with 0, leaves the row as it was built.
            if (data?.h) row.height = data.h;
        },
        tap(index: number, row: Com, data: unknown): void {
            screen.tapped.push([index, data]);
        },
    };
    return { ui, list, screen };
}

const entries = (count: number): { id: number }[] => Array.from({ length: count }, (_, id) => ({ id }));

test('a plain list holds all rows, the first on top, and grows with them', async () => {
    const { ui, list, screen } = await makeList({ gap: 10 });
    list.init(screen, screen.draw, screen.tap);
    list.update(entries(5), 5);
    // Five rows of 100 and four gaps of 10 make 540, more than the 450 the list was set up with: a
    // plain list grows past it. Row 2 starts at 2 * 110 = 220.
    expect([list.numChildren, list.height, list.itemOf(2)!.y]).toEqual([5, 540, 220]);
    expect([list.getChildAt(0), list.itemOf(0)!.sortingOrder, list.itemOf(4)!.sortingOrder]).toEqual([
        list.itemOf(0),
        10000,
        9996,
    ]);
    // Paths count rows from 1, so '2' is the row with index 1.
    ui.tap('2');
    expect([screen.tapped, list.getClickIndex(), list.getClickData()]).toEqual([[[1, { id: 1 }]], 1, { id: 1 }]);
    list.itemOf(1)!
        .tm('btn')
        .setClick(() => {});
    // The button has a handler of its own now and keeps the tap to itself, so the row reports
    // nothing new.
    ui.tap('2.btn');
    list.update([], 0);
    expect([screen.tapped.length, list.height, list.itemOf(0)]).toEqual([1, 0, undefined]);
    // With its owner ended, the list takes the data but no longer calls draw.
    screen.destroyed = true;
    list.update(entries(2), 2);
    expect(screen.drawn).toEqual([0, 1, 2, 3, 4]);
});

test('a virtual list draws what is in view, and uses its rows again', async () => {
    const { ui, list, screen } = await makeList();
    list.initVirtualList(screen, screen.draw);
    list.update(entries(1000), 1000);
    expect([list.height, list.contentHeight, screen.drawn]).toEqual([450, 100_000, [0, 1, 2, 3, 4]]);
    // 200 steps of 20 lead to 4000, where the view ends at 4450. Row 42 at 4200 lies inside, and
    // the number of children stays small because rows that left are used again.
    for (let i = 0; i < 200; i++) list.scrollY += 20;
    expect([list.scrollY, list.numChildren <= 7, list.itemOf(42)!.y]).toEqual([4000, true, 4200]);
    // Row 5000 doesn't exist; the list stops at its end, 100000 - 450 = 99550.
    list.scrollToView(5000);
    expect(list.scrollY).toBe(99_550);
    list.update(entries(3), 3);
    expect([list.height, list.scrollY]).toEqual([300, 0]);
    // Four rows and a quarter of the next make 425. The height set at the start remains the upper
    // limit, as the 1000 rows below show.
    list.update(entries(10), 4, undefined, 0.25);
    expect(list.height).toBe(425);
    list.update(entries(1000), 1000);
    expect(list.height).toBe(450);
    expect(ui.leftovers()).toEqual({ objects: 0, moving: 0 });
});

test('rows of several kinds get their real heights without a jump in view', async () => {
    const { list, screen } = await makeList();
    // Every fifth row has height 0 and becomes a 'date' of 30. The others are 'chat' rows whose
    // real height shows when they are drawn: row 1 gets 40 + 37 = 77, row 2 gets 40 + 74 = 114.
    const chat = Array.from({ length: 1000 }, (_, i) => ({ h: i % 5 ? 40 + ((i * 37) % 100) : 0 }));
    const provide = (_: number, data: { h: number }): string => (data.h ? 'ui://list/chat' : 'ui://list/date');
    list.initVirtualList(screen, screen.draw, undefined, provide);
    list.update(chat);
    // The end must fit the real heights of the last rows, not those they were built with.
    list.scrollBottom();
    expect([list.scrollY + 450, list.itemOf(999)!.y + list.itemOf(999)!.height]).toEqual([
        list.contentHeight,
        list.contentHeight,
    ]);
    for (let i = 0; i < 300; i++) {
        const inView = Array.from(chat.keys()).filter((row) => list.itemOf(row));
        const watched = inView[3]!;
        // Compares the place in view, not y alone: when a row above turns out higher than assumed,
        // y and scrollY have to change together.
        const before = list.itemOf(watched)!.y - list.scrollY;
        list.scrollY -= 20;
        expect(list.itemOf(watched)!.y - list.scrollY - before).toBeCloseTo(20, 5);
    }
});

test('rows that share the height of their list are drawn again when it changes', async () => {
    const { list, screen } = await makeList();
    list.initVirtualList(screen, (_: number, row: Com) => {
        // Tells the list that its rows depend on its height. At 600 they are drawn anew with 200
        // in place of 150, which puts row 2 at 400.
        list.sharesHeight = true;
        row.height = list.height / 3;
    });
    list.update(entries(3));
    list.height = 600;
    expect([list.itemOf(2)!.y, list.itemOf(2)!.height]).toEqual([400, 200]);
});

test('a row that grows by itself moves those below', async () => {
    const { list, screen } = await makeList();
    list.init(screen, screen.draw);
    list.update(entries(3));
    // Nobody calls update here; the list has to notice the new height by itself. 150 + 100 + 100
    // gives 350.
    list.itemOf(0)!.height = 150;
    expect([list.itemOf(1)!.y, list.contentHeight]).toEqual([150, 350]);
});

test.each([
    [
        'beside each other',
        { dir: 'row' },
        [
            [0, 0],
            [100, 0],
            [200, 0],
            [300, 0],
        ],
        [590, 90],
    ],
    [
        'in lines',
        { dir: 'wrap' },
        [
            [0, 0],
            [100, 0],
            [200, 0],
            [0, 100],
        ],
        [290, 190],
    ],
    [
        'in columns',
        { dir: 'column', columns: 2 },
        [
            [0, 0],
            [100, 0],
            [0, 100],
            [100, 100],
        ],
        [190, 290],
    ],
    [
        'in pages',
        { dir: 'wrap', columns: 2, rows: 1, paged: true },
        [
            [0, 0],
            [100, 0],
            [300, 0],
            [400, 0],
        ],
        [900, 450],
    ],
] as const)('rows stand %s', async (_, shape, places, size) => {
    const { list, screen } = await makeList({ ...shape, gap: 10, item: 'ui://list/goods' });
    list.init(screen, screen.draw);
    list.update(entries(6));
    expect(places.map((_, i) => [list.itemOf(i)!.x, list.itemOf(i)!.y])).toEqual(places);
    // The size covers all six rows, though four places are compared. Side by side they take 6 * 90
    // + 5 * 10 = 590. In pages of two they need three pages of the list's width, 900, and row 2
    // starts the second page at 300.
    expect([list.contentWidth, list.contentHeight]).toEqual(size);
});

test('a finger scrolls the list and taps nothing; it glides out and springs back from its ends', async () => {
    const { ui, list, screen } = await makeList();
    let pulls = 0;
    list.initVirtualList(screen, screen.draw, screen.tap);
    list.update(entries(20));
    list.setOn('pullDown', () => pulls++);
    ui.press({ x: 100, y: 400 });
    ui.drag(0, -200);
    // Noted while the finger is still down, so that the way glided after the release can be told
    // from the way dragged.
    const let_go = list.scrollY;
    ui.release();
    ui.run(3000);
    expect([screen.tapped, let_go > 100, list.scrollY > let_go + 20]).toEqual([[], true, true]);
    list.scrollTop();
    ui.press({ x: 100, y: 100 });
    // Pulls the content down past its top, which makes scrollY negative. After the release it must
    // return to 0 and report pullDown once.
    ui.drag(0, 300);
    expect(list.scrollY).toBeLessThan(-60);
    ui.release();
    ui.run(1000);
    expect([list.scrollY, pulls]).toEqual([0, 1]);
});

test('a list inside a list takes only touches along its own way', async () => {
    const { ui, list, screen } = await makeList();
    const goods: List[] = [];
    list.init(screen, (_: number, row: Com) => {
        const inner = new List().setup({ t: 'list', x: 0, y: 0, w: 300, h: 90, dir: 'row', item: 'ui://list/goods' });
        inner.setSize(300, 90);
        row.addChild(inner);
        inner.itemCount = 10;
        goods.push(inner);
    });
    list.update(entries(10));
    ui.press({ x: 250, y: 50 });
    // Mostly sideways, so the inner list takes the touch and the outer one must not move by the 5
    // downwards.
    ui.drag(-100, 5);
    ui.release();
    expect([goods[0]!.scrollX > 50, list.scrollY]).toEqual([true, 0]);
    // Lets the glide end first; otherwise scrollX could still change by itself during the second
    // drag.
    ui.run(2000);
    const { scrollX } = goods[0]!;
    ui.press({ x: 250, y: 350 });
    ui.drag(5, -100);
    ui.release();
    expect([goods[0]!.scrollX, list.scrollY > 50]).toEqual([scrollX, true]);
});

test('a row may be dragged while the list stands still; the next drawing puts it back', async () => {
    const { ui, list, screen } = await makeList();
    list.init(screen, screen.draw);
    list.update(entries(10));
    list.itemOf(0)!.draggable = true;
    ui.press('1');
    // The row takes the drag, so the list doesn't scroll. The new place lasts until the list lays
    // out its rows again.
    ui.drag(0, 150);
    ui.release();
    expect([list.itemOf(0)!.y, list.scrollY]).toEqual([150, 0]);
    list.refreshVirtualList();
    expect(list.itemOf(0)!.y).toBe(0);
});

test('a tap on content that springs back or turns a page only delays it', async () => {
    const { ui, list, screen } = await makeList();
    list.init(screen, screen.draw);
    list.update(entries(20));
    ui.press({ x: 100, y: 100 });
    ui.drag(0, 300);
    ui.release();
    ui.run(32);
    expect(list.scrollY).toBeLessThan(0);
    // Taps in the middle of the spring back. The content must not stay stuck above its top but
    // reach 0 afterwards.
    ui.tap({ x: 100, y: 100 });
    ui.run(1000);
    expect(list.scrollY).toBe(0);

    const pages = await makeList({ dir: 'wrap', columns: 2, rows: 1, paged: true, gap: 10, item: 'ui://list/goods' });
    pages.list.init(screen, screen.draw);
    pages.list.update(entries(10));
    // With two rows to a page, index 3 lies on page 1.
    pages.list.scrollToView(3);
    expect(pages.list.page).toBe(1);
    // The wheel starts a turn to page 2 and the tap comes 64 ms into it. The turn must still end
    // exactly on a page, at 2 * 300 = 600.
    pages.ui.stage.touches.wheel(100, 100, 40);
    pages.ui.run(64);
    pages.ui.tap({ x: 100, y: 100 });
    pages.ui.run(1000);
    expect(pages.list.scrollX).toBe(600);
});

test('a list that leaves the stage under the finger comes to rest', async () => {
    const { ui, list, screen } = await makeList();
    list.init(screen, screen.draw);
    list.update(entries(20));
    ui.press({ x: 100, y: 400 });
    ui.drag(0, -200);
    // The finger is still down here, and its release comes when the list is off the stage. Nothing
    // may be left moving after that.
    list.removeFromParent();
    ui.release();
    ui.run(16);
    expect(movingCount()).toBe(0);
});

test('a slow phone draws one row a frame, unless somebody asks for more', async () => {
    const { ui, list, screen } = await makeList();
    // So slow that one row uses up the time of a frame, whatever the real machine can do.
    frameBudget.slowness = 1e9;
    list.initVirtualList(screen, screen.draw);
    list.update(entries(20));
    // Who turns to its beginning doesn't stop it.
    list.scrollTop();
    // Two frames of 16 ms give two rows. The splice empties the notes, so later checks see just
    // what is new.
    ui.run(32);
    expect(screen.drawn.splice(0)).toEqual([0, 1]);
    // Asking for row 4 draws what is still missing up to it at once, without waiting for frames.
    expect([list.itemOf(4)!.y, screen.drawn.splice(0)]).toEqual([400, [2, 3, 4]]);
    ui.press({ x: 100, y: 400 });
    ui.drag(0, -400, 2);
    // At 200 the view reaches down to 650 and needs rows 5 and 6. One is drawn at first, the other
    // a frame later.
    expect([list.scrollY, screen.drawn.splice(0)]).toEqual([200, [5]]);
    ui.run(16);
    expect(screen.drawn).toEqual([6]);
});

test('a row that fails to draw is drawn the next time', async () => {
    const { list, screen } = await makeList();
    // Fails on the first call alone. The error reaches the caller of update, and the failed row
    // must not count as drawn, or the second update would leave out row 0.
    const draw = vi.fn(screen.draw).mockImplementationOnce(() => {
        throw new Error('no such hero');
    });
    list.init(screen, draw);
    expect(() => list.update(entries(2))).toThrow('no such hero');
    list.update(entries(2));
    expect(screen.drawn).toEqual([0, 1]);
});
