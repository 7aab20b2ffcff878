import { existsSync, readdirSync } from 'node:fs';
import type { FramePart } from '#platform/ui/Frame';
import type { Atlases, Drawing, Pictures } from '#tools/ui/drawing';
import { packAtlas, packLoosePicture } from '#tools/ui/pictures/pack';
import { picturesOf } from '#tools/ui/picturesOf';
import { at, ContentError, together } from './ContentError';
import { Digests } from './Digests';
import { importFile } from './importFile';
import { readMade, remember } from './made';
import type { Files, Packer } from './Packer';

const FOLDER = 'content/art';

/** The pictures that layouts name with `file:`. */
export const FILE_PICTURES = `${FOLDER}/fgui/_pictures.ts`;

/** What decides, besides the pictures, how they are drawn and packed. */
const DRAWER = ['draw/paint', 'sheet/looseFile', 'sheet/looseSheet', 'pack'].map(
    (name) => `tools/ui/pictures/${name}.ts`,
);

/** By resource path without its ending, the file that a worker has made. */
type Made = [path: string, file: string][];
interface PackedAtlas {
    picture: Uint8Array;
    frames: Record<string, FramePart>;
}

/**
 * Packs large pictures, each into a file of its own. What `content/art/uiIcon/_pictures.ts` names lies in "res/uiIcon/",
 * and so for each folder with such a list. `_atlases.ts` beside it names files that hold many pictures.
 */
export class PicturePacker implements Packer {
    readonly name = 'pictures';
    readonly reads = [FOLDER, 'tools/ui/pictures'];
    /** The content of what workers have made, by file: an edit reads only its own. */
    private known = new Map<string, unknown>();

    async pack(): Promise<Files> {
        const digests = new Digests();
        const listed = async (name: string, make: (list: string, folder: string) => Promise<Made>): Promise<Made> => {
            const folders = readdirSync(FOLDER).filter((folder) => existsSync(`${FOLDER}/${folder}/${name}`));
            const made = folders.map((folder) => {
                const list = `${FOLDER}/${folder}/${name}`;
                const isThere = (files: Made): boolean => files.every(([, file]) => existsSync(file));
                return remember([list, digests.of(list, ...DRAWER)], () => make(list, folder), isThere);
            });
            return (await together(made)).flat();
        };
        const before = this.known;
        this.known = new Map();
        const read = async <Value>(file: string): Promise<Value> => {
            const value = before.get(file) ?? (await readMade(file));
            this.known.set(file, value);
            return value as Value;
        };
        const pictures = (await listed('_pictures.ts', packList)).map(async ([path, file]) => [
            [`${path}.webp`, await read<Uint8Array>(file)] as const,
        ]);
        const atlases = (await listed('_atlases.ts', packAtlases)).map(async ([path, file]) => {
            const { picture, frames } = await read<PackedAtlas>(file);
            return [[`${path}.webp`, picture] as const, [`${path}.json`, JSON.stringify(frames)] as const];
        });
        return new Map(
            (await Promise.all<(readonly [string, string | Uint8Array])[]>([...pictures, ...atlases])).flat(),
        );
    }
}

async function packList(list: string, folder: string): Promise<Made> {
    const pictures = picturesOf(await importFile<Pictures>(list), `${list}, `);
    return together(
        Object.entries(pictures).map(async ([name, drawing]): Promise<[string, string]> => {
            const place = `${list}, "${name}": `;
            if (/\.\w+$/.test(name)) throw new ContentError([`${place}names have no extension`]);
            return [`res/${folder}/${name}`, await at(place, packLoosePicture(drawing as Drawing))];
        }),
    );
}

async function packAtlases(list: string, folder: string): Promise<Made> {
    const atlases = Object.entries(await importFile<Atlases>(list));
    return together(
        atlases.map(async ([name, { scale, pictures }]): Promise<[string, string]> => {
            const place = `${list}, "${name}", `;
            const drawings = Object.entries(picturesOf(pictures, place)) as [string, Drawing][];
            return [`res/${folder}/${name}`, await at(place, packAtlas(drawings, scale))];
        }),
    );
}
