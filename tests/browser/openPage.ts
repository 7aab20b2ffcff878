import { chromium, type Page } from 'playwright-core';
import { expect, inject, onTestFinished } from 'vitest';

/**
 * Opens the game on a device of its own, in a phone's size unless told otherwise. An error on the page fails the test,
 * except where files are `lost` on purpose.
 */
export async function openPage(
    options: { width?: number; height?: number; path?: string; query?: string; lost?: RegExp } = {},
): Promise<Page> {
    const { width = 375, height = 667, path = '', query = '', lost } = options;
    const browser = await chromium.connect(inject('browser'));
    const context = await browser.newContext({ viewport: { width, height } });
    const page = await context.newPage();
    // A machine that runs all tests at once may be slow.
    page.setDefaultTimeout(120_000);
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
        if (message.type() === 'error') errors.push(message.text());
    });
    onTestFinished(async () => {
        await browser.close();
        expect(lost ? [] : errors).toEqual([]);
    });
    if (lost) await page.route(lost, (route) => route.abort());
    await page.goto(inject('page') + path + query);
    return page;
}
