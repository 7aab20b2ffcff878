import { existsSync, readdirSync } from 'node:fs';
import type { Atlases, Drawing, Pictures } from '#tools/ui/drawing';
import { packAtlas, packLoosePicture } from '#tools/ui/pictures/pack';
import { picturesOf } from '#tools/ui/picturesOf';
import { at, ContentError, together } from './ContentError';
import { importFile } from './importFile';
import type { Files, Packer } from './Packer';
import { stateOf } from './stateOf';

const FOLDER = 'content/art';
const DRAWER = 'tools/ui/pictures';

/** The pictures that layouts name with `file:`. */
export const FILE_PICTURES = `${FOLDER}/fgui/_pictures.ts`;

/**
 * Packs large pictures, each into a file of its own. What `content/art/uiIcon/_pictures.ts` names lies in "res/uiIcon/",
 * and so for each folder with such a list. `_atlases.ts` beside it names files that hold many pictures.
 */
export class PicturePacker implements Packer {
    readonly name = 'pictures';
    readonly reads = [FOLDER, DRAWER];
    /** What was made of the same drawings, by the same code. */
    private made = new WeakMap<object, Promise<unknown>>();
    private drawer = '';

    async pack(): Promise<Files> {
        const drawer = stateOf([DRAWER]);
        if (drawer !== this.drawer) this.made = new WeakMap();
        this.drawer = drawer;
        const foldersWith = (list: string): string[] =>
            readdirSync(FOLDER).filter((folder) => existsSync(`${FOLDER}/${folder}/${list}`));
        const files = await together<[path: string, content: string | Uint8Array][]>([
            ...foldersWith('_pictures.ts').map((folder) => this.packList(folder)),
            ...foldersWith('_atlases.ts').map((folder) => this.packAtlases(folder)),
        ]);
        return new Map(files.flat());
    }

    private once<Made>(source: object, make: () => Promise<Made>): Promise<Made> {
        let made = this.made.get(source) as Promise<Made> | undefined;
        if (!made) this.made.set(source, (made = make()));
        return made;
    }

    private async packAtlases(folder: string): Promise<[path: string, content: string | Uint8Array][]> {
        const list = `${FOLDER}/${folder}/_atlases.ts`;
        const atlases = Object.entries(await importFile<Atlases>(list));
        const packed = atlases.map(async ([name, { scale, pictures }]) => {
            const place = `${list}, "${name}", `;
            const drawings = Object.entries(picturesOf(pictures, place)) as [string, Drawing][];
            const { picture, frames } = await this.once(pictures, () => at(place, packAtlas(drawings, scale)));
            return [
                [`res/${folder}/${name}.webp`, picture] as [string, Uint8Array],
                [`res/${folder}/${name}.json`, JSON.stringify(frames)] as [string, string],
            ];
        });
        return (await together(packed)).flat();
    }

    private async packList(folder: string): Promise<[path: string, picture: Uint8Array][]> {
        const list = `${FOLDER}/${folder}/_pictures.ts`;
        const pictures = picturesOf(await importFile<Pictures>(list), `${list}, `);
        return together(
            Object.entries(pictures).map(async ([name, drawing]): Promise<[string, Uint8Array]> => {
                const place = `${list}, "${name}": `;
                if (/\.\w+$/.test(name)) throw new ContentError([`${place}names have no extension`]);
                const picture = await this.once(drawing, () => at(place, packLoosePicture(drawing as Drawing)));
                return [`res/${folder}/${name}.webp`, picture];
            }),
        );
    }
}
