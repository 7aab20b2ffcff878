import { type Dirent, readdirSync } from 'node:fs';
import { together } from '#tools/content/ContentError';
import type { Digests } from '#tools/content/Digests';
import { importFile } from '#tools/content/importFile';
import { remember } from '#tools/content/made';
import type { Pictures, PictureSource } from './drawing';
import type { Element } from './markup';
import { type Outline, outlinesOf } from './outline';
import { picturesOf } from './picturesOf';

/** What content states of a package: its layouts and pictures by name. */
export interface Sources {
    layouts: Map<string, Element>;
    pictures: Pictures;
}

/** What can be known of a package without drawing anything. */
export interface Package {
    layouts: Map<string, Element>;
    pictures: Record<string, Outline>;
}

export interface PackageSource extends Package {
    /** The module that states its pictures. */
    file: string;
    /** As long as what it gives stays the same, so do the pictures. */
    digest: () => string;
    drawings(): Promise<Record<string, PictureSource>>;
}

const PICTURES = '_pictures.ts';

/**
 * Reads the layouts and pictures of all packages: one a folder, or many alike from a file beside the folders.
 * In a folder, files that begin with "_" are no layouts. Only modules behind which something has changed are loaded.
 */
export async function readSources(folder: string, digests: Digests): Promise<Map<string, PackageSource>> {
    const read = async (entry: Dirent): Promise<[string, PackageSource][]> => {
        const path = `${folder}/${entry.name}`;
        if (entry.isDirectory()) return [[entry.name, await readFolder(path, entry.name, digests)]];
        return path.endsWith('.tsx') ? readMany(path, digests) : [];
    };
    const packages = await together(readdirSync(folder, { withFileTypes: true }).map(read));
    return new Map(packages.flat());
}

async function readFolder(folder: string, name: string, digests: Digests): Promise<PackageSource> {
    const files = readdirSync(folder);
    const layouts = files.filter((file) => /^[^_].*\.tsx$/.test(file)).map((file) => `${folder}/${file}`);
    const load = async (): Promise<[string, Element][]> => {
        const elements = await together(layouts.map((file) => importFile<Element>(file)));
        return elements.map((element, i) => [layouts[i]!.slice(folder.length + 1, -'.tsx'.length), element]);
    };
    const elements = await remember(() => ['layouts', folder, digests.of(...layouts)], load);
    const file = `${folder}/${PICTURES}`;
    const pictures = files.includes(PICTURES) ? () => importFile<Pictures>(file) : async () => ({});
    const digest = () => (files.includes(PICTURES) ? digests.of(file) : '');
    return withPictures(name, new Map(elements), { file, digest }, pictures);
}

async function readMany(file: string, digests: Digests): Promise<[string, PackageSource][]> {
    const digest = () => digests.of(file);
    const load = (): Promise<[string, Sources][]> => importFile(file);
    const packages = await remember(
        () => ['packages', digest()],
        async () => (await load()).map(([name, { layouts }]): [string, [string, Element][]] => [name, [...layouts]]),
    );
    const pictures = async (wanted: string): Promise<Pictures> => new Map(await load()).get(wanted)!.pictures;
    return together(
        packages.map(async ([name, layouts]): Promise<[string, PackageSource]> => [
            name,
            await withPictures(name, new Map(layouts), { file, digest }, () => pictures(name)),
        ]),
    );
}

async function withPictures(
    name: string,
    layouts: Map<string, Element>,
    origin: Pick<PackageSource, 'file' | 'digest'>,
    load: () => Promise<Pictures>,
): Promise<PackageSource> {
    const drawings = async () => picturesOf(await load(), `${origin.file}, `);
    const pictures = origin.digest()
        ? await remember(
              () => ['outlines', name, origin.digest()],
              async () => outlinesOf(await drawings()),
          )
        : {};
    return { layouts, pictures, ...origin, drawings };
}
