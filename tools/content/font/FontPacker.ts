import { readdirSync, readFileSync } from 'node:fs';
import { filesIn } from '../Imports';
import { made } from '../made';
import type { Files, Packer } from '../Packer';
import { versionOf } from '../versions';
import type cutFont from './cut/cutFont';

const FOLDER = 'content/font';
const WHOLE = `${FOLDER}/game.woff2`;
/** Where the texts stand that players read; those in code use few letters of their own. Tables put some together. */
const TEXTS = ['build/resources/ref', 'content/ui'];
const CODE = ['client', 'server'];
/** What players read before they are in the game. */
const LOGIN = [
    'content/ui/登录',
    'content/ui/提示',
    'client/app/game/ctrl/login',
    'client/app/App.ts',
    'client/app/net',
    'client/engine',
    'client/framework',
    'server/backstage.ts',
    'server/notices.ts',
];

/**
 * Passes on the game's font as it was cut, with the widths of its letters and its licence. "first" has only the letters of
 * the login, "texts" the others of the game's own texts, with a list of both: nobody waits for those that players may write.
 */
export class FontPacker implements Packer {
    readonly name = 'font';
    readonly reads = [FOLDER, 'tools/content/font', ...TEXTS];

    async pack(): Promise<Files> {
        const files = readdirSync(FOLDER).map((file) => [`font/${file}`, readFileSync(`${FOLDER}/${file}`)] as const);
        const first = lettersIn(LOGIN);
        const texts = lettersIn([...TEXTS, ...CODE]).filter((letter) => !first.includes(letter));
        const version = versionOf(readFileSync(WHOLE));
        const cut = (letters: readonly string[]) =>
            made<typeof cutFont>('tools/content/font/cut/cutFont.ts', WHOLE, version, letters.join(''));
        return new Map<string, Uint8Array>([
            ...files,
            ['font/first.woff2', await cut(first)],
            ['font/texts.woff2', await cut(texts)],
            ['font/texts.json', Buffer.from(JSON.stringify([...first, ...texts].join('')))],
        ]);
    }
}

function lettersIn(paths: readonly string[]): string[] {
    const letters = new Set<string>();
    for (const file of paths.flatMap(filesIn)) {
        if (!/(?<!\.test)\.(json|tsx?)$/.test(file)) continue;
        for (const letter of readFileSync(file, 'utf8')) letters.add(letter);
    }
    return [...letters].toSorted();
}
