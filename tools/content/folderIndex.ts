import { basename, dirname } from 'node:path';
import type { Files } from './Packer';

const NAME = 'uiIconConfig.json';

/** The file by which the game finds the folder of a file name: all folders with the names in them. */
export function folderIndex(files: readonly string[]): Files {
    const folders: Record<string, string[]> = {};
    for (const file of [...files, NAME].toSorted()) {
        const folder = dirname(file) === '.' ? '' : dirname(file);
        const names = (folders[folder] ??= []);
        names.push(basename(file));
        // The game asks for some large pictures by names that end in ".jpg"; all of them are drawn as PNG.
        if (folder.startsWith('res/') && file.endsWith('.png')) names.push(`${basename(file, '.png')}.jpg`);
    }
    return new Map([[NAME, JSON.stringify(folders)]]);
}
