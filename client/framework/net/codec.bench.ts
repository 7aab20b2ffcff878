/*
 * Times this coder against a static module that protobufjs generates from the same schema, on the
 * same messages. The tables must be in use before `typeNames` and `randomMessage` can work.
 * Everything is encoded once up front, so that both decoders read identical bytes and the timed
 * rounds hold nothing but coding. Each figure pairs a value of ours with a limit taken from the
 * other side.
 */
import { mkdtempSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Messages } from '#protobuf/messages';
import { wireTables } from '#protobuf/wireTables';
import { decode, encode, typeNames, useTables } from './codec';
import { makeDice, randomMessage } from './testing/randomMessage';

const require = createRequire(import.meta.url);
/** Without what a game never calls. Field names stay as they are. */
const OPTIONS =
    '-t static-module -w es6 --keep-case --no-create --no-verify --no-convert --no-delimited --no-typeurl --no-comments';

interface StaticType {
    encode(message: object): { finish(): Uint8Array };
    decode(bytes: Uint8Array): object;
}

/** The module that protobufjs generates from the same schema, and its size. */
async function staticModule(): Promise<{ types: Record<string, StaticType>; size: number }> {
    const { pbjs } = require('protobufjs-cli');
    // The paths are relative, so the process has to run in the folder that holds `schema`.
    const files = readdirSync('schema').map((file) => `schema/${file}`);
    const text: string = await new Promise((resolve, reject) => {
        pbjs.main([...OPTIONS.split(' '), ...files], (error: unknown, output: string) =>
            error ? reject(error) : resolve(output),
        );
    });
    const folder = mkdtempSync(join(tmpdir(), 'protobufjs-'));
    const file = join(folder, 'static.mjs');
    // The module is written to a temporary folder, from where the bare name `protobufjs/minimal`
    // wouldn't resolve. The import is therefore pointed at the full URL of the installed runtime.
    const runtime = pathToFileURL(require.resolve('protobufjs/minimal')).href;
    writeFileSync(file, text.replace(/from "protobufjs\/minimal[^"]*"/, `from "${runtime}"`));
    // Only the name space `g` is taken, so types found only in `e` are missing from the result.
    // Once imported, the module no longer needs its file.
    const { g } = await import(pathToFileURL(file).href);
    rmSync(folder, { recursive: true });
    return { types: g, size: text.length };
}

/** Milliseconds of the fastest of many rounds. */
function measure(work: () => void): number {
    // The minimum leaves out rounds slowed by warming up, garbage collection or other processes.
    const rounds = Array.from({ length: 30 }, () => {
        const start = performance.now();
        work();
        return performance.now() - start;
    });
    return Math.min(...rounds);
}

export default {
    name: 'message coder, beside a static module of protobufjs',
    async run() {
        useTables(wireTables);
        const { types, size } = await staticModule();
        // A fixed seed gives the same messages on every run, as long as the schema stays the same.
        const dice = makeDice(1);
        // Types that the static module lacks under `g` are dropped, as there would be nothing to
        // compare them with.
        const names = typeNames().filter((name) => name in types) as (keyof Messages)[];
        const messages = names.flatMap((name) =>
            Array.from({ length: 5 }, () => [name, randomMessage(name, dice)] as const),
        );
        const written = messages.map(([name, message]) => [name, encode(name, message)] as const);
        const decoding = (): void => written.forEach(([name, bytes]) => decode(name, bytes));
        const encoding = (): void => messages.forEach(([name, message]) => encode(name, message));
        // The limits are measured on the spot rather than written down, so they follow the speed
        // of the machine. The size limit counts the characters of the generated text, divided by
        // ten.
        return [
            {
                figure: 'decoding five messages of every type',
                value: measure(decoding),
                limit: measure(() => written.forEach(([name, bytes]) => types[name]!.decode(bytes))),
                unit: 'ms',
            },
            {
                figure: 'encoding them',
                value: measure(encoding),
                limit: measure(() => messages.forEach(([name, message]) => types[name]!.encode(message).finish())),
                unit: 'ms',
            },
            {
                figure: 'generated schema, beside a tenth of theirs',
                value: statSync('client/protobuf/wireTables.ts').size / 1000,
                limit: size / 10 / 1000,
                unit: 'kB',
            },
        ];
    },
};
