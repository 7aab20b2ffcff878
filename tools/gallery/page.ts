/*
 * Draws a browser for UI packages: the hash of the page's address names a package or a single
 * component, and the stage shows it. A new hash, screen size or content goes through show(), which
 * queues showNamed(); that one destroys the former object, loads what the next needs, puts it on
 * the stage and redraws links and buttons. The variables index, size and shown carry the state
 * from run to run. Metrics and font are in place before the stage starts.
 */
import fontUrl from '../../content/font/game.woff2?url';
import metrics from '../../content/font/metrics.json';
import { browserHost } from '#platform/stage/browserHost';
import { Stage } from '#platform/stage/Stage';
import '#platform/ui/build';
import { Com } from '#platform/ui/Com';
import { hooks } from '#platform/ui/hooks';
import { List } from '#platform/ui/list/List';
import { Shape } from '#platform/ui/Shape';
import { loadFont } from '#platform/ui/text/glyphs';
import { setMetrics } from '#platform/ui/text/measure';
import { Text } from '#platform/ui/text/Text';
import type { Obj } from '#platform/ui/Obj';
import { probe } from '#platform/ui/probe';
import { UIPackage } from '#platform/ui/UIPackage';
import { forget, loadFor, loadTexture, readIndex } from './packages';
import { sheetOf } from './sheet';

/**
 * The keys serve as button labels and as the values of "size", which must be one of them, since
 * lookups here don't expect a miss.
 */
const SCREENS: Record<string, [width: number, height: number, notch: number]> = {
    'small phone': [375, 667, 0],
    'tall phone': [390, 844, 44],
    'wide window': [1100, 700, 0],
};

const nav = document.querySelector('nav')!;
const controls = document.querySelector('#controls')!;
const screen = document.querySelector<HTMLElement>('#screen')!;

setMetrics(metrics);
await loadFont(fontUrl);
Text.showsSamples = true;
let index = await readIndex();
let size = 'small phone';
const host = browserHost({ load: (path) => loadTexture(path), held: () => undefined }, screen);
const notchless = host.size;
// Reads "size" on each call, so another screen brings its own notch without a new host. The former
// function is kept apart, or this one would call itself.
host.size = () => ({ ...notchless(), insets: { top: SCREENS[size]![2] } });
resize();
const stage = await Stage.start(host);
let shown: Obj | undefined;

// Looks into the index at the time of the call, so a reloaded one counts at once. A file "a/b.png"
// becomes "res/fgui/a/b"; without an entry there is no picture.
hooks.loosePicture = (owner, loader) => {
    const file = index[UIPackage.item(owner)!.address]?.loader?.[loader]?.fn;
    return file && `res/fgui/${file.replace(/\.\w+$/, '')}`;
};

/**
 * Changes the element only: once the stage runs, stage.resize() has to follow. The default is
 * worked out anew on each call, from the current size.
 */
function resize([width, height] = SCREENS[size]!): void {
    screen.style.width = `${width}px`;
    screen.style.height = `${height}px`;
}

/** All that a package holds, in their own sizes, on a sheet that fills the window and moves with wheel and finger. */
async function showPackage(name: string): Promise<void> {
    const addresses = Object.keys(index).filter((one) => index[one]!.pkgName === name && index[one]!.t !== 'atlas');
    for (const address of addresses) await loadFor(address, index);
    resize([innerWidth - screen.offsetLeft - 8, innerHeight - screen.offsetTop - 8, 0]);
    stage.resize();
    const sheet = sheetOf(addresses, stage.width);
    shown = stage.root.addChild(sheet);
    fillLists(sheet);
    // Parts of the sheet don't take touches, so that a drag that begins on one moves the whole
    // sheet. The background comes later and isn't touched by this loop.
    for (let i = 0; i < sheet.numChildren; i++) sheet.getChildAt(i)!.touchable = false;
    // How far the sheet reaches beyond the stage: 2000 on a stage of 700 gives 1300. A sheet of
    // 500 gives 0, and the background is still 700 high.
    const below = Math.max(0, sheet.height - stage.height);
    sheet
        .addChildAt(new Shape())
        .setSize(sheet.width, below + stage.height)
        .drawRect(0, 0, 0x3a4047);
    sheet.layer = sheet.opaque = sheet.draggable = true;
    // Leaves the top of the sheet the same range as the wheel has, from -below to 0: with 1300
    // below, a sheet of 2000 moves in a box of 3300 that starts at -1300.
    sheet.dragBounds = { x: 0, y: -below, width: sheet.width, height: below + sheet.height };
    sheet.setOn('wheel', ({ delta }) => (sheet.y = Math.min(0, Math.max(-below, sheet.y - delta))));
}

let last = Promise.resolve();

