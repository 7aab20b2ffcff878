import { existsSync, readFileSync } from 'node:fs';
import { ContentError } from './content/ContentError';
import { Digests } from './content/Digests';
import { Imports } from './content/Imports';
import { stateOf } from './content/stateOf';
import { watchContent } from './content/watchdog';
import { CACHE, writeWhole } from './content/writeWhole';
import { generated } from './generated';
import { givenUpNames, strangeTags } from './givenUpNames';
import { statedAssets } from './ref/assets';
import { copiedNames } from './ownNames';
import { outdatedQuotes } from './quotedCode';
import { check } from './ref/check';
import { ClientNames } from './ref/ClientNames';
import { Known } from './ref/Known';
import { readTables } from './ref/readTables';
import { UiPacker } from './ui/UiPacker';

/**
 * The first step of `npm run check`: lays out the screens that have changed, whose names the compiler then knows, and
 * looks for mistakes in the tables and in the schema.
 */
const LAST = `${CACHE}/checked`;

watchContent();
const packer = new UiPacker();
const sources = [
    ...packer.reads,
    'content/art',
    'content/ref',
    'content/released',
    'content/sound',
    'schema',
    'tools/ref',
    'tools/wire',
    'client/app/generated',
    'client/protobuf',
];
const misnamed = [
    ...copiedNames(),
    ...givenUpNames('client', 'content', 'server'),
    ...strangeTags('client'),
    ...outdatedQuotes(),
];
if (misnamed.length) fail(new ContentError(misnamed));

const client = new ClientNames();
const state = stateOf([...sources, ...new Imports().behind(sources)]) + client.state;
if (!existsSync(LAST) || readFileSync(LAST, 'utf8') !== state) {
    try {
        await checkContent();
        await writeWhole(LAST, state);
    } catch (error) {
        fail(error as Error);
    }
}

function fail({ message }: Error): never {
    console.error(message);
    process.exit(1);
}

async function checkContent(): Promise<void> {
    const digests = new Digests();
    const [layouts, tables, code] = await Promise.all([packer.layOut(digests), readTables(), generated()]);
    client.layouts = layouts.packed;
    const problems = check(tables, new Known(tables, await statedAssets(layouts.sources, digests), client));
    const isOld = ([path, text]: [string, string]): boolean => !existsSync(path) || readFileSync(path, 'utf8') !== text;
    const old = [...code].find(isOld);
    if (old) problems.push(`${old[0]} is older than what it is made from: npm run generate`);
    if (problems.length) throw new ContentError(problems);
}
