/*
 * Prepares what the browser tests share: a freshly built page with its game server, and one
 * browser server. Tests get both addresses through `provide`, and the returned function shuts the
 * two down.
 */
import { execFileSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import type { TestProject } from 'vitest/node';
import { browserOptions } from './browserOptions';
import { servePage } from './servePage';

declare module 'vitest' {
    interface ProvidedContext {
        page: string;
        browser: string;
    }
}

const FOLDER = 'build/page';

/** Builds the page anew, serves it, and starts the browser that all browser tests share. */
export default async function setup({ provide }: TestProject): Promise<() => Promise<void>> {
    // This call blocks until the build has ended and throws when it fails, so a broken build is
    // never served.
    execFileSync(process.execPath, ['--import', 'tsx', 'tools/build.ts', 'test', FOLDER], {
        env: { ...process.env, NODE_ENV: 'production', VITEST: undefined },
        stdio: 'inherit',
    });
    const page = await servePage(FOLDER);
    const browser = await chromium.launchServer(browserOptions);
    provide('page', page.address);
    provide('browser', browser.wsEndpoint());
    return async () => {
        await browser.close();
        await page.close();
    };
}
