import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

export const PROJECT = 'project.manifest';
export const VERSION = 'version.manifest';

export interface Asset {
    size: number;
    /** SHA-256, in hexadecimal digits. */
    digest: string;
}
/** Where newer files are. */
export interface Source {
    packageUrl: string;
    remoteManifestUrl: string;
    /** Tells only the version, so that nobody loads the long list in vain. */
    remoteVersionUrl: string;
}
/** What belongs to a version of the game, by path. */
export interface Manifest extends Partial<Source> {
    version: string;
    assets: Record<string, Asset>;
}

/** The two manifests that go with a version's files, by their names. */
export function manifestsOf(
    version: string,
    files: Iterable<[path: string, bytes: Uint8Array]>,
): Record<string, string> {
    const assets: Manifest['assets'] = {};
    for (const [path, bytes] of files) assets[path] = { size: bytes.length, digest: digestOf(bytes) };
    return { [PROJECT]: JSON.stringify({ version, assets }), [VERSION]: JSON.stringify({ version }) };
}

export function readManifest(bytes: Uint8Array | undefined): Manifest | undefined {
    try {
        const manifest = JSON.parse(new TextDecoder().decode(bytes)) as Partial<Manifest>;
        const { version, assets = {} } = manifest;
        return typeof version === 'string' ? { ...manifest, version, assets } : undefined;
    } catch {
        return undefined;
    }
}

/** Without a list of files it is none of a whole version. */
export const isWhole = (manifest: Manifest | undefined): manifest is Manifest =>
    !!manifest && Object.keys(manifest.assets).length > 0;

export function isRight(bytes: Uint8Array | undefined, { size, digest }: Asset): bytes is Uint8Array {
    return bytes?.length === size && digestOf(bytes) === digest;
}
const digestOf = (bytes: Uint8Array): string => bytesToHex(sha256(bytes));

/** Part by part: 1.10 is newer than 1.9. */
export function compareVersions(a: string, b: string): number {
    const [left, right] = [a, b].map((version) => version.split('.').map(Number)) as [number[], number[]];
    for (let i = 0; i < Math.max(left.length, right.length); i++) {
        const difference = (left[i] ?? 0) - (right[i] ?? 0);
        if (difference) return difference;
    }
    return 0;
}
