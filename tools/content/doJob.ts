import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { serialize } from 'node:v8';
import type { Job } from './Workers';
import { writeWhole } from './writeWhole';

/** Lets a module work, and writes what it gives. */
export async function doJob({ module, input, file }: Job): Promise<void> {
    const { default: work } = await import(/* @vite-ignore */ pathToFileURL(resolve(module)).href);
    await writeWhole(file, serialize(await work(...input)), dirname(file));
}
