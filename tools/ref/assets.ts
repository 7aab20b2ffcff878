import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { PackedPackage } from '#platform/ui/packed';
import type { Digests } from '#tools/content/Digests';
import { namesOf } from '#tools/content/folderIndex';
import { importFile } from '#tools/content/importFile';
import { remember } from '#tools/content/made';
import type { PackageSource } from '#tools/ui/readSources';

/* The names of all pictures, sounds and components that tables can speak of. */

/** As they have been packed. */
export function packedAssets(resources: string): Set<string> {
    const filesIn = (folder: string) =>
        existsSync(join(resources, folder)) ? readdirSync(join(resources, folder)) : [];
    const files = ['audio', 'res/uiIcon', 'res/fgui'].flatMap((folder) =>
        filesIn(folder).flatMap((file) => namesOf(`${folder}/${file}`)),
    );
    const packages = filesIn('fgui').filter((file) => file.endsWith('.json'));
    const items = packages.flatMap((file) => {
        const { items } = JSON.parse(readFileSync(join(resources, 'fgui', file), 'utf8')) as PackedPackage;
        return items.map(({ name }) => `ui://${basename(file, '.json')}/${name}`);
    });
    return new Set([...files, ...items]);
}

/** As their sources state them, before anything is drawn or played. */
export async function statedAssets(
    packages: ReadonlyMap<string, PackageSource>,
    digests: Digests,
): Promise<Set<string>> {
    const namesIn = (list: string): Promise<string[]> =>
        remember(['names', digests.of(list)], async () => Object.keys(await importFile<object>(list)));
    const scores = readdirSync('content/sound').filter((name) => !name.startsWith('_'));
    const sounds = await Promise.all(scores.map((name) => namesIn(`content/sound/${name}`)));
    const pictures = await Promise.all(
        ['uiIcon', 'fgui'].map(async (folder) =>
            (await namesIn(`content/art/${folder}/_pictures.ts`)).flatMap((name) =>
                namesOf(`res/${folder}/${name}.webp`),
            ),
        ),
    );
    const items = [...packages].flatMap(([name, { layouts, pictures }]) =>
        [...layouts.keys(), ...Object.keys(pictures)].map((item) => `ui://${name}/${item}`),
    );
    return new Set([...sounds.flat().map((name) => `${name}.mp3`), ...pictures.flat(), ...items]);
}
