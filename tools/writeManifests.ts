import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative, sep } from 'node:path';
import { version } from '#content/version';
import { manifestsOf } from '#platform/host/manifest';

/**
 * Lists a built site with its digests. Phone applications carry the whole folder; a newer one on the update server
 * replaces their files one by one.
 */
export function writeManifests(folder: string): void {
    const paths = readdirSync(folder, { recursive: true, withFileTypes: true })
        .filter((entry) => entry.isFile())
        .map((entry) => relative(folder, join(entry.parentPath, entry.name)))
        .sort();
    const files = paths.map((path): [string, Uint8Array] => [
        path.split(sep).join('/'),
        readFileSync(join(folder, path)),
    ]);
    const manifests = manifestsOf(version, files);
    for (const [name, text] of Object.entries(manifests)) writeFileSync(join(folder, name), text);
}
