/*
 * Drives the screen manager with small test pages on a stage of its own and checks which steps
 * they took and what can be seen. Loads and unloads are only queued, so a test asks for its
 * changes first, then lets `settle` apply them, and looks only after that. The pages write their
 * steps into `notes`, while `layers` reads the stacking from the manager's children. Whatever
 * errors a test provokes it must take out of `screens.errors` itself, because the check after each
 * test expects none left, and no loading mask either.
 */
import { TestScreens } from './testing/TestScreens';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ResourceMgr } from '#engine/ResourceMgr';
import { Com } from '#platform/ui/Com';
import { probe } from '#platform/ui/probe';
import { FW } from '../FW';
import { LayerPage, type Look, Page } from './testing/Page';
import { UIMgr } from './UIMgr';

let screens: TestScreens;
let notes: string[];

beforeEach(async () => {
    // One array under two names: a test that wants to forget the steps so far must empty it in
    // place, since a new array would cut it off from what the pages write.
    notes = Page.notes = [];
    screens = await TestScreens.start({
        'ui://测试/页面': {
            pages: [['状态', ['开', '关']]],
            kids: [{ t: 'shape', n: 'icon', x: 20, y: 30, w: 40, h: 40 }],
        },
        'ui://测试/小窗': { w: 600, h: 1000 },
        'ui://远方/页面': {},
    });
});
afterEach(() => {
    expect(screens.errors).toEqual([]);
    expect(screens.masks).toBe(0);
    screens.stop();
});

/**
 * Returns before anything is built: `page.ui` is there only once the queue has been applied. Each
 * call makes a new proxy, so the same name twice would be two screens.
 */
function open(name: string, look: Partial<Look> = {}): Page {
    const page = new Page();
    page.load({ name, ...look });
    return page;
}

/** What can be seen, from the lowest to the highest; "dim" is the background. */
function layers(): string {
    const { gcomponent } = UIMgr.instance;
    const all = Array.from({ length: gcomponent.numChildren }, (_, index) => gcomponent.getChildAt(index)!);
    // The background has no name, hence the fallback; hidden children become an empty list and
    // vanish from the result.
    return all.flatMap(({ visible, name }) => (visible ? name || 'dim' : [])).join(' ');
}

test('changes are applied one at a time, in their order', async () => {
    const a = open('a');
    open('b');
    a.unload();
    await screens.settle();
    // The queue holds add a, add b, remove a. The first is finished before the last is looked at,
    // so a opens although it has already been asked to close.
    expect(notes).toEqual(['+a', '+b', '-a']);
    expect(screens.masksTaken).toBe(2);
    expect(layers()).toBe('dim b');
});

test('a screen that is asked for twice opens once, with what was said last', async () => {
    const page = open('a');
    expect(page.load({ name: 'b' })).toBe(false);
    await screens.settle();
    // The view reads its parameters only when it is built, so the second call merely replaces what
    // the waiting change will use.
    expect(notes).toEqual(['+b']);
    expect(screens.masksTaken).toBe(1);
});

test('a screen that is asked to close hears no answers, even if it opens again at once', async () => {
    const page = open('a');
    await screens.settle();
    const closing = page.ui!;
    expect(closing.disabled).toBe(false);
    page.unload();
    page.load({ name: 'b' });
    // The new load has set `isLoad` again; only the opening number, which the old view remembers
    // from its own start, still tells it that it is out of date.
    expect(closing.disabled).toBe(true);
    await screens.settle();
    expect(page.ui!.disabled).toBe(false);
});

