import type { Page } from 'playwright-core';
import type { Measured } from '#tools/Benchmark';
import { openSite } from './openSite';

const GAME = 'tests/browser/memory/game.html';
/** How much slower a phone's processor is than this machine's. */
const SLOWER = 4;
const ROUNDS = 3;
/** In microseconds: pieces of work that take less are the browser's own. */
const TRIFLE = 250;

/** What the browser tells of one piece of work: when it began and how long its thread has worked on it, in microseconds. */
interface Piece {
    name: string;
    pid: number;
    tid: number;
    ts: number;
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
 * For how many milliseconds a processor four times slower would work on the longest frame while something is done. The time
 * of the page's thread is taken, so that nothing else on the machine counts.
 */
export async function longestFrame(page: Page, act: () => Promise<unknown>): Promise<number> {
    await skipDrawing(page);
    const browser = page.context().browser()!;
    await browser.startTracing(page, { categories: ['devtools.timeline', 'disabled-by-default-devtools.timeline'] });
    await act();
    const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: Piece[] };
    const { pid, tid } = traceEvents.find(({ name }) => name === 'FireAnimationFrame')!;
    const pieces = traceEvents.filter((one) => one.pid === pid && one.tid === tid);
    const frames = [0];
    for (const { name, tdur = 0 } of pieces.toSorted((a, b) => a.ts - b.ts)) {
        if (name === 'RunTask' && tdur > TRIFLE) frames[frames.length - 1]! += tdur;
        else if (name === 'PrePaint') frames.push(0);
    }
    return (Math.max(...frames) / 1000) * SLOWER;
}

/** The same for what can be done again: the best of three rounds, since one may meet a moment at which the machine is busy. */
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
