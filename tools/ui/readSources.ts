import { readdirSync } from 'node:fs';
import { ContentError } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import type { Pictures } from './drawing';
import type { Element } from './markup';

/** What lies in a package's folder, by name. */
export interface Sources {
    layouts: Map<string, Element>;
    pictures: Pictures;
}

const NO_PICTURES: Pictures = {};

/**
 * Loads the layouts and pictures of all packages: one a folder, or many alike from a file beside the folders.
 * In a folder, files that begin with "_" are no layouts.
 */
export async function readSources(folder: string): Promise<Map<string, Sources>> {
    // One broken file may be imported by many, and is one problem.
    const problems = new Set<string>();
    const read = async <Value>(file: string): Promise<Value> => {
        const value = await importFile<Value>(file).catch((error: Error) => void problems.add(error.message));
        return value as Value;
    };
    const readPackage = async (name: string): Promise<[string, Sources]> => {
        const files = readdirSync(`${folder}/${name}`);
        const layouts = files
            .filter((file) => /^[^_].*\.tsx$/.test(file))
            .map(async (file): Promise<[string, Element]> => [
                file.slice(0, -'.tsx'.length),
                await read(`${folder}/${name}/${file}`),
            ]);
        const pictures = files.includes('_pictures.ts')
            ? read<Pictures>(`${folder}/${name}/_pictures.ts`)
            : NO_PICTURES;
        return [name, { layouts: new Map(await Promise.all(layouts)), pictures: await pictures }];
    };
    const entries = readdirSync(folder, { withFileTypes: true });
    const packages = await Promise.all([
        ...entries.filter((entry) => entry.isDirectory()).map(async ({ name }) => [await readPackage(name)]),
        ...entries
            .filter(({ name }) => name.endsWith('.tsx'))
            .map(({ name }) => read<[string, Sources][]>(`${folder}/${name}`)),
    ]);
    if (problems.size) throw new ContentError([...problems]);
    return new Map(packages.flat());
}
