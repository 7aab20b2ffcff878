import { request, withQuery } from '../net/Http';
import { type Asset, compareVersions, isRight, type Manifest, PROJECT, readManifest, type Source } from './manifest';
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

/**
 * Brings newer files of the game into a folder of the device. They arrive beside the installed ones and take their place
 * only when all are there, each with its right size and digest: whatever breaks off, the installed version still runs.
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

    constructor(
        private readonly files: NativeFiles,
        /** Without "/" at its end. */
        private readonly folder: string,
        packageManifest: string,
    ) {
        this.packaged = readManifest(files.read(packageManifest));
        // The game may have ended before the application knew of the folder.
        const isUsed = files.searchPaths.includes(`${folder}/`);
        this.installed = isUsed ? readManifest(files.read(`${folder}/${PROJECT}`)) : undefined;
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
        for (const path of Object.keys(remote.assets)) {
            if (!isInside(path)) throw new Error(`a file outside the folder: ${path}`);
        }
        this.remote = remote;
        return remote.version;
    }

    /** Tells whether the newer version is installed. What has arrived needn't be loaded again by the next attempt. */
    async update(hear: (event: UpdateEvent) => void): Promise<boolean> {
        const { files, folder, packaged, remote } = this;
        if (!remote) return false;
        const fresh = `${folder}_new`;
        const list = JSON.stringify(remote);
        // What is left of another version could hide files of the package.
        if (new TextDecoder().decode(files.read(`${fresh}/${PROJECT}`)) !== list) files.remove(fresh);
        files.write(`${fresh}/${PROJECT}`, new TextEncoder().encode(list));
        const changed = Object.entries(remote.assets).filter(
            ([path, { digest }]) => packaged?.assets[path]?.digest !== digest,
        );
        const totalBytes = changed.reduce((sum, [, { size }]) => sum + size, 0);
        const done = { files: 0, bytes: 0 };
        let errors = 0;
        const bring = async (path: string, asset: Asset): Promise<void> => {
            try {
                if (!isRight(files.read(`${fresh}/${path}`), asset)) {
                    const old = files.read(`${folder}/${path}`);
                    const bytes = isRight(old, asset) ? old : await this.download(path, asset);
                    if (!isRight(bytes, asset)) throw new Error('it arrived damaged');
                    files.write(`${fresh}/${path}`, bytes);
                }
                done.files++;
                done.bytes += asset.size;
                hear({ code: 'progress', ...done, totalFiles: changed.length, totalBytes });
            } catch (error) {
                errors++;
                hear({ code: 'fileError', file: path, reason: String(error) });
            }
        };
        const rest = changed.values();
        const work = async (): Promise<void> => {
            for (const [path, asset] of rest) {
                await bring(path, asset);
                if (errors >= MOST_ERRORS) return;
            }
        };
        await Promise.all(Array.from({ length: LINES }, work));
        if (done.files < changed.length) return false;
        // Between these two the package's own files run.
        files.remove(folder);
        files.move(fresh, folder);
        return true;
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
