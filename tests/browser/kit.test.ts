/*
 * Compares screenshots of the kit's test page with stored pictures, at the size of a phone and of
 * a window. The browser itself decodes both images and counts the pixels that differ, so that no
 * image library is needed here.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

const FOLDER = 'tests/browser/pictures';

/** How many of a hundred pixels differ visibly. */
function difference(page: Page, a: Buffer, b: Buffer): Promise<number> {
    return page.evaluate(
        async (files) => {
            const read = async (bytes: number[]): Promise<ImageData> => {
                const bitmap = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
                const context = new OffscreenCanvas(bitmap.width, bitmap.height).getContext('2d')!;
                context.drawImage(bitmap, 0, 0);
                return context.getImageData(0, 0, bitmap.width, bitmap.height);
            };
            const [one, two] = (await Promise.all(files.map(read))) as [ImageData, ImageData];
            // Pictures of different sizes can't be compared pixel by pixel and count as wholly
            // different.
            if (one.width !== two.width || one.height !== two.height) return 100;
            let count = 0;
            for (let i = 0; i < one.data.length; i += 4) {
                if ([0, 1, 2].some((k) => Math.abs(one.data[i + k]! - two.data[i + k]!) > 40)) count++;
            }
            // Four values make a pixel, hence 400 for a percentage. Of 375 × 667 = 250,125 pixels,
            // 1250 may differ, which is 0.4998 %; 1251 are too many.
            return (count * 400) / one.data.length;
        },
        [[...a], [...b]],
    );
}

/** To take new pictures after a change that is meant: delete the old ones and run the test. */
test.each([
    ['phone', 375, 667],
    ['window', 900, 600],
])('the kit draws as before in a %s', async (name, width, height) => {
    const page = await openPage({ width, height, path: 'tests/browser/kit.html' });
    await page.waitForSelector('[data-ready]');
    await page.waitForTimeout(300);
    const now = await page.screenshot();
    const stored = `${FOLDER}/${name}.png`;
    // In CI a missing picture isn't made, so that reading it below fails the test instead of
    // approving whatever was drawn.
    if (!existsSync(stored) && !process.env.CI) {
        mkdirSync(FOLDER, { recursive: true });
        writeFileSync(stored, now);
    }
    const percent = await difference(page, readFileSync(stored), now);
    // Written before the check, which throws and would leave no picture to look at.
    if (percent > 0.5) writeFileSync(`build/${name}-now.png`, now);
    expect(percent).toBeLessThan(0.5);
});
