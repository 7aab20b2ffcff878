/*
 * Compares what generateTables returns with the files on disk, and fails where a text differs.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { generateTables } from './generate';

test('registry and enumerations follow from the tables', async () => {
    for (const [path, text] of await generateTables()) {
        expect(readFileSync(path, 'utf8') === text, `${path} is old: npm run generate`).toBe(true);
    }
});
