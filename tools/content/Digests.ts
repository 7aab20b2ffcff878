import { createHash } from 'node:crypto';
import { readFileSync, statSync } from 'node:fs';
import { filesIn, Imports } from './Imports';

/** What stands behind every module without being imported by name: the versions of packages, and how markup is read. */
const EVERYWHERE = ['package-lock.json', 'tools/ui/jsx-runtime.ts'];

/** So long after an edit, whoever keeps modules loaded may still have the one before. */
const FRESH = 10_000;

/** Digests of modules with all that they import: as long as one stays the same, so does what the module exports. Each takes files as they are when they are first asked for. */
export class Digests {
    private readonly imports = new Imports();
    private readonly direct = new Map<string, string[]>();
    private readonly contents = new Map<string, string>();

    of(...paths: string[]): string {
        const files = new Set([...EVERYWHERE, ...paths.flatMap(filesIn)]);
        // A set also gives what is added while it is gone through.
        for (const file of files) for (const other of this.importsOf(file)) files.add(other);
        const all: unknown[] = [...files].toSorted().map((file) => [file, this.contentOf(file)]);
        // What such a module gives must not be taken later for what stands in the file now.
        const lastEdit = Math.max(...[...files].map((file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0));
        if (Date.now() - lastEdit < FRESH) all.push(Date.now());
        // On a busy machine it takes longer than that. A new start then sees the file as it is.
        else if (lastEdit > performance.timeOrigin) all.push(performance.timeOrigin);
        return createHash('sha1').update(JSON.stringify(all)).digest('hex');
    }

    private importsOf(file: string): string[] {
        let found = this.direct.get(file);
        if (!found) this.direct.set(file, (found = this.imports.of(file)));
        return found;
    }

    private contentOf(file: string): string {
        let content = this.contents.get(file);
        if (!content) {
            content = createHash('sha1').update(readFileSync(file)).digest('hex');
            this.contents.set(file, content);
        }
        return content;
    }
}
