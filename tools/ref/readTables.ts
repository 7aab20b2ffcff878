import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { ContentError } from '#tools/content/ContentError';
import { importFile } from '#tools/content/importFile';
import type { Table } from './table';

const FOLDER = 'content/ref';
/** What lies here ships together, in a file of its own. */
export const GUIDE = `${FOLDER}/guide`;

export interface TableFile {
    name: string;
    path: string;
    table: Table;
}

/** All tables in the order of their names. Files that begin with "_" hold what several tables share. */
export async function readTables(): Promise<TableFile[]> {
    // One broken file may be imported by many, and is one problem.
    const problems = new Set<string>();
    const read = async (path: string): Promise<TableFile | undefined> => {
        try {
            return { name: basename(path, '.ts'), path, table: await importFile<Table>(path) };
        } catch (error) {
            problems.add((error as Error).message);
            return undefined;
        }
    };
    const paths = [FOLDER, GUIDE].flatMap((folder) => readdirSync(folder).map((file) => `${folder}/${file}`));
    const files = await Promise.all(paths.filter((path) => /\/[^_][^/]*\.ts$/.test(path)).map(read));
    if (problems.size) throw new ContentError([...problems]);
    return (files as TableFile[]).toSorted((a, b) => (a.name < b.name ? -1 : 1));
}
