import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ContentBuild, RESOURCES } from './ContentBuild';
import { Modules } from './Modules';
import type { Packer } from './Packer';

const SOURCE = 'source.txt';
const home = process.cwd();
let folder: string;

/** Packs what the source holds when it is asked, and writes it when the build finishes. */
const packer = (): Packer => ({
    name: 'texts',
    reads: [SOURCE],
    async pack() {
        const text = readFileSync(SOURCE, 'utf8');
        return new Map([['text', async () => new Map([['text', text]])]]);
    },
});

beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'content-'));
    process.chdir(folder);
    writeFileSync('package.json', '{"imports":{}}');
    vi.spyOn(Modules.prototype, 'import').mockImplementation(async () => ({
        packers: [[packer()]],
        workers: { hasten: (_haste: unknown, call: () => unknown) => call() },
    }));
});
afterEach(() => {
    vi.restoreAllMocks();
    process.chdir(home);
    rmSync(folder, { recursive: true });
});

test('what another one has packed from older sources is packed again', async () => {
    writeFileSync(SOURCE, 'old');
    const [slow, quick] = [new ContentBuild(), new ContentBuild()];
    await slow.run();
    writeFileSync(SOURCE, 'new');
    const packed = async (): Promise<string> => {
        await quick.run();
        await quick.finish();
        return readFileSync(`${RESOURCES}/text`, 'utf8');
    };
    expect(await packed()).toBe('new');
    await slow.finish();
    expect(readFileSync(`${RESOURCES}/text`, 'utf8')).toBe('old');
    expect([await slow.isOld(), await quick.isOld()]).toEqual([true, false]);
    expect(await packed()).toBe('new');
});
