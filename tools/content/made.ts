import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { readdir, readFile, rm, stat, utimes } from 'node:fs/promises';
import { homedir } from 'node:os';
import { dirname, join } from 'node:path';
import { deserialize, serialize } from 'node:v8';
import { stateOf } from './stateOf';
import { workers } from './Workers';
import { writeWhole } from './writeWhole';

type Work = (...input: any[]) => unknown;

/** All work trees on a machine share it, and it survives a clean start. */
const FOLDER = join(process.env.XDG_CACHE_HOME || join(homedir(), '.cache'), 'long-night-city');
const DAY = 24 * 60 * 60 * 1000;
const MONTH = 30 * DAY;
/** Written whenever old files were looked for: there may be many thousand. */
const TIDIED = join(FOLDER, 'tidied');

/**
 * What the default export of a module gives: from the disk if it was made before, else from a worker.
 * Only plain data goes in and out. Nothing but the input and the code in the module's folder may decide the result.
 */
export async function made<W extends Work>(module: string, ...input: Parameters<W>): Promise<Awaited<ReturnType<W>>> {
    return readMade<Awaited<ReturnType<W>>>(await make<W>(module, ...input));
}

/** What stands in a file that `make` has given. */
export async function readMade<Value>(file: string): Promise<Value> {
    await utimes(file, new Date(), new Date());
    return deserialize(await readFile(file));
}

/** Sees to it that the result is on the disk, and gives its file. */
export async function make<W extends Work>(module: string, ...input: Parameters<W>): Promise<string> {
    const key = createHash('sha1').update(JSON.stringify([module, codeIn(dirname(module)), input]));
    const file = join(FOLDER, key.digest('hex'));
    try {
        await utimes(file, new Date(), new Date());
    } catch {
        await workers.do({ module, input, file });
    }
    return file;
}

/** What was found out for the same inputs before, as long as it is still good. */
export async function remember<Value>(
    inputs: () => unknown,
    find: () => Value | Promise<Value>,
    isGood: (value: Value) => boolean = () => true,
): Promise<Value> {
    const asked = inputs();
    const before = await recall<Value>(asked);
    if (before !== undefined && isGood(before)) return before;
    const value = await find();
    await note(asked, inputs, value);
    return value;
}

/** What was noted for the same inputs. */
export async function recall<Value>(inputs: unknown): Promise<Value | undefined> {
    try {
        return await readMade<Value>(fileOf(inputs));
    } catch {
        return undefined;
    }
}

/** Inputs that have changed since they were `asked` for are left out: nobody can tell which of them the value belongs to. */
export async function note(asked: unknown, inputs: () => unknown, value: unknown): Promise<void> {
    const file = fileOf(asked);
    if (file === fileOf(inputs())) await writeWhole(file, serialize(value), FOLDER);
}

const fileOf = (inputs: unknown): string =>
    join(FOLDER, createHash('sha1').update(JSON.stringify(inputs)).digest('hex'));

/** By the state of a folder. */
const digests = new Map<string, string>();

/** A digest of the code in a folder, and of the versions of the packages that it imports. */
function codeIn(folder: string): string {
    const state = stateOf([folder]);
    let digest = digests.get(state);
    if (!digest) {
        const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
            .filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
            .toSorted()
            .map((name) => readFileSync(join(folder, name), 'utf8'));
        const packages = files.flatMap((text) =>
            [...text.matchAll(/ from '((?:@[^/']+\/)?[^#.:/'][^:/']*)[/']/g)].map(
                ([, name]) => JSON.parse(readFileSync(`node_modules/${name}/package.json`, 'utf8')).version as string,
            ),
        );
        digest = createHash('sha1')
            .update(JSON.stringify([files, packages]))
            .digest('hex');
        digests.set(state, digest);
    }
    return digest;
}

/** Removes what nobody has asked for in a month. */
export async function forgetOld(): Promise<void> {
    const last = await stat(TIDIED).catch(() => undefined);
    if (last && last.mtimeMs > Date.now() - DAY) return;
    await writeWhole(TIDIED, '', FOLDER);
    const files = await readdir(FOLDER);
    await Promise.all(
        files.map(async (name) => {
            const file = join(FOLDER, name);
            // Another tree may have finished or removed it meanwhile.
            const state = await stat(file).catch(() => undefined);
            if (state && state.mtimeMs < Date.now() - MONTH) await rm(file, { force: true });
        }),
    );
}
