import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { ContentError } from './ContentError';

/** The default export of a module; the path begins at the root of the repository. */
export async function importFile<Value>(path: string): Promise<Value> {
    let module: { default?: Value };
    try {
        module = await import(/* @vite-ignore */ pathToFileURL(resolve(path)).href);
    } catch (error) {
        if (error instanceof ContentError) throw error;
        throw new ContentError([placeOf(error as Error) + (error as Error).message]);
    }
    if (module.default === undefined) throw new ContentError([`${path} has no default export`]);
    return module.default;
}

/** The line of the content that went wrong, or that asked a helper for what isn't there. Files that don't compile say it themselves. */
function placeOf({ stack = '' }: Error): string {
    const calls = stack.split('\n').filter((line) => /^ +at /.test(line));
    // From here on they are those who loaded the file.
    const loader = calls.findIndex((call) => /at async |node:|node_modules/.test(call));
    const places = calls
        .slice(0, loader < 0 ? calls.length : loader)
        .flatMap((call) => /(?<!tools\/)content\/[^:]+:\d+/.exec(call) ?? []);
    return places.length ? `${places.at(-1)}: ` : '';
}
