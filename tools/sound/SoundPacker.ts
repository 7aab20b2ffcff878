import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { ContentError } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import type { Files, Packer } from '#tools/content/Packer';
import { CACHE, writeWhole } from '#tools/content/writeWhole';
import { toMp3 } from './mp3';
import { render } from './render';
import type { Score, Sounds } from './score';

const SCORES = 'content/sound';
const PLAYER = 'tools/sound';

/** Plays the scores of `content/sound/` and packs what sounds, each into a file of its name in "audio/". */
export class SoundPacker implements Packer {
    readonly name = 'sounds';
    readonly reads = [SCORES, PLAYER];

    async pack(): Promise<Files> {
        const code = readdirSync(PLAYER).filter((file) => !file.endsWith('.test.ts'));
        const player = code.map((file) => readFileSync(`${PLAYER}/${file}`, 'utf8'));
        const files: Files = new Map();
        const problems: string[] = [];
        for (const file of readdirSync(SCORES).filter((name) => !name.startsWith('_'))) {
            const sounds = await importFile<Sounds>(`${SCORES}/${file}`);
            for (const [name, score] of Object.entries(sounds)) {
                try {
                    files.set(`audio/${name}.mp3`, await played(score, player));
                } catch (error) {
                    problems.push(`${SCORES}/${file}, "${name}": ${(error as Error).message}`);
                }
            }
        }
        if (problems.length) throw new ContentError(problems);
        return files;
    }
}

/** A score is played once, and again only when it or the way of playing has changed. */
async function played(score: Score, player: readonly string[]): Promise<Uint8Array> {
    const key = createHash('sha1')
        .update(JSON.stringify([player, score]))
        .digest('hex');
    const file = `${CACHE}/sounds/${key}.mp3`;
    if (!existsSync(file)) await writeWhole(file, await toMp3(render(score)));
    return readFile(file);
}