test('a screen whose files are lost closes alone, and opens when they are back', async () => {
    class FarPage extends Page {
        static override readonly __cname = 'FarPage';
        override getUrl(): string {
            return 'ui://远方/页面';
        }
    }
    const showLost = vi.spyOn(FW, 'showLost');
    // Only the next request comes back empty, so the second attempt finds the files.
    vi.spyOn(ResourceMgr, 'loadJson').mockResolvedValueOnce(undefined);
    open('a');
    const page = new FarPage();
    page.load({ name: 'b' });
    await screens.settle();
    expect([notes, page.isLoad, screens.masks]).toEqual([['+a'], false, 0]);
    expect(screens.errors.splice(0)).toHaveLength(2);
    // The second argument of `showLost` is the retry that the manager passes along; it loads the
    // page with the parameters of the failed attempt, hence "+b".
    showLost.mock.calls[0]![1]();
    await screens.settle();
    expect(notes).toEqual(['+a', '+b']);
    vi.restoreAllMocks();
});

test('a screen closed before it opened opens and closes, and says so once', async () => {
    const page = open('a');
    page.setCloseCallBack(() => notes.push('closed'), page);
    page.unload();
    await screens.settle();
    page.load({ name: 'a' });
    page.unload();
    await screens.settle();
    // The first pair shows that an unload doesn't cancel a queued load. The callback is dropped as
    // the view is released, so the second closing is silent.
    expect(notes).toEqual(['+a', '-a', 'closed', '+a', '-a']);
});

test('waiting screens come one by one, when no other is open', async () => {
    const bar = open('bar', { resident: true });
    const first = open('first');
    const [a, b, c] = ['a', 'b', 'c'].map((name) => {
        const page = new Page();
        page.loadAwaitList({ name });
        return page;
    });
    await screens.settle();
    // Whoever waits for the manager must not wait for the player.
    expect(UIMgr.instance.isWorking() || UIMgr.instance.taskQueue.getIsRunning()).toBe(false);
    // The resident bar doesn't hold the waiting list back, but first does: a, b and c stay out.
    expect(layers()).toBe('bar dim first');
    const second = open('second');
    first.unload();
    await screens.settle();
    expect(layers()).toBe('bar dim second');
    // Still waiting, so it is simply taken off the list; the removal that is queued as well finds
    // no view and does nothing. That is why c follows a.
    b!.unload();
    second.unload();
    await screens.settle();
    expect(layers()).toBe('bar dim a');
    a!.unload();
    await screens.settle();
    expect(layers()).toBe('bar dim c');
    expect(UIMgr.instance.getRunningByNotRedsident()).toBe(c);
    expect([bar.isLoad, b!.isLoad]).toEqual([true, false]);
    // One each for bar, first and second; a and c came from the waiting list without one.
    expect(screens.masksTaken).toBe(3);
});

test.each(['initAsync', 'init', 'enterAsync', 'exit'] as const)(
    'a screen whose %s fails holds nobody up',
    async (fails) => {
        const page = open('a', { fails });
        await screens.settle();
        // Its `exit` is reached only by closing it; the other steps fail while it opens.
        if (fails === 'exit') page.unload();
        const next = open('b');
        await screens.settle();
        expect(layers()).toBe('dim b');
        expect(page.isLoad).toBe(false);
        // A failed opening is given up with a tip to the player. A failed exit is only reported,
        // and the closing goes on.
        expect(screens.tips).toHaveLength(fails === 'exit' ? 0 : 1);
        expect(screens.errors.splice(0)).toEqual([expect.stringContaining(`${fails} fails`)]);
        next.unload();
        // The new parameters name no failing step, which shows that the proxy can be used again
        // after the failure.
        page.load({ name: 'a' });
        await screens.settle();
        expect(layers()).toBe('dim a');
    },
);

test('a widget that fails as its screen ends keeps nothing on the stage', async () => {
    const page = open('a');
    open('b', { bright: true });
    await screens.settle();
    page.ui!.com.tm('icon').doBeforeRemoveChild = () => {
        throw new Error('icon fails');
    };
    page.unload();
    await screens.settle();
    // The container leaves the stage before its widgets are destroyed, so the error comes too late
    // to keep it there. Nothing is dimmed, as b is bright.
    expect(layers()).toBe('b');
    expect(screens.errors.splice(0)).toEqual([expect.stringContaining('icon fails')]);
});

