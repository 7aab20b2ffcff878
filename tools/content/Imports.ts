import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Types alone change nothing that is packed. */
const IMPORT = /^(?:import|export)\s(?!type\s)(?:[^'";]*\sfrom\s)?'([#.][^']+)'/gm;
const CODE = /(?<!\.test)\.tsx?$/;

/** Knows which modules of the repository stand behind others. */
export class Imports {
    /** By module, as they stand in it. */
    private readonly known = new Map<string, readonly string[]>();
    /** Folders by the names under which modules import from them: "#content/*". */
    private readonly folders = (JSON.parse(readFileSync('package.json', 'utf8')) as { imports: Record<string, string> })
        .imports;

    changed(file: string): void {
        this.known.delete(file);
    }

    /** All modules that the code in these files and folders imports, directly or not. */
    behind(paths: readonly string[]): string[] {
        const found = new Set<string>();
        const follow = (file: string): void => {
            for (const other of this.of(file)) {
                if (found.has(other)) continue;
                found.add(other);
                follow(other);
            }
        };
        for (const file of paths.flatMap(filesIn)) follow(file);
        return [...found].toSorted();
    }

    /** Those that a module imports itself. */
    of(file: string): string[] {
        if (!CODE.test(file)) return [];
        let names = this.known.get(file);
        if (!names) {
            names = [...readFileSync(file, 'utf8').matchAll(IMPORT)].map(([, name]) => name!);
            this.known.set(file, names);
        }
        return names.flatMap((name) => this.fileOf(name, file) ?? []);
    }

    private fileOf(name: string, importer: string): string | undefined {
        const [start, ...path] = name.split('/');
        const folder = this.folders[`${start}/*`];
        const files = folder
            ? [join(folder.replace('*', path.join('/')))]
            : ['.ts', '.tsx', '/index.ts'].map((end) => join(dirname(importer), name + end));
        return files.find((file) => existsSync(file));
    }
}

export function filesIn(path: string): string[] {
    const stat = statSync(path, { throwIfNoEntry: false });
    if (!stat?.isDirectory()) return stat ? [path] : [];
    const entries = readdirSync(path, { recursive: true, withFileTypes: true });
    return entries.filter((entry) => entry.isFile()).map(({ parentPath, name }) => join(parentPath, name));
}
