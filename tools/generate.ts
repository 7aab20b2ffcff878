import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { ContentError } from './content/ContentError';
import { generated } from './generated';

/** `npm run generate`: to be run after a change of the wire schema or of a table's columns. */
try {
    for (const [path, text] of await generated()) {
        mkdirSync(dirname(path), { recursive: true });
        writeFileSync(path, text);
    }
} catch (error) {
    if (!(error instanceof ContentError)) throw error;
    console.error(error.message);
    process.exitCode = 1;
}
