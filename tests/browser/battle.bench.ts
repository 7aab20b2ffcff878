import type { Benchmark } from '#tools/Benchmark';
import { openSite } from './openSite';
import { scriptOfFrame, watchBeats } from './watchBeats';

const PAGE = 'tools/gallery/battle.html';
/** How long the fight is watched, in milliseconds. */
const WATCH = 15_000;
/** Until all pictures are on the graphics card. */
const MARCH_IN = 6000;

/** Four groups and their generals at work, on a phone. */
export default {
    name: 'a battle, script time',
    async run() {
        const { browser, address, close } = await openSite([PAGE]);
        const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
        const cpu = await watchBeats(page);
        await page.goto(`${address}${PAGE}?bare&showcase`);
        await page.waitForSelector('[data-ready]', { timeout: 60_000 });
        await page.waitForTimeout(MARCH_IN);
        const frame = await scriptOfFrame(page, cpu, () => page.waitForTimeout(WATCH));
        await close();
        return [{ figure: 'a frame, drawing included', value: frame, limit: 2, unit: 'ms' }];
    },
} satisfies Benchmark;
