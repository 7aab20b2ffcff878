import { readdirSync } from 'node:fs';
import { at, together } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import { made } from '#tools/content/made';
import type { Files, Packer } from '#tools/content/Packer';
import type record from './record';
import type { Sounds } from './score';

const SCORES = 'content/sound';
const PLAYER = 'tools/sound';

/** Plays the scores of `content/sound/` and packs what sounds, each into a file of its name in "audio/". */
export class SoundPacker implements Packer {
    readonly name = 'sounds';
    readonly reads = [SCORES, PLAYER];

    async pack(): Promise<Files> {
        const scores = readdirSync(SCORES).filter((name) => !name.startsWith('_'));
        return new Map((await together(scores.map((name) => this.packFile(`${SCORES}/${name}`)))).flat());
    }

    private async packFile(file: string): Promise<[path: string, mp3: Uint8Array][]> {
        const sounds = Object.entries(await importFile<Sounds>(file));
        return together(
            sounds.map(async ([name, score]): Promise<[string, Uint8Array]> => {
                const mp3 = made<typeof record>(`${PLAYER}/record.ts`, score);
                return [`audio/${name}.mp3`, await at(`${file}, "${name}": `, mp3)];
            }),
        );
    }
}
