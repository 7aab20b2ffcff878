/*
 * Measures how long the page takes to its first WebGL draw and how much script has arrived by
 * then. `run` opens the real page and a bare one in turn, and `start` gives each visit a browser
 * context of its own. The bare page's median sets the time limit, so the limit moves with the
 * speed of the machine.
 */
import { gzipSync } from 'node:zlib';
import type { Benchmark } from '#tools/Benchmark';
import { openSite, type Site } from './openSite';

const RUNS = 9;

declare global {
    /** When the page drew for the first time, in milliseconds since it was asked for. */
    var drawnAt: number | undefined;
}

export default {
    name: 'start of the page',
    async run() {
        const site = await openSite(['index.html', 'tests/browser/bench/bare.html']);
        const ours: Start[] = [];
        const bare: Start[] = [];
        // The two pages alternate, so that a slow spell of the machine falls on both medians and
        // not on one.
        for (let i = 0; i < RUNS; i++) {
            ours.push(await start(site, ''));
            bare.push(await start(site, 'tests/browser/bench/bare.html'));
        }
        await site.close();
        return [
            { figure: 'code until the first picture, compressed', value: ours[0]!.size / 1000, limit: 250, unit: 'kB' },
            {
                figure: 'first picture, against twice the time of a bare page',
                value: median(ours.map(({ time }) => time)),
                limit: 2 * median(bare.map(({ time }) => time)),
                unit: 'ms',
            },
        ];
    },
} satisfies Benchmark;

interface Start {
    time: number;
    size: number;
}

/** Opens a page in a browser that has never seen it. */
async function start({ browser, address }: Site, path: string): Promise<Start> {
    const context = await browser.newContext({ viewport: { width: 375, height: 667 } });
    const page = await context.newPage();
    await page.addInitScript(() => {
        for (const name of ['drawElements', 'drawArrays'] as const) {
            const draw = WebGL2RenderingContext.prototype[name] as (...args: unknown[]) => void;
            WebGL2RenderingContext.prototype[name] = function (...args: unknown[]) {
                // `??=` keeps the first time: later draws find it set and go straight on to the
                // real method.
                globalThis.drawnAt ??= performance.now();
                draw.apply(this, args);
            };
        }
    });
    await page.goto(address + path);
    const drawn = await page.waitForFunction(() => globalThis.drawnAt);
    const time = (await drawn.jsonValue())!;
    // What the page asks for afterwards keeps nobody waiting.
    const scripts = await page.evaluate(
        (until) =>
            (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
                .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= until)
                .map(({ name }) => name),
        time,
    );
    await context.close();
    // `fetch` hands over unpacked bytes, so zipping them here gives the same size whether or not
    // the server compresses.
    const sizes = scripts.map(async (script) => gzipSync(await (await fetch(script)).arrayBuffer()).length);
    return { time, size: (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) };
}

function median(values: number[]): number {
    // With nine values the index is 9 >> 1 = 4, the fifth smallest. `toSorted` copies, so the
    // caller's order stays.
    return values.toSorted((a, b) => a - b)[values.length >> 1]!;
}
