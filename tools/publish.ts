import {
    copyFileSync,
    existsSync,
    mkdirSync,
    readdirSync,
    readFileSync,
    renameSync,
    rmSync,
    statSync,
    utimesSync,
} from 'node:fs';
import { dirname, join, sep } from 'node:path';
import { PROJECT, readManifest } from '#platform/host/manifest';

/** Milliseconds for which replaced files stay: whoever plays the version before still asks for them. */
const STAY = 7 * 86_400_000;
const PAGE = 'index.html';

/** Puts a build in the place of the one before, also while people play: the page comes last, when all is there that it names. */
export function publish(built: string, folder: string, now = Date.now()): void {
    const files = filesIn(built);
    const before = existsSync(folder) ? filesIn(folder) : [];
    const manifest = join(folder, PROJECT);
    const last = existsSync(manifest) ? readManifest(readFileSync(manifest))?.assets : undefined;
    for (const file of files.toSorted((a, b) => Number(a === PAGE) - Number(b === PAGE))) {
        const target = join(folder, file);
        mkdirSync(dirname(target), { recursive: true });
        // Nobody meets half of it.
        copyFileSync(join(built, file), `${target}.new`);
        renameSync(`${target}.new`, target);
    }
    for (const file of before.filter((one) => !files.includes(one))) {
        const path = join(folder, file);
        if (last && file in last) utimesSync(path, now / 1000, now / 1000);
        else if (now - statSync(path).mtimeMs > STAY) rmSync(path);
    }
}

const filesIn = (folder: string): string[] =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .filter((path) => statSync(join(folder, path)).isFile())
        .map((path) => path.replaceAll(sep, '/'));
