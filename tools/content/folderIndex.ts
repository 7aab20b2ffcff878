import { basename, dirname } from 'node:path';
import type { Files } from './Packer';

const NAME = 'uiIconConfig.json';

/** The file by which the game finds the folder of a file name: all folders with the names in them. */
export function folderIndex(files: readonly string[]): Files {
    const folders: Record<string, string[]> = {};
    for (const file of [...files, NAME].toSorted()) {
        const folder = dirname(file) === '.' ? '' : dirname(file);
        (folders[folder] ??= []).push(...namesOf(file));
    }
    return new Map([[NAME, JSON.stringify(folders)]]);
}

/** How the game asks for a file: for large pictures by names that end in ".png" or ".jpg", whatever they are packed as. */
export function namesOf(file: string): string[] {
    if (!file.startsWith('res/') || !file.endsWith('.webp')) return [basename(file)];
    return ['.png', '.jpg'].map((ending) => basename(file, '.webp') + ending);
}
