import { createHash } from 'node:crypto';
import { readFileSync, statSync } from 'node:fs';
import { filesIn, Imports } from './Imports';

/** What stands behind every module without being imported by name: the versions of packages, and how markup is read. */
const EVERYWHERE = ['package-lock.json', 'tools/ui/jsx-runtime.ts'];

/** So long after an edit, whoever keeps modules loaded may still have the one before. */
const FRESH = 10_000;

/** When this process was told of edits, by file. Until then it may go on with the module that it has loaded before. */
const told = new Map<string, number>();

export const tellOfEdit = (file: string): unknown => told.set(file, Date.now());

interface Known {
    edited: number;
    content: string;
    /** Those that it imports itself. */
    imports: readonly string[];
}

/** Digests of modules with all that they import: as long as one stays the same, so does what the module exports. */
export class Digests {
    private readonly imports = new Imports();
    private readonly known = new Map<string, Known>();

    of(...paths: string[]): string {
        const files = new Set([...EVERYWHERE, ...paths.flatMap(filesIn)]);
        // A set also gives what is added while it is gone through.
        for (const file of files) for (const other of this.read(file).imports) files.add(other);
        const all: unknown[] = [...files].toSorted().map((file) => [file, this.read(file).content]);
        // What such a module gives must not be taken later for what stands in the file now.
        const lastEdit = Math.max(...[...files].map((file) => this.read(file).edited));
        if (Date.now() - lastEdit < FRESH) all.push(Date.now());
        // On a busy machine it takes longer than that until the edit is told, or until a new start sees the file as it is.
        else if (lastEdit > performance.timeOrigin)
            all.push(performance.timeOrigin, ...[...files].map((file) => told.get(file)));
        return createHash('sha1').update(JSON.stringify(all)).digest('hex');
    }

    private read(file: string): Known {
        const edited = statSync(file).mtimeMs;
        let known = this.known.get(file);
        if (known?.edited !== edited) {
            this.imports.changed(file);
            const content = createHash('sha1').update(readFileSync(file)).digest('hex');
            known = { edited, content, imports: this.imports.of(file) };
            this.known.set(file, known);
        }
        return known;
    }
}
