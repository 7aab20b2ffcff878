import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { onTestFinished } from 'vitest';

/** An empty folder that is there until the test ends. */
export function tempFolder(): string {
    const folder = mkdtempSync(join(tmpdir(), 'test-'));
    onTestFinished(() => rmSync(folder, { recursive: true }));
    return folder;
}
