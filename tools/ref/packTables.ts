import { pack, type Rows } from '#framework/ref/columnar';
import { GUIDE, type TableFile } from './readTables';

interface Merged {
    n: string;
    fs: string[];
}

/** The files in which the game reads the tables: one a table, but for those that ship together. */
export function packTables(tables: readonly TableFile[]): Map<string, unknown> {
    const files = new Map<string, unknown>();
    for (const { name, table } of tables) files.set(name, table.plain ? table.rows : pack(table.rows as Rows));

    const merged = tables.find(({ name }) => name === 'refAllConfig')!.table.rows as Merged[];
    const guide = tables.filter(({ path }) => path.startsWith(GUIDE)).map(({ name }) => name);
    for (const { n, fs } of [...merged, { n: 'guideAll', fs: guide }]) {
        const together = Object.fromEntries(fs.map((name) => [name, files.get(name)]));
        for (const name of fs) files.delete(name);
        files.set(n, together);
    }
    return files;
}
