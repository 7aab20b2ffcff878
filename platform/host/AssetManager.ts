import { request, withQuery } from '../net/Http';
import {
    type Asset,
    compareVersions,
    isRight,
    isWhole,
    type Manifest,
    PROJECT,
    readManifest,
    type Source,
} from './manifest';
import type { NativeFiles } from './NativeFiles';

export type UpdateEvent =
    | { code: 'progress'; files: number; totalFiles: number; bytes: number; totalBytes: number }
    | { code: 'fileError'; file: string; reason: string };

/** Downloads that run at the same time. */
const LINES = 4;
/** Files that may fail before the rest isn't asked for: each may take its time to do so. */
const MOST_ERRORS = 8;
/** Bytes that arrive in a millisecond on the slowest line that counts as one. */
const SLOWEST = 5;

/** The device has no room for the newer version. */
export class NoRoom extends Error {
    /** `missing`: so many bytes have to be made free. */
    constructor(readonly missing: number) {
        super(`no room: ${missing} bytes are missing`);
    }
}

/**
 * Brings newer files of the game to the device. They have two folders in turn: new files arrive beside those that run,
 * and the game is led to them only when all are there, each with its right size and digest. Whatever breaks off, and
 * whenever, the next start finds one whole version.
 */
export class AssetManager {
    /** Tests have a server of their own. */
    static download = (url: string, size = 0): Promise<Uint8Array> =>
        request(url, { reply: 'bytes', timeout: 30_000 + Math.ceil(size / SLOWEST) });

    /** Of the package, and of what was downloaded before. */
    readonly packaged: Manifest | undefined;
    private readonly installed: Manifest | undefined;
    private remote: Manifest | undefined;
    private url = '';
    /** The folder of the files that run, unless they are those of the package, and the one in which newer files arrive. */
    private readonly running: string | undefined;
    private readonly fresh: string;

    constructor(
        private readonly files: NativeFiles,
        /** Without "/" at its end. */
        private readonly folder: string,
        packageManifest: string,
    ) {
        this.packaged = readManifest(files.read(packageManifest));
        const folders = foldersOf(folder);
        this.running = folders.find((one) => files.searchPaths.includes(`${one}/`));
        const installed = readManifest(files.read(`${this.running}/${PROJECT}`));
        this.installed = isWhole(installed) ? installed : undefined;
        this.fresh = folders.find((one) => one !== this.running)!;
        this.tidy();
    }

    /** Removes the version before this one, or what is left of it. */
    private tidy(): void {
        const { files, fresh } = this;
        try {
            const other = readManifest(files.read(`${fresh}/${PROJECT}`));
            if (!other || !this.isNewer(other)) files.remove(fresh);
        } catch (error) {
            // It stands in nobody's way.
            console.warn(fresh, error);
        }
    }

    /** Leads the game back to the files of its package, and removes all others. `keep` is told where they are looked for from now on. */
    static clear(files: NativeFiles, folder: string, keep: (searchPaths: readonly string[]) => void): void {
        files.searchPaths = withoutFolders(files.searchPaths, folder);
        // First of all: whoever is interrupted must not start from half of them.
        keep(files.searchPaths);
        for (const one of foldersOf(folder)) files.remove(one);
    }

    /** The version that runs; none when the package doesn't say which it is. */
    get version(): string | undefined {
        return (this.installed ?? this.packaged)?.version;
    }

    /** Gives the version that the server has, if it is newer. Fails when that can't be told, or the server can't be trusted. */
    async check({ packageUrl, remoteManifestUrl, remoteVersionUrl }: Source): Promise<string | undefined> {
        this.url = packageUrl;
        if (!this.isNewer(await fetchManifest(remoteVersionUrl))) return undefined;
        const remote = await fetchManifest(remoteManifestUrl);
        if (!this.isNewer(remote)) return undefined;
        if (!isWhole(remote)) throw new Error(`no files in ${remoteManifestUrl}`);
        for (const path of Object.keys(remote.assets)) {
            if (!isInside(path)) throw new Error(`a file outside the folder: ${path}`);
        }
        this.remote = remote;
        return remote.version;
    }

