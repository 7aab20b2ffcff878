import { existsSync, readFileSync } from 'node:fs';
import { ContentError } from './content/ContentError';
import { Digests } from './content/Digests';
import { Imports } from './content/Imports';
import { stateOf } from './content/stateOf';
import { CACHE, writeWhole } from './content/writeWhole';
import { statedAssets } from './ref/assets';
import { check } from './ref/check';
import { Known } from './ref/Known';
import { readTables } from './ref/readTables';
import { UiPacker } from './ui/UiPacker';

/** The first step of `npm run check`: lays out the screens that have changed, whose names the compiler then knows, and looks for mistakes in the tables. */
const LAST = `${CACHE}/checked`;

const packer = new UiPacker();
const sources = [...packer.reads, 'content/art', 'content/ref', 'content/sound', 'tools/ref'];
const state = stateOf([...sources, ...new Imports().behind(sources)]);
if (!existsSync(LAST) || readFileSync(LAST, 'utf8') !== state) {
    try {
        await checkContent();
        await writeWhole(LAST, state);
    } catch (error) {
        console.error((error as Error).message);
        process.exit(1);
    }
}

async function checkContent(): Promise<void> {
    const digests = new Digests();
    const [layouts, tables] = await Promise.all([packer.layOut(digests), readTables()]);
    const problems = check(tables, new Known(tables, await statedAssets(layouts.sources, digests)));
    if (problems.length) throw new ContentError(problems);
}
