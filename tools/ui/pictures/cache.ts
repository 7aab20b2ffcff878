import { createHash, randomUUID } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { deserialize, serialize } from 'node:v8';

const FOLDER = fileURLToPath(new URL('../../../build/cache/pictures/', import.meta.url));
/** Another way of drawing gives other pictures. */
const CODE = readdirSync(new URL('.', import.meta.url)).map((file) =>
    readFileSync(new URL(file, import.meta.url), 'utf8'),
);

/** What `make` gave for the same inputs before, from the disk; they must hold all that the result depends on. */
export async function cached<Value>(inputs: unknown, make: () => Promise<Value>): Promise<Value> {
    const file =
        FOLDER +
        createHash('sha1')
            .update(JSON.stringify([CODE, inputs]))
            .digest('hex');
    try {
        return deserialize(await readFile(file)) as Value;
    } catch {
        const made = await make();
        await mkdir(FOLDER, { recursive: true });
        // Others may make or read the same file at this moment.
        const part = `${file}.${randomUUID()}`;
        await writeFile(part, serialize(made));
        await rename(part, file);
        return made;
    }
}
