import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { generated } from './generated';

/** `npm run generate`: to be run after a change of the wire schema or of a table's columns. */
for (const [path, text] of await generated()) {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, text);
}
