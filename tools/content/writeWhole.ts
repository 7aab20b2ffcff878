import { randomUUID } from 'node:crypto';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

export const CACHE = 'build/cache';

/** Writes a file so that whoever reads it meanwhile finds the old or the new one, never a part. */
export async function writeWhole(path: string, content: string | Uint8Array): Promise<void> {
    const part = `${CACHE}/part-${randomUUID()}`;
    await mkdir(CACHE, { recursive: true });
    await mkdir(dirname(path), { recursive: true });
    await writeFile(part, content);
    await rename(part, path);
}
