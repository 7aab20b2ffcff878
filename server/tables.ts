import { readFileSync } from 'node:fs';
import { RefBase } from '#app/generated/refGen/RefBase';
import { RefUtil } from '#framework/ref/RefUtil';

/** The game's config tables, read from the same files as the client's. Nothing has to be awaited: a file is read when it is first asked for. */
export function openTables(folder = 'build/resources/ref'): RefBase {
    const util = new RefUtil({ held: (file) => JSON.parse(readFileSync(`${folder}/${file}.json`, 'utf8')) });
    util.getAssetData('refAllConfig');
    return new RefBase(util);
}
