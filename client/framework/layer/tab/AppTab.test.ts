/*
 * Follows the tabs of a window through opening, turning, failing, removal and closing. A fresh
 * window is opened before each test, and its tab views write their steps into the shared `notes`,
 * so the order of steps can be compared as a list. Opening leaves two notes, which is why later
 * checks skip them or empty the list first. After each test the window is closed, and no loading
 * mask may be left.
 */
import { TestScreens } from '../testing/TestScreens';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Com } from '#platform/ui/Com';
import { SELF } from '#platform/ui/packed';
import { UI } from '../UI';
import { UIMgr } from '../UIMgr';
import { UIProxy } from '../UIProxy';
import { AppTab } from './AppTab';
import { AppTabProxy } from './AppTabProxy';

let screens: TestScreens;
let notes: string[];

class Window extends UIProxy<string> {
    static override readonly __cname: string = 'Window';
    override getUrl(): string {
        return 'ui://测试/窗口';
    }
    getUIClass() {
        return LayerWindow;
    }
}
class LayerWindow extends UI<string> {
    override init(): void {
        // Adding a tab makes only its proxy; the view comes when the tab is first turned to. The
        // same class can be added twice: the number gives the second one the name "Bag:2".
        this.proxy.addTab(Bag);
        this.proxy.addTab(Bag, 2);
        this.proxy.addTab(Broken);
        this.proxy.switchTab(Bag);
    }
}

class Bag extends AppTabProxy {
    static override readonly __cname: string = 'Bag';
    override getUrl(): string {
        return 'ui://测试/分页';
    }
    getUIClass() {
        return TabBag;
    }
}
class TabBag extends AppTab {
    private note(step: string): void {
        notes.push(step + this.proxy.tabName);
    }
    override init(): void {
        this.note('new ');
    }
    override enter(): void {
        this.note('+');
    }
    override exit(): void {
        this.note('-');
    }
    override release(): void {
        this.note('end ');
    }
    override becomeTop(): void {
        this.note('^');
    }
}

/**
 * No layout is registered under this address, so entering the tab fails while its proxy works like
 * any other.
 */
class Broken extends Bag {
    static override readonly __cname: string = 'Broken';
    override getUrl(): string {
        return 'ui://测试/没有';
    }
}

let window: Window;

beforeEach(async () => {
    notes = [];
    screens = await TestScreens.start({
        'ui://测试/窗口': {
            kids: [
                { t: 'group', n: '节点_分页', x: 10, y: 200, w: 730, h: 1000, members: [] },
                { t: 'shape', n: '按钮', x: 0, y: 0, w: 50, h: 50 },
            ],
        },
        'ui://测试/分页': { w: 730, h: 1000 },
        'ui://测试/宽窗': {
            pages: [['手机', ['竖', '横']]],
            kids: [{ t: 'group', n: '节点_分页', x: 10, y: 200, w: 730, h: 1000, members: [] }],
            moves: [
                ['W', 0, 0, 0, 1, 0],
                ['0.1', SELF, 0, 0, 650, 0],
                ['0.1', 0, 0, 0, 650, 0],
            ],
        },
    });
    window = new Window();
    window.load('all');
    await screens.settle();
});
afterEach(async () => {
    window.unload();
    await screens.settle();
    expect(screens.masks).toBe(0);
    screens.stop();
});

/** The tab in sight. */
const shown = (): string[] =>
    [...window.getTabMap().values()].flatMap(({ tabName, ui }) => (ui?.container.visible ? tabName : []));

test('a window opens with its tab, in the place that the layout keeps for it', () => {
    expect(notes).toEqual(['new Bag', '+Bag']);
    expect([window.runTabName, window.tabInitFinish]).toEqual(['Bag', true]);
    expect(screens.masksTaken).toBe(1);
    const { container, com } = window.getTab(Bag)!.ui!;
    const { com: around } = window.ui!;
    // The place has the tab's own width, so x is 10 + 730 - 730 = 10. The container is put right
    // after the place among the children, and so stays below the button that follows it.
    expect([container.x, container.y, com.width, com.height]).toEqual([10, 200, 730, 1000]);
    expect(around.getChildIndex(container)).toBe(around.getChildIndex(around.tm('按钮')) - 1);
});

