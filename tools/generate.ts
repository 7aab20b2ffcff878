import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { generateTables } from './ref/generate';
import { generateWire } from './wire/index';

/** `npm run generate`: all code that is written by the schema and the tables. */
for (const [path, text] of [...generateWire(), ...(await generateTables())]) {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, text);
}
