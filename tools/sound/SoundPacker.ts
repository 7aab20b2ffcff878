import { readdirSync } from 'node:fs';
import { cached } from '#tools/content/cached';
import { ContentError } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import type { Files, Packer } from '#tools/content/Packer';
import { toMp3 } from './mp3';
import { render } from './render';
import type { Sounds } from './score';

const SCORES = 'content/sound';
const PLAYER = 'tools/sound';

/** Plays the scores of `content/sound/` and packs what sounds, each into a file of its name in "audio/". */
export class SoundPacker implements Packer {
    readonly name = 'sounds';
    readonly reads = [SCORES, PLAYER];

    async pack(): Promise<Files> {
        const files: Files = new Map();
        const problems: string[] = [];
        for (const file of readdirSync(SCORES).filter((name) => !name.startsWith('_'))) {
            const sounds = await importFile<Sounds>(`${SCORES}/${file}`);
            for (const [name, score] of Object.entries(sounds)) {
                try {
                    files.set(`audio/${name}.mp3`, await cached(PLAYER, score, () => toMp3(render(score))));
                } catch (error) {
                    problems.push(`${SCORES}/${file}, "${name}": ${(error as Error).message}`);
                }
            }
        }
        if (problems.length) throw new ContentError(problems);
        return files;
    }
}
