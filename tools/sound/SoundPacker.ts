/*
 * Turns the score files into postponed MP3 jobs. `pack` lists the files and `packFile` imports
 * each and pairs every score's path with a function; a score is played and encoded once that
 * function is called.
 */
import { readdirSync } from 'node:fs';
import { at, together } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import { made } from '#tools/content/made';
import type { Later, Packer } from '#tools/content/Packer';
import type record from './record';
import type { Sounds } from './score';

const SCORES = 'content/sound';
const PLAYER = 'tools/sound';

/** Plays the scores of `content/sound/` and packs what sounds, each into a file of its name in "audio/". */
export class SoundPacker implements Packer {
    readonly name = 'sounds';
    readonly reads = [SCORES, PLAYER];

    async pack(): Promise<Map<string, Later>> {
        const scores = readdirSync(SCORES).filter((name) => !name.startsWith('_'));
        // The path is the key, so score names must differ across all files: of two equal ones the
        // later would replace the earlier.
        return new Map((await together(scores.map((name) => this.packFile(`${SCORES}/${name}`)))).flat());
    }

    private async packFile(file: string): Promise<[path: string, mp3: Later][]> {
        return Object.entries(await importFile<Sounds>(file)).map(([name, score]) => {
            const path = `audio/${name}.mp3`;
            const play = () => at(`${file}, "${name}": `, made<typeof record>(`${PLAYER}/record.ts`, score));
            return [path, async () => new Map([[path, await play()]])];
        });
    }
}