/** One after the other: packages load in between. */
function show(): Promise<void> {
    // Given for both outcomes, so a run that failed doesn't stop those after it. Overlapping runs
    // would both add an object, and "shown" would remember just one to destroy.
    last = last.then(showNamed, showNamed);
    return last;
}

/** The component that the page's address names, as it would stand on a screen. */
async function showNamed(): Promise<void> {
    // Read when the run starts, not when it was asked for: after quick changes, waiting runs draw
    // the latest address.
    const name = decodeURI(location.hash.slice(1));
    const address = `ui://${name}`;
    shown?.destroy();
    // Cleared before anything is awaited, so a failed load doesn't leave a destroyed object here
    // for the next run.
    shown = undefined;
    if (name && !name.includes('/')) await showPackage(name);
    else if (index[address]) {
        // A package shown before may have stretched the element to the window.
        resize();
        stage.resize();
        await loadFor(address, index);
        shown = UIPackage.create(address);
    }
    // A package's sheet has its parent already and keeps its size; a single component is still to
    // be placed.
    if (shown && !shown.parent) {
        stage.root.addChild(shown);
        const { width, height } = shown;
        // As wide as the design and at least 1000 high counts as a full screen and is stretched.
        // Others only shrink: 1500 wide on a stage of 750 gives 0.5.
        if (width === stage.designWidth && height >= 1000) shown.setSize(stage.screenWidth, stage.height);
        else shown.setPivot(0.5, 0.5).setScale(Math.min(1, stage.width / width, stage.height / height));
        shown.toCenter();
        if (shown instanceof Com) fillLists(shown);
        const spacer = shown instanceof Com ? shown.getChild('组件_通用_全面屏适配') : undefined;
        if (spacer) spacer.height = stage.insets.top;
    }
    drawNav(name);
    drawControls();
}

/** Lists show a few of their rows. */
function fillLists(com: Com): void {
    for (let i = 0; i < com.numChildren; i++) {
        const child = com.getChildAt(i);
        // Lists that have rows already keep their count.
        if (child instanceof List && child.itemUrl && !child.itemCount) child.itemCount = 6;
        if (child instanceof Com) fillLists(child);
    }
}

function button(label: string, isOn: boolean, act: () => void): HTMLElement {
    const made = document.createElement('button');
    made.textContent = label;
    made.className = isOn ? 'on' : '';
    made.addEventListener('click', act);
    return made;
}

function drawControls(): void {
    const sizes = Object.keys(SCREENS).map((one) =>
        button(one, one === size, () => {
            size = one;
            void show();
        }),
    );
    const pages = (shown instanceof Com ? shown.controllers : []).map((controller) => {
        const line = document.createElement('span');
        const choices = controller.pages.map((page) =>
            button(page, page === controller.selectedPage, () => {
                // Redraws just the buttons. show() would create the component anew and lose the
                // chosen page.
                controller.selectedPage = page;
                drawControls();
            }),
        );
        line.append(`${controller.name} `, ...choices);
        return line;
    });
    const motions = (shown instanceof Com ? shown.transitions : []).map((motion) =>
        button(`▶ ${motion.name}`, false, () => motion.play()),
    );
    controls.replaceChildren(...sizes, ...pages, ...motions);
}

function link(href: string, label: string, isOn = false): HTMLElement {
    const made = document.createElement('a');
    made.textContent = label;
    made.href = href;
    made.className = isOn ? 'on' : '';
    return made;
}

function drawNav(current: string): void {
    const packages = new Map<string, string[]>();
    for (const [address, { t, pkgName }] of Object.entries(index)) {
        const path = address.slice('ui://'.length);
        if (t !== 'atlas') packages.set(pkgName, [...(packages.get(pkgName) ?? []), path]);
    }
    // Read before the links are replaced and set again afterwards, so the navigation stays where
    // it was scrolled to.
    const { scrollTop } = nav;
    const parts = [...packages].map(([name, paths]) => {
        const part = document.createElement('details');
        part.open = current.split('/')[0] === name;
        const head = document.createElement('summary');
        head.textContent = `${name} (${paths.length})`;
        const one = (path: string): HTMLElement => link(`#${path}`, path.slice(name.length + 1), path === current);
        part.append(head, link(`#${name}`, 'all of them', name === current), ...paths.map(one));
        return part;
    });
    const pages = [link('try.html', 'goods, tips, dialogs in the game'), link('battle.html', 'battles')];
    nav.replaceChildren(...pages, ...parts);
    nav.scrollTop = scrollTop;
}

window.addEventListener('hashchange', () => void show());
import.meta.hot?.on('content', async ({ packages }) => {
    // Forgets the changed packages first, then reads the index, so that the new run loads them
    // again.
    forget(packages);
    index = await readIndex();
    await show();
});
await show();
// Set once the first run is through; if that fails, the mark stays away.
document.body.dataset.ready = 'yes';
Object.assign(window, { ui: probe, stage });
