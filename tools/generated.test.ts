/*
 * Holds the files on disk against freshly generated text, in both directions: each generated file
 * must be there and equal, and the folder may hold no file that generated() doesn't name.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { generated } from './generated';

test('generated files are what `npm run generate` writes', async () => {
    const files = await generated();
    for (const [path, text] of files) expect(readFileSync(path, 'utf8') === text, path).toBe(true);

    const folder = 'client/app/generated';
    const present = readdirSync(folder, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
    expect(present.map((entry) => `${entry.parentPath}/${entry.name}`).filter((path) => !files.has(path))).toEqual([]);
});
