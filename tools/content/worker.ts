import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { serialize } from 'node:v8';
import type { Job } from './Workers';
import { watch } from './watchdog';
import { writeWhole } from './writeWhole';

/* One of the processes that work for the content build, until their owner lets go of them. */
const begin = watch(40);
process.on('message', (job: Job) => {
    begin();
    void work(job).then(
        () => process.send!(null),
        (error: Error) => process.send!(error),
    );
});

async function work({ module, input, file }: Job): Promise<void> {
    const { default: make } = await import(pathToFileURL(resolve(module)).href);
    await writeWhole(file, serialize(await make(...input)), dirname(file));
}
