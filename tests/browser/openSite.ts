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

/** Builds pages of the repository, and a browser to measure them in. Pages in mode "test" keep the global `ui`. */
export async function openSite(pages: string[], mode = 'production', serve = servePage): Promise<Site> {
    await build({
        mode,
        plugins: [contentPlugin()],
        logLevel: 'warn',
        build: { outDir: FOLDER, emptyOutDir: true, rolldownOptions: { input: pages } },
    });
    const { address, close } = await serve(FOLDER);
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
