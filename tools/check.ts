import { existsSync, readFileSync } from 'node:fs';
import { ContentError, together } from './content/ContentError';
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
const client = new ClientNames();
const state = stateOf([...sources, ...new Imports().behind(sources)]) + client.state;
const isNew = !existsSync(LAST) || readFileSync(LAST, 'utf8') !== state;
const problems = [
    ...copiedNames(),
    ...givenUpNames('client', 'content', 'server'),
    ...strangeTags('client'),
    ...outdatedQuotes(),
    ...(isNew ? await problemsOfContent() : []),
];
if (problems.length) {
    console.error(problems.join('\n'));
    process.exit(1);
}
if (isNew) await writeWhole(LAST, state);

async function problemsOfContent(): Promise<readonly string[]> {
    try {
        const digests = new Digests();
        const [layouts, tables, code] = await together([packer.layOut(digests), readTables(), generated()]);
        client.layouts = layouts.packed;
        const known = new Known(tables, await statedAssets(layouts.sources, digests), client);
        const old = [...code].find(([path, text]) => !existsSync(path) || readFileSync(path, 'utf8') !== text);
        return [
            ...check(tables, known),
            ...client.problems(),
            ...(old ? [`${old[0]} is older than what it is made from: npm run generate`] : []),
        ];
    } catch (error) {
        if (error instanceof ContentError) return error.problems;
        throw error;
    }
}
