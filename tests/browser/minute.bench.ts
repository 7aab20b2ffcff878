import type { BrowserContext, Page } from 'playwright-core';
import type { Benchmark } from '#tools/Benchmark';
import { openSite } from './openSite';
import { serveGame } from './servePage';
import { logIn, open, passGreetings, register } from './walk';

/** A slow mobile line: bytes a second, and milliseconds there and back. */
const LINE = { offline: false, downloadThroughput: 1_500_000 / 8, uploadThroughput: 750_000 / 8, latency: 150 };
/** How much slower a cheap phone's processor is. */
const SLOWER = 4;
/** How long somebody reads and types before he enters, and looks at the city before he leaves it, in milliseconds. */
const TYPING = 25_000;
const LOOKING = 15_000;

/** What one waits for on the first visit, on a slow phone with a slow line. */
export default {
    name: 'the first minute on 1.5 Mbit/s, with a processor four times slower',
    async run() {
        const { browser, address, close } = await openSite(['index.html'], 'test', serveGame);
        const enter = async (introduce: (page: Page) => Promise<string>): Promise<{ page: Page; took: number }> => {
            const phone = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
            const page = await slowPage(phone);
            const begin = Date.now();
            await page.goto(address);
            const button = await introduce(page);
            await page.waitForTimeout(Math.max(0, begin + TYPING - Date.now()));
            return { page, took: await open(page, button, 'LayerMainUIBottomRDNum') };
        };
        const newcomer = await enter(register);
        await newcomer.page.close();
        const { page, took } = await enter(logIn);
        await passGreetings(page);
        await page.waitForTimeout(LOOKING);
        const world = await open(page, 'LayerMainUIBottom/按钮_世界', 'LayerMainUIMinMap');
        await close();
        return [
            { figure: 'from the tap to the city, for somebody new', value: newcomer.took, limit: 3000, unit: 'ms' },
            { figure: 'for a late player', value: took, limit: 5000, unit: 'ms' },
            { figure: 'from the tap to the world', value: world, limit: 4000, unit: 'ms' },
        ];
    },
} satisfies Benchmark;

async function slowPage(phone: BrowserContext): Promise<Page> {
    const page = await phone.newPage();
    const cdp = await phone.newCDPSession(page);
    await cdp.send('Network.enable');
    await cdp.send('Network.emulateNetworkConditions', LINE);
    await cdp.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    return page;
}
