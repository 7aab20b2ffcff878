import { generateTables } from '#tools/ref/generate';
import { generateWire } from '#tools/wire/index';

/** All code that isn't written by hand: file to its text. */
export async function generated(): Promise<Map<string, string>> {
    return new Map([...generateWire(), ...(await generateTables())]);
}
