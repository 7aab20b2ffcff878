import { randomUUID } from 'node:crypto';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

export const CACHE = 'build/cache';

/** Writes a file so that whoever reads it meanwhile finds the old or the new one, never a part, which lies in another folder. */
export async function writeWhole(path: string, content: string | Uint8Array, parts = CACHE): Promise<void> {
    const part = `${parts}/part-${randomUUID()}`;
    await mkdir(parts, { recursive: true });
    await mkdir(dirname(path), { recursive: true });
    await writeFile(part, content);
    await rename(part, path);
}
