/*
 * Runs update checks and downloads against a device and a server that exist only in memory, and
 * looks at which files a start would then find. Each test gets its manager from `start`, which
 * also puts the given server behind the static `AssetManager.download`. `check` has to come before
 * `update`, since it sets the address and the manifest that `update` works from. A new start of
 * the application is played by handing the saved search paths to `restart` and making another
 * manager on the same `files`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { AssetManager, NoRoom, type UpdateEvent } from './AssetManager';
import type { Source } from './manifest';
import { downloadFrom, publish, TestFiles } from './testing/TestFiles';

/**
 * Hides the global `URL` class within this module only; the manager still parses addresses with
 * the real one.
 */
const URL = 'https://update.example/';
const sourceAt = (packageUrl: string): Source => ({
    packageUrl,
    remoteManifestUrl: `${packageUrl}project.manifest`,
    remoteVersionUrl: `${packageUrl}version.manifest`,
});
const FOLDER = '/data/new';
const first = publish('1.9', { 'a.txt': 'old', 'same.txt': 'same' });

// `download` is static and so shared by all managers: a spy left in place would reach into the
// next test.
afterEach(() => vi.restoreAllMocks());

/** A device with the first version, and a server with another one. */
function start(server: Record<string, string>, files = new TestFiles(first)) {
    // The server is handed over as a function, and tests may change the object later: a file
    // repaired between two updates is served repaired.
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
    // `check` has itself downloaded two manifests; without clearing them the count below would be
    // 4, not 2.
    download.mockClear();
    expect(await update()).toBe(true);
    expect(download).toHaveBeenCalledTimes(2);
    // `same.txt` has the digest of the packaged file and is left out, so the total is 3 bytes of
    // "new" and 4 of "more".
    expect(events.at(-1)).toEqual({ code: 'progress', files: 2, totalFiles: 2, bytes: 7, totalBytes: 7 });
    files.restart(JSON.stringify(manager.searchPaths));
    expect(['a.txt', 'same.txt', '图/b c.txt'].map((path) => files.find(path))).toEqual(['new', 'same', 'more']);
    // The server now offers 1.9 while 1.10 runs: parts of a version count as numbers, so this is
    // older.
    expect(await start(first, files).manager.check(sourceAt(URL))).toBeUndefined();
});

test('a damaged file leaves the installed version as it was, and the next attempt loads only that one', async () => {
    const server = publish('2', { 'a.txt': 'new', 'b.txt': 'more' });
    const right = server['a.txt']!;
    // As long as "new", so only the digest, published before this change, can tell that it is
    // wrong.
    server['a.txt'] = 'bad';
    const { files, manager, download, events, update } = start(server);
    await manager.check(sourceAt(URL));
    expect(await update()).toBe(false);
    expect(events).toContainEqual(expect.objectContaining({ code: 'fileError', file: 'a.txt' }));
    expect(files.find('a.txt')).toBe('old');
    server['a.txt'] = right;
    download.mockClear();
    expect(await update()).toBe(true);
    expect(download.mock.calls.map(([url]) => url.split('?')[0])).toEqual([`${URL}a.txt`]);
});

test('what is left of a version that never came whole doesn’t hide files of the package', async () => {
    const { files, update, manager } = start(publish('2', { 'a.txt': 'new', 'b.txt': 'more' }));
    await manager.check(sourceAt(URL));
    // Replaced only after `check`, which still needs the real manifests. `a.txt` arrives and stays
    // in the new folder, while `b.txt` fails.
    vi.spyOn(AssetManager, 'download').mockImplementation(async (url) => {
        if (url.includes('b.txt')) throw new Error('cut');
        return new TextEncoder().encode('new');
    });
    expect(await update()).toBe(false);
    // Version 3 has the packaged `a.txt` again and so doesn't load it; the "new" left by version 2
    // would be found first if `update` didn't empty the folder.
    const next = start(publish('3', { 'a.txt': 'old', 'b.txt': 'more' }), files);
    await next.manager.check(sourceAt(URL));
    expect(await next.update()).toBe(true);
    files.restart(JSON.stringify(next.manager.searchPaths));
    expect(['a.txt', 'b.txt'].map((path) => files.find(path))).toEqual(['old', 'more']);
});

test('whenever the application ends, it starts from one whole version', async () => {
    const second = publish('2', { 'a.txt': 'second', 'only 2.txt': 'second' });
    const third = publish('3', { 'a.txt': 'third', 'b.txt': 'third' });
    const seen = new Set<string>();
    for (let steps = 0; steps < 12; steps++) {
        const files = new TestFiles(first);
        let saved = '';
        /** One start of the application, up to its end or to the next start. */
        const run = async (server: Record<string, string>): Promise<void> => {
            const { manager, update } = start(server, files);
            await manager.check(sourceAt(URL));
            // Paths are saved only after a complete update, so a run that breaks off leaves the
            // next start with the former ones.
            if (await update()) saved = JSON.stringify(manager.searchPaths);
        };
        await run(second);
        files.restart(saved);
        files.steps = steps;
        await run(third).catch(() => {});
        files.restart(saved);
        // What is left of the other version goes at the next start, which may end as well.
        files.steps = steps % 3;
        await run(third).catch(() => {});
        files.restart(saved);
        seen.add(['a.txt', 'b.txt', 'only 2.txt'].map((path) => files.find(path)).join());
    }
    // A mixture of both versions, such as "third,,second", would add another entry to the set.
    expect([...seen]).toEqual(['second,,second', 'third,third,']);
});

test('without room for all, nothing of it stays, and one knows what is missing', async () => {
    const files = new TestFiles(first);
    const { manager, update, download } = start(publish('2', { 'a.txt': 'x'.repeat(150_000), 'b.txt': 'b' }), files);
    files.free = 100_000;
    await manager.check(sourceAt(URL));
    download.mockClear();
    // 150,001 bytes of files and the manifest's own length, less 100,000 free: a little over
    // 50,001.
    await expect(update()).rejects.toSatisfy(({ missing }: NoRoom) => missing > 50_000 && missing < 51_000);
    expect([download.mock.calls, files.free, files.find('a.txt')]).toEqual([[], 100_000, 'old']);

    // Something else fills the device in the middle of it.
    files.free = 200_000;
    // Kept aside because the next line replaces it, and calling the spy from within itself would
    // never end.
    const load = download.getMockImplementation()!;
    download.mockImplementation(async (url) => {
        files.free = 1000;
        return load(url);
    });
    await expect(update()).rejects.toBeInstanceOf(NoRoom);
    // The folder was removed again, which gives back at least the manifest written before the
    // downloads.
    expect(files.free).toBeGreaterThan(1000);
    download.mockImplementation(load);
    files.free = 200_000;
    // No new `check` is needed, as the manager still holds the manifest of version 2.
    expect(await update()).toBe(true);
});

test.each([
    ['a file that leads out of the folder', URL, publish('2', { '../package/a.txt': 'x' })],
    ['a file with a place of its own', URL, publish('2', { '/package/a.txt': 'x' })],
    ['an address that others can read and change', 'http://update.example/', publish('2', {})],
    ['a server without a manifest', URL, {}],
    ['a manifest without a list of files', URL, { ...publish('2', {}), 'project.manifest': '{"version":"2"}' }],
])('%s ends the update', async (_, url, server) => {
    // Nearly all rows offer version 2, newer than the packaged 1.9; otherwise `check` would end
    // quietly with `undefined` before it looks at the files.
    await expect(start(server).manager.check(sourceAt(url))).rejects.toThrow();
});
