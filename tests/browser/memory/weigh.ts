import type { CDPSession, Page } from 'playwright-core';
import type {} from './watchMemory';

/** What the page holds when all that can go has gone, in MB. */
export async function weigh(page: Page, cdp: CDPSession): Promise<number> {
    // What the first round frees may hold something else.
    for (let i = 0; i < 3; i++) await cdp.send('HeapProfiler.collectGarbage');
    const heap = (await cdp.send('Runtime.getHeapUsage')) as { usedSize: number; backingStorageSize?: number };
    const beside = await page.evaluate(() => globalThis.bytesBesideHeap());
    if (process.env.DETAILS) console.log(heap, beside);
    const all = [heap.usedSize, heap.backingStorageSize ?? 0, ...Object.values(beside)];
    return all.reduce((sum, bytes) => sum + bytes, 0) / 1e6;
}