test('tabs turn in the order of the taps, and keep their views', async () => {
    expect(window.switchTab2('Bag:2')?.tabName).toBe('Bag:2');
    expect(window.tabInitFinish).toBe(false);
    await screens.run(3);
    // Three requests before the view can follow take one mask together, and only the last one
    // counts. The window goes from "Bag:2" straight to "Bag", whose view was kept, so there is no
    // second "new Bag".
    window.switchTab(Bag);
    window.switchTab(Bag, 2);
    window.switchTab(Bag);
    expect(screens.masks).toBe(1);
    await screens.run(3);
    expect(notes.slice(2)).toEqual(['-Bag', 'new Bag:2', '+Bag:2', '-Bag:2', '+Bag']);
    expect([shown(), screens.masks, window.tabInitFinish]).toEqual([['Bag'], 0, true]);

    window.switchTab(Bag);
    expect(window.switchTab2('Nobody')).toBeUndefined();
    await screens.run(3);
    expect([notes.length, screens.masks, window.runTabName]).toEqual([7, 0, 'Bag']);
});

test('to and fro before the window has followed changes nothing', async () => {
    window.switchTab(Bag, 2);
    // When the view follows, the tab asked for is the one already in sight. No exit or enter runs,
    // but the mask still has to be given back.
    window.switchTab(Bag);
    await screens.run(3);
    expect([notes.length, screens.masks, window.tabInitFinish]).toEqual([2, 0, true]);
});

test('a tab that fails gives the mask back and can be asked for again', async () => {
    // The second round shows that the failed view was dropped and a new one is tried. Taking the
    // errors out with `splice` makes each round see only its own.
    for (const tab of [Broken, Broken]) {
        window.switchTab(tab);
        await screens.run(3);
        expect(screens.errors.splice(0).join()).toContain('ui://测试/没有');
        expect([shown(), screens.masks, window.getRunningTab()]).toEqual([[], 0, undefined]);
    }
    window.switchDefaultTab();
    await screens.run(3);
    expect(shown()).toEqual(['Bag']);
});

test('tabs end with their window, or when they are removed', async () => {
    window.switchTab(Bag, 2);
    await screens.run(3);
    notes.length = 0;
    // The tab in sight is removed and no other takes its place unasked: the notes hold only its
    // exit and end.
    window.removeTab(Bag, 2);
    await screens.run(3);
    expect(notes).toEqual(['-Bag:2', 'end Bag:2']);
    window.switchDefaultTab();
    await screens.run(3);
    window.unload();
    await screens.settle();
    expect(notes.slice(2)).toEqual(['+Bag', '-Bag', 'end Bag']);
    expect(window.getTabMap().size).toBe(0);
});

test('the tab in sight hears that its window is on top again', async () => {
    const other = new Window();
    other.load('other');
    await screens.settle();
    expect(UIMgr.instance.searchUIBaseProxy('Window', 'Bag:2')).toBeInstanceOf(Bag);
    notes.length = 0;
    other.unload();
    await screens.settle();
    // The first two notes come from the tab of the closed window, the last from the tab of the
    // same name below it.
    expect(notes).toEqual(['-Bag', 'end Bag', '^Bag']);
    expect(window.ui!.com).toBeInstanceOf(Com);
});

test('in a wide window a screen made for it is wide, and a tab that is not takes its right half', async () => {
    class Wide extends Window {
        override getUrl(): string {
            return 'ui://测试/宽窗';
        }
    }
    const open = async (width: number, height: number) => {
        // The stage gets its size before the screen is loaded, since the layout page and the tab's
        // place are worked out from it on opening.
        screens.stage.host.size = () => ({ width, height, ratio: 1 });
        screens.stage.resize();
        const wide = new Wide();
        wide.load('wide');
        await screens.settle();
        const { com } = wide.ui!;
        const { container } = wide.getTab(Bag)!.ui!;
        const seen = [com.getSelectedPage('手机'), com.width, container.x, container.width];
        wide.unload();
        await screens.settle();
        return seen;
    };
    // Sideways, the screen is 750 + 650 = 1400 wide and the tab's place 730 + 650 = 1380. The tab
    // keeps the 730 it was built with and is pushed to the right end: 10 + 1380 - 730 = 660.
    // Upright, the place is 730 wide and x stays 10.
    expect(await open(844, 390)).toEqual(['横', 1400, 660, 730]);
    expect(await open(1280, 720)).toEqual(['横', 1400, 660, 730]);
    expect(await open(768, 1024)).toEqual(['竖', 750, 10, 730]);
});
