import { afterEach, expect, test, vi } from 'vitest';
import { AssetManager, type UpdateEvent } from './AssetManager';
import type { Source } from './manifest';
import { downloadFrom, publish, TestFiles } from './testing/TestFiles';

const URL = 'https://update.example/';
const sourceAt = (packageUrl: string): Source => ({
    packageUrl,
    remoteManifestUrl: `${packageUrl}project.manifest`,
    remoteVersionUrl: `${packageUrl}version.manifest`,
});
const FOLDER = '/data/new';
const first = publish('1.9', { 'a.txt': 'old', 'same.txt': 'same' });

afterEach(() => vi.restoreAllMocks());

/** A device with the first version, and a server with another one. */
function start(server: Record<string, string>, files = new TestFiles(first)) {
    const download = vi.spyOn(AssetManager, 'download').mockImplementation(downloadFrom(URL, () => server));
    const manager = new AssetManager(files, FOLDER, '/package/project.manifest');
    const events: UpdateEvent[] = [];
    return { files, manager, download, events, update: () => manager.update((event) => events.push(event)) };
}

test('only what has changed is loaded, and it is there after the next start', async () => {
    const { files, manager, download, events, update } = start(
        publish('1.10', { 'a.txt': 'new', 'same.txt': 'same', '图/b c.txt': 'more' }),
    );
    expect(await manager.check(sourceAt(URL))).toBe('1.10');
    download.mockClear();
    expect(await update()).toBe(true);
    expect(download).toHaveBeenCalledTimes(2);
    expect(events.at(-1)).toEqual({ code: 'progress', files: 2, totalFiles: 2, bytes: 7, totalBytes: 7 });
    files.restart(JSON.stringify([`${FOLDER}/`, files.packagePath]));
    expect(['a.txt', 'same.txt', '图/b c.txt'].map((path) => files.find(path))).toEqual(['new', 'same', 'more']);
    expect(await start(first, files).manager.check(sourceAt(URL))).toBeUndefined();
});

test('a damaged file leaves the installed version as it was, and the next attempt loads only that one', async () => {
    const server = publish('2', { 'a.txt': 'new', 'b.txt': 'more' });
    const right = server['a.txt']!;
    server['a.txt'] = 'bad';
    const { files, manager, download, events, update } = start(server);
    await manager.check(sourceAt(URL));
    expect(await update()).toBe(false);
    expect(events).toContainEqual(expect.objectContaining({ code: 'fileError', file: 'a.txt' }));
    expect(files.read(`${FOLDER}/b.txt`)).toBeUndefined();
    server['a.txt'] = right;
    download.mockClear();
    expect(await update()).toBe(true);
    expect(download.mock.calls.map(([url]) => url.split('?')[0])).toEqual([`${URL}a.txt`]);
});

test('what is left of a version that never came whole doesn’t hide files of the package', async () => {
    const { files, update, manager } = start(publish('2', { 'a.txt': 'new', 'b.txt': 'more' }));
    await manager.check(sourceAt(URL));
    vi.spyOn(AssetManager, 'download').mockImplementation(async (url) => {
        if (url.includes('b.txt')) throw new Error('cut');
        return new TextEncoder().encode('new');
    });
    expect(await update()).toBe(false);
    const next = start(publish('3', { 'a.txt': 'old', 'b.txt': 'more' }), files);
    await next.manager.check(sourceAt(URL));
    expect(await next.update()).toBe(true);
    files.restart(JSON.stringify([`${FOLDER}/`, files.packagePath]));
    expect(['a.txt', 'b.txt'].map((path) => files.find(path))).toEqual(['old', 'more']);
});

test.each([
    ['a file that leads out of the folder', URL, publish('2', { '../package/a.txt': 'x' })],
    ['a file with a place of its own', URL, publish('2', { '/package/a.txt': 'x' })],
    ['an address that others can read and change', 'http://update.example/', publish('2', {})],
    ['a server without a manifest', URL, {}],
])('%s ends the update', async (_, url, server) => {
    await expect(start(server).manager.check(sourceAt(url))).rejects.toThrow();
});
