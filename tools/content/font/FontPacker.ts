import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { made } from '../made';
import type { Files, Packer } from '../Packer';
import { versionOf } from '../versions';
import type cutFont from './cut/cutFont';

const FOLDER = 'content/font';
const WHOLE = `${FOLDER}/game.woff2`;
/** Where the texts stand that players read; those in code use few letters of their own. Tables put some together. */
const TEXTS = ['build/resources/ref', 'content/ui'];
const CODE = ['client', 'server'];

/**
 * Passes on the game's font as it was cut, with the widths of its letters and its licence. "first" has only the letters of
 * the game's own texts: nobody waits for those that players may write.
 */
export class FontPacker implements Packer {
    readonly name = 'font';
    readonly reads = [FOLDER, 'tools/content/font', ...TEXTS];

    async pack(): Promise<Files> {
        const files = readdirSync(FOLDER).map((file) => [`font/${file}`, readFileSync(`${FOLDER}/${file}`)] as const);
        const letters = lettersIn([...TEXTS, ...CODE]);
        const cut = 'tools/content/font/cut/cutFont.ts';
        const first = await made<typeof cutFont>(cut, WHOLE, versionOf(readFileSync(WHOLE)), letters);
        return new Map<string, Uint8Array>([...files, ['font/first.woff2', first]]);
    }
}

function lettersIn(folders: readonly string[]): string {
    const letters = new Set<string>();
    for (const folder of folders) {
        for (const file of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
            if (!/(?<!\.test)\.(json|tsx?)$/.test(file)) continue;
            for (const letter of readFileSync(join(folder, file), 'utf8')) letters.add(letter);
        }
    }
    return [...letters].toSorted().join('');
}
