import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { readdir, readFile, rm, stat, utimes } from 'node:fs/promises';
import { deserialize, serialize } from 'node:v8';
import { CACHE, writeWhole } from './writeWhole';

const FOLDER = `${CACHE}/made`;
const MONTH = 30 * 24 * 60 * 60 * 1000;

/**
 * What `make` gave for the same inputs before, from the disk.
 * Only they and the code in the folder `maker` may decide the result.
 */
export async function cached<Value>(
    maker: string,
    inputs: unknown,
    make: () => Value | Promise<Value>,
): Promise<Value> {
    const code = readdirSync(maker).filter((file) => !file.endsWith('.test.ts'));
    const key = JSON.stringify([code.map((file) => readFileSync(`${maker}/${file}`, 'utf8')), inputs]);
    const file = `${FOLDER}/${createHash('sha1').update(key).digest('hex')}`;
    try {
        const made = deserialize(await readFile(file)) as Value;
        await utimes(file, new Date(), new Date());
        return made;
    } catch {
        const made = await make();
        await writeWhole(file, serialize(made));
        return made;
    }
}

/** Removes what nobody has asked for in a month. */
export async function forgetOld(): Promise<void> {
    const files = await readdir(FOLDER).catch(() => []);
    await Promise.all(
        files.map(async (name) => {
            const file = `${FOLDER}/${name}`;
            if ((await stat(file)).mtimeMs < Date.now() - MONTH) await rm(file, { force: true });
        }),
    );
}
