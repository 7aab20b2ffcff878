import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { openSite } from '#tests/browser/openSite';
import type { Benchmark, Measured } from './Benchmark';

/** `npm run bench`: prints every figure beside its limit. `npm run bench codec` runs only the files with that in their path. */
const [only = ''] = process.argv.slice(2);
const IN_PAGE = 'tests/browser/bench';

const files = ['client', 'platform', 'server', 'tools', 'content', 'tests']
    .flatMap((folder) => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) => `${folder}/${file}`))
    .filter((file) => file.endsWith('.bench.ts') && file.includes(only));

let over = 0;
for (const file of files.filter((file) => !file.startsWith(IN_PAGE))) {
    const { default: bench } = (await import(pathToFileURL(resolve(file)).href)) as { default: Benchmark };
    print(bench.name, await bench.run());
}
const inPage = files.filter((file) => file.startsWith(IN_PAGE));
if (inPage.length) await runInPage(inPage);
process.exit(over ? 1 : 0);

async function runInPage(files: string[]): Promise<void> {
    const site = await openSite([`${IN_PAGE}/page.html`]);
    for (const file of files) {
        const page = await site.browser.newPage({ viewport: { width: 750, height: 1334 } });
        await page.goto(`${site.address}${IN_PAGE}/page.html`);
        const { name, figures } = await page.evaluate(
            async (key) => {
                const { default: bench } = await globalThis.benches[key]!();
                return { name: bench.name, figures: await bench.run() };
            },
            file.replace(IN_PAGE, '.'),
        );
        print(name, figures);
        await page.close();
    }
    await site.close();
}

function print(name: string, figures: Measured[]): void {
    console.log(`\n${name}`);
    for (const { figure, value, limit, unit } of figures) {
        // Not a number is no measurement.
        const isOver = !(value <= limit);
        if (isOver) over++;
        console.log(`  ${figure}: ${`${round(value)} ${unit}`.trim()}, limit ${round(limit)}${isOver ? '  OVER' : ''}`);
    }
}

/** Three digits are all that a measurement is worth. */
function round(value: number): string {
    return String(Number(value.toPrecision(3)));
}
