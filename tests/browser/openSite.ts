import { chromium, type Browser } from 'playwright-core';
import { build } from 'vite';
import { contentPlugin } from '#tools/content/index';
import { browserOptions } from './browserOptions';
import { servePage } from './servePage';

const FOLDER = 'build/bench';

export interface Site {
    address: string;
    browser: Browser;
    close(): Promise<void>;
}

/** Builds pages of the repository as players get them, and a browser to measure them in. */
export async function openSite(...pages: string[]): Promise<Site> {
    await build({
        plugins: [contentPlugin()],
        logLevel: 'warn',
        build: { outDir: FOLDER, emptyOutDir: true, rolldownOptions: { input: pages } },
    });
    const { address, close } = await servePage(FOLDER);
    const browser = await chromium.launch(browserOptions);
    return {
        address,
        browser,
        async close() {
            await browser.close();
            await close();
        },
    };
}
