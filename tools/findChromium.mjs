/*
 * Takes what `CHROMIUM` names without a look at the disk, else the first file on the path that may
 * be executed, or undefined.
 */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

export function findChromium() {
    const { CHROMIUM, PATH = '' } = process.env;
    if (CHROMIUM) return CHROMIUM;
    // Folders go before names: a google-chrome in the first folder wins over a chromium in the
    // second.
    const files = PATH.split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name)));
    return files.find(canRun);
}

function canRun(file) {
    try {
        accessSync(file, constants.X_OK);
        return true;
    } catch {
        return false;
    }
}