const full = { full: true };
test('a screen that leaves it bright around itself keeps taps from there all the same', async () => {
    const below = open('a');
    await screens.settle();
    const tapped = vi.fn<() => void>();
    below.ui!.com.setClick(tapped);
    const { touches } = screens.stage;
    const tap = (): void => {
        touches.begin(1, 5, 5);
        touches.end(1, 5, 5);
    };
    tap();
    open('b', { bright: true });
    await screens.settle();
    tap();
    // The first tap proves that the point belongs to a; the second, at the same point, ends at the
    // cover that b lays behind its component.
    expect(tapped).toHaveBeenCalledOnce();
});

test('on a phone held sideways a dialog grows as far as there is room, and a page stays', async () => {
    class Dialog extends Page {
        override getUrl(): string {
            return 'ui://测试/小窗';
        }
    }
    const dialog = new Dialog();
    dialog.load({ name: 'dialog' });
    const page = open('page');
    await screens.settle();
    const scales = async (width: number, height: number): Promise<number[]> => {
        screens.stage.host.size = () => ({ width, height, ratio: 1 });
        screens.stage.resize();
        // The growing is done in a frame of the view, so one has to pass before the scale is read.
        await screens.run(1);
        return [dialog, page].map(({ ui }) => ui!.com.scaleX);
    };
    // At 1.334 the dialog, 1000 high, is drawn 1334 high; upright it returns to 1.
    expect(await scales(844, 390)).toEqual([1.334, 1]);
    expect(await scales(390, 844)).toEqual([1, 1]);
});

test('a page that is too long for a phone held sideways scrolls under its head', async () => {
    class Long extends LayerPage {
        protected override get head() {
            return this.com.getChild('icon');
        }
    }
    class LongPage extends Page {
        override getUIClass() {
            return Long;
        }
    }
    screens.stage.host.size = () => ({ width: 844, height: 390, ratio: 1 });
    screens.stage.resize();
    const page = new LongPage();
    page.load({ name: 'long' });
    await screens.settle();
    const { com } = page.ui!;
    const head = com.getChild('icon')!;
    const seen = (): number[] => [com, head].map((one) => Math.round(one.localToGlobal(0, 0).y));
    const [, headAt] = seen();
    expect(seen()[0]).toBe(0);

    const { touches } = screens.stage;
    touches.begin(1, 1400, 1000);
    for (const y of [900, 800, 700]) touches.move(1, 1400, y);
    await screens.run(1);
    // The finger has moved up by 300 in three moves and the page has followed by 200, while the
    // head is where it was.
    expect(seen()).toEqual([-200, headAt]);
    touches.end(1, 1400, 700);

    const last = com.addChild(new Com().setSize(100, 60));
    // Its lower edge is the end of the page, so it can be seen only after scrolling.
    last.setPosition(0, com.height - 60);
    UIMgr.instance.reveal(last);
    await screens.run(1);
    // The point 60 down in the row is its lower edge: revealing brings that exactly to the bottom
    // of the stage.
    expect(Math.round(last.localToGlobal(0, 60).y)).toBe(screens.stage.height);
    expect(seen()[1]).toBe(headAt);
});

// Each row gives the screens in the order of opening and what is seen from low to high. In the
// first, hint and city are bright, so the background goes behind b, the highest that wants it. In
// the last, map refuses to be covered, but battle asks for everything and hides it too.
test.each<[string, Record<string, Partial<Look>>, string]>([
    [
        'the highest dialog dims all below it',
        { city: { bright: true }, a: {}, b: {}, hint: { bright: true } },
        'city a dim b hint',
    ],
    ['a full screen hides all below it', { city: { bright: true }, a: {}, page: full, b: {} }, 'page dim b'],
    [
        'a battle stays under a full screen',
        { city: {}, battle: { ...full, stays: true }, page: full },
        'battle dim page',
    ],
    [
        'a battle hides even what others leave',
        { map: { stays: true }, battle: { ...full, hidesAll: true } },
        'dim battle',
    ],
])('%s', async (_, looks, expected) => {
    for (const [name, look] of Object.entries(looks)) open(name, look);
    await screens.settle();
    expect(layers()).toBe(expected);
});

