import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage } from './openPage';

test('the page starts and draws', async () => {
    const page = await openPage();
    await expect.poll(() => colorInTheMiddle(page)).toEqual([0xf5, 0xb6, 0x4a]);
});

async function colorInTheMiddle(page: Page): Promise<number[]> {
    const { width, height } = page.viewportSize()!;
    const png = await page.screenshot({ clip: { x: width / 2, y: height / 2, width: 1, height: 1 } });
    return page.evaluate(
        async (bytes) => {
            const context = new OffscreenCanvas(1, 1).getContext('2d')!;
            context.drawImage(await createImageBitmap(new Blob([new Uint8Array(bytes)])), 0, 0);
            return [...context.getImageData(0, 0, 1, 1).data.subarray(0, 3)];
        },
        [...png],
    );
}
