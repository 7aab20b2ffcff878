import type { Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { openSite } from './openSite';
import { logIn, open } from './walk';
import { scriptOfFrame, watchBeats } from './watchBeats';

/** How long frames are watched, in milliseconds. */
const WATCH = 5000;

/** The largest city there is, on a phone that has never seen the game. */
export default {
    name: 'a full city, script time',
    async run() {
        const { browser, address, close } = await openSite(['index.html'], 'test');
        const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
        const cpu = await watchBeats(page);
        await page.goto(address);
        const entered = await open(page, await logIn(page), 'LayerMainUIBottomRDNum');
        // Until nothing arrives any more.
        await page.waitForTimeout(WATCH);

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