    /**
     * Tells whether the newer version is there: the game may start from `searchPaths` then. What has arrived needn't be
     * loaded again by the next attempt, unless there is no room for the rest.
     */
    async update(hear: (event: UpdateEvent) => void): Promise<boolean> {
        const { files, fresh, packaged, remote } = this;
        if (!remote) return false;
        const list = new TextEncoder().encode(JSON.stringify(remote));
        // What is left of another version could hide files of the package.
        if (!isSame(files.read(`${fresh}/${PROJECT}`), list)) files.remove(fresh);
        const changed = Object.entries(remote.assets).filter(
            ([path, { digest }]) => packaged?.assets[path]?.digest !== digest,
        );
        this.checkRoom(changed, list.length);
        files.write(`${fresh}/${PROJECT}`, list);
        const isDone = await this.bring(changed, hear);
        // Others may have filled it meanwhile.
        if (!isDone) this.checkRoom(changed, 0);
        return isDone;
    }

    private async bring(changed: readonly Entry[], hear: (event: UpdateEvent) => void): Promise<boolean> {
        const totalBytes = sizeOf(changed);
        const done = { files: 0, bytes: 0 };
        let errors = 0;
        const rest = changed.values();
        const work = async (): Promise<void> => {
            for (const [path, asset] of rest) {
                try {
                    await this.bringFile(path, asset);
                    done.files++;
                    done.bytes += asset.size;
                    hear({ code: 'progress', ...done, totalFiles: changed.length, totalBytes });
                } catch (error) {
                    hear({ code: 'fileError', file: path, reason: String(error) });
                    if (++errors >= MOST_ERRORS) return;
                }
            }
        };
        await Promise.all(Array.from({ length: LINES }, work));
        return done.files === changed.length;
    }

    private async bringFile(path: string, asset: Asset): Promise<void> {
        const { files, fresh, running } = this;
        if (isRight(files.read(`${fresh}/${path}`), asset)) return;
        const old = running === undefined ? undefined : files.read(`${running}/${path}`);
        const bytes = isRight(old, asset) ? old : await this.download(path, asset);
        if (!isRight(bytes, asset)) throw new Error('it arrived damaged');
        files.write(`${fresh}/${path}`, bytes);
    }

    /** Where there is no room for all, a part would only take what the device still has. */
    private checkRoom(changed: readonly Entry[], more: number): void {
        const { files, fresh } = this;
        const missing = changed.filter(([path, asset]) => !isRight(files.read(`${fresh}/${path}`), asset));
        if (sizeOf(missing) + more <= files.free) return;
        files.remove(fresh);
        throw new NoRoom(sizeOf(changed) + more - files.free);
    }

    /** The folders to start the game from once the newer version is there. */
    get searchPaths(): string[] {
        return [`${this.fresh}/`, ...withoutFolders(this.files.searchPaths, this.folder)];
    }

    private isNewer({ version }: Pick<Manifest, 'version'>): boolean {
        return compareVersions(version, this.version ?? '0') > 0;
    }
    /** The digest keeps an older file of the same name from coming out of a cache. */
    private download(path: string, { size, digest }: Asset): Promise<Uint8Array> {
        const name = path.split('/').map(encodeURIComponent).join('/');
        return AssetManager.download(withQuery(this.url + name, { digest }), size);
    }
}

type Entry = [path: string, asset: Asset];
const sizeOf = (assets: readonly Entry[]): number => assets.reduce((sum, [, { size }]) => sum + size, 0);

/** Without "/" at their ends. */
const foldersOf = (folder: string): string[] => [folder, `${folder}_new`];
const withoutFolders = (searchPaths: readonly string[], folder: string): string[] =>
    searchPaths.filter((path) => !foldersOf(folder).includes(path.slice(0, -1)));

const isSame = (a: Uint8Array | undefined, b: Uint8Array): boolean =>
    a?.length === b.length && a.every((byte, i) => byte === b[i]);

/** The digests come from there: whoever could change them could change the game. */
async function fetchManifest(url: string): Promise<Manifest> {
    const { protocol, hostname } = new URL(url);
    const isHere = ['localhost', '127.0.0.1'].includes(hostname);
    if (protocol !== 'https:' && !isHere) throw new Error(`no safe address: ${url}`);
    const manifest = readManifest(await AssetManager.download(withQuery(url, { time: Date.now() })));
    if (!manifest) throw new Error(`no manifest: ${url}`);
    return manifest;
}

const isInside = (path: string): boolean =>
    !/[\\:]/.test(path) && path.split('/').every((part) => part && part !== '.' && part !== '..');
