import type { CDPSession, Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { openSite } from './openSite';
import { logIn, tap } from './walk';

/** How long frames are watched, in milliseconds. */
const WATCH = 5000;

declare global {
    /** Milliseconds that the game's own beats have taken, without drawing. */
    var beats: number[];
}

/** The largest city there is, on a phone that has never seen the game. */
export default {
    name: 'a full city, script time',
    async run() {
        const { browser, address, close } = await openSite(['index.html'], 'test');
        const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
        await page.addInitScript(watchBeats);
        await page.goto(address);
        await logIn(page);
        const begin = Date.now();
        await tap(page, 'LayerLogin/按钮_确定');
        await page.waitForFunction(() => globalThis.ui?.screens?.().includes('LayerMainUIBottomRDNum'));
        const entered = Date.now() - begin;
        // Until nothing arrives any more.
        await page.waitForTimeout(WATCH);

        const cpu = await page.context().newCDPSession(page);
        // The time of the page's thread: what else runs on the machine doesn't count.
        await cpu.send('Performance.enable', { timeDomain: 'threadTicks' });
        await page.evaluate(() => (globalThis.beats = []));
        await page.waitForTimeout(WATCH);
        const beats = (await page.evaluate(() => globalThis.beats)).toSorted((a, b) => a - b);
        // The page's clock is coarse, so that a mean tells more than a median; of the slowest, most have been held up.
        const usual = beats.slice(0, beats.length * 0.95);
        const panned = await scriptOfFrame(page, cpu, () => pan(page));
        await close();
        return [
            { figure: 'from the tap to the city, nothing loaded before', value: entered, limit: 3000, unit: 'ms' },
            { figure: 'a frame of panning, drawing included', value: panned, limit: 1, unit: 'ms' },
            {
                figure: 'a beat with nothing happening',
                value: usual.reduce((sum, ms) => sum + ms, 0) / usual.length,
                limit: 0.3,
                unit: 'ms',
            },
        ];
    },
} satisfies Benchmark;

/** Runs in the page before the game does, and puts a watch on the frame that the framework offers. */
function watchBeats(): void {
    const offer: { update?: typeof globalThis.frameworkUpdate } = {};
    globalThis.beats = [];
    Object.defineProperty(globalThis, 'frameworkUpdate', {
        get() {
            return offer.update;
        },
        set(beat: (ms: number) => void) {
            offer.update = (ms) => {
                const begin = performance.now();
                beat(ms);
                globalThis.beats.push(performance.now() - begin);
            };
        },
    });
}

/** A finger goes round and round. */
async function pan(page: Page): Promise<void> {
    const end = Date.now() + WATCH;
    for (let i = 0; Date.now() < end; i++) {
        await page.waitForTimeout(16);
        await page.mouse.move(190 + 100 * Math.sin(i / 15), 330 + 100 * Math.cos(i / 15));
        if (!i) await page.mouse.down();
    }
    await page.mouse.up();
}

async function scriptOfFrame(page: Page, cpu: CDPSession, act: () => Promise<void>): Promise<number> {
    const read = async (): Promise<{ frames: number; seconds: number }> => {
        const { metrics } = await cpu.send('Performance.getMetrics');
        const frames = await page.evaluate(() => globalThis.beats.length);
        return { frames, seconds: metrics.find(({ name }) => name === 'ScriptDuration')!.value };
    };
    const before = await read();
    await act();
    const after = await read();
    return ((after.seconds - before.seconds) * 1000) / (after.frames - before.frames);
}
