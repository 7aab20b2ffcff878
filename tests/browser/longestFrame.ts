import type { Page } from 'playwright-core';
import type { Measured } from '#tools/Benchmark';
import { openSite } from './openSite';

const GAME = 'tests/browser/memory/game.html';
/** How much slower a phone's processor is than this machine's. */
const SLOWER = 4;
const ROUNDS = 5;
/** What runs the game's code, and lasts as long as that does. */
const SCRIPT = new Set(['v8.callFunction', 'RunMicrotasks', 'EvaluateScript', 'v8.evaluateModule']);

/** What the browser tells of one piece of work, in microseconds: when it began, and how long it and its thread took. */
interface Piece {
    name: string;
    pid: number;
    tid: number;
    ts: number;
    dur?: number;
    tdur?: number;
}

/** The game on a phone, and the figures of a benchmark that watches its frames: none may be seen to hang. */
export async function openPhone() {
    const { browser, address, close } = await openSite([GAME], 'test');
    const phone = await browser.newContext({
        viewport: { width: 390, height: 844 },
        deviceScaleFactor: 2,
        hasTouch: true,
    });
    const page = await phone.newPage();
    await page.goto(address + GAME);
    const figures: Measured[] = [];
    const note = (figure: string, value: number): unknown => figures.push({ figure, value, limit: 16, unit: 'ms' });
    return { page, figures, note, close };
}

/**
 * For how many milliseconds a processor four times slower would run the game's code in the longest frame while something is
 * done. The time of the page's thread is taken, so that nothing else on the machine counts. Small collections of garbage
 * count, large ones don't: the browser chooses their moment.
 */
export async function longestFrame(page: Page, act: () => Promise<unknown>): Promise<number> {
    await skipDrawing(page);
    const browser = page.context().browser()!;
    await browser.startTracing(page, { categories: ['devtools.timeline', 'v8', 'v8.execute'] });
    await act();
    const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: Piece[] };
    const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!;
    const pieces = traceEvents.filter((one) => one.pid === pid && one.tid === tid);
    const frames = [0];
    let end = 0;
    for (const { name, ts, dur = 0, tdur = 0 } of pieces.toSorted(
        (a, b) => a.ts - b.ts || (b.dur ?? 0) - (a.dur ?? 0),
    )) {
        if (name === 'PrePaint') frames.push(0);
        else if (name === 'MajorGC' && ts < end) frames[frames.length - 1]! -= tdur;
        else if (SCRIPT.has(name) && ts >= end) {
            frames[frames.length - 1]! += tdur;
            end = ts + dur;
        }
    }
    return (Math.max(...frames) / 1000) * SLOWER;
}

/**
 * The same for what can be done again: the best of some rounds. In the first one the code is new to the browser, and others
 * may meet a moment at which the machine is busy.
 */
export async function longestUsualFrame(page: Page, act: (round: number) => Promise<unknown>): Promise<number> {
    let least = Infinity;
    for (let round = 0; round < ROUNDS; round++) least = Math.min(least, await longestFrame(page, () => act(round)));
    return least;
}

/** Without a graphics card, frames would wait for their pictures and come too seldom. */
async function skipDrawing(page: Page): Promise<void> {
    await page.evaluate(() => {
        WebGL2RenderingContext.prototype.drawElements = () => {};
    });
}
