/*
 * Publishes four builds into one folder, with days that are only counted, and checks after each
 * which resources remain.
 */
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { publish } from './publish';
import { writeManifests } from './writeManifests';

const DAY = 86_400_000;

test('whoever plays an older version finds its files for some days after each new one', () => {
    const folder = mkdtempSync(`${tmpdir()}/site-`);
    const site = join(folder, 'site');
    const start = Date.now();
    const build = (version: string, day: number): string[] => {
        const built = join(folder, 'built');
        rmSync(built, { recursive: true, force: true });
        mkdirSync(join(built, 'resources'), { recursive: true });
        writeFileSync(join(built, 'index.html'), version);
        writeFileSync(join(built, `resources/a-${version}.json`), version);
        writeManifests(built);
        // The day is handed in as "now", which publish() also writes into the times of replaced
        // files, so nobody has to wait.
        publish(built, site, start + day * DAY);
        expect(readFileSync(join(site, 'index.html'), 'utf8')).toBe(version);
        return readdirSync(join(site, 'resources')).toSorted();
    };
    expect(build('1', 0)).toEqual(['a-1.json']);
    // It counts from the day on which it was replaced, however long it was in use.
    expect(build('2', 30)).toEqual(['a-1.json', 'a-2.json']);
    expect(build('3', 33)).toEqual(['a-1.json', 'a-2.json', 'a-3.json']);
    expect(build('1', 38)).toEqual(['a-1.json', 'a-2.json', 'a-3.json']);
    // File 2 was replaced on day 33, nine days ago, and goes, since seven are allowed. File 3 was
    // replaced on day 38 and stays.
    expect(build('4', 42)).toEqual(['a-1.json', 'a-3.json', 'a-4.json']);
    // A path in an array, because the dot in the file name would otherwise split the key.
    expect(JSON.parse(readFileSync(join(site, 'project.manifest'), 'utf8'))).toHaveProperty([
        'assets',
        'resources/a-4.json',
    ]);
    // The manifest names the current build only, though a-3 still lies in the folder.
    expect(readFileSync(join(site, 'project.manifest'), 'utf8')).not.toContain('a-3');
    rmSync(folder, { recursive: true });
});
