/*
 * Collects the names that cells of tables may use for pictures, sounds and UI components into one
 * flat set. There are two ways to it: from the paths of packed files together with the package
 * index, or from the sources under content/ together with packages that the caller has read.
 * Neither needs the other to have run.
 */
import { readdirSync } from 'node:fs';
import { together } from '#tools/content/ContentError';
import type { Digests } from '#tools/content/Digests';
import { namesOf } from '#tools/content/folderIndex';
import { importFile } from '#tools/content/importFile';
import { remember } from '#tools/content/made';
import type { Pictures } from '#tools/ui/drawing';
import type { PackageIndex } from '#tools/ui/index';
import { picturesOf } from '#tools/ui/picturesOf';
import type { PackageSource } from '#tools/ui/readSources';

/* The names of all pictures, sounds and components that tables can speak of. */

/** As the packers have named them: in their files, and in the index of all packages. */
export function packedAssets(files: readonly string[], index: PackageIndex): Set<string> {
    const own = files.filter((file) => /^(audio|res\/(uiIcon|fgui))\//.test(file));
    return new Set([...own.flatMap(namesOf), ...Object.keys(index.itemInfo.tmUrlName)]);
}

/** As their sources state them, before anything is drawn or played. */
export async function statedAssets(
    packages: ReadonlyMap<string, PackageSource>,
    digests: Digests,
): Promise<Set<string>> {
    const scores = readdirSync('content/sound').filter((name) => !name.startsWith('_'));
    const sounds = scores.map(async (name) => {
        const file = `content/sound/${name}`;
        const names = await remember(
            () => ['names', digests.of(file)],
            async () => Object.keys(await importFile(file)),
        );
        // The suffix is put on after the lookup, so what is remembered is the bare key: close
        // becomes close.mp3.
        return names.map((one) => `${one}.mp3`);
    });
    const pictures = ['uiIcon', 'fgui'].map(async (folder) => {
        const file = `content/art/${folder}/_pictures.ts`;
        const names = await remember(
            () => ['drawings', digests.of(file)],
            async () => Object.keys(picturesOf(await importFile<Pictures>(file), `${file}, `)),
        );
        // Goes by the path of the packed file, so that namesOf yields the same names here as in
        // packedAssets.
        return names.flatMap((name) => namesOf(`res/${folder}/${name}.webp`));
    });
    const items = [...packages].flatMap(([name, { layouts, pictures }]) =>
        [...layouts.keys(), ...Object.keys(pictures)].map((item) => `ui://${name}/${item}`),
    );
    return new Set([...(await together([...sounds, ...pictures])).flat(), ...items]);
}
