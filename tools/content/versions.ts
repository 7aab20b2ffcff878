import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join, sep } from 'node:path';

/** By file, what changes with its content: it becomes a part of the name in a built site. */
export function versionsOf(folder: string): Record<string, string> {
    const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).toSorted();
    return Object.fromEntries(
        files
            .filter((file) => statSync(join(folder, file)).isFile())
            .map((file) => [file.replaceAll(sep, '/'), versionOf(readFileSync(join(folder, file)))]),
    );
}

export function versionOf(content: string | Uint8Array): string {
    return createHash('sha1').update(content).digest('base64url').slice(0, 8);
}
