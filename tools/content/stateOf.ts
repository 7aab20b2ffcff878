import { createHash } from 'node:crypto';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

/** A digest that changes when a file in there is written, added or removed. */
export function stateOf(paths: readonly string[]): string {
    const hash = createHash('sha1');
    const add = (path: string): void => {
        const stat = statSync(path, { throwIfNoEntry: false });
        if (stat?.isDirectory()) for (const name of readdirSync(path).toSorted()) add(join(path, name));
        else hash.update(`${path} ${stat?.size} ${stat?.mtimeMs}\n`);
    };
    for (const path of paths) add(path);
    return hash.digest('hex');
}
