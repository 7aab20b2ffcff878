import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ContentError } from './ContentError';

/** The default export of a module; the path begins at the root of the repository. */
export async function importFile<Value>(path: string): Promise<Value> {
    let module: { default?: Value };
    try {
        module = await import(/* @vite-ignore */ pathToFileURL(resolve(path)).href);
    } catch (error) {
        throw new ContentError([(error as Error).message]);
    }
    if (module.default === undefined) throw new ContentError([`${path} has no default export`]);
    return module.default;
}
