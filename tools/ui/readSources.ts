import { type Dirent, readdirSync } from 'node:fs';
import { together } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import type { Pictures, PictureSource } from './drawing';
import type { Element } from './markup';
import { picturesOf } from './picturesOf';

/** What content states of a package: its layouts and pictures by name. */
export interface Sources {
    layouts: Map<string, Element>;
    pictures: Pictures;
}

/** The same, with its pictures ready to be drawn. */
export interface Package {
    layouts: Map<string, Element>;
    pictures: Record<string, PictureSource>;
}

const PICTURES = '_pictures.ts';
const NO_PICTURES: Pictures = {};

/**
 * Loads the layouts and pictures of all packages: one a folder, or many alike from a file beside the folders.
 * In a folder, files that begin with "_" are no layouts. Each package comes with the file that states its pictures.
 */
export async function readSources(folder: string): Promise<Map<string, Package & { file: string }>> {
    const read = async (entry: Dirent): Promise<[string, Package & { file: string }][]> => {
        const path = `${folder}/${entry.name}`;
        const isFolder = entry.isDirectory();
        if (!isFolder && !path.endsWith('.tsx')) return [];
        const packages = isFolder
            ? [[entry.name, await readFolder(path)] as const]
            : await importFile<[string, Sources][]>(path);
        const file = isFolder ? `${path}/${PICTURES}` : path;
        return packages.map(([name, { layouts, pictures }]) => [
            name,
            { layouts, pictures: picturesOf(pictures, `${file}, `), file },
        ]);
    };
    const packages = await together(readdirSync(folder, { withFileTypes: true }).map(read));
    return new Map(packages.flat());
}

async function readFolder(folder: string): Promise<Sources> {
    const files = readdirSync(folder);
    const layouts = files
        .filter((file) => /^[^_].*\.tsx$/.test(file))
        .map(async (file): Promise<[string, Element]> => [
            file.slice(0, -'.tsx'.length),
            await importFile(`${folder}/${file}`),
        ]);
    const pictures = files.includes(PICTURES) ? importFile<Pictures>(`${folder}/${PICTURES}`) : NO_PICTURES;
    return { layouts: new Map(await together(layouts)), pictures: await pictures };
}
