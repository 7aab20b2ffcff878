import { existsSync, readFileSync } from 'node:fs';
import { Imports } from './content/Imports';
import { stateOf } from './content/stateOf';
import { CACHE, writeWhole } from './content/writeWhole';
import { UiPacker } from './ui/UiPacker';

/** The first step of `npm run check`: lays out the screens that have changed, whose names the compiler then knows. */
const LAST = `${CACHE}/checked`;

const packer = new UiPacker();
const state = stateOf([...packer.reads, ...new Imports().behind(packer.reads)]);
if (!existsSync(LAST) || readFileSync(LAST, 'utf8') !== state) {
    try {
        await packer.layOut();
        await writeWhole(LAST, state);
    } catch (error) {
        console.error((error as Error).message);
        process.exit(1);
    }
}