test('a screen that is hidden covers nothing', async () => {
    open('a');
    const page = open('page', full);
    await screens.settle();
    page.setVisible(false);
    // Checked without settling: hiding isn't queued like a change, the layers are arranged at
    // once.
    expect(layers()).toBe('dim a');
    page.setVisible(true);
    expect(layers()).toBe('dim page');
});

test('what lay below a full screen shows while that one fades out', async () => {
    open('a');
    const page = open('page', { full: true, fades: true });
    await screens.settle();
    page.unload();
    await screens.run(3);
    // Once asked to close, the page no longer counts as covering, so a is shown before the fading
    // ends; the background stays behind the page until it is gone.
    expect(layers()).toBe('a dim page');
    await screens.settle();
    expect(layers()).toBe('dim a');
});

test('a screen hears that it is on top again, unless it closes as well', async () => {
    open('bar', { resident: true });
    const [a, b, c] = [open('a'), open('b'), open('c')];
    open('badge', { resident: true });
    await screens.settle();
    notes.length = 0;
    c.unload();
    b.unload();
    await screens.settle();
    // When c has gone, b is on top but about to close, so it hears nothing. The badge lies higher
    // than a, yet residents outside the scene's own layer don't count as top.
    expect(notes).toEqual(['-c', '-b', '^a']);
    open('d');
    a.unload();
    await screens.settle();
    // d was already on top when a closed beneath it, so the top stays the same and nobody is told.
    expect(notes.slice(3)).toEqual(['+d', '-a']);
});

test('closing all leaves what is part of the scene, or nothing', async () => {
    open('bar', { resident: true, bright: true });
    open('a');
    await screens.settle();
    open('b');
    new Page().loadAwaitList({ name: 'c' });
    // Reaches all three kinds: a is open, b is queued and c still waits.
    UIMgr.instance.unLoadAll();
    await screens.settle();
    expect(layers()).toBe('bar');
    expect(notes).not.toContain('+c');
    UIMgr.instance.unLoadAll(true);
    // The bar is still open here, as its removal is only queued; queued removals aren't counted.
    expect(UIMgr.instance.getUILen()).toBe(1);
    await screens.settle();
    expect(UIMgr.instance.getUILen()).toBe(0);
});

test('browser tests find what is in a screen by its name', async () => {
    globalThis.ui = probe;
    const page = open('a');
    await screens.settle();
    expect(globalThis.ui.screens!()).toEqual(['LayerPage']);
    expect(globalThis.ui.at('LayerPage/icon')).toMatchObject({ x: 20, y: 30, width: 40, shown: true });
    // A screen is found by the class of its proxy as well as by that of its view.
    expect(globalThis.ui.page('Page/状态')).toBe('开');
    page.ui!.com.setSelectedPage('状态', '关');
    expect(globalThis.ui.page('LayerPage/状态')).toBe('关');
    expect(() => globalThis.ui!.open!('LayerPag')).toThrow('no controller has a screen "LayerPag"');
    globalThis.ui = undefined;
});

test('a screen that follows others asks again, but not before it was answered', async () => {
    const answers: ((isThere: boolean) => void)[] = [];
    class Following extends LayerPage {
        override askServerEvery = 1000;
        override askServer = () => new Promise<boolean>((resolve) => answers.push(resolve));
    }
    const page = open('a');
    // Early enough though the page is already loaded: the manager asks for the class only when it
    // applies the change.
    page.getUIClass = () => Following;
    await screens.settle();
    answers[0]!(true);
    await screens.run(70);
    expect(answers).toHaveLength(2);
    await screens.run(130);
    // The second question is still open, so however long this runs no third one is sent. Any
    // answer frees the way, even `false`, as the next lines show.
    expect(answers).toHaveLength(2);
    answers[1]!(false);
    await screens.run(70);
    expect(answers).toHaveLength(3);
    page.unload();
    await screens.settle();
    await screens.run(130);
    expect(answers).toHaveLength(3);
});
