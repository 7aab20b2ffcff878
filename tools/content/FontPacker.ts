import { readdirSync, readFileSync } from 'node:fs';
import type { Files, Packer } from './Packer';

const FOLDER = 'content/font';

/** Passes on the game's font as it was cut, with the widths of its letters and its licence. */
export class FontPacker implements Packer {
    readonly name = 'font';
    readonly reads = [FOLDER];

    async pack(): Promise<Files> {
        return new Map(readdirSync(FOLDER).map((file) => [`font/${file}`, readFileSync(`${FOLDER}/${file}`)]));
    }
}
