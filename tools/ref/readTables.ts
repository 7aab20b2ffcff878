import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { together } from '#tools/content/ContentError';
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
    const paths = [FOLDER, GUIDE].flatMap((folder) => readdirSync(folder).map((file) => `${folder}/${file}`));
    const files = paths.filter((path) => /\/[^_][^/]*\.ts$/.test(path));
    const tables = await together(
        files.map(async (path) => ({ name: basename(path, '.ts'), path, table: await importFile<Table>(path) })),
    );
    return tables.toSorted((a, b) => (a.name < b.name ? -1 : 1));
}
