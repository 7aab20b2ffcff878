/*
 * Checks that the digest of a module changes once this process is told that an imported file was
 * edited, although nothing on the disk differs.
 */
import { mkdtempSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test, vi } from 'vitest';
import { Digests, tellOfEdit } from './Digests';

const folder = mkdtempSync(join(tmpdir(), 'digests-'));
afterEach(() => {
    vi.useRealTimers();
    rmSync(folder, { recursive: true });
});

test('what was made before an edit was told is not taken for what is made after it, however late that is', () => {
    const helper = join(folder, 'helper.ts');
    const layout = join(folder, 'layout.ts');
    writeFileSync(helper, '');
    writeFileSync(layout, `import { row } from './helper';\n`);
    // A millisecond after the process started, so the edit counts as one that it may have missed.
    const edited = (performance.timeOrigin + 1) / 1000;
    for (const file of [helper, layout]) utimesSync(file, edited, edited);
    // A minute on, the edit is past the 10 seconds in which the current time goes into each
    // digest.
    vi.useFakeTimers({ now: Date.now() + 60_000, toFake: ['Date'] });
    const digest = (): string => new Digests().of(layout);
    const before = digest();
    expect(digest()).toBe(before);
    tellOfEdit(helper);
    expect(digest()).not.toBe(before);
    expect(digest()).toBe(digest());
});
