/*
 * Packs what one source gives as JSON into "version.json", which lies at the root of the resources
 * and not in "res".
 */
import { importFile } from './importFile';
import type { Files, Packer } from './Packer';

const SOURCE = 'content/version.ts';

/** Packs the table of the game's editions. */
export class VersionPacker implements Packer {
    readonly name = 'version';
    readonly reads = [SOURCE];

    async pack(): Promise<Files> {
        return new Map([['version.json', JSON.stringify(await importFile<object>(SOURCE))]]);
    }
}
