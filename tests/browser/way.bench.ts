import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { BrowserContext, Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { RESOURCES } from '#tools/content/ContentBuild';
import { openSite } from './openSite';
import { serveGame } from './servePage';
import { logIn, tap } from './walk';

const REST = 5000;

/**
 * What a player has to load before he sees the first picture, the login and the city. On a line of 1.5 Mbit/s and 150 ms
 * the limits are the first picture in 3 seconds, the login in 8 and the city in 30, and on the next visit the city in 5.
 */
export default {
    name: 'the way into the game',
    async run() {
        const { browser, address, close } = await openSite(['index.html'], 'test', serveGame);
        const phone = await browser.newContext({ viewport: { width: 390, height: 844 } });
        const first = await visit(phone, address, true);
        const next = await visit(phone, address, false);
        await close();
        return [
            { figure: 'up to the first picture', value: first.picture, limit: 300, unit: 'kB' },
            { figure: 'up to the login', value: first.login, limit: 1000, unit: 'kB' },
            { figure: 'up to the city', value: first.city, limit: 3300, unit: 'kB' },
            { figure: 'up to the city, on the next visit', value: next.city, limit: 50, unit: 'kB' },
            {
                figure: 'the largest sheet of icons: what a changed one costs',
                value: largest(),
                limit: 200,
                unit: 'kB',
            },
        ];
    },
} satisfies Benchmark;

function largest(): number {
    const folder = join(RESOURCES, 'fgui');
    const sheets = readdirSync(folder).filter((file) => /^图标_.*\.webp$/.test(file));
    return Math.max(...sheets.map((file) => statSync(join(folder, file)).size)) / 1000;
}

async function visit(
    phone: BrowserContext,
    address: string,
    isFirst: boolean,
): Promise<Record<'picture' | 'login' | 'city', number>> {
    const page = await phone.newPage();
    await page.addInitScript(() => performance.setResourceTimingBufferSize(2000));
    await page.goto(address);
    const picture = await loadedUntil(page, 'FirstLoadingSprite');
    const login = await loadedUntil(page, 'LayerLogin/');
    await tap(page, await logIn(page, isFirst));
    const city = await loadedUntil(page, 'LayerMainUIBottomRDNum/');
    // What arrives later is known on the next visit all the same.
    await page.waitForTimeout(REST);
    await page.close();
    return { picture, login, city };
}

/** How many kB have arrived when something shows. Nobody waits for music. */
async function loadedUntil(page: Page, path: string): Promise<number> {
    const loaded = await page.waitForFunction(
        (name) => {
            if (!globalThis.ui?.at(name)) return undefined;
            const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
            const waited = files.filter(({ initiatorType }) => initiatorType !== 'audio');
            return { bytes: waited.reduce((sum, { transferSize }) => sum + transferSize, 0) };
        },
        path,
        { polling: 'raf', timeout: 60_000 },
    );
    return (await loaded.jsonValue())!.bytes / 1000;
}
