/*
 * Reads the lists in each folder of the art and gives their files by name before anything is
 * drawn. Behind every name stands a function that draws only when it is called, or takes the file
 * that an earlier run has left. The digest of a list and of the drawing code decides whether
 * earlier files still count. What has been read from them stays in memory from one pack to the
 * next, as long as the same file is asked for again.
 */
import { existsSync, readdirSync } from 'node:fs';
import type { FramePart } from '#platform/ui/Frame';
import type { Atlases, Drawing, Pictures } from '#tools/ui/drawing';
import { packAtlas, packLoosePicture } from '#tools/ui/pictures/pack';
import { pictureOf, picturesOf } from '#tools/ui/picturesOf';
import { at, ContentError, together } from './ContentError';
import { Digests } from './Digests';
import { importFile } from './importFile';
import { note, readMade, recall, remember } from './made';
import type { Files, Later, Packer } from './Packer';

const FOLDER = 'content/art';

/** The pictures that layouts name with `file:`. */
export const FILE_PICTURES = `${FOLDER}/fgui/_pictures.ts`;

/** What decides, besides the pictures, how they are drawn and packed. */
const DRAWER = ['draw/paint', 'sheet/looseFile', 'sheet/looseSheet', 'pack'].map(
    (name) => `tools/ui/pictures/${name}.ts`,
);

interface PackedAtlas {
    picture: Uint8Array;
    frames: Record<string, FramePart>;
}

/** What a list holds: how one of it is drawn, into a file for `files`. */
interface Kind {
    /**
     * They must match what files gives, since these names are announced before there is a picture.
     */
    endings: readonly string[];
    draw(list: string, name: string): Promise<string>;
    files(path: string, made: any): Files;
}

const KINDS: Record<string, Kind> = {
    '_pictures.ts': {
        endings: ['webp'],
        async draw(list, name) {
            const place = `${list}, "${name}": `;
            // The ending is added later: "gate.webp" would become "gate.webp.webp".
            if (/\.\w+$/.test(name)) throw new ContentError([`${place}names have no extension`]);
            const drawing = pictureOf(await importFile<Pictures>(list), name, `${list}, `) as Drawing;
            return at(place, packLoosePicture(drawing));
        },
        files: (path, picture: Uint8Array) => new Map([[`${path}.webp`, picture]]),
    },
    '_atlases.ts': {
        endings: ['webp', 'json'],
        async draw(list, name) {
            const place = `${list}, "${name}", `;
            const { scale, pictures } = (await importFile<Atlases>(list))[name]!;
            const drawings = Object.entries(picturesOf(pictures, place)) as [string, Drawing][];
            return at(place, packAtlas(drawings, scale));
        },
        files: (path, { picture, frames }: PackedAtlas) =>
            new Map<string, string | Uint8Array>([
                [`${path}.webp`, picture],
                [`${path}.json`, JSON.stringify(frames)],
            ]),
    },
};

/**
 * Packs large pictures, each into a file of its own. What `content/art/uiIcon/_pictures.ts` names lies in "res/uiIcon/",
 * and so for each folder with such a list. `_atlases.ts` beside it names files that hold many pictures.
 */
export class PicturePacker implements Packer {
    readonly name = 'pictures';
    readonly reads = [FOLDER, 'tools/ui/pictures'];
    /** What workers have made: an edit reads only its own. */
    private known = new Map<string, Files>();

    async pack(): Promise<Map<string, Later>> {
        const digests = new Digests();
        const before = this.known;
        // Starts empty and takes over only what is asked for from now on, so pictures that are no
        // longer named drop out.
        this.known = new Map();
        const lists = readdirSync(FOLDER).flatMap((folder) =>
            Object.entries(KINDS).map(async ([name, kind]): Promise<[string, Later][]> => {
                const list = `${FOLDER}/${folder}/${name}`;
                return existsSync(list) ? this.packList(`res/${folder}`, list, kind, digests, before) : [];
            }),
        );
        return new Map((await together(lists)).flat());
    }

    private async packList(
        folder: string,
        list: string,
        { endings, draw, files }: Kind,
        digests: Digests,
        before: ReadonlyMap<string, Files>,
    ): Promise<[string, Later][]> {
        // Called again later, it digests the files as they stand then; asked keeps the state from
        // before the drawing, and note gets both.
        const inputs = () => [list, digests.of(list, ...DRAWER)];
        const asked = inputs();
        // The drawing code is left out of this key, as the names depend on the list and its
        // imports alone.
        const names = await remember(
            () => ['names', digests.of(list)],
            async () => Object.keys(await importFile(list)),
        );
        /** By name, the file that a worker has made. */
        const made = (await recall<Record<string, string>>(asked)) ?? {};
        const make = async (name: string): Promise<string> => {
            // A file on record may have gone from the disk; then it is drawn again.
            if (!existsSync(made[name] ?? '')) {
                made[name] = await draw(list, name);
                // Nothing is noted until the list is complete: of three names, the first two drawn
                // leave no record, and the third writes it for all.
                if (names.every((one) => one in made)) await note(asked, inputs, made);
            }
            return made[name]!;
        };
        return names.flatMap((name) => {
            const path = `${folder}/${name}`;
            const later: Later = async () => {
                const file = await make(name);
                // A picture that now lies in another file gets another key and is read anew;
                // otherwise the same map as before is given.
                const key = `${path} ${file}`;
                const content = before.get(key) ?? files(path, await readMade(file));
                this.known.set(key, content);
                return content;
            };
            // An atlas gives two names with the same function, and Errands joins names by
            // function, so one call makes both files.
            return endings.map((ending): [string, Later] => [`${path}.${ending}`, later]);
        });
    }
}
